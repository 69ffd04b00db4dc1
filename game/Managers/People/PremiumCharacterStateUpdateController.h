#pragma once

#include "engine/Core/Ref.h"

#include <memory>

class BenefitsManager;
class ChatsManager;
class IStorage;
struct PremiumCharacterStateUpdateControllerData;

/// Brings premium characters online who were waiting for a kiss, as soon as the player becomes a VIP. A VIP that began
/// while the game was closed counts, too.
class PremiumCharacterStateUpdateController : public Referable {
public:
    PremiumCharacterStateUpdateController(IStorage& storage, ChatsManager& chatsManager, BenefitsManager& benefits);

    /// Starts once the state of the player's subscription is known.
    void Init(bool isSubscriptionStatusKnown);

private:
    void CheckSubscriptionAndSubscribe();
    void CheckSubscriptionStatusAndTranferCharacters();
    void TransferPremiumCharactersToOnlineState();

    ChatsManager& _chatsManager;
    BenefitsManager& _benefits;
    std::shared_ptr<PremiumCharacterStateUpdateControllerData> _data;
};
