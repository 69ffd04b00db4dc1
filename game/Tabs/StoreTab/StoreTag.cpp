/*
 * Fills a tag with its text and colours, giving one background colour to all its sprites.
 */
#include "game/Tabs/StoreTab/StoreTag.h"

REGISTER_COMPONENT(StoreTag)

void StoreTag::Init(std::string_view label, Color labelColor, Color backgroundColor) {
    SetLabel(label);
    _labelField->SetColor(labelColor);
    for (const Ref<Graphic>& sprite : _sprites)
        sprite->SetColor(backgroundColor);
}
