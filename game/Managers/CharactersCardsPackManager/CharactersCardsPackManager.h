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

/// Sells packs of epic and ultimate characters. A pack is offered while enough characters are left for it, can be
/// bought once, and stays visible until the player has opened the chats of all its characters.
class CharactersCardsPackManager : public Referable, public IStoreItemsProvider {
public:
    static constexpr const char* LogChannel = "CharactersCardsPackManager";
    using Characters = std::vector<CharacterInfo*>;

    struct AvailablePack {
        const CharacterPackConfig* Config = nullptr;
        Characters Shown;  ///< the bought characters, or those that a purchase would bring
        bool IsPurchased = false;
    };

    /// The step of the game's start.
    static Task<> Build(Game& game);
    CharactersCardsPackManager(Storage& storage, const CharactersPacksConfig& config);

    Event<bool> OnAvailabilityChanged;
    Event<> OnPurchasedCharactersMatched;
    /// The packs or their characters may have changed.
    Event<> OnCharactersCardsPackDataUpdated;

    void SlowUpdate();
    /// Packs are switched on, and the game has been installed for long enough.
    bool IsAvailable() const;
    /// All characters that a pack may contain, in the order of the store.
    Characters GetRelevantCharacters() const;
    /// Chooses the characters of a pack: ultimate ones up to the pack's limit, then epic ones.
    static Characters SelectCharacters(const CharacterPackConfig& pack, Characters candidates);

    bool IsPackAvailableToPurchase(const CharacterPackConfig& pack) const;
    /// The pack can be bought, or it is bought and has characters whose chat was never opened.
    bool IsPackAvailable(const CharacterPackConfig& pack) const;
    bool AnyPackAvailable() const;
    std::vector<AvailablePack> GetAvailablePacks() const;
    /// Without characters that have no story any more.
    Characters GetPurchasedCharactersFromPack(const std::string& sku) const;
    static bool HasCharacterChat(const CharacterInfo& character);

    /// Buys the pack with the characters that the player was shown. They are matched once it is paid, maybe days later.
    void PurchasePack(const std::string& sku, const Characters& charactersInPack);
    void SendPackChangedAnalyticsIfNeed(const std::string& sku, const Characters& characters);

    std::vector<BankStoreItem> GetAllStoreItems() const override;

private:
    struct CharactersCardsPackManagerData;

    const CharacterPackConfig* FindPack(const std::string& sku) const;
    /// The pack as it was when it was ordered, even if it isn't sold any more. Nothing for any other purchase.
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
