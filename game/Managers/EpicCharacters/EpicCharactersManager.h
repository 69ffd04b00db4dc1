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

/// Sells epic and ultimate characters, alone or with gems. A like can't match them, and a purchase lasts for good.
class EpicCharactersManager : public Referable, public IViewedCharactersProvider, public IStoreItemsProvider {
public:
    static constexpr const char* LogChannel = "EpicCharactersManager";
    using Predicate = std::function<bool(const CharacterInfo&)>;

    EpicCharactersManager(IStorage& storage, BankController& bankController, const EpicCharactersConfig& config,
                          SwipesManager& swipesManager);
    ~EpicCharactersManager() override;
    void InitOnStart();
    /// Called once the `EventManager` exists, which is created later.
    void FollowSales(EventManager& events);

    Event<const EpicCharacterStatusChangedData&> OnEpicCharacterStatusChanged;
    /// VIP or a sale has started or ended.
    Event<> OnPricesChanged;

    /// The product that is sold now, with the discount of a sale or of VIP.
    std::string SelectSku(const CharacterInfo& character, bool withDiamonds) const;
    /// The result arrives through `OnEpicCharacterStatusChanged`, possibly days later.
    void PurchaseCharacter(const CharacterInfo& character, bool withDiamonds);
    /// Raises the event again for a character who is purchased or whose payment is pending.
    void CheckIfPurchasedAndRestore(const std::string& characterId);
    /// Also used when a character is given to the player for free.
    void SetCharacterPurchased(const std::string& characterId, bool isSkuWithDiamonds);
    /// The character can't be bought again until this payment is completed or cancelled.
    void SetCharacterPending(const std::string& characterId, const std::string& sku = "");
    bool IsCharacterPending(const std::string& characterId) const { return _pendingSkus.contains(characterId); }
    bool IsProductPending(const std::string& sku) const;
    bool ContainsInPurchasedCharacters(std::string_view characterId) const;

    static bool IsEpicCharactersSaleActual(const CharacterInfo& character);
    static bool IsUltimateCharactersSaleActual(const CharacterInfo& character);
    /// Whether the sale for this kind of character is running.
    static bool IsSaleActual(const CharacterInfo& character);
    /// Whether the player has gold or silver VIP.
    static bool HasVipDiscount();

    /// Adds the characters who can still be bought. An empty tag or predicate matches all.
    void SelectCanBeMatchedCharacters(std::vector<CharacterInfo*>& characters, std::string_view sexTag,
                                      const Predicate& predicate, bool sortByPriority, bool filterByPreferredGender,
                                      bool filterAlreadyPurchased) const;
    bool IsAnyEpicCharacterEligibleForLiveOpsSale() const;
    bool IsAnyUltimateCharacterEligibleForLiveOpsSale() const;
    /// Null unless it is an epic or ultimate character with a playable story.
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

    bool IsOurs(const PurchaseData& purchase) const;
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
    /// Keyed by character id. Not saved: the store reports pending payments at every start.
    std::map<std::string, std::string> _pendingSkus;
    bool _isInitialized = false;
};
