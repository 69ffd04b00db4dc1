/*
 * Asks for the player's agreement when the service finds a reason to, and lets the caller wait for
 * it. ShowGdprIfNeed sets up the service before it puts the question; Ask shows the popup and
 * returns a task that the button completes. That task has no answer but true, so the caller waits
 * until the player agrees.
 */
#include "game/KVOD/GdprController.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/KVOD/AppEnvironment.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "services/Gdpr.h"

Task<bool> GdprController::ShowGdprIfNeed() {
    const EnvironmentBase& environment = AppEnvironment::GetEnvironment();
    Services::Gdpr().Setup(environment.AppServiceId(), environment.AppSecret);
    const Task<KVODGDPRShowReason> reason = Services::Gdpr().ShouldShowAgreement();
    if (co_await reason == KVODGDPRShowReason::None) co_return false;
    co_return co_await Ask();
}

Task<bool> GdprController::Ask() {
    Completion<bool> answer;
    // Ask returns long before the tap, so the button keeps its own copy of `answer`, which
    // completes the same task.
    const auto agree = [answer]() mutable {
        Services::Gdpr().OnAgreementAccepted(false);
        answer.Complete(true);
    };
    const TimeMarkerHandler marker = Game::TimeMarkerManager()->StartMarker("gdpr_user_action");
    UniversalPopUpView::Create(UniversalPopUpView::GdprPopup)
        .ShowMessagePopupSingleButton(Localize("popup_gdpr_text"), UniversalPopUpView::ButtonType::YesLong,
                                      Localize("popup_gdpr_ok"), agree, Localize("popup_gdpr_header"));
    Game::AnalyticsController()->SendEvent("gdpr_shown");
    marker.Finish();
    return answer.GetTask();
}
