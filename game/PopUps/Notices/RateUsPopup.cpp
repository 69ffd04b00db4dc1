/*
 * Asks for a rating in two steps and reports one result at the end of each path. Accepting goes to
 * the phone's rating window, denying opens a second popup that offers to write by mail, and
 * closing ends it. The manager hears that the window was seen on each of these three answers, with
 * true only for acceptance.
 */
#include "game/PopUps/Notices/RateUsPopup.h"

#include "game/FeedbackSender.h"
#include "game/Game.h"
#include "game/Managers/Notices/RateUsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"

REGISTER_COMPONENT(RateUsPopup)
REGISTER_COMPONENT(RateUsFeedbackPopup)

void RateUsPopup::OnStart() {
    Super::OnStart();
    _acceptButton->OnClick.Add(this, &RateUsPopup::Accept);
    _denyButton->OnClick.Add(this, &RateUsPopup::Deny);
    _closeButton->OnClick.Add(this, &RateUsPopup::Close);
}

void RateUsPopup::Accept() {
    CloseScreen();
    Game::RateUsManager()->WindowSeen(true);
    RateUsManager::ShowNativeRateUsWindow();
    RateUsManager::SendRateUsResultAnalytics(RateUsManager::PopupResultStoreRating);
}

void RateUsPopup::Deny() {
    CloseScreen();
    Game::RateUsManager()->WindowSeen(false);
    // No result is sent here, because the feedback popup sends it: email feedback from Write, not
    // now from Leave.
    Game::ScreenManager()->CreateScreen<RateUsFeedbackPopup>();
}

void RateUsPopup::Close() {
    CloseScreen();
    Game::RateUsManager()->WindowSeen(false);
    RateUsManager::SendRateUsResultAnalytics(RateUsManager::PopupResultClosed);
}

void RateUsFeedbackPopup::OnStart() {
    Super::OnStart();
    _emailButton->OnClick.Add(this, &RateUsFeedbackPopup::Write);
    _notNowButton->OnClick.Add(this, &RateUsFeedbackPopup::Leave);
    // The close button counts as "not now" here, unlike in the first popup, where it has a result
    // of its own.
    _closeButton->OnClick.Add(this, &RateUsFeedbackPopup::Leave);
}

void RateUsFeedbackPopup::Write() {
    Game::RateUsManager()->EmailFeedbackSent();
    FeedbackSender::SendFeedback(FeedbackSender::RateUsSource);
    CloseScreen();
    RateUsManager::SendRateUsResultAnalytics(RateUsManager::PopupResultEmailFeedback);
}

void RateUsFeedbackPopup::Leave() {
    CloseScreen();
    RateUsManager::SendRateUsResultAnalytics(RateUsManager::PopupResultNotNow);
}
