/*
 * Picks what stands between two sessions and continues the story when that is done. One of three
 * controllers is shown, and its event leads to InvokeSuccess, which hands the stored callback and
 * the transition type to the chat. An unlocked premium character can still lead on to the paid
 * session first.
 */
#include "game/Chat/ChatSessionTransition/ChatSessionTransitionController.h"

#include "game/Chat/ChatConversation.h"
#include "game/Chat/StoryScreen.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"

ChatSessionTransitionController::ChatSessionTransitionController(StoryScreen& screen, ChatConversation& chat,
                                                                 ChatBottomMenu& bottomMenu,
                                                                 ChatPopupHelper& popupHelper)
    : _characterInfo(screen.CharacterInfo()),
      _chat(chat),
      _blowKissController(screen, chat, bottomMenu, popupHelper),
      _paidSessionController(_characterInfo, chat, bottomMenu),
      _premiumAccessController(_characterInfo, bottomMenu) {
    _blowKissController.OnBlowKissEnded.Add(this, &ChatSessionTransitionController::InvokeSuccess);
    _paidSessionController.OnPaidSessionPurchased.Add(
        this, [this] { InvokeSuccess(SessionTransitionType::PaidSessionPurchased); });
    _premiumAccessController.OnPremiumAccessPurchased.Add(this,
                                                          &ChatSessionTransitionController::OnPremiumAccessPurchased);
}

void ChatSessionTransitionController::ShowSessionTransitionWidget(Action callback, const Action& beforeApplyBlowKiss,
                                                                  const std::function<Date()>& blowKissNextTimeOnline) {
    _callback = std::move(callback);
    if (Game::ChatsManager()->IsPremiumCharacterLocked(_characterInfo)) return _premiumAccessController.Show();
    if (IsNextSessionPaid()) return _paidSessionController.Show();
    if (beforeApplyBlowKiss) beforeApplyBlowKiss();
    // The date is asked for after beforeApplyBlowKiss has run. Without a function, the empty date
    // makes the kiss controller use the one in the history.
    _blowKissController.Show(blowKissNextTimeOnline ? blowKissNextTimeOnline() : Date{});
}

/// After a premium character was unlocked, the next session begins without a wait.
void ChatSessionTransitionController::OnPremiumAccessPurchased() {
    // The story was restarted since the premium control was shown.
    if (_chat.GetChatState() != ChatState::Inactive) return;
    if (IsNextSessionPaid()) return _paidSessionController.Show();
    // No kiss was sent, but the story gets the same type as after a bought one.
    InvokeSuccess(SessionTransitionType::BlowKissPurchased);
}

void ChatSessionTransitionController::InvokeSuccess(SessionTransitionType type) {
    // The callback is taken out before the story goes on, so a transition that starts during the
    // call can store its own.
    _chat.ContinueStory(type, std::exchange(_callback, nullptr));
}
