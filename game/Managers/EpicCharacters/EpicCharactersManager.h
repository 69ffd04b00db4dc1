#pragma once

#include "game/KVOD/Bank/IGemSource.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/ViewedCharacters/ViewedCharactersManager.h"

#include <functional>
#include <map>
#include <memory>

class BankController;
class EventManager;
class IStorage;
class SwipesManager;
enum class CharacterState;
struct BankPurchaseResult;
struct EpicCharactersConfig;
struct PurchaseData;

enum class EpicCharacterPurchaseStatus { Purchased = 0, Pending = 1, Restored = 2 };

struct EpicCharacterStatusChangedData {
    std::string CharacterId;
    EpicCharacterPurchaseStatus Status = EpicCharacterPurchaseStatus::Purchased;

    bool IsPending() const { return Status == EpicCharacterPurchaseStatus::Pending; }
};

/// Epic and ultimate people aren't won by a like: they are bought in the store, alone or with gems, and stay for good.
class EpicCharactersManager : public Referable, public IViewedCharactersProvider, public IStoreItemsProvider {
public:
    static constexpr const char* LogChannel = "EpicCharactersManager";
    using Predicate = std::function<bool(const CharacterInfo&)>;

    EpicCharactersManager(IStorage& storage, BankController& bankController, const EpicCharactersConfig& config,
                          SwipesManager& swipesManager);
    ~EpicCharactersManager() override;
    void InitOnStart();
    /// The schedule is made later than this.
    void FollowSales(EventManager& events);

    Event<const EpicCharacterStatusChangedData&> OnEpicCharacterStatusChanged;
    /// VIP or a sale has begun or ended.
    Event<> OnPricesChanged;

    /// The product by which she is sold at this moment, with a sale or the player's VIP price.
    std::string SelectSku(const CharacterInfo& character, bool withDiamonds) const;
    /// The outcome comes through the event, maybe days later.
    void PurchaseCharacter(const CharacterInfo& character, bool withDiamonds);
    /// Tells everybody once more of somebody who has been bought, or whose payment is on its way.
    void CheckIfPurchasedAndRestore(const std::string& characterId);
    /// Also for somebody who is given away.
    void SetCharacterPurchased(const std::string& characterId, bool isSkuWithDiamonds);
    /// Until that product is paid or withdrawn, she isn't sold again, alone or in a pack.
    void SetCharacterPending(const std::string& characterId, const std::string& sku = "");
    bool IsCharacterPending(const std::string& characterId) const { return _pendingSkus.contains(characterId); }
    bool IsProductPending(const std::string& sku) const;
    bool ContainsInPurchasedCharacters(std::string_view characterId) const;

    static bool IsEpicCharactersSaleActual(const CharacterInfo& character);
    static bool IsUltimateCharactersSaleActual(const CharacterInfo& character);
    /// The sale of her own kind.
    static bool IsSaleActual(const CharacterInfo& character);
    /// Gold or silver.
    static bool HasVipDiscount();

    /// Adds those who can still be met. An empty tag or predicate lets everybody through.
    void SelectCanBeMatchedCharacters(std::vector<CharacterInfo*>& characters, std::string_view sexTag,
                                      const Predicate& predicate, bool sortByPriority, bool filterByPreferredGender,
                                      bool filterAlreadyPurchased) const;
    bool IsAnyEpicCharacterEligibleForLiveOpsSale() const;
    bool IsAnyUltimateCharacterEligibleForLiveOpsSale() const;
    /// Null unless she is an epic or ultimate person with a story to live.
    CharacterInfo* TryFindCharacterInfo(std::string_view characterId) const;
    static bool IsStateEligibleForPurchase(CharacterState state);
    bool IsCharacterSuitedToStoreWidget(const CharacterInfo& character) const;

    bool ShouldSkuBeProcessedByManager(std::string_view sku) const;
    bool IsSkuWithDiamonds(std::string_view sku) const;
    std::vector<BankStoreItem> GetAllStoreItems() const override;

    ::ViewedCharactersManager& ViewedCharactersManager() const { return *_viewed; }
    std::vector<CharacterInfo*> GetCharacters() const override;
    bool IsValid(const CharacterInfo& character) const override;

private:
    struct EpicCharactersData;

    void OnPurchaseSuccess(const PurchaseData& purchase);
    void OnPendingPurchase(const PurchaseData& purchase);
    void OnCanceledPurchase(const BankPurchaseResult& purchase);
    bool IsAnyEligible(const Predicate& isOfKind) const;

    Ref<BankController> _bankController;
    const EpicCharactersConfig& _config;
    SwipesManager& _swipesManager;
    std::shared_ptr<EpicCharactersData> _data;
    Own<::ViewedCharactersManager> _viewed;
    std::vector<std::unique_ptr<IGemSource>> _gemSources;
    /// By person. Not saved: the store tells them again at every start.
    std::map<std::string, std::string> _pendingSkus;
    bool _isInitialized = false;
};
