/*
 * Decides whether a premium character is open to the player, sells single characters for gems and
 * picks those shown in the store. A character is open while the player is a VIP or its id is in
 * the saved list of purchases. `InitOnStart` has to run before the first purchase, because it
 * creates that list when the save has none. Both ways of unlocking report through
 * `OnPremiumCharacterStatusChanged`. The choice for the store starts from the swipe states, drops
 * unsuitable characters and sorts the rest by priority.
 */
#include "game/Managers/People/PremiumCharactersManager.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/DataClasses/People/PremiumCharactersAccessConfig.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesConfig.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/ServiceInitializeAnnouncer.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/MainScreen.h"
#include "game/Storage/Storage.h"
#include "game/Utils/CharacterSortUtils.h"
#include "game/Utils/Tirvo.h"

static bool IsVip() {
    // As long as there is no benefits manager, the player doesn't count as a VIP.
    return Game::BenefitsManager() && Game::BenefitsManager()->IsAnyVip();
}

// One save item holds the purchases together with the viewed characters: `_viewed` receives this
// same object as its keeper.
struct PremiumCharactersManager::PremiumCharactersData : IViewedCharactersKeeper {
    struct PurchasedCharacterData {
        std::string id;
        Date purchasedDate;
        RECORD(PurchasedCharacterData, id, purchasedDate)
    };

    /// None in a save from the time when a match was for good.
    std::optional<std::vector<PurchasedCharacterData>> purchasedPremiumCharacters;
    RECORD_OF(PremiumCharactersData, IViewedCharactersKeeper, purchasedPremiumCharacters)
    SAVE_ITEM("PremiumCharactersData")
};

// `_viewed` is built from `*_data`, so `_data` has to be initialized before it. The order of
// declaration in the class decides that, not the order of this list.
PremiumCharactersManager::PremiumCharactersManager(Storage& storage, Player& player, ChatsManager& chatsManager,
                                                   SwipesManager& swipesManager, ScreenManager& screenManager)
    : _storage(storage),
      _player(player),
      _chatsManager(chatsManager),
      _swipesManager(swipesManager),
      _screenManager(screenManager),
      _data(storage.GetOrNew<PremiumCharactersData>()),
      _viewed(MakeOwn<::ViewedCharactersManager>(*_data, *this, player)) {}

void PremiumCharactersManager::InitOnStart() {
    if (std::exchange(_isInitialized, true))
        return Tirvo::LogError("Trying to initialize PremiumCharactersManager more than once!", LogChannel);
    _viewed->TryFillViewedCharacters();
    // A missing list differs from an empty one. An empty list means that the migration is done,
    // and it isn't repeated.
    if (!_data->purchasedPremiumCharacters) MigratePurchases();
    // Comes last, so that whoever is notified finds the list of purchases in place.
    Game::ServiceInitializeAnnouncer()->NotifyOnInitialize(*this);
}

void PremiumCharactersManager::MigratePurchases() {
    // The list is created even if there is no premium chat, which keeps the migration from running
    // at the next start. The entries carry the time of the migration as their date.
    auto& purchased = _data->purchasedPremiumCharacters.emplace();
    for (const CharacterInfo* character : _chatsManager.GetAllChats())
        if (character->IsPremium()) purchased.push_back({character->Id, Game::TimeManager()->Now()});
}

int PremiumCharactersManager::GetPremiumCharacterUnlockPrice(const CharacterInfo& character,
                                                             PremiumCharacterMatchSource source) const {
    // In the chat the price depends on the character's group. Every other source costs the same
    // for all characters.
    if (source == PremiumCharacterMatchSource::CHAT_SCREEN)
        return Game::GameBalance()->PremiumCharactersAccessConfig()->GetPrice(character.GroupId);
    return Game::GameBalance()->SwipesConfig()->OneTimeVipCharacterPassPrice;
}

void PremiumCharactersManager::PurchaseOneTimePass(const CharacterInfo& character, PremiumCharacterMatchSource source) {
    // Nothing is charged for a character who is purchased already, but the event is still raised,
    // so listeners react as they do after a purchase.
    if (IsPurchased(character)) return OnPremiumCharacterStatusChanged(character.Id, source);

    // The payment and the new entry belong in one save; otherwise the gems could be gone without
    // the character being recorded.
    _storage.SaveTogether([&] {
        if (!_player.TryPurchaseWithGems(
                GetPremiumCharacterUnlockPrice(character, source), GemsSpentReason::PremiumCharacterPurchase,
                PurchaseSourceInfo("Premium card", character), _screenManager.FindScreen<MainScreen>()))
            return;
        // `value()` throws when there is no list, so `InitOnStart` must have run. The entry is
        // added before the event, so handlers that ask `IsPurchased` get true.
        _data->purchasedPremiumCharacters.value().push_back({character.Id, Game::TimeManager()->Now()});
        OnPremiumCharacterStatusChanged(character.Id, source);
    });
}

// More than a query: each call for an open character raises the event. Being a VIP is enough, but
// it adds no purchase, so a premium character who isn't purchased is locked again when the VIP
// ends.
bool PremiumCharactersManager::CheckHasUnblocked(const CharacterInfo& character, PremiumCharacterMatchSource source) {
    if (!IsVip() && !IsPurchased(character)) return false;
    OnPremiumCharacterStatusChanged(character.Id, source);
    return true;
}

bool PremiumCharactersManager::IsPremiumCharacterLocked(const CharacterInfo& character) const {
    return character.IsPremium() && !IsPurchased(character) && !IsVip();
}

bool PremiumCharactersManager::IsPurchased(const CharacterInfo& character) const {
    return IsPurchased(character.Id);
}

bool PremiumCharactersManager::IsPurchased(std::string_view characterId) const {
    const auto& purchased = _data->purchasedPremiumCharacters;
    // Without a list nobody counts as purchased, which is the case before the migration of such a
    // save.
    return purchased && std::ranges::any_of(*purchased, [=](const auto& one) { return one.id == characterId; });
}

bool PremiumCharactersManager::RemovePurchasedCharacter(std::string_view characterId) {
    auto& purchased = _data->purchasedPremiumCharacters;
    // Erases every entry with the id and returns true only if there was one. While the player is a
    // VIP, the character stays open even so.
    return purchased && std::erase_if(*purchased, [=](const auto& one) { return one.id == characterId; }) > 0;
}

void PremiumCharactersManager::FillCharactersForStoreWidget(std::vector<CharacterInfo*>& characters,
                                                            bool filterByPreferredGender) const {
    // Only characters with a swipe state can get into the store this way.
    for (const auto& [id, state] : _swipesManager.GetCharactersStates()) {
        CharacterInfo* character = TryFindCharacterInfo(id);
        // The caller's list may already have entries. They stay without being checked here, nobody
        // is added twice, and the sorting below covers old and new ones together.
        if (character && IsCharacterSuitedForStoreWidget(*character, state, filterByPreferredGender))
            AddIfNotPresent(characters, character);
    }
    CharacterSortUtils::SortByPriority(characters);
}

CharacterInfo* PremiumCharactersManager::TryFindCharacterInfo(std::string_view characterId) const {
    CharacterInfo* character = Game::GameBalance()->Characters()->GetCharInfoById(characterId);
    // An unknown id, a character who isn't premium and one who isn't playable all give null, so
    // the caller needs just one check.
    return character && IsValid(*character) && character->IsPlayable() ? character : nullptr;
}

bool PremiumCharactersManager::IsCharacterSuitedForStoreWidget(const CharacterInfo& character, CharacterState state,
                                                               bool filterByPreferredGender) const {
    const bool isWanted = character.MatchesPlayerPreference(_player.PreferredGender(), _player.IsLgbtPreferred());
    // The preference matters only when the filter is on. A suitable state and not being hidden are
    // required in both cases.
    return EpicCharactersManager::IsStateEligibleForPurchase(state) && (isWanted || !filterByPreferredGender) &&
           !_swipesManager.ShouldCharacterBeHidden(character);
}

bool PremiumCharactersManager::IsCharacterSuitedForStoreWidget(const CharacterInfo& character, bool checkGender) const {
    const std::optional<CharacterState> state = _swipesManager.TryGetCharacterState(character.Id);
    // A character without a swipe state is never suitable. Unlike the path through
    // `TryFindCharacterInfo`, this one doesn't check that the character is premium and playable.
    return state && IsCharacterSuitedForStoreWidget(character, *state, checkGender);
}

std::vector<CharacterInfo*> PremiumCharactersManager::GetCharacters() const {
    std::vector<CharacterInfo*> characters;
    FillCharactersForStoreWidget(characters, true);
    return characters;
}

bool PremiumCharactersManager::IsValid(const CharacterInfo& character) const {
    // `TryFindCharacterInfo` uses this test to keep other kinds of characters out of the store's
    // list.
    return character.IsPremium();
}
