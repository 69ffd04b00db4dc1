#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"

class CharacterInfo;

/// The price of one pack of an offer, struck through unless that pack is chosen. The chosen one has a sign when it is a
/// VIP's price, or that of a sale.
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
