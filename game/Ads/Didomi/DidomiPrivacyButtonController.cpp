/*
 * Opens the consent preferences on a tap, and decides anew at each enabling whether the button is
 * visible.
 */
#include "game/Ads/Didomi/DidomiPrivacyButtonController.h"

#include "game/Ads/Didomi/DidomiController.h"
#include "game/Game.h"

REGISTER_COMPONENT(DidomiPrivacyButtonController)

void DidomiPrivacyButtonController::OnCreate() {
    _privacyButton->OnClick.Add(this, [] {
        if (const auto consent = Game::DidomiController())
            consent->ShowPreferences(ConsentPlacement::PrivacyButtonOnClick);
    });
}

void DidomiPrivacyButtonController::OnEnable() {
    const auto consent = Game::DidomiController();
    // Without a controller the button is hidden, as it is when no consent is required.
    _privacyButton->GetObject().SetActive(consent && consent->IsConsentRequired());
}
