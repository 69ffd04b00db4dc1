/*
 * Decides on each update which hint, if any, belongs over the top card. OnUpdate first closes
 * hints that no longer fit. If the card is ready, untouched and without a hint, it then picks one
 * thing: the first swipe hint, a call to OnRoomForHint, or the swipe hint after an idle time.
 * Events from the tab and the hints merely set _hasNews, so an explanation waits for a frame that
 * has room for it.
 */
#include "game/Tabs/CharacterChooserTab/Onboarding/CharacterChooserTabOnboarding.h"

#include "engine/Core/Clock.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Fade.h"
#include "engine/Ui/Label.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Player/Player.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/CharacterChooserTab/CharacterChooserTab.h"
#include "game/Tabs/CharacterChooserTab/Onboarding/CardHintWithAnimation.h"

REGISTER_COMPONENT(CharacterChooserTabOnboarding)

static constexpr double DarkeningSeconds = 0.33;

// Called on every swipe, but the early return limits the full save to the first one.
static void CompleteOnboarding() {
    if (Game::Player()->CardSwipeOnboardingCompleted()) return;
    Game::Player()->SetCardSwipeOnboardingCompleted(true);
    Game::Instance()->SaveAllToStorage();
}

void CharacterChooserTabOnboarding::OnCreate() {
    // Must come before the icons plate is set up below, which reads the completion flag this may
    // set.
    TakeOverLegacyState();
    _lastInputOrOnboardingTime = Clock::SinceStart();
    _chooserTab->OnCardSwiped.Add(this, &CharacterChooserTabOnboarding::OnCardSwiped);
    for (Event<>* news : {&_chooserTab->OnNextCardShown, &_cardSwipeHint->OnHide, &_explanation->OnHide})
        news->Add(this, [this] { _hasNews = true; });
    _cardSwipeHint->OnHide.Add(this, [this] { _chooserTab->SetIconsPlateActive(true); });
    _chooserTab->SetIconsPlateActive(Game::Player()->CardSwipeOnboardingCompleted());
    _explanation->FindBelow<Button>()->OnClick.Add(_explanation.Get(), &CardHintWithAnimation::TryHiding);
}

void CharacterChooserTabOnboarding::TakeOverLegacyState() {
    // The preference holds these values as numbers, 0 to 3, so their order must stay. 2 and 3
    // count as completed; a missing preference reads as 0, which doesn't.
    enum State { SwipeCard, WaitMatch, ToggleCard, Complete };
    const int state = AppPlayerPrefs::GetInt(Key, SwipeCard);
    if (state != ToggleCard && state != Complete) return;
    CompleteOnboarding();
    // The preference is gone at once. On a full disk there may be room for that, but not for the save.
    if (Game::Storage()->Flush()) AppPlayerPrefs::SetInt(Key, SwipeCard);
}

bool CharacterChooserTabOnboarding::IsChooserTabHintBlocked() const {
    return _cardSwipeHint->IsShown() || _explanation->IsShown();
}

bool CharacterChooserTabOnboarding::IsLookedAt() const {
    if (Game::StartScreensQueueManager()->IsGreeting()) return false;
    const CardSwiper* card = _chooserTab->CurrentCard();
    return card && card->IsDraggable() && card->State() == LoadingState::Ready &&
           Game::ScreenManager()->GetTopScreen() == FindAbove<BaseScreen>();
}

void CharacterChooserTabOnboarding::OnUpdate() {
    const double now = Clock::SinceStart();
    const bool isTouched = !Pointers::Main().Pressed().empty();
    const bool isFree = !isTouched && IsLookedAt() && !IsChooserTabHintBlocked();
    const CardSwiper* top = _chooserTab->CurrentCard();
    if (isTouched || !top) _cardSwipeHint->TryHiding();
    // Another card may have been put on top without a swipe.
    if (top != _explainedCard.Get()) _explanation->TryHiding();
    if (!isFree) {
        // Restarts the idle time while a hint is open, too: if one closes at second 20, the swipe
        // hint returns after second 30 at the earliest.
        _lastInputOrOnboardingTime = now;
    } else if (!Game::Player()->CardSwipeOnboardingCompleted() && !std::exchange(_isFirstHintShown, true)) {
        _fadeGraphic->GetObject().SetActive(true);
        Fade(*_fadeGraphic, 1, DarkeningSeconds);
        _cardSwipeHint->Show();
    } else if (std::exchange(_hasNews, false)) {
        // The flag is already cleared here, so news that arrives during the call is kept for a
        // later frame.
        OnRoomForHint();
    } else if (now > _lastInputOrOnboardingTime + HintDelaySeconds) {
        _cardSwipeHint->Show();
    }
}

void CharacterChooserTabOnboarding::Explain(std::string_view headerKey, std::string_view descriptionKey) {
    _header->SetText(Localize(headerKey));
    _description->SetText(Localize(descriptionKey));
    _explanation->Show();
    _explainedCard = _chooserTab->CurrentCard();
}

void CharacterChooserTabOnboarding::OnCardSwiped() {
    _lastInputOrOnboardingTime = Clock::SinceStart();
    // Hide rather than TryHiding, since a swipe must also close a hint that is still fading in.
    _cardSwipeHint->Hide();
    _explanation->Hide();
    CompleteOnboarding();
    _chooserTab->SetIconsPlateActive(true);
    if (!_fadeGraphic->GetObject().IsActive()) return;
    // After a quick swipe the darkening may still be running, and would work against the fade
    // back.
    Tweens::KillOf(*_fadeGraphic);
    Fade(*_fadeGraphic, 0, DarkeningSeconds)->OnComplete([this] { _fadeGraphic->GetObject().SetActive(false); });
}
