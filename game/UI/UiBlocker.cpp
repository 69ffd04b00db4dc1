/*
 * Keeps a list of blocking references, each with the screens that were open when it began to
 * block. The cover is shown while at least one entry applies to the top screen. Block and Unblock
 * both end in Refresh, which works out the visible state from the list. It also runs on every
 * update while the list isn't empty, so destroyed references and newly opened screens are noticed
 * without a call.
 */
#include "game/UI/UiBlocker.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/Fade.h"
#include "engine/Ui/Graphic.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

#include <algorithm>

REGISTER_COMPONENT(UiBlocker)

/// The blocker becomes visible after this time, so that it doesn't flash up during a short wait.
static constexpr double NoticeDelay = 0.3;

// The address of the member `_reference` identifies this hold, which is why a holder can't be
// copied.
UiBlocker::Holder::Holder(UiBlocker& blocker, std::optional<float> alpha) : _blocker(&blocker) {
    blocker.Block(_reference, alpha);
}

UiBlocker::Holder::~Holder() {
    if (_blocker) _blocker->Unblock(_reference);
}

void UiBlocker::OnCreate() {
    Game::Instance()->HandOut(*this);
    _image->GetObject().SetActive(false);
}

void UiBlocker::Block(const Referable& blockingReference, std::optional<float> alpha) {
    // A repeated reference replaces its entry and so gets a fresh list of open screens.
    Unblock(blockingReference);
    Blocking& blocking = _blockingObjects.emplace_back(Blocking{&blockingReference, {}});
    for (const BaseScreen* screen : Game::ScreenManager()->Screens())
        blocking.Screens.emplace_back(screen);
    // Must come before Refresh, because DimSoon reads this alpha. The latest call sets it for the
    // whole cover, also for older entries.
    if (_blockerActive) _image->SetAlpha(alpha.value_or(_defaultAlpha));
    Refresh();
}

void UiBlocker::Unblock(const Referable& blockingReference) {
    std::erase_if(_blockingObjects, [&](const Blocking& one) { return one.Reference == &blockingReference; });
    Refresh();
}

bool UiBlocker::IsBlockerActive() const {
    return _blockerActive && !_blockingObjects.empty();
}

void UiBlocker::OnUpdate() {
    if (!_blockingObjects.empty()) Refresh();
}

void UiBlocker::Refresh() {
    std::erase_if(_blockingObjects, [](const Blocking& one) { return !one.Reference; });
    const bool covers = _blockerActive && std::ranges::any_of(_blockingObjects, &Blocking::CoversTopScreen);
    // Only when the cover changes from hidden to shown; otherwise every update would restart the
    // fade.
    if (covers && !_image->GetObject().IsActive()) DimSoon();
    _image->GetObject().SetActive(covers);
    // An alpha of 0 blocks touches without showing the notice.
    if (_notice) ShowNotice(_image->GetObject().IsActive() && _image->GetAlpha() > 0);
}

/// Touches are blocked at once. Only an opaque blocker is also visible at once.
void UiBlocker::DimSoon() {
    auto* dark = _image->Get<Graphic>();
    if (!dark) return;
    Tweens::KillOf(*dark);
    // The group's alpha sets the strength and the graphic's alpha the fade. At 0.8 the graphic
    // starts at 0 and fades in after the delay; at 1 it starts at 1, so the fade changes nothing.
    dark->SetAlpha(_image->GetAlpha() < 1 ? 0 : 1);
    Fade(*dark, 1, Style::FindNumber("FadeTime"))->SetDelay(NoticeDelay);
}

void UiBlocker::ShowNotice(bool isShown) {
    // Refresh calls this repeatedly, and without this return the fade would begin anew each time.
    if (_notice->GetObject().IsActive() == isShown) return;
    Tweens::KillOf(*_notice);
    _notice->GetObject().SetActive(isShown);
    _notice->SetAlpha(0);
    if (!isShown) return;
    Tweens::Value<float>(0, 1, Style::FindNumber("FadeTime"), [this](float alpha) { _notice->SetAlpha(alpha); })
        ->SetDelay(NoticeDelay)
        ->SetTarget(*_notice)
        ->BindTo(*_notice);
}

bool UiBlocker::Blocking::CoversTopScreen() const {
    // At the end of the scene the screen manager doesn't exist any more.
    const Referable* top = Game::ScreenManager() ? Game::ScreenManager()->GetTopScreen() : nullptr;
    // With no top screen the entry counts as covering. A popup opened later isn't in the list, so
    // the cover hides until an older screen is on top again.
    return !top || std::ranges::any_of(Screens, [top](const auto& screen) { return screen == top; });
}
