/*
 * Starts the wait after a session by making one offer and handing it to the bottom menu, then
 * turns the offer's events into the end of the wait. A sent kiss and an expired timer are each
 * reported to analytics before OnBlowKissEnded is raised with the matching transition type. A
 * shortened wait just stores the new date.
 */
#include "game/Chat/ChatSessionTransition/BlowKissController.h"

#include "game/Analytics/AnalyticsForChatScreen.h"
#include "game/Chat/ChatBottomControls/ChatBottomMenu.h"
#include "game/Chat/ChatComponents/ChatPopupHelper.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/StoryScreen.h"
#include "game/DataClasses/Chat/ChatBalance.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Notifications/NotificationManager.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

bool BlowKissController::IsBlowKissFree(int currentSessionNumber) {
    const BlowKissConfig& config = BlowKissConfig::Current();
    switch (config.freeBlowKissType) {
        case FreeBlowKissType::OneCharacter:
            return !Game::Player()->FreeBlowAKissUsed();
        case FreeBlowKissType::AllCharacters:
            // With the default limit of 1, the kiss after session 1 is free and the one after
            // session 2 isn't.
            return config.freeBlowKissMaxSession >= currentSessionNumber;
    }
    Tirvo::LogError(fmt::format("Unknown freeBlowKissType = {}", static_cast<int>(config.freeBlowKissType)),
                    LogChannel);
    return false;
}

void BlowKissController::Show(Date nextOnlineDate) {
    if (nextOnlineDate == Date{}) nextOnlineDate = _chat.History().NextOnlineDate();
    // The balance only decides whether kisses cost anything. The price depends on the time left.
    const ChatBalance& balance = ChatBalance::Current();
    const BlowKissPrice listed{balance.GetIntValue(ChatBalance::BlowAKissKey),
                               balance.GetIntValue(ChatBalance::BlowAKissTicketsKey)};
    // The listed prices are read once here, but the session number and the free kiss are checked
    // at each call, so the offer's price can change while it is shown.
    const auto isPriced = [this, isListed = !listed.IsFree()] {
        return isListed && !IsBlowKissFree(_chat.CurrentSessionNumber());
    };
    // Replaces the offer of an earlier wait. The handlers are added before the menu gets the
    // offer, so a kiss sent from there is reported.
    _offer = MakeOwn<BlowKissOffer>(_screen, isPriced, _chat.History().StartInactiveDate(), nextOnlineDate);
    _offer->OnSent.Add(this, &BlowKissController::ContinueStoryOnBlowKissPurchase);
    _offer->OnTimerExpired.Add(this, &BlowKissController::ContinueStoryOnTimerExpired);
    _offer->OnTimeReduced.Add(this, &BlowKissController::ReduceTimer);
    _chatBottomMenu.InitBlowAKiss(*_offer);

    if (!Game::Player()->BlowAKissTutorCompleted())
        return _chatPopupHelper.ShowBlowAKissTutorial([this] { return _chat.GetChatState() == ChatState::Inactive; });
    _chatBottomMenu.SetActiveBottomMenuType(ChatBottomMenuType::BlowKiss, ChatState::Online);
    Game::NotificationManager()->ShowPushNotificationsPopupIfNeed(PushPopupSource::BlowKiss).Forget();
}

void BlowKissController::ContinueStoryOnBlowKissPurchase(BlowKissPurchaseType type,
                                                         std::optional<CurrencyType> currency) {
    const auto report = [this](auto... how) {
        AnalyticsForChatScreen::SendAnalyticsBlowKissUsed(_screen.CharacterInfo(), _chat.CurrentChapterNumber(),
                                                          _chat.CurrentSessionNumber(), how...);
    };
    // Only a paid kiss carries a currency. The false says that no rewarded video was involved.
    currency ? report(*currency) : report(type, false);
    OnBlowKissEnded(SessionTransitionType::BlowKissPurchased);
}

void BlowKissController::ContinueStoryOnTimerExpired(bool isFreeByRewardedVideo) {
    AnalyticsForChatScreen::SendAnalyticsBlowKissUsed(_screen.CharacterInfo(), _chat.CurrentChapterNumber(),
                                                      _chat.CurrentSessionNumber(), BlowKissPurchaseType::Free,
                                                      isFreeByRewardedVideo);
    OnBlowKissEnded(SessionTransitionType::BlowKissTimeOut);
}

void BlowKissController::ReduceTimer(Date newOnlineDate) {
    // The offer raises this before it checks whether the time has run out, so the new date is
    // saved before the story goes on.
    Game::ChatsManager()->SetCharacterOnlineTime(_screen.CharacterInfo(), newOnlineDate);
    Game::Instance()->SaveAllToStorage();
}
