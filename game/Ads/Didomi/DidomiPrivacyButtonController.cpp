#include "game/Ads/Didomi/DidomiPrivacyButtonController.h"

#include "game/Ads/Didomi/DidomiController.h"
#include "game/Game.h"

REGISTER_COMPONENT(DidomiPrivacyButtonController)

void DidomiPrivacyButtonController::OnCreate() {
    _privacyButton->OnClick.Add(this, [] {
        if (auto* consent = Game::Find<DidomiController>())
            consent->ShowPreferences(ConsentPlacement::PrivacyButtonOnClick);
    });
}

void DidomiPrivacyButtonController::OnEnable() {
    const auto* consent = Game::Find<DidomiController>();
    _privacyButton->GetObject().SetActive(consent && consent->IsConsentRequired());
}
