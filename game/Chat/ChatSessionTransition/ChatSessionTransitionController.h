#pragma once

#include "game/Chat/ChatSessionTransition/BlowKissController.h"
#include "game/Chat/ChatSessionTransition/PremiumAccessController.h"
#include "game/Chat/PaidSessions/PaidSessionController.h"

/// Decides how the next session is reached, and continues the story then: a premium character has to be unlocked, a
/// paid session has to be bought, and any other one begins after a wait or a kiss.
class ChatSessionTransitionController : public Referable {
public:
    using Action = std::function<void()>;

    ChatSessionTransitionController(StoryScreen& screen, ChatConversation& chat, ChatBottomMenu& bottomMenu,
                                    ChatPopupHelper& popupHelper);

    /// Each of the three functions may be empty. The callback runs when the story goes on, the other two only for a
    /// kiss.
    void ShowSessionTransitionWidget(Action callback, const Action& beforeApplyBlowKiss,
                                     const std::function<Date()>& blowKissNextTimeOnline);
    bool IsNextSessionPaid() const { return _paidSessionController.IsNextSessionPaid(); }

private:
    void OnPremiumAccessPurchased();
    void InvokeSuccess(SessionTransitionType type);

    CharacterInfo& _characterInfo;
    ChatConversation& _chat;
    BlowKissController _blowKissController;
    PaidSessionController _paidSessionController;
    PremiumAccessController _premiumAccessController;
    Action _callback;
};
