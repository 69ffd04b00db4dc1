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

/// Manages access to premium characters: while the player has VIP, or for good after buying a pass for gems.
class PremiumCharactersManager : public Referable, public IViewedCharactersProvider {
public:
    static constexpr const char* LogChannel = "PremiumCharactersManager";

    PremiumCharactersManager(Storage& storage, Player& player, ChatsManager& chatsManager, SwipesManager& swipesManager,
                             ScreenManager& screenManager);
    void InitOnStart();

    /// The character is now open to the player.
    Event<const std::string&, PremiumCharacterMatchSource> OnPremiumCharacterStatusChanged;

    int GetPremiumCharacterUnlockPrice(const CharacterInfo& character, PremiumCharacterMatchSource source) const;
    /// With too few gems the store offers more. A character who was already purchased costs nothing.
    void PurchaseOneTimePass(const CharacterInfo& character, PremiumCharacterMatchSource source);
    /// Returns whether the player has access, and raises the event in that case.
    bool CheckHasUnblocked(const CharacterInfo& character, PremiumCharacterMatchSource source);
    bool IsPremiumCharacterLocked(const CharacterInfo& character) const;
    bool IsPurchased(const CharacterInfo& character) const;
    bool IsPurchased(std::string_view characterId) const;
    /// Returns false when the character wasn't purchased.
    bool RemovePurchasedCharacter(std::string_view characterId);

    /// Adds the characters who can still be matched, then sorts the list by priority.
    void FillCharactersForStoreWidget(std::vector<CharacterInfo*>& characters, bool filterByPreferredGender) const;
    /// Null unless it is a premium character with a playable story.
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
