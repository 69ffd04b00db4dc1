#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Line.h"

/// A row that begins with an icon and a text: the content of buttons, tabs, chips, counters and badges. Further
/// children of the template stand after them.
///
///     <Caption style="Chip" icon="Icons/leo" text="Leo"/>
class Caption : public Row {
    COMPONENT(Caption, Row, _text, _icon, _font, _ink, _iconSize, _iconColor, _iconPull, _smallestSize, _mostLines)

public:
    const std::string& Text() const { return _text; }
    /// An empty text takes no room.
    void SetText(std::string_view text);
    void SetIcon(SpriteRef icon);
    Color Ink() const { return _ink; }
    void SetInk(Color ink);
    /// Null until it has a text.
    Label* TextLabel() const { return _label.Get(); }
    Image* IconImage() const { return _image.Get(); }
    /// Its icon is drawn in the colour of the text, unlike pictures with colours of their own.
    bool TintsIcon() const { return _iconColor.A <= 0; }

protected:
    void OnCreate() override;

private:
    void Refresh();

    std::string _text;
    SpriteRef _icon;
    TextStyle _font;
    Color _ink = Color::White;
    float _iconSize = 56;
    Color _iconColor = Color::Clear;  ///< clear: the colour of the text
    float _iconPull = 0;              ///< this much closer to the edge than a text would be
    float _smallestSize = 0;
    int _mostLines = 1;

    float _pulled = 0;
    Ref<Label> _label;
    Ref<Image> _image;
};
