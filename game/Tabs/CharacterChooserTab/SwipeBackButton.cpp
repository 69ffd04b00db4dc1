/*
 * Shows, hides and shifts the button that opens the swipe back screen; callers must refresh it,
 * since nothing here listens for changes of the deck.
 */
#include "game/Tabs/CharacterChooserTab/SwipeBackButton.h"

#include "engine/Ui/Button.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesConfig.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Tabs/CharacterChooserTab/SwipeBackScreen.h"

REGISTER_COMPONENT(SwipeBackButton)

void SwipeBackButton::OnCreate() {
    Get<Button>()->OnClick.Add(this, [] { SwipeBackScreen::Open(); });
}

void SwipeBackButton::UpdateSwipeBackButton(bool isNeedToShow) {
    GetObject().SetActive(isNeedToShow && Game::SwipesManager()->SwipeBackInfo() &&
                          Game::GameBalance()->SwipesConfig()->isEnabled);
}

void SwipeBackButton::MakeWay(bool isForIcons) {
    // The move is a relative step, so a repeated call with the same value must do nothing, or the
    // button would drift by `_way`.
    if (std::exchange(_isAside, isForIcons) == isForIcons) return;
    Place().SetPosition(Place().Position() + (isForIcons ? _way : -_way));
}
