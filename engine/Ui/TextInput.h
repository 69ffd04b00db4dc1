#pragma once

#include "engine/Draw/Text.h"
#include "engine/Ui/Selectable.h"

#include <memory>
#include <string>

enum class EditKey { Backspace, Delete, Left, Right, Home, End, Enter, Escape, SelectAll };

/// A text field with one line.
class TextInput : public Selectable, public ClickListener {
    COMPONENT(TextInput, Selectable, _text, _placeholder, _limit, _hasError, _takesFocus, _selectsAll, _textStyle,
              _placeholderStyle, _ink, _placeholderInk, _caretColor, _padding, _restBorder, _focusBorder, _errorBorder,
              _restWidth, _focusWidth)

public:
    /// The field has become active, and the keyboard appears.
    Event<> OnSelected;
    /// Raised only for changes by the player.
    Event<const std::string&> OnChanged;
    /// The input has ended. A listener may still change the text.
    Event<const std::string&> OnEnded;

    /// The active field, or null.
    static TextInput* Current();

    const std::string& Text() const { return _text; }
    /// Doesn't raise `OnChanged`.
    void SetText(std::string text);
    void SetPlaceholder(std::string text) { _placeholder = std::move(text); }
    int Limit() const { return _limit; }
    int Letters() const { return Layout().CharacterCount(); }
    bool HasError() const { return _hasError; }
    void SetError(bool hasError);

    bool HasFocus() const { return Current() == this; }
    void Focus();
    void Unfocus();

    /// Input from the window: text that was typed or pasted, keys, and text that an input method is still composing.
    void Type(std::string_view text);
    void Key(EditKey key, bool isSelecting = false);
    void Compose(std::string_view text);

    void OnPointerClick(PointerEvent& event) override;

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnUpdate() override;
    void OnDisable() override;
    void OnStateChanged(SelectState state, bool isInstant) override;

private:
    friend class TextInputLine;

    void HearOfPress(const PointerEvent& press);
    const TextLayout& Layout() const;
    std::size_t ByteAt(int letter) const { return static_cast<std::size_t>(Layout().ByteAt(letter)); }
    void Replace(int from, int to, std::string_view by);
    void Change(std::string_view by);
    void Draw(Renderer& renderer, const Box& room, Color shade);
    void ShowBorder();

    std::string _text;
    std::string _placeholder;
    int _limit = 0;            ///< the most letters that fit in; 0 for any number
    bool _takesFocus = false;  ///< it becomes active as soon as it is shown
    bool _selectsAll = false;  ///< the tap that makes it active selects the whole text, so that typing replaces it
    TextStyle _textStyle;
    TextStyle _placeholderStyle;
    Color _ink{0, 0, 0, 1};
    Color _placeholderInk{0.5f, 0.5f, 0.5f, 1};
    Color _caretColor{0, 0, 0, 1};
    Vec4 _padding{40, 0, 40, 0};
    Color _restBorder = Color::Clear;
    Color _focusBorder = Color::Clear;
    Color _errorBorder = Color::Clear;
    float _restWidth = 3;
    float _focusWidth = 6;

    int _caret = 0;   ///< before this letter
    int _anchor = 0;  ///< the other end of what is selected
    float _scroll = 0;
    double _stirred = 0;  ///< the time of its last move, after which the caret doesn't blink for a moment
    double _tapped = -1;
    std::string _composed;
    bool _hasError = false;
    Ref<Object> _line;
    mutable std::unique_ptr<TextLayout> _layout;
};

/// Draws the text, the selection and the caret of the field around it.
class TextInputLine : public Graphic {
    COMPONENT(TextInputLine, Graphic)

public:
    void Draw(Renderer& renderer) override;
};
