#pragma once

#include "engine/Draw/Text.h"
#include "engine/Scene/Anchor.h"
#include "engine/Ui/Graphic.h"
#include "engine/Ui/Layout.h"

/// A rich text. Without a size of its own it is as large as its words need.
///
///     <Label style="Body" text="She stays up late." width="880"/>
class Label : public Graphic, public LayoutWish {
    COMPONENT(Label, Graphic, _text, _font, _align, _wraps, _mostLines, _smallestSize)

public:
    /// Called before it is drawn, when its text is laid out.
    Event<> OnBeforeDraw;

    const std::string& Text() const { return _text; }
    /// Without its tags.
    std::string PlainText() const;
    void SetText(std::string_view text);
    const TextStyle& Font() const { return _font; }
    void SetFont(const TextStyle& font) { Change(_font, font); }
    void SetFontSize(float size);
    Anchor Align() const { return _align; }
    void SetAlign(Anchor align) { Change(_align, align); }
    /// A text that neither wraps nor has a limit of lines is never cut: prices, for example.
    void SetWraps(bool wraps) { Change(_wraps, wraps); }
    /// The part that doesn't fit into so many lines is replaced by "…". 0 is any number.
    void SetMostLines(int lines) { Change(_mostLines, lines); }
    /// The text shrinks down to this size before it wraps or is cut.
    void SetSmallestSize(float size) { Change(_smallestSize, size); }

    /// Calculated for this width, whatever the object's size is now.
    Vec2 PreferredSize(float width = -1) const;
    float PreferredWidth() const { return PreferredSize().X; }
    float PreferredHeight(float width) const { return PreferredSize(width).Y; }

    /// The text as it is laid out now, and where its upper left corner is in the object's space.
    const TextLayout& Laid() const;
    Vec2 Corner() const;
    Box CharacterBox(int index) const;
    /// The id of the link there, or nothing.
    std::string_view LinkAt(Vec2 world) const;

    /// How many letters are shown, for texts that appear letter by letter; -1 for all.
    int Shown() const { return _shown; }
    void SetShown(int letters) { _shown = letters; }
    int CharacterCount() const { return Laid().CharacterCount(); }

    void Draw(Renderer& renderer) override;
    Box Painted() const override;
    Wish GetWish(float width) const override;

protected:
    void OnEnable() override { Layout::Mark(GetObject()); }
    void OnSizeChanged() override;

private:
    template <class T>
    void Change(T& field, const T& value) {
        if (field == value) return;
        field = value;
        ForgetLayout();
    }
    void ForgetLayout();
    bool IsEverCut() const { return _wraps || _mostLines > 0 || _smallestSize > 0; }
    const TextLayout& Lay(Vec2 room) const;
    const TextLayout& LayFreely() const;
    bool IsFree(Vec2 room) const;

    std::string _text;
    TextStyle _font;
    Anchor _align{{0, 1}};
    bool _wraps = true;
    int _mostLines = 0;
    float _smallestSize = 0;
    int _shown = -1;

    /// The text without any limit, which answers all questions as long as there is enough room: most texts are shorter
    /// than their place. Its letters are kept only then.
    struct Free {
        bool IsKnown = false;
        Vec2 Size;
        int Lines = 0;
        std::unique_ptr<const TextLayout> Laid;
    };
    /// The text laid out for the last two sizes: the layout asks for one, drawing for another.
    struct Fitted {
        Vec2 Room;
        std::unique_ptr<const TextLayout> Laid;
    };
    mutable Free _free;
    mutable std::array<Fitted, 2> _fitted;
};
