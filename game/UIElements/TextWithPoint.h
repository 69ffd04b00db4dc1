#pragma once

#include "engine/Ui/Label.h"
#include "game/UIElements/TextLocalizer.h"

/// An item of a list whose marker stays beside the first line of the text.
class TextWithPoint : public Component {
    COMPONENT(TextWithPoint, Component, _textComponent, _textLocalizer, _point, _pointOffsetHorizontal,
              _pointOffsetVertical)

public:
    void Localize(std::string_view key) { _textLocalizer->Localize(key); }

protected:
    void OnCreate() override;

private:
    void PlacePoint();

    Ref<Label> _textComponent;
    Ref<TextLocalizer> _textLocalizer;
    Ref<Object> _point;
    float _pointOffsetHorizontal = -25;
    float _pointOffsetVertical = -10;
};
