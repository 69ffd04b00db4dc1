#pragma once

#include "engine/Core/Ref.h"

#include <memory>

class BenefitsManager;
class ChatsManager;
class IStorage;
struct PremiumCharacterStateUpdateControllerData;

/// When the player becomes a VIP, the premium people who were waiting behind their doors come online at once; also when
/// that has happened while the game was closed.
class PremiumCharacterStateUpdateController : public Referable {
public:
    PremiumCharacterStateUpdateController(IStorage& storage, ChatsManager& chatsManager, BenefitsManager& benefits);

    /// Begins to watch as soon as it is known what the player has subscribed to.
    void Init(bool isSubscriptionStatusKnown);

private:
    void CheckSubscriptionAndSubscribe();
    void CheckSubscriptionStatusAndTranferCharacters();
    void TransferPremiumCharactersToOnlineState();

    ChatsManager& _chatsManager;
    BenefitsManager& _benefits;
    std::shared_ptr<PremiumCharacterStateUpdateControllerData> _data;
};
