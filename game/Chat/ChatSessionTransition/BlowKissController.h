#pragma once

#include "game/Chat/ChatSessionTransition/BlowKissOffer.h"
#include "game/Chat/InkSave/SessionTransitionData.h"

class ChatBottomMenu;
class ChatConversation;
class ChatPopupHelper;

/// Offers the kiss when a session has ended, and reports how the wait ended.
class BlowKissController : public Referable {
public:
    static constexpr const char* LogChannel = "BlowKissController";

    BlowKissController(StoryScreen& screen, ChatConversation& chat, ChatBottomMenu& bottomMenu,
                       ChatPopupHelper& popupHelper)
        : _screen(screen), _chat(chat), _chatBottomMenu(bottomMenu), _chatPopupHelper(popupHelper) {}

    Event<SessionTransitionType> OnBlowKissEnded;

    /// An empty date stands for the one saved in the history.
    void Show(Date nextOnlineDate);
    /// Whether the kiss after the session with this number is free.
    static bool IsBlowKissFree(int currentSessionNumber);

private:
    void ContinueStoryOnBlowKissPurchase(BlowKissPurchaseType type, std::optional<CurrencyType> currency);
    void ContinueStoryOnTimerExpired(bool isFreeByRewardedVideo);
    void ReduceTimer(Date newOnlineDate);

    StoryScreen& _screen;
    ChatConversation& _chat;
    ChatBottomMenu& _chatBottomMenu;
    ChatPopupHelper& _chatPopupHelper;
    Own<BlowKissOffer> _offer;
};
