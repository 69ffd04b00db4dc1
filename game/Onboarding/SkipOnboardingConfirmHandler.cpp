/*
 * Opens a popup that asks whether to skip the onboarding. The caller's callback is passed along
 * with the skip text, while the stay text comes with an empty callback, so staying triggers no
 * action of the caller.
 */
#include "game/Onboarding/SkipOnboardingConfirmHandler.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Player/Player.h"
#include "game/PopUps/UniversalPopUpView.h"

REGISTER_COMPONENT(SkipOnboardingConfirmHandler)

void SkipOnboardingConfirmHandler::ShowConfirm(std::function<void()> skipCallback) {
    // Before the gender question is answered the preference may be None, which shows the female
    // mascot.
    const bool isMale = Game::Player()->PreferredGender() == Gender::Male;
    UniversalPopUpView::Create(UniversalPopUpView::SkipOnboardingConfirmPopup)
        .ShowImageMessageWithTwoButtons(isMale ? _maleMascot : _femaleMascot, _background,
                                        Localize("skip_onboarding_desc"), Localize("skip_onboarding_skip"),
                                        std::move(skipCallback), Localize("skip_onboarding_stay"), {},
                                        Localize("skip_onboarding_title"), true);
}
