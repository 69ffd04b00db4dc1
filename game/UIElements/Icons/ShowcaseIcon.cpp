/*
 * Leads to the showcase and keeps its clock and badge up to date. The plate's refresh reads both
 * from the showcase manager, while changes of the screen stack start the appearance animation when
 * the player comes back to the main screen.
 */
#include "game/UIElements/Icons/ShowcaseIcon.h"

#include "engine/Motion/ClipPlayer.h"
#include "game/Game.h"
#include "game/Managers/Offers/ShowcaseConfig.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/Offers/ShowcaseScreen.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(ShowcaseIcon)

void ShowcaseIcon::OnCreate() {
    // The base connects the button to OnClick; without this call a tap would do nothing.
    Super::OnCreate();
    Game::ScreenManager()->OnScreensStackChanged.Add(this, &ShowcaseIcon::OnScreensStackChanged);
}

bool ShowcaseIcon::IsAvailable() const {
    return Game::ShowcaseManager()->IsShowcaseAvailable();
}

void ShowcaseIcon::Refresh() {
    const ShowcaseManager& showcase = *Game::ShowcaseManager();
    const TimeSpan left = showcase.GetSmallestTimer();
    // Without time left the clock is hidden.
    _clock->SetActive(left > TimeSpan());
    _timer->SetTimer(left);
    _badgeNewContent->SetActive(std::ranges::any_of(
        showcase.Config().tabsList,
        [&showcase](const ShowcaseTabConfig& tab) { return showcase.GetUpdaterForBadgeByShowcaseTabId(tab.id) > 0; }));
}

void ShowcaseIcon::OnClick() {
    Game::ScreenManager()->CreateScreen<ShowcaseScreen>();
}

void ShowcaseIcon::OnScreensStackChanged() {
    BaseScreen* top = Game::ScreenManager()->GetTopScreen();
    // Popups are not remembered, so closing one over the main screen finds the same screen as
    // before and does not repeat the animation. Going to another screen and back does.
    if (!top || ScreenManager::IsScreenPopup(top) || _lastFocusedScreen == top) return;
    _lastFocusedScreen = top;
    if (top == FindAbove<MainScreen>()) _appearanceAnimation->SetTrigger("Appear");
}
