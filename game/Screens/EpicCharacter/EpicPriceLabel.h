#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"

class CharacterInfo;

/// The price of one pack of an offer. It is struck through unless the pack is chosen. The chosen pack has an icon while
/// a VIP discount or a sale applies.
class EpicPriceLabel : public Component {
    COMPONENT(EpicPriceLabel, Component, _price, _icon, _iconVipSprite, _iconLiveOpsSaleSprite, _activeColor,
              _inactiveColor)

public:
    void Show(const CharacterInfo& character, std::string_view price, bool isChosen);

private:
    Ref<Label> _price;
    Ref<Image> _icon;
    SpriteRef _iconVipSprite;
    SpriteRef _iconLiveOpsSaleSprite;
    Color _activeColor;
    Color _inactiveColor;
};
