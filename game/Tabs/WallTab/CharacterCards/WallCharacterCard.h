#pragma once

#include "game/Pool/KeyValuePool.h"

class CharacterInfo;
class Label;
class LoadableIcon;
class ViewedCharactersManager;

enum class WallCharacterCardType { None = 0, Premium = 1, Epic = 2, Ultimate = 3 };
DESCRIBE_ENUM(WallCharacterCardType, None, Premium, Epic, Ultimate)

/// The card of one character on a wall. It is marked as new until it has been tapped.
class WallCharacterCard : public Component, public IPoolKey<WallCharacterCardType> {
    COMPONENT(WallCharacterCard, Component, _cardType, _icon, _nameField, _descriptionField, _newBadge)

public:
    /// The card was filled, with another or the same character.
    Event<> OnInit;

    void Init(CharacterInfo& character, ViewedCharactersManager& viewed);
    void MarkViewed();
    /// Null until the card is filled.
    CharacterInfo* Character() const;
    WallCharacterCardType PoolKey() const override { return _cardType; }

protected:
    void OnEnable() override { RefreshBadge(); }

private:
    void RefreshTexts();
    void RefreshBadge();

    WallCharacterCardType _cardType = WallCharacterCardType::None;
    Ref<LoadableIcon> _icon;
    Ref<Label> _nameField;
    Ref<Label> _descriptionField;
    Ref<Object> _newBadge;

    Ref<CharacterInfo> _characterInfo;
    Ref<ViewedCharactersManager> _viewedCharactersManager;
};

using WallCardPool = KeyValuePool<WallCharacterCardType, WallCharacterCard>;
