/*
 * Asks the player for consent and passes the result on to the guarded diaries. Guard, Skip and a
 * new answer all lead to TellDiaries, which gives no decision while an answer is awaited. Ask
 * shows one page at a time, and saves a choice before it tells the diaries and the listeners.
 */
#include "services/LocalConsent.h"

#include "services/LocalFile.h"
#include "services/LocalServices.h"

LocalConsent::LocalConsent(const std::string& folder)
    : _file(folder + "/save/consent.json"), _saved(LocalFile::Read<Saved>(_file)) {
    Skip.Add(&Life, [this] {
        _isSkipped = true;
        TellDiaries();
    });
}

void LocalConsent::Guard(std::shared_ptr<Diary> diary, bool Choice::* purpose) {
    _diaries.emplace_back(std::move(diary), purpose);
    TellDiaries();
}

void LocalConsent::TellDiaries() {
    for (const auto& [diary, purpose] : _diaries) {
        // Without a choice this is true, which matters only when no answer is awaited, as after a
        // skip.
        const bool isAllowed = !_saved.choice || (*_saved.choice).*purpose;
        diary->Allow(IsAnswerAwaited() ? std::nullopt : std::optional(isAllowed));
    }
}

void LocalConsent::Setup() {
    OnReady();
    if (_saved.choice || !_saved.required) OnReceiveConsentStatus();
}

void LocalConsent::ShowNotice() {
    if (IsAnswerAwaited()) Ask(OnShowNotice, OnHideNotice);
}

void LocalConsent::ShowPreferences() {
    if (Lent) Ask(OnShowPreferences, OnHidePreferences);
}

void LocalConsent::Ask(const Event<>& onShow, const Event<>& onHide) {
    if (std::exchange(_isAsking, true)) return;
    onShow();
    Lent(_saved.choice, [this, life = Ref(&Life), &onHide](std::optional<Choice> choice) {
        // The page can outlive this object, and onHide refers to one of its members.
        if (!life) return;
        _isAsking = false;
        onHide();
        if (!choice) return;
        _saved.choice = choice;
        LocalFile::Write(_file, _saved);
        TellDiaries();
        OnConsentChanged();
        OnReceiveConsentStatus();
    });
}
