#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/CharactersCardsPackManager/CharactersPacksConfig.h"

#include <functional>
#include <memory>

class CharacterInfo;
class Game;
class Storage;
struct PurchaseData;

/// Sells several epic and ultimate people at once. A pack is offered while there are enough of them left to meet, can
/// be bought once, and stays in sight until the player has talked to everybody in it.
class CharactersCardsPackManager : public Referable, public IStoreItemsProvider {
public:
    static constexpr const char* LogChannel = "CharactersCardsPackManager";
    using Characters = std::vector<CharacterInfo*>;

    struct AvailablePack {
        const CharacterPackConfig* Config = nullptr;
        Characters Shown;  ///< those who were bought, or those who would be
        bool IsPurchased = false;
    };

    /// The step of the game's start.
    static Task<> Build(Game& game);
    CharactersCardsPackManager(Storage& storage, const CharactersPacksConfig& config);

    Event<bool> OnAvailabilityChanged;
    Event<> OnPurchasedCharactersMatched;
    /// The packs may look different now.
    Event<> OnCharactersCardsPackDataUpdated;

    void SlowUpdate();
    /// Packs are switched on, and the game has been installed for long enough.
    bool IsAvailable() const;
    /// Everybody whom a pack may hold, the store's favourites first.
    Characters GetRelevantCharacters() const;
    /// Who of them goes into a pack: ultimate people up to its share, then epic ones.
    static Characters SelectCharacters(const CharacterPackConfig& pack, Characters candidates);

    bool IsPackAvailableToPurchase(const CharacterPackConfig& pack) const;
    /// It can be bought, or somebody in it still waits for the first word.
    bool IsPackAvailable(const CharacterPackConfig& pack) const;
    bool AnyPackAvailable() const;
    std::vector<AvailablePack> GetAvailablePacks() const;
    /// Without those who have no story any more.
    Characters GetPurchasedCharactersFromPack(const std::string& sku) const;
    static bool HasCharacterChat(const CharacterInfo& character);

    /// With the people whom the player was shown. They are matched as soon as it is paid, maybe days later.
    void PurchasePack(const std::string& sku, const Characters& charactersInPack);
    void SendPackChangedAnalyticsIfNeed(const std::string& sku, const Characters& characters);

    std::vector<BankStoreItem> GetAllStoreItems() const override;

private:
    struct CharactersCardsPackManagerData;

    const CharacterPackConfig* FindPack(const std::string& sku) const;
    /// As it was then, also when it isn't sold any more. Nothing for any other purchase.
    std::optional<CharacterPackConfig> FindOrdered(const PurchaseData& purchase) const;
    void ReserveCharacters(const PurchaseData& purchase);
    void CompletePurchase(const PurchaseData& purchase);
    void Give(const CharacterPackConfig& pack, const Characters& characters);
    void GiveOwedCharacters();
    void ShowReward(const PurchaseData& purchase);

    Storage& _storage;
    const CharactersPacksConfig& _config;
    std::shared_ptr<CharactersCardsPackManagerData> _data;
    bool _cachedAvailability = false;
};
