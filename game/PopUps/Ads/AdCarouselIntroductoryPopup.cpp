/*
 * Leads the player on to the advert carousel: a click closes this popup at once and then creates
 * the carousel screen.
 */
#include "game/PopUps/Ads/AdCarouselIntroductoryPopup.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/Ads/AdCarouselScreen.h"

REGISTER_COMPONENT(AdCarouselIntroductoryPopup)

void AdCarouselIntroductoryPopup::OnCreate() {
    Super::OnCreate();
    _getRewardsButton->OnClick.Add(this, [this] {
        CloseImmediately();
        Game::ScreenManager()->CreateScreen<AdCarouselScreen>();
    });
}
