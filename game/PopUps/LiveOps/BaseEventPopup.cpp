/*
 * Gives event popups their three forms: greeting at the start, opened on request, and announcing a
 * coming event. `OnEnable` connects the controls, applies the running form and then changes it by
 * `_occasion`, which brings the same form back when the popup is enabled again. `OnDisable`
 * disconnects the controls and may record the view.
 */
#include "game/PopUps/LiveOps/BaseEventPopup.h"

#include "engine/Ui/Toggle.h"
#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/TimeManager.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/SoundPlayer.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(BaseEventPopup)

void BaseEventPopup::OnEnable() {
    Super::OnEnable();
    _lastViewedDate = Game::TimeManager()->Now();
    // An empty date means not yet set. A start date that `ShowAsUpcoming` stored before this is
    // kept too.
    if (_until == Date()) _until = FindEnd();
    if (_okButton) _okButton->OnClick.Add(this, &BaseEventPopup::CloseScreen);
    if (_dontRemindToggle) _dontRemindToggle->OnChanged.Add(this, &BaseEventPopup::OnDontRemindValueChanged);
    // Comes first in all cases, because the other two forms only change what it has set.
    ShowAsRunning();
    if (_occasion == Occasion::Request) HideRemindToggle();
    if (_occasion == Occasion::Upcoming) ShowAsUpcoming();
}

void BaseEventPopup::OnDisable() {
    // The handlers are added at each enabling; left in place, they would run twice the next time.
    if (_okButton) _okButton->OnClick.Remove(this, &BaseEventPopup::CloseScreen);
    if (_dontRemindToggle) {
        _dontRemindToggle->OnChanged.Remove(this, &BaseEventPopup::OnDontRemindValueChanged);
        // Only a popup with a visible switch counts as seen on closing; a request or an
        // announcement doesn't.
        if (_dontRemindToggle->GetObject().IsActive()) RememberView(_lastViewedDate);
    }
    Super::OnDisable();
}

void BaseEventPopup::ShowAsRunning() {
    if (_okButton) _okButton->GetObject().SetActive(false);
    if (_dontRemindToggle) _dontRemindToggle->GetObject().SetActive(true);
    CountDown("sale_started_timer");
}

void BaseEventPopup::HideRemindToggle() {
    _occasion = Occasion::Request;
    HideDefaultElements();
}

void BaseEventPopup::ShowAsUpcoming() {
    // The start date is read only on the first change to this form. `OnEnable` calls this again
    // later, and must not replace the date. The check therefore comes before the assignment below.
    if (_occasion != Occasion::Upcoming) _until = Game::EventManager()->GetStartDate(EventId());
    _occasion = Occasion::Upcoming;
    HideDefaultElements();
    if (_okButton) _okButton->GetObject().SetActive(true);
    SetTimerAsUpcoming();
}

void BaseEventPopup::SetTimerAsUpcoming() {
    CountDown("sale_upcoming_timer");
}

void BaseEventPopup::HideDefaultElements() {
    if (_dontRemindToggle) _dontRemindToggle->GetObject().SetActive(false);
}

void BaseEventPopup::OnDontRemindValueChanged(bool isEnough) {
    _dontRemindToggle->Get<SoundPlayer>()->PlaySound();
    Game::EventManager()->SetNeedNotifyToday(EventId(), isEnough);
    RememberView(_lastViewedDate);
}

Date BaseEventPopup::FindEnd() const {
    return Game::EventManager()->GetEndDate(EventId());
}

void BaseEventPopup::RememberView(Date lastViewedDate) const {
    if (auto* data = Game::EventManager()->TryGetEventData(EventId())) data->popupLastViewedDate = lastViewedDate;
}

void BaseEventPopup::CountDown(std::string_view prefixKey) {
    if (_timerPrefixTextLocalizer) _timerPrefixTextLocalizer->Localize(prefixKey);
    if (!_timer) return;
    // The countdown holds its own copy of the date, so a later change of `_until` takes effect
    // only with a new launch.
    _timer->Launch([until = _until] { return until - Game::TimeManager()->Now(); }, [this] { OnTimeIsUp(); });
}
