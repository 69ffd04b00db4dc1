/*
 * Decides from the chapter manifests whether the session after the current one costs gems, and
 * puts the offer to buy it into the chat's bottom menu. Both methods take the next session as the
 * current number plus one. The callback given to the menu only raises OnPaidSessionPurchased, so
 * what follows a purchase is up to the listeners.
 */
#include "game/Chat/PaidSessions/PaidSessionController.h"

#include "game/Chat/ChatBottomControls/ChatBottomMenu.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/PaidSessions/PaidSessionsConfig.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"

#include <algorithm>

static std::optional<StorySession> TryGetSession(const StoryChapterManifest& manifest, int sessionId) {
    const auto found = std::ranges::find(manifest.sessions, sessionId, &StorySession::id);
    return found == manifest.sessions.end() ? std::nullopt : std::optional(*found);
}

bool PaidSessionController::IsNextSessionPaid() const {
    const int next = _chat.CurrentSessionNumber() + 1;
    std::optional<StorySession> session = TryGetSession(_chat.StoryChapterManifest(), next);
    // Session numbers run on across chapters, so after the last session of chapter 2 the same
    // number is searched in the manifest of chapter 3. Without such a manifest or session the
    // answer is false.
    if (!session)
        if (const auto manifest = _chat.HistoryLoader().LoadChapterManifest(_chat.CurrentChapterNumber() + 1))
            session = TryGetSession(*manifest, next);
    return session && session->sessionEntranceType == SessionEntranceType::PaidGems;
}

void PaidSessionController::Show() {
    Game::ChatsManager()->SetNextSessionPaidFlag(_characterInfo, true, false);
    const int next = _chat.CurrentSessionNumber() + 1;
    const int price = Game::GameBalance()->PaidSessionsConfig()->GetPaidSessionPrice(_characterInfo, next);
    _chatBottomMenu.ShowPaidSessionWidget(price, next, [this] { OnPaidSessionPurchased(); });
}
