/*
 * Declares a page that keeps its own pack and derives titles, counts and chat lists from it on
 * demand. Init has to come first, since the other methods read what it stored.
 */
#pragma once

#include "game/Managers/CharactersCardsPackManager/CharactersCardsPackManager.h"
#include "game/Tabs/WallTab/CharacterCards/WallMiniCard.h"

class Button;
class Caption;
class CurrencyItem;
class Label;

/// The page of one pack: its characters and reward or, once it is bought, how many of the chats have begun.
class WallCharactersInfoPack : public Component {
    COMPONENT(WallCharactersInfoPack, Component, _miniCards, _additionalItemsRoot, _titleText, _currencyItem,
              _epicCounter, _ultimateCounter, _moreInfoButton, _purchasedContentRoot, _startedChatsCounterText,
              _startChatButton)

public:
    using Pack = CharactersCardsPackManager::AvailablePack;

    // Meant to be called repeatedly on one page: WallCharactersCardsPackView does so at each
    // update of the packs.
    void Init(Pack pack);
    const Pack& GetPack() const { return _pack; }
    // Also decides the background and glow that WallCharactersCardsPackView gives to its plate.
    bool HasUltimateCharacters() const { return CountUltimates() > 0; }

protected:
    void OnCreate() override;

private:
    int CountUltimates() const;
    // Builds a new list at each call, so the result reflects the chats at that moment.
    CharactersCardsPackManager::Characters CharactersWithoutChat() const;
    std::string Title() const;
    void ShowMoreInfo();
    void StartChat();

    std::vector<Ref<WallMiniCard>> _miniCards;
    Ref<Object> _additionalItemsRoot;
    Ref<Label> _titleText;
    Ref<CurrencyItem> _currencyItem;
    Ref<Caption> _epicCounter;
    Ref<Caption> _ultimateCounter;
    Ref<Button> _moreInfoButton;
    Ref<Object> _purchasedContentRoot;
    Ref<Label> _startedChatsCounterText;
    Ref<Button> _startChatButton;

    // Kept whole because the owner of the page finds it again by the pack's Config.
    Pack _pack;
};
