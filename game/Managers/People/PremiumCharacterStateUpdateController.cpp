/*
 * Watches whether the player is a VIP and, when that changes from no to yes, moves the waiting
 * chats of premium characters to online. `Init` checks at once or waits for the subscription's
 * status; after that, each change of the benefits leads to another check. Every check compares the
 * present state with the saved one and replaces it, which is how a change between two sessions is
 * noticed.
 */
#include "game/Managers/People/PremiumCharacterStateUpdateController.h"

#include "game/Chat/ChatScreen.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Storage/IStorage.h"

struct PremiumCharacterStateUpdateControllerData {
    static constexpr const char* SaveName = "PremiumCharacterStateUpdateControllerData";

    std::optional<bool> hasSubscription;  ///< empty before the first check

    RECORD(PremiumCharacterStateUpdateControllerData, hasSubscription)
};

PremiumCharacterStateUpdateController::PremiumCharacterStateUpdateController(IStorage& storage,
                                                                             ChatsManager& chatsManager,
                                                                             BenefitsManager& benefits)
    : _chatsManager(chatsManager),
      _benefits(benefits),
      _data(storage.GetOrNew<PremiumCharacterStateUpdateControllerData>()) {}

void PremiumCharacterStateUpdateController::Init(bool isSubscriptionStatusKnown) {
    if (isSubscriptionStatusKnown) return CheckSubscriptionAndSubscribe();
    // A check before the status is known could save a VIP as none, and the status arriving later
    // would look like a new VIP.
    SubscriptionManager::OnSubscriptionStatusInitialized.Add(
        this, &PremiumCharacterStateUpdateController::CheckSubscriptionAndSubscribe);
}

void PremiumCharacterStateUpdateController::CheckSubscriptionAndSubscribe() {
    // Removed first, so that another announcement of the status can't add the handler below a
    // second time.
    SubscriptionManager::OnSubscriptionStatusInitialized.RemoveAllOf(this);
    _benefits.OnBenefitsChanged.Add(
        this, &PremiumCharacterStateUpdateController::CheckSubscriptionStatusAndTranferCharacters);
    // The event reports only later changes, so the present state has to be compared once here.
    CheckSubscriptionStatusAndTranferCharacters();
}

void PremiumCharacterStateUpdateController::CheckSubscriptionStatusAndTranferCharacters() {
    const bool isVip = _benefits.IsAnyVip();
    // Reads the old state and stores the new one in one step, so the same change isn't handled
    // again at the next check.
    const std::optional<bool> wasVip = std::exchange(_data->hasSubscription, isVip);
    // An empty value isn't equal to `false`. The very first check therefore only records the
    // state, even for a player who is a VIP already.
    if (wasVip == false && isVip) TransferPremiumCharactersToOnlineState();
}

void PremiumCharacterStateUpdateController::TransferPremiumCharactersToOnlineState() {
    // An open chat goes online by itself.
    const ChatScreen* open = Game::ScreenManager()->FindScreen<ChatScreen>();
    bool isAnyChanged = false;
    for (const CharacterInfo* character : _chatsManager.GetAllChats()) {
        if (!character->IsPremium() || !_chatsManager.IsBlowKissState(*character)) continue;
        if (open && &open->CharacterInfo() == character) continue;
        // A purchased character is open without a VIP, so the new status makes no difference to
        // it.
        if (Game::PremiumCharactersManager()->IsPurchased(*character)) continue;
        _chatsManager.SetNewChatStatus(*character, ChatState::Online, false);
        _chatsManager.RegisterCharacterAsBecameOnline(*character);
        isAnyChanged = true;
    }
    // Announced once after the loop, when all chats have their new state, and not at all if none
    // changed.
    if (isAnyChanged) _chatsManager.OnChatStatusChanged();
}
