/*
 * Sells characters through products that many characters share, and keeps the record of who was
 * bought. PurchaseCharacter picks a product by the current sale and VIP state and sends the
 * character's id along as a payload. The bank controller's events bring the payload back, and the
 * handlers turn it into a pending or purchased entry and raise OnEpicCharacterStatusChanged.
 * Purchases are saved, while pending payments live only in memory. The lists of characters on
 * offer combine the states from the swipes manager with both records. InitOnStart must run for the
 * results to arrive, and FollowSales adds the price changes caused by sales.
 */
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/ServiceInitializeAnnouncer.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Storage/IStorage.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Utils/CharacterSortUtils.h"
#include "game/Utils/Tirvo.h"

// One saved record with two users: this manager keeps the purchases in it, and the viewed
// characters manager works on its base part.
struct EpicCharactersManager::EpicCharactersData : IViewedCharactersKeeper {
    struct PurchasedCharacterData {
        std::string id;
        Date purchasedDate;
        bool withDiamonds = false;
        RECORD(PurchasedCharacterData, id, purchasedDate, withDiamonds)
    };

    std::vector<PurchasedCharacterData> purchasedEpicCharacters;
    RECORD_OF(EpicCharactersData, IViewedCharactersKeeper, purchasedEpicCharacters)
    SAVE_ITEM("EpicCharactersData")
};

namespace {

/// Sent along with the purchase, because all characters of a kind share the same products.
struct EpicCharacterPayload {
    // Holds EpicSource for ultimate characters too. IsOurs passes the same name when it asks about
    // a former order, so the two must stay equal.
    std::string id;  ///< the seller's name
    std::string CharacterId;
    // The discount at the time of the order. It travels with the payment because the sale or VIP
    // may have ended when the result arrives, and analytics reports the value from here.
    float DiscountValue = 0;
    RECORD(EpicCharacterPayload, id, CharacterId, DiscountValue)
};

class CharactersGemSource : public IGemSource {
public:
    CharactersGemSource(const char* name, const EpicCharactersConfig::Skus& skus) : _name(name), _skus(skus) {}
    std::string Name() const override { return _name; }
    bool IsSourceForItem(const std::string& sku) const override { return _skus.contains(sku); }

private:
    const char* _name;
    // A reference into the configuration, which therefore has to outlive the source.
    const EpicCharactersConfig::Skus& _skus;
};

constexpr const char* EpicSource = "epic_character";
constexpr const char* UltimateSource = "ultimate_character";

// The store's lists are built during the start, before the `EventManager` exists.

bool IsEventActualNow(const char* id) {
    // Before the manager exists no sale counts as running, so prices asked for that early are
    // those without a sale.
    return Game::EventManager() && Game::EventManager()->IsEventActualNow(id);
}

/// Whether the player has won the character in the retention event and hasn't claimed the match yet.
bool IsWon(const std::string& characterId) {
    return Game::EpicRetentionEventManager() &&
           Game::EpicRetentionEventManager()->IsCharacterEligibleToClaim(characterId);
}

std::optional<EpicCharacterPayload> PayloadOf(const PurchaseData& purchase) {
    const auto payload = BankExtensions::TryParsePayload<EpicCharacterPayload>(purchase.Purchase);
    // A payload without a character id is treated like a missing one, so callers need only one
    // test before they use the id.
    return payload && !payload->CharacterId.empty() ? payload : std::nullopt;
}

}  // namespace

// The viewed characters manager receives the saved data and this object, so `_data` has to stay
// declared before `_viewed`. Construction isn't finished at that point, and the viewed list is
// filled only in InitOnStart.
EpicCharactersManager::EpicCharactersManager(IStorage& storage, BankController& bankController,
                                             const EpicCharactersConfig& config, SwipesManager& swipesManager)
    : _bankController(&bankController),
      _config(config),
      _swipesManager(swipesManager),
      _data(storage.GetOrNew<EpicCharactersData>()),
      _viewed(MakeOwn<::ViewedCharactersManager>(*_data, *this, *Game::Player())) {}

EpicCharactersManager::~EpicCharactersManager() {
    // The sources are still alive here, because members are destroyed after this body. If
    // InitOnStart never ran, the list is empty and nothing is unregistered.
    for (const auto& source : _gemSources)
        if (_bankController) _bankController->UnregisterGemSource(*source);
}

void EpicCharactersManager::InitOnStart() {
    // The flag is set before the work begins. A second call only logs, since it would otherwise
    // create and register both gem sources again.
    if (std::exchange(_isInitialized, true))
        return Tirvo::LogError("Trying to initialize EpicCharactersManager more than once!", LogChannel);
    _viewed->TryFillViewedCharacters();
    _bankController->OnPurchaseSuccessReceived.Add(this, &EpicCharactersManager::OnPurchaseSuccess);
    _bankController->OnPendingPurchaseReceived.Add(this, &EpicCharactersManager::OnPendingPurchase);
    _bankController->OnCanceledPurchaseReceived.Add(this, &EpicCharactersManager::OnCanceledPurchase);
    _gemSources.push_back(std::make_unique<CharactersGemSource>(EpicSource, _config.SkuForEpicCharacters));
    _gemSources.push_back(std::make_unique<CharactersGemSource>(UltimateSource, _config.SkuForUltimateCharacters));
    for (const auto& source : _gemSources)
        _bankController->RegisterGemSource(*source);
    // VIP is one of the inputs of SelectSku, so a change of benefits can change the product and
    // its price. Sales, the other changing input, are followed separately in FollowSales.
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, [this] { OnPricesChanged(); });
    Game::ServiceInitializeAnnouncer()->NotifyOnInitialize(*this);
}

void EpicCharactersManager::FollowSales(EventManager& events) {
    const auto tell = [this](const std::string& id) {
        // Other events don't affect IsSaleActual, so their start and end would make listeners
        // refresh prices for nothing.
        if (id == GameEventIds::EpicCharactersLiveOpsSale || id == GameEventIds::UltimateCharactersLiveOpsSale)
            OnPricesChanged();
    };
    events.OnEventStarted.Add(this, tell);
    events.OnEventEnded.Add(this, tell);
}

// --- Buying ----------------------------------------------------------------------------------------------------------

std::string EpicCharactersManager::SelectSku(const CharacterInfo& character, bool withDiamonds) const {
    return _config.SelectSku(character, withDiamonds, HasVipDiscount(), IsSaleActual(character));
}

void EpicCharactersManager::PurchaseCharacter(const CharacterInfo& character, bool withDiamonds) {
    // A repeated request doesn't create a second order. The caller gets the Restored or Pending
    // status through the usual event instead.
    if (ContainsInPurchasedCharacters(character.Id) || IsCharacterPending(character.Id))
        return CheckIfPurchasedAndRestore(character.Id);
    const bool isSale = IsSaleActual(character);
    // Uses the same VIP and sale conditions as SelectSku, so that the discount in the payload
    // belongs to the product being ordered.
    const int discount = character.IsUltimate() ? _config.SelectDiscountForUltimateCharacter(
                                                      _config.SelectPriceTierId(character), HasVipDiscount(), isSale)
                                                : _config.SelectDiscountForEpicCharacter(HasVipDiscount(), isSale);
    // The condition in the last argument repeats the test made at the top of this method. It
    // captures the id by value, so it doesn't depend on the character reference outliving this
    // call.
    _bankController->PurchaseProduct(
        SelectSku(character, withDiamonds),
        PurchaseSourceInfo(character.IsUltimate() ? UltimateSource : EpicSource, character),
        WriteJson(EpicCharacterPayload{EpicSource, character.Id, static_cast<float>(discount)}),
        [this, id = character.Id] { return !ContainsInPurchasedCharacters(id) && !IsCharacterPending(id); });
}

void EpicCharactersManager::OnPurchaseSuccess(const PurchaseData& purchase) {
    // The bank controller's event reports purchases of other sellers as well, and these must be
    // left to them.
    if (!IsOurs(purchase)) return;
    const auto payload = PayloadOf(purchase);
    // The character may have been bought on two phones, and a purchase from the store's own page names no character.
    if (!payload || ContainsInPurchasedCharacters(payload->CharacterId)) return Store::MakeGood(purchase.ProductID);
    // The purchase is recorded before the catalogue is asked, so the player keeps the character
    // even if the lookup below finds nothing.
    SetCharacterPurchased(payload->CharacterId, IsSkuWithDiamonds(purchase.ProductID));

    // Decided by the product, because the character may have left the catalogue before the payment arrived.
    const bool isEpic = _config.SkuForEpicCharacters.contains(purchase.ProductID);
    const CharacterInfo* character = Game::GameBalance()->Characters()->GetCharInfoById(payload->CharacterId);
    // The catalogue entry decides while there is one, and the product is only the fallback. For a
    // missing character, a product from the epic list gives false, and a product outside that list
    // gives true.
    const bool isUltimate = character ? character->IsUltimate() : !isEpic;
    AnalyticsController::Parameters parameters{
        {"sku", purchase.ProductID},
        {"is_discount", payload->DiscountValue > 0},
        {"match_type", "paid"},
        {isUltimate ? "ultimate_character_discount_value" : "epic_character_discount_value", payload->DiscountValue}};
    // Without a catalogue entry there is no character to pass on, so the same parameters are sent
    // directly, with the id added by hand.
    if (character) return _swipesManager.SendMatchCharacterEvent(*character, parameters);
    Store::MakeGood(purchase.ProductID);
    parameters.emplace_back("character_id", payload->CharacterId);
    Game::AnalyticsController()->SendEvent("match_character", parameters);
}

void EpicCharactersManager::OnPendingPurchase(const PurchaseData& purchase) {
    // Purchases of other sellers and those that name no character are both reduced to an empty
    // payload and ignored.
    const auto payload = IsOurs(purchase) ? PayloadOf(purchase) : std::nullopt;
    if (payload) SetCharacterPending(payload->CharacterId, purchase.ProductID);
}

/// A purchase that the player cancelled has a payload. It doesn't affect an older pending payment for that product.
void EpicCharactersManager::OnCanceledPurchase(const BankPurchaseResult& purchase) {
    if (!purchase.DeveloperPayload.empty()) return;
    // The match is by product, so if two characters wait on the same one, both are released and
    // can be ordered again. No status event is raised here.
    std::erase_if(_pendingSkus, [&](const auto& one) { return one.second == purchase.ProductIdentifier; });
}

void EpicCharactersManager::SetCharacterPurchased(const std::string& characterId, bool isSkuWithDiamonds) {
    if (ContainsInPurchasedCharacters(characterId))
        Tirvo::LogError("Epic character with id " + characterId + " is already purchased", LogChannel);
    // The pending entry goes and the purchase is stored before the event is raised, so a listener
    // that asks this manager already gets the final state.
    _pendingSkus.erase(characterId);
    _data->purchasedEpicCharacters.push_back({characterId, Game::TimeManager()->Now(), isSkuWithDiamonds});
    OnEpicCharacterStatusChanged({characterId, EpicCharacterPurchaseStatus::Purchased});
}

void EpicCharactersManager::SetCharacterPending(const std::string& characterId, const std::string& sku) {
    // A repeated report for the same character replaces the product instead of adding an entry.
    // IsCharacterPending looks only at the key, while a cancellation finds the entry by this
    // product.
    _pendingSkus[characterId] = sku;
    OnEpicCharacterStatusChanged({characterId, EpicCharacterPurchaseStatus::Pending});
}

bool EpicCharactersManager::IsProductPending(const std::string& sku) const {
    return std::ranges::any_of(_pendingSkus, [&](const auto& one) { return one.second == sku; });
}

void EpicCharactersManager::CheckIfPurchasedAndRestore(const std::string& characterId) {
    // The claim comes before the checks, so if it records the character as purchased, the same
    // call reports Restored. A purchase takes precedence over a pending payment, and a character
    // with neither raises no event.
    if (IsWon(characterId)) Game::EpicRetentionEventManager()->TryClaimReward(characterId);
    if (ContainsInPurchasedCharacters(characterId))
        OnEpicCharacterStatusChanged({characterId, EpicCharacterPurchaseStatus::Restored});
    else if (IsCharacterPending(characterId))
        OnEpicCharacterStatusChanged({characterId, EpicCharacterPurchaseStatus::Pending});
}

bool EpicCharactersManager::ContainsInPurchasedCharacters(std::string_view characterId) const {
    return std::ranges::any_of(_data->purchasedEpicCharacters, [=](const auto& one) { return one.id == characterId; });
}

// --- Prices and products ---------------------------------------------------------------------------------------------

bool EpicCharactersManager::IsEpicCharactersSaleActual(const CharacterInfo& character) {
    // The sale has to be of the character's own kind: an epic character keeps the usual price
    // while only the ultimate sale is running.
    return character.IsEpic() && IsEventActualNow(GameEventIds::EpicCharactersLiveOpsSale);
}

bool EpicCharactersManager::IsUltimateCharactersSaleActual(const CharacterInfo& character) {
    return character.IsUltimate() && IsEventActualNow(GameEventIds::UltimateCharactersLiveOpsSale);
}

bool EpicCharactersManager::IsSaleActual(const CharacterInfo& character) {
    return IsEpicCharactersSaleActual(character) || IsUltimateCharactersSaleActual(character);
}

bool EpicCharactersManager::HasVipDiscount() {
    return Game::BenefitsManager()->IsAnyVip();
}

bool EpicCharactersManager::ShouldSkuBeProcessedByManager(std::string_view sku) const {
    if (_config.SkuForEpicCharacters.contains(sku) || _config.SkuForUltimateCharacters.contains(sku)) return true;
    // The configuration may have other products now than at the time of the order.
    return std::ranges::count(Game::GameBalance()->StoreEpicCharactersConfig()->Items, sku, &StoreData::Sku) > 0;
}

bool EpicCharactersManager::IsOurs(const PurchaseData& purchase) const {
    // Wider than the public test by product: the whole purchase is looked at as well, which can
    // still assign an order whose product is in neither the configuration nor the store list.
    return ShouldSkuBeProcessedByManager(purchase.ProductID) || Store::IsFormerOrderFrom(EpicSource, purchase);
}

bool EpicCharactersManager::IsSkuWithDiamonds(std::string_view sku) const {
    return _config.SkuForEpicCharactersWithDiamonds.contains(sku) ||
           _config.SkuForUltimateCharactersWithDiamonds.contains(sku);
}

std::vector<BankStoreItem> EpicCharactersManager::GetAllStoreItems() const {
    std::vector<BankStoreItem> items;
    for (const StoreData& item : Game::GameBalance()->StoreEpicCharactersConfig()->Items)
        items.push_back({item.Sku, ProductType::Consumable, item.ActualRewards()});
    return items;
}

// --- Characters on offer ---------------------------------------------------------------------------------------------

void EpicCharactersManager::SelectCanBeMatchedCharacters(std::vector<CharacterInfo*>& characters,
                                                         std::string_view sexTag, const Predicate& predicate,
                                                         bool sortByPriority, bool filterByPreferredGender,
                                                         bool filterAlreadyPurchased) const {
    const Player& player = *Game::Player();
    // Only characters with a state in the swipes manager are considered. Matches are appended to
    // the caller's vector without clearing it, and the sort at the end covers what was there
    // before as well.
    for (const auto& [id, state] : _swipesManager.GetCharactersStates()) {
        CharacterInfo* character = TryFindCharacterInfo(id);
        if (!character || !IsStateEligibleForPurchase(state)) continue;
        // A won character counts as taken although it isn't in the purchases yet. Otherwise the
        // player could pay for someone who is waiting to be claimed.
        if (filterAlreadyPurchased && (ContainsInPurchasedCharacters(id) || IsCharacterPending(id) || IsWon(id)))
            continue;
        if (!sexTag.empty() && character->SexTag != sexTag) continue;
        if (predicate && !predicate(*character)) continue;
        if (!filterByPreferredGender ||
            character->MatchesPlayerPreference(player.PreferredGender(), player.IsLgbtPreferred()))
            characters.push_back(character);
    }
    if (sortByPriority) CharacterSortUtils::SortByPriority(characters);
}

bool EpicCharactersManager::IsAnyEligible(const Predicate& isOfKind) const {
    std::vector<CharacterInfo*> characters;
    // The arguments mean no tag, no sorting, the player's preferences respected and taken
    // characters left out. A sale therefore counts as useful only if this player could buy someone
    // in it.
    SelectCanBeMatchedCharacters(characters, "", isOfKind, false, true, true);
    return !characters.empty();
}

bool EpicCharactersManager::IsAnyEpicCharacterEligibleForLiveOpsSale() const {
    // The member function fits the predicate because `std::function` calls it on the character it
    // is given.
    return IsAnyEligible(&CharacterInfo::IsEpic);
}

bool EpicCharactersManager::IsAnyUltimateCharacterEligibleForLiveOpsSale() const {
    return IsAnyEligible(&CharacterInfo::IsUltimate);
}

CharacterInfo* EpicCharactersManager::TryFindCharacterInfo(std::string_view characterId) const {
    CharacterInfo* character = Game::GameBalance()->Characters()->GetCharInfoById(characterId);
    return character && IsValid(*character) && character->IsPlayable() ? character : nullptr;
}

bool EpicCharactersManager::IsStateEligibleForPurchase(CharacterState state) {
    using enum CharacterState;
    // A disliked character is still for sale. States outside these four are refused, so a new
    // state isn't sold until it is added here.
    return state == InPool || state == InQueue || state == Disliked || state == SecondaryPool;
}

bool EpicCharactersManager::IsCharacterSuitedToStoreWidget(const CharacterInfo& character) const {
    const std::optional<CharacterState> state = _swipesManager.TryGetCharacterState(character.Id);
    // Only the state is tested, not the kind or an earlier purchase. A character unknown to the
    // swipes manager has no state and isn't suited.
    return state && IsStateEligibleForPurchase(*state);
}

std::vector<CharacterInfo*> EpicCharactersManager::GetCharacters() const {
    std::vector<CharacterInfo*> characters;
    // Unlike the checks for sales, this keeps purchased, pending and won characters as long as
    // their state is eligible, and it still respects the player's preferences.
    SelectCanBeMatchedCharacters(characters, "", nullptr, false, true, false);
    return characters;
}

bool EpicCharactersManager::IsValid(const CharacterInfo& character) const {
    return character.IsEpic() || character.IsUltimate();
}
