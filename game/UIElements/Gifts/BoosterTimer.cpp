/*
 * Shows the booster's button while a booster is active, and next to it a countdown that can be
 * opened and closed. The manager's events and OnEnable lead to FollowBooster, which also closes
 * the countdown when the booster is gone. Show and Hide keep _isHidden, the text and the refresh
 * routine in step.
 */
#include "game/UIElements/Gifts/BoosterTimer.h"

#include "game/Chat/ChatScreen.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/Gifts/BoosterManager.h"

REGISTER_COMPONENT(BoosterTimer)

static constexpr double FirstShowSeconds = 0.5;
static constexpr double FirstHideSeconds = 10;

static bool HasBooster() {
    return Game::BoosterManager()->HasBooster();
}

void BoosterTimer::OnCreate() {
    _button->OnClick.Add(this, &BoosterTimer::BoosterIconOnClick);
    Game::BoosterManager()->OnActivateBooster.Add(this, &BoosterTimer::FollowBooster);
    Game::BoosterManager()->OnBoosterEnds.Add(this, &BoosterTimer::FollowBooster);
}

void BoosterTimer::OnEnable() {
    FollowBooster();
    // Disabling the chat has stopped the refresh.
    if (!_isHidden) Show();
}

void BoosterTimer::OnStart() {
    if (!FindAbove<ChatScreen>() || !HasBooster() || Game::BoosterManager()->FirstBoosterTimerInChatShown()) return;
    // Set before the delays, so that another timer starting meanwhile does not open by itself too.
    Game::BoosterManager()->SetFirstBoosterTimerInChatShown(true);
    CallAfter(FirstShowSeconds, [this] { Show(); });
    // Counted from the start, like the first delay, so the text stays for about 9.5 seconds. It
    // also closes a countdown that the player opened in that time.
    CallAfter(FirstHideSeconds, [this] { HideIfNotHidden(); });
}

void BoosterTimer::FollowBooster() {
    _button->GetObject().SetActive(HasBooster());
    if (!HasBooster()) HideIfNotHidden();
}

void BoosterTimer::BoosterIconOnClick() {
    if (_isHidden) return Show();
    Hide();
}

void BoosterTimer::Show() {
    if (!HasBooster()) return;
    _isHidden = false;
    _counterText->GetObject().SetActive(true);
    // A second Show would otherwise leave two loops writing the text.
    if (_refresh) StopRoutine(_refresh);
    // While disabled only the state is kept; OnEnable calls Show again to start the loop.
    if (IsWorking()) _refresh = Run(RefreshText());
}

void BoosterTimer::Hide() {
    _isHidden = true;
    _counterText->GetObject().SetActive(false);
    if (_refresh) StopRoutine(_refresh);
}

void BoosterTimer::HideIfNotHidden() {
    if (!_isHidden) Hide();
}

// Runs until it is stopped. With 1:05:20 left it waits 20.5 seconds and then writes 1:04:59.5.
// Without a booster it counts as zero time left.
Routine BoosterTimer::RefreshText() {
    for (;;) {
        const TimeSpan left = Game::BoosterManager()->TryGetTimeLeft().value_or(TimeSpan());
        _counterText->SetText(General::TimeLeftAsStringWithFormatting("time_format", left));
        // Half a second after the minute changes; in the last hour every second, because the text then has seconds.
        const double wait = left < TimeSpan::Hours(1) ? 1 : left.SecondPart() + 0.5;
        co_await Wait::Seconds(wait);
    }
}
