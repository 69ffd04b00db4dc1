/*
 * Sells packs of characters and hands them over when the payment arrives. GetAvailablePacks fills
 * the packs, and PurchasePack writes the chosen characters and the terms of the pack into the
 * payload of the order. The bank's events then lead to ReserveCharacters while a payment is
 * pending and to CompletePurchase when it succeeds. What can't be handed over is noted in the save
 * as owed, and GiveOwedCharacters settles it at once or from a later SlowUpdate.
 */
#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

using Characters = CharactersCardsPackManager::Characters;
using Ids = std::vector<std::string>;

// Also the id by which FindOrdered recognizes its own payloads, so orders that are still unpaid
// depend on this value.
static constexpr const char* Source = "characters_cards_pack";
static const ConfigRecord<CharactersPacksConfig> record(CharactersPacksConfig::Key, "Settings/BalanceConfig",
                                                        "CharactersPacksConfig");

struct CharactersCardsPackManager::CharactersCardsPackManagerData {
    std::map<std::string, Ids> charactersInPacksBySku;  ///< as last sent to analytics
    // An entry marks the pack as bought, even if its list is empty, and such a pack is no longer
    // for sale.
    std::map<std::string, Ids> purchasedCharactersBySku;
    std::map<std::string, int> owedCharactersBySku;  ///< how many characters are paid for but not chosen yet
    RECORD(CharactersCardsPackManagerData, charactersInPacksBySku, purchasedCharactersBySku, owedCharactersBySku)
    SAVE_ITEM("CharactersCardsPackManagerData")
};

/// The payload of the purchase, which may be paid days later on another phone, when the pack has other characters.
struct CharactersPackPayload {
    std::string id;
    Ids CharacterIds;
    // A copy of the terms at the time of the order, so a later change of the config doesn't alter
    // what was paid for.
    CharacterPackConfig pack;
    RECORD(CharactersPackPayload, id, CharacterIds, pack)
};

static Ids IdsOrderedIn(const PurchaseData& purchase) {
    const auto payload = BankExtensions::TryParsePayload<CharactersPackPayload>(purchase.Purchase);
    // Without a readable payload there are no ids; CompletePurchase then treats the whole pack as
    // owed.
    return payload ? payload->CharacterIds : Ids();
}

static Ids IdsOf(const Characters& characters) {
    Ids ids;
    for (const CharacterInfo* character : characters)
        ids.push_back(character->Id);
    return ids;
}

// Keeps the order of the ids but drops unknown and unplayable characters, so the result can be
// shorter than the input.
static Characters FindPlayable(const Ids& ids) {
    Characters characters;
    for (const std::string& id : ids)
        if (CharacterInfo* character = ChatsManager::GetInfoById(id); character && character->IsPlayable())
            characters.push_back(character);
    return characters;
}

/// True also while a payment for the character is pending.
static bool IsSoldAlready(const std::string& id) {
    const EpicCharactersManager& epic = *Game::EpicCharactersManager();
    return epic.ContainsInPurchasedCharacters(id) || epic.IsCharacterPending(id);
}

static Characters FindStillToMeet() {
    Characters characters;
    Game::EpicCharactersManager()->SelectCanBeMatchedCharacters(characters, "", nullptr, true, true, true);
    return characters;
}

static void SendPackEvent(const std::string& name, const std::string& sku, const Ids& ids) {
    AnalyticsController::Parameters parameters{{"sku", sku}};
    // The parameters are numbered from 1: character_id_1, character_id_2 and so on.
    for (std::size_t i = 0; i < ids.size(); ++i)
        parameters.emplace_back(fmt::format("character_id_{}", i + 1), ids[i]);
    Game::AnalyticsController()->SendEvent(name, parameters);
}

Task<> CharactersCardsPackManager::Build(Game& game) {
    const auto& config = *Game::GameBalance()->GetConfig<CharactersPacksConfig>(CharactersPacksConfig::Key);
    auto& packs = game.Build<CharactersCardsPackManager>(*Game::Storage(), config);
    game.CallEverySecond(SlowUpdateStep::CardPacks, packs, &CharactersCardsPackManager::SlowUpdate);
    co_return;
}

CharactersCardsPackManager::CharactersCardsPackManager(Storage& storage, const CharactersPacksConfig& config)
    : _storage(storage), _config(config), _data(storage.GetOrNew<CharactersCardsPackManagerData>()) {
    BankController& bank = *Game::BankController();
    // Not at OnPurchaseSuccessPopupClosed: there is no popup for a purchase that arrives during the start, and the game
    // may be killed while the popup is open.
    bank.OnPurchaseSuccessReceived.Add(this, &CharactersCardsPackManager::CompletePurchase);
    bank.OnPendingPurchaseReceived.Add(this, &CharactersCardsPackManager::ReserveCharacters);
    bank.OnPurchaseSuccessPopupClosed.Add(this, &CharactersCardsPackManager::ShowReward);

    // Accepts whatever arguments an event passes, so one handler fits all the events below.
    const auto tell = [this](const auto&...) { OnCharactersCardsPackDataUpdated(); };
    bank.OnAnyPurchaseSuccess.Add(this, tell);
    Game::EpicRetentionEventManager()->OnStateChanged.Add(this, tell);
    Game::ScreenManager()->OnScreensStackChanged.Add(this, tell);
    Game::ChatsManager()->OnEpicChatStarted.Add(this, tell);
    Game::ChatsManager()->OnPremiumChatStarted.Add(this, tell);
    Game::ChatsManager()->OnUltimateChatStarted.Add(this, tell);
}

void CharactersCardsPackManager::SlowUpdate() {
    const bool isAvailable = IsAvailable();
    // The new value is stored before the event is sent, and the event is sent only on a change.
    // Availability can change without any action of the player, when the delay after the install
    // runs out.
    if (std::exchange(_cachedAvailability, isAvailable) != isAvailable) OnAvailabilityChanged(isAvailable);
    // Tries again as long as something is owed. The map empties as soon as GiveOwedCharacters gets
    // past its check of the gender.
    if (!_data->owedCharactersBySku.empty()) _storage.SaveTogether([this] { GiveOwedCharacters(); });
}

// --- What is on offer ------------------------------------------------------------------------------------------------

bool CharactersCardsPackManager::IsAvailable() const {
    // A delay of zero or less means no wait, and the time since the install isn't looked at.
    const float delay = _config.appInstallLaunchDelayHours;
    return _config.isEnabled && (delay <= 0 || Game::Player()->GetTimeSinceInstall().TotalHours() >= delay);
}

Characters CharactersCardsPackManager::GetRelevantCharacters() const {
    return IsAvailable() ? FindStillToMeet() : Characters();
}

// Takes ultimate characters first, up to the maximum of the pack, and then others. With 3 places,
// a maximum of 1 and the candidates A, U1, U2, B, where the U are ultimate, the result is U1, A,
// B. The candidates are passed by value because the chosen ones are erased from the list. With too
// few candidates the result is shorter than the pack.
Characters CharactersCardsPackManager::SelectCharacters(const CharacterPackConfig& pack, Characters candidates) {
    Characters selected;
    int ultimates = 0;
    while (std::ssize(selected) < pack.charactersAmount && !candidates.empty()) {
        auto next =
            std::ranges::find(candidates, ultimates < pack.maxUltimateCharactersAmount, &CharacterInfo::IsUltimate);
        // When the wanted kind has run out, the first one left is taken. So the maximum gives way
        // before a place stays empty: U1, U2, A with a maximum of 1 gives U1, A, U2.
        if (next == candidates.end()) next = candidates.begin();
        ultimates += (*next)->IsUltimate();
        selected.push_back(*next);
        candidates.erase(next);
    }
    return selected;
}

const CharacterPackConfig* CharactersCardsPackManager::FindPack(const std::string& sku) const {
    const auto found = std::ranges::find(_config.characterPackConfigs, sku, &CharacterPackConfig::sku);
    // Points into the config, so it may be used only as long as the list of packs there stays
    // unchanged.
    return found == _config.characterPackConfigs.end() ? nullptr : &*found;
}

// Decides whether a purchase is a pack and on which terms. The handlers of the bank's events get
// purchases of other products too and do nothing when this is empty.
std::optional<CharacterPackConfig> CharactersCardsPackManager::FindOrdered(const PurchaseData& purchase) const {
    const CharacterPackConfig* pack = FindPack(purchase.ProductID);
    // The payload comes from outside: it can't turn a product that another feature sells into a pack.
    if (!pack && Game::BankController()->IsStoreItemRegistered(purchase.ProductID)) return {};
    const auto order = BankExtensions::TryParsePayload<CharactersPackPayload>(purchase.Purchase);
    // The ordered terms win over the current config, but only if both the id and the product
    // match. They also serve a pack that has since left the config.
    if (order && order->id == Source && order->pack.sku == purchase.ProductID) return order->pack;
    return pack ? std::optional(*pack) : std::nullopt;
}

bool CharactersCardsPackManager::IsPackAvailableToPurchase(const CharacterPackConfig& pack) const {
    // A pack is sold only if it can be filled: with 3 characters left to meet, a pack of 4 is not
    // for sale.
    return pack.charactersAmount > 0 && !_data->purchasedCharactersBySku.contains(pack.sku) &&
           !Game::EpicCharactersManager()->IsProductPending(pack.sku) &&
           std::ssize(GetRelevantCharacters()) >= pack.charactersAmount;
}

bool CharactersCardsPackManager::IsPackAvailable(const CharacterPackConfig& pack) const {
    if (!_data->purchasedCharactersBySku.contains(pack.sku)) return IsPackAvailableToPurchase(pack);
    const Characters bought = GetPurchasedCharactersFromPack(pack.sku);
    // A bought pack stays visible until a chat with each of its characters has been opened. While
    // it has fewer characters than places, it is hidden.
    return std::ssize(bought) >= pack.charactersAmount &&
           std::ranges::any_of(bought, [](const CharacterInfo* one) { return !HasCharacterChat(*one); });
}

bool CharactersCardsPackManager::AnyPackAvailable() const {
    return !GetAvailablePacks().empty();
}

std::vector<CharactersCardsPackManager::AvailablePack> CharactersCardsPackManager::GetAvailablePacks() const {
    std::vector<AvailablePack> packs;
    for (const CharacterPackConfig& pack : _config.characterPackConfigs) {
        // A bought pack fails this check, so it reaches the second branch, which shows the
        // characters the player got instead of a new selection.
        if (IsPackAvailableToPurchase(pack))
            packs.push_back({&pack, SelectCharacters(pack, GetRelevantCharacters()), false});
        else if (IsPackAvailable(pack))
            packs.push_back({&pack, GetPurchasedCharactersFromPack(pack.sku), true});
    }
    return packs;
}

Characters CharactersCardsPackManager::GetPurchasedCharactersFromPack(const std::string& sku) const {
    const auto found = _data->purchasedCharactersBySku.find(sku);
    return found == _data->purchasedCharactersBySku.end() ? Characters() : FindPlayable(found->second);
}

bool CharactersCardsPackManager::HasCharacterChat(const CharacterInfo& character) {
    return Game::ChatsManager()->WasChatOpenedAtAll(character);
}

void CharactersCardsPackManager::SendPackChangedAnalyticsIfNeed(const std::string& sku, const Characters& characters) {
    if (_data->purchasedCharactersBySku.contains(sku)) return;
    // Creates an empty list for a pack that was not reported before, so its first characters count
    // as a change.
    Ids& known = _data->charactersInPacksBySku[sku];
    const auto isKnown = [&](const CharacterInfo* one) { return std::ranges::count(known, one->Id) > 0; };
    // Only a new character counts, not the order or a smaller number: after A, B, C, showing A, B
    // sends nothing, but A, D does.
    if (std::ranges::all_of(characters, isKnown)) return;
    known = IdsOf(characters);
    SendPackEvent("characters_offer_changed", sku, known);
}

// --- Buying ----------------------------------------------------------------------------------------------------------

std::vector<BankStoreItem> CharactersCardsPackManager::GetAllStoreItems() const {
    std::vector<BankStoreItem> items;
    for (const CharacterPackConfig& pack : _config.characterPackConfigs)
        items.push_back({pack.sku, ProductType::Consumable, {}});
    return items;
}

void CharactersCardsPackManager::PurchasePack(const std::string& sku, const Characters& charactersInPack) {
    if (charactersInPack.empty())
        return Tirvo::LogError("Trying to purchase pack: <" + sku + ">! without characters!", LogChannel);
    const CharacterPackConfig* pack = FindPack(sku);
    if (!pack || !IsPackAvailableToPurchase(*pack))
        return Tirvo::LogError("Trying to purchase unavailable pack with sku: <" + sku + ">!", LogChannel);
    // The ids are copied into the check below, which so doesn't depend on the caller's list.
    const Ids ids = IdsOf(charactersInPack);
    // Goes to the bank along with the order and looks at the state at the time it is called. By
    // then a character may have been won elsewhere or be part of another payment that is pending.
    const auto isStillWanted = [this, pack, ids] {
        return IsPackAvailableToPurchase(*pack) && std::ranges::none_of(ids, &IsSoldAlready);
    };
    Game::BankController()->PurchaseProduct(sku, PurchaseSourceInfo(Source),
                                            WriteJson(CharactersPackPayload{Source, ids, *pack}), isStillWanted);
}

void CharactersCardsPackManager::ReserveCharacters(const PurchaseData& purchase) {
    if (!FindOrdered(purchase)) return;
    // A character that is already bought or pending is left as it is, so a reservation for another
    // product isn't overwritten.
    for (const std::string& id : IdsOrderedIn(purchase))
        if (!IsSoldAlready(id)) Game::EpicCharactersManager()->SetCharacterPending(id, purchase.ProductID);
    OnCharactersCardsPackDataUpdated();
}

// Hands over the ordered characters that can still be given, notes the rest as owed, tries to
// settle that at once and then adds the extra reward of the pack.
void CharactersCardsPackManager::CompletePurchase(const PurchaseData& purchase) {
    const std::optional<CharacterPackConfig> pack = FindOrdered(purchase);
    if (!pack) return;
    // Only logged: the purchase has been paid for, so it is still carried out. The characters from
    // the first time are filtered out below, and their places become owed.
    if (_data->purchasedCharactersBySku.contains(pack->sku))
        Tirvo::LogError("Pack with sku: <" + pack->sku + "> purchased again!", LogChannel);
    Characters characters = FindPlayable(IdsOrderedIn(purchase));
    // Looks only at bought characters and not at pending ones, because ReserveCharacters may have
    // marked these very characters as pending for this purchase.
    std::erase_if(characters, [](const CharacterInfo* one) {
        return Game::EpicCharactersManager()->ContainsInPurchasedCharacters(one->Id);
    });
    // While the payment was pending, a character may have been won elsewhere or have left the catalogue.
    const int missing = pack->charactersAmount - static_cast<int>(characters.size());
    // Added to what an earlier purchase may still be owed. If 1 of 4 ordered characters was won in
    // the meantime, 3 are given below and 1 is owed.
    if (missing > 0) _data->owedCharactersBySku[pack->sku] += missing;
    // Called even with no characters, because it also creates the entry that marks the pack as
    // bought.
    Give(*pack, characters);
    GiveOwedCharacters();
    if (pack->additionalReward.amount > 0)
        Game::CurrenciesManager()->AddCurrency(pack->additionalReward.ConvertIfNeeded(), Source);
}

void CharactersCardsPackManager::Give(const CharacterPackConfig& pack, const Characters& characters) {
    // Complete before the first match is announced: the wall removes a pack with missing characters.
    Ids& bought = _data->purchasedCharactersBySku[pack.sku];
    // Appended, because a pack can be filled in several steps: first the ordered characters, then
    // the replacements.
    std::ranges::copy(IdsOf(characters), std::back_inserter(bought));
    for (CharacterInfo* character : characters) {
        Game::EpicCharactersManager()->SetCharacterPurchased(character->Id, false);
        Game::SwipesManager()->CompleteMatch(*character);
        Game::SwipesManager()->SendMatchCharacterEvent(*character, {{"source", Source}, {"match_type", "paid"}});
    }
    if (characters.empty()) return;
    OnPurchasedCharactersMatched();
    // Sends the whole list of the pack so far, not just the characters of this call.
    SendPackEvent("characters_offer_purchased", pack.sku, bought);
}

/// Other characters take the free places of a pack. For places that stay free the player gets gems.
void CharactersCardsPackManager::GiveOwedCharacters() {
    // The player hasn't chosen a preferred gender yet.
    if (Game::Player()->PreferredGender() == Gender::None) return;
    // The whole map is taken out before the loop, so each debt is settled once. What can't be
    // filled with characters is made good below and doesn't return to the map.
    for (const auto& [sku, amount] : std::exchange(_data->owedCharactersBySku, {})) {
        const CharacterPackConfig* pack = FindPack(sku);
        Characters others;
        // A pack that has left the config can't be filled, so all its places go to the
        // compensation below.
        if (pack) {
            // Describes only the free places. Ultimate characters the player already got from this
            // pack count towards its maximum: with a maximum of 2 and one received, one more is
            // preferred.
            CharacterPackConfig rest = *pack;
            rest.charactersAmount = amount;
            for (const CharacterInfo* character : GetPurchasedCharactersFromPack(sku))
                rest.maxUltimateCharactersAmount -= character->IsUltimate();
            // Doesn't ask IsAvailable, as GetRelevantCharacters would: what is owed must be given
            // even when packs are no longer on offer.
            others = SelectCharacters(rest, FindStillToMeet());
            Give(*pack, others);
        }
        const int missing = amount - static_cast<int>(others.size());
        // Passes the unfilled share of the pack: with 2 places owed in a pack of 4 and one
        // replacement found, it is 0.25. Without a config for the pack, the share is 1.
        if (missing > 0) Store::MakeGood(sku, static_cast<double>(missing) / (pack ? pack->charactersAmount : amount));
    }
}

// Only plays the animation. CompletePurchase has added the reward itself, so nothing is lost when
// no popup is shown.
void CharactersCardsPackManager::ShowReward(const PurchaseData& purchase) {
    const std::optional<CharacterPackConfig> pack = FindOrdered(purchase);
    if (pack && pack->additionalReward.amount > 0)
        Game::CountersManager()->AnimateTrail(pack->additionalReward.ConvertIfNeeded());
}
