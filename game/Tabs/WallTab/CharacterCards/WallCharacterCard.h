#pragma once

#include "game/Pool/KeyValuePool.h"

class CharacterInfo;
class Label;
class LoadableIcon;
class ViewedCharactersManager;

enum class WallCharacterCardType { None = 0, Premium = 1, Epic = 2, Ultimate = 3 };
DESCRIBE_ENUM(WallCharacterCardType, None, Premium, Epic, Ultimate)

/// One person on a wall. She is "new" until she has been tapped.
class WallCharacterCard : public Component, public IPoolKey<WallCharacterCardType> {
    COMPONENT(WallCharacterCard, Component, _cardType, _icon, _nameField, _descriptionField, _newBadge)

public:
    /// It shows somebody else, or the same one anew.
    Event<> OnInit;

    void Init(CharacterInfo& character, ViewedCharactersManager& viewed);
    void MarkViewed();
    /// Null until it shows somebody.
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
