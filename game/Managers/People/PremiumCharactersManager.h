#pragma once

#include "game/Managers/ViewedCharacters/ViewedCharactersManager.h"

#include <memory>

class ChatsManager;
class ScreenManager;
class Storage;
class SwipesManager;
enum class CharacterState;

enum class PremiumCharacterMatchSource { DECK = 0, STORE = 1, CHAT_SCREEN = 2 };
DESCRIBE_ENUM(PremiumCharacterMatchSource, DECK, STORE, CHAT_SCREEN)

/// Premium people are open to VIPs for as long as they are VIPs, and for good to whoever has bought a pass for gems.
class PremiumCharactersManager : public Referable, public IViewedCharactersProvider {
public:
    static constexpr const char* LogChannel = "PremiumCharactersManager";

    PremiumCharactersManager(Storage& storage, Player& player, ChatsManager& chatsManager, SwipesManager& swipesManager,
                             ScreenManager& screenManager);
    void InitOnStart();

    /// She is open to the player now.
    Event<const std::string&, PremiumCharacterMatchSource> OnPremiumCharacterStatusChanged;

    int GetPremiumCharacterUnlockPrice(const CharacterInfo& character, PremiumCharacterMatchSource source) const;
    /// With too few gems the store offers more, and nothing else happens. Nobody is paid for twice.
    void PurchaseOneTimePass(const CharacterInfo& character, PremiumCharacterMatchSource source);
    /// Whether she is open already; everybody hears of it then.
    bool CheckHasUnblocked(const CharacterInfo& character, PremiumCharacterMatchSource source);
    bool IsPremiumCharacterLocked(const CharacterInfo& character) const;
    bool IsPurchased(const CharacterInfo& character) const;
    bool IsPurchased(std::string_view characterId) const;
    /// Whether there was a pass to forget.
    bool RemovePurchasedCharacter(std::string_view characterId);

    /// Adds those who can still be met, and sorts the list: the store's favourites first.
    void FillCharactersForStoreWidget(std::vector<CharacterInfo*>& characters, bool filterByPreferredGender) const;
    /// Null unless she is a premium person with a story to live.
    CharacterInfo* TryFindCharacterInfo(std::string_view characterId) const;
    bool IsCharacterSuitedForStoreWidget(const CharacterInfo& character, CharacterState state,
                                         bool filterByPreferredGender) const;
    bool IsCharacterSuitedForStoreWidget(const CharacterInfo& character, bool checkGender) const;

    ::ViewedCharactersManager& ViewedCharactersManager() const { return *_viewed; }
    std::vector<CharacterInfo*> GetCharacters() const override;
    bool IsValid(const CharacterInfo& character) const override;

private:
    struct PremiumCharactersData;

    void MigratePurchases();

    Storage& _storage;
    Player& _player;
    ChatsManager& _chatsManager;
    SwipesManager& _swipesManager;
    ScreenManager& _screenManager;
    std::shared_ptr<PremiumCharactersData> _data;
    Own<::ViewedCharactersManager> _viewed;
    bool _isInitialized = false;
};
