/*
 * A tag made of one text and a list of background graphics, where the text can be changed later
 * without touching the colours.
 */
#pragma once

#include "engine/Ui/Label.h"

/// The coloured label on a tile.
class StoreTag : public Component {
    COMPONENT(StoreTag, Component, _labelField, _sprites)

public:
    void Init(std::string_view label, Color labelColor, Color backgroundColor);
    void SetLabel(std::string_view label) { _labelField->SetText(label); }

private:
    Ref<Label> _labelField;
    std::vector<Ref<Graphic>> _sprites;
};
