/*
 * Edits one line of text and draws it with its selection, caret and text that is still being
 * composed. At most one field is active; it is held in `current`, which the keyboard queries also
 * read. Typed text and deleting keys go through `Change` and `Replace`, which edit bytes, while
 * caret and selection count letters; the cached layout translates between the two. Drawing happens
 * in a child object that calls back into the field.
 */
#include "engine/Ui/TextInput.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"
#include "engine/Ui/Keyboard.h"
#include "engine/Ui/Plate.h"

#include <algorithm>
#include <cmath>
#include <optional>

REGISTER_COMPONENT(TextInput)
REGISTER_COMPONENT(TextInputLine)

namespace {

constexpr double BlinkSeconds = 1.06;
constexpr double DoubleTapSeconds = 0.35;

Ref<TextInput> current;
// Empty until the first report. Until then the keyboard counts as visible whenever a field is
// active, with a height of 0.
std::optional<std::pair<bool, float>> reported;

}  // namespace

bool Keyboard::IsWanted() {
    return static_cast<bool>(current);
}
bool Keyboard::IsVisible() {
    return reported ? reported->first : IsWanted();
}
float Keyboard::Height() {
    return reported && reported->first ? reported->second : 0;
}
void Keyboard::Report(bool isVisible, float height) {
    reported = {isVisible, height};
}

TextInput* TextInput::Current() {
    return current.Get();
}

void TextInput::OnCreate() {
    Object& line = Object::Create("Text", &GetObject());
    line.Place().Stretch();
    line.Place().SetOffsets({_padding.X, _padding.Y}, {-_padding.Z, -_padding.W});
    // The line lets touches through, so that the field itself gets them.
    line.Add<TextInputLine>().SetCatchesTouches(false);
    _line = &line;
    SetText(_text);
    ShowBorder();
}

void TextInput::OnStart() {
    if (_takesFocus) Focus();
}

void TextInput::OnDisable() {
    // An active field ends its input here, which raises `OnEnded` while it is being disabled.
    Unfocus();
    Selectable::OnDisable();
}

void TextInput::OnUpdate() {
    Selectable::OnUpdate();
    // This also covers a group above that was disabled while the field was active.
    if (HasFocus() && !IsInteractable()) Unfocus();
}

/// A touch anywhere else ends the input.
void TextInput::HearOfPress(const PointerEvent& press) {
    // A press on the field or on something below it keeps the focus; a press on nothing ends it.
    const Object* target = press.Target.Get();
    if (target != &GetObject() && !(target && target->IsBelow(GetObject()))) Unfocus();
}

void TextInput::OnStateChanged(SelectState, bool) {
    ShowBorder();
}

void TextInput::ShowBorder() {
    Plate* plate = Get<Plate>();
    if (!plate) return;
    const bool isStrong = _hasError || HasFocus();
    // An error takes precedence over the focus, which takes precedence over the rest colour.
    const Color color = _hasError ? _errorBorder : HasFocus() ? _focusBorder : _restBorder;
    plate->SetBorder(color, isStrong ? _focusWidth : _restWidth);
}

void TextInput::SetError(bool hasError) {
    _hasError = hasError;
    ShowBorder();
}

void TextInput::SetText(std::string text) {
    _text = std::move(text);
    // The layout must go before `Letters` is called, since that builds a new one from the current
    // text. The caret then stands at the end with nothing selected.
    _layout = nullptr;
    _caret = _anchor = Letters();
}

// Built on first use and kept until the text changes, so each change to `_text` has to reset
// `_layout`. Otherwise letters would be mapped to bytes of the old text.
const TextLayout& TextInput::Layout() const {
    if (!_layout) {
        TextStyle style = _textStyle;
        style.Rich = false;
        TextFit fit;
        fit.Wrap = false;
        _layout = std::make_unique<TextLayout>(_text, style, fit);
    }
    return *_layout;
}

void TextInput::Focus() {
    if (HasFocus() || !IsWorking() || !IsInteractable()) return;
    // The previous field ends while it is still `current`; after the assignment its `Unfocus`
    // would return at once and leave its border and listener in place.
    if (current) current->Unfocus();
    current = this;
    Pointers::Main().OnDown.Add(this, &TextInput::HearOfPress);
    _stirred = Clock::SinceStart();
    _caret = _anchor = Letters();
    SetSelected(true);
    ShowBorder();
    OnSelected();
}

void TextInput::Unfocus() {
    if (!HasFocus()) return;
    // Cleared first, so that `ShowBorder` below sees no focus and a nested `Unfocus` does nothing.
    // Listeners get a copy, because they may change the text while they read it.
    current = {};
    Pointers::Main().OnDown.Remove(this, &TextInput::HearOfPress);
    _composed.clear();
    _anchor = _caret;
    SetSelected(false);
    ShowBorder();
    OnEnded(std::string(_text));
}

void TextInput::Type(std::string_view text) {
    _composed.clear();
    std::string clean(text);
    // The bytes are compared unsigned, so those of multi-byte UTF-8 letters pass. A pasted line
    // break is dropped, and if nothing is left, the selection stays untouched.
    std::erase_if(clean, [](unsigned char c) { return c < ' ' || c == 0x7F; });  // no control characters
    if (!clean.empty()) Change(clean);
}

void TextInput::Compose(std::string_view text) {
    // Kept apart from `_text`, so it counts neither for the limit nor for `OnChanged` until it
    // arrives through `Type`.
    _composed = text;
    _stirred = Clock::SinceStart();
}

/// Replaces the selected text, as far as the limit allows.
void TextInput::Change(std::string_view by) {
    const std::string before = _text;
    const int from = std::min(_caret, _anchor);
    const int to = std::max(_caret, _anchor);
    const std::size_t start = ByteAt(from);
    Replace(from, to, by);
    // Cuts the end of the new text, not the text around it. With a limit of 5, "xyz" typed after
    // "abcd" gives 7 letters with the caret at 7; the cut is at letter 5, so "x" remains. The edit
    // is then repeated from the old text and counted again, because letters can join differently
    // after a cut.
    while (_limit > 0 && !by.empty() && Letters() > _limit) {
        // Cuts it between two letters, each of which may consist of several characters.
        const std::size_t end = ByteAt(std::max(_caret - (Letters() - _limit), 0));
        by = by.substr(0, end > start ? end - start : 0);
        _text = before;
        _layout = nullptr;
        Replace(from, to, by);
    }
    if (_text != before) OnChanged(std::string(_text));
}

void TextInput::Replace(int from, int to, std::string_view by) {
    const std::size_t start = ByteAt(from);
    const std::size_t end = start + by.size();
    _text.replace(start, ByteAt(to) - start, by);
    _layout = nullptr;
    _caret = from;
    // The caret is found by bytes, not by counting the letters of the new text: a combining
    // accent, for instance, can join the letter in front of it. It stops at the first letter that
    // begins at or after the end of what was inserted.
    while (_caret < Letters() && ByteAt(_caret) < end)
        ++_caret;
    _anchor = _caret;
    _stirred = Clock::SinceStart();
}

// The anchor follows the caret unless `isSelecting` is set, which is how a selection grows. With a
// selection from 1 to 3, a plain Left goes to 1 and a plain Right to 3, not one letter further.
void TextInput::Key(EditKey key, bool isSelecting) {
    const auto move = [&](int to) {
        _caret = std::clamp(to, 0, Letters());
        if (!isSelecting) _anchor = _caret;
        _stirred = Clock::SinceStart();
    };
    const bool hasSelection = _caret != _anchor;
    switch (key) {
        case EditKey::Backspace:
            // Without a selection, the letter in front of the caret is selected and then replaced
            // by nothing. At the start of the text this range is empty, so nothing changes and no
            // event is raised.
            if (!hasSelection) _anchor = std::max(_caret - 1, 0);
            return Change("");
        case EditKey::Delete:
            if (!hasSelection) _anchor = std::min(_caret + 1, Letters());
            return Change("");
        case EditKey::Left:
            return move(hasSelection && !isSelecting ? std::min(_caret, _anchor) : _caret - 1);
        case EditKey::Right:
            return move(hasSelection && !isSelecting ? std::max(_caret, _anchor) : _caret + 1);
        case EditKey::Home:
            return move(0);
        case EditKey::End:
            return move(Letters());
        case EditKey::Enter:
        case EditKey::Escape:
            return Unfocus();
        case EditKey::SelectAll:
            _anchor = 0, _caret = Letters();
    }
}

void TextInput::OnPointerClick(PointerEvent& event) {
    if (!event.IsPrimary || !IsInteractable()) return;
    const bool isFirst = !HasFocus();
    Focus();
    // `Focus` may refuse, and its listeners may end the input again, so the focus is tested once
    // more.
    if (!HasFocus() || !_line) return;
    const double now = Clock::SinceStart();
    // Stores the time of this tap and compares it with the one before, so a third quick tap
    // selects everything too.
    const bool isDouble = now - std::exchange(_tapped, now) < DoubleTapSeconds;
    if (isDouble || (isFirst && _selectsAll)) return Key(EditKey::SelectAll);
    const Placement& line = _line->Place();
    // The scroll is added because the text is drawn that far to the left: a tap at 50 with a
    // scroll of 112 means 162 in the text.
    const float x = line.WorldToLocal(event.Position).X - line.Local().Min.X + _scroll;
    _caret = _anchor = Layout().CharacterAt({x, -Layout().Size().Y / 2});
    _stirred = now;
}

void TextInput::Draw(Renderer& renderer, const Box& room, Color shade) {
    const bool hasFocus = HasFocus();
    const float middle = room.Centre().Y;
    const auto drawText = [&](const TextLayout& layout, float x, Color tint) {
        layout.Draw(renderer, renderer.Snap({x, middle + layout.Size().Y / 2}), tint * shade);
    };
    TextFit fit;
    fit.Wrap = false;
    if (!hasFocus) fit.Width = room.Width();  // a long text ends in "…", or scrolls in an active field
    TextStyle plain = _textStyle;
    plain.Rich = false;

    // Text that is still being composed is shown as if it was typed already, in place of what is selected.
    std::string shown = _text;
    const bool isComposing = !_composed.empty();
    const int start = isComposing ? std::min(_caret, _anchor) : _caret;
    const std::size_t at = ByteAt(start);
    if (isComposing) shown.replace(at, ByteAt(std::max(_caret, _anchor)) - at, _composed);
    const TextLayout whole(shown, plain, fit);
    // Moves the caret behind the composed text. With nothing composed, it stays at `start`.
    int caret = start;
    while (caret < whole.CharacterCount() && static_cast<std::size_t>(whole.ByteAt(caret)) < at + _composed.size())
        ++caret;
    const float caretX = whole.CharacterBox(caret).Min.X;

    // The caret stays visible, and no room is left at the end.
    const float most = std::max(whole.Size().X + 12 - room.Width(), 0.f);
    _scroll = std::min(std::max(_scroll, caretX + 12 - room.Width()), std::min(caretX, most));
    if (!hasFocus || _scroll < 0) _scroll = 0;

    const float left = room.Min.X - _scroll;
    const float height = _textStyle.Size * 1.3f;
    const auto draw = [&](float from, float to, float low, float high, Color tint, float radius) {
        Shape shape;
        shape.Place = {{left + from, middle + low}, {left + to, middle + high}};
        shape.Fill = tint * shade;
        shape.Radii.fill(radius);
        renderer.Draw(shape);
    };

    // The mask is wider than the room because the caret sticks out 5 units in front of the first
    // letter.
    renderer.PushMask({{room.Min.X - 6, room.Min.Y}, {room.Max.X + 6, room.Max.Y}});
    // Not while composing: the selection is already replaced in `shown`, so `_anchor` no longer
    // fits the letters of `whole`.
    if (hasFocus && !isComposing && _caret != _anchor) {
        const float other = whole.CharacterBox(_anchor).Min.X;
        draw(std::min(caretX, other), std::max(caretX, other), -height / 2, height / 2, _caretColor.Faded(0.2f), 8);
    }
    // Tests `shown` and not `_text`, so the placeholder disappears as soon as something is being
    // composed.
    if (shown.empty()) {
        drawText(TextLayout(_placeholder, _placeholderStyle, fit), room.Min.X, _placeholderInk);
    } else {
        drawText(whole, left, _ink);
    }
    if (isComposing) draw(whole.CharacterBox(start).Min.X, caretX, -height / 2, -height / 2 + 3, _ink, 1.5f);
    // Counted from the last move, so the caret is lit for the first 0.53 seconds after it and dark
    // for the next 0.53.
    const bool isLit = std::fmod(Clock::SinceStart() - _stirred, BlinkSeconds) < BlinkSeconds / 2;
    // Set for the next switch between lit and dark: 0.7 seconds after the last move, that is 0.36
    // seconds away.
    if (hasFocus) Alarm::SetIn(BlinkSeconds / 2 - std::fmod(Clock::SinceStart() - _stirred, BlinkSeconds / 2));
    // Between two letters it stands in the middle; in front of the first and behind the last one there is room.
    const float caretLeft = caretX + (caret == 0 ? -5 : caret == whole.CharacterCount() ? 4 : -2.5f);
    if (hasFocus && isLit) draw(caretLeft, caretLeft + 5, -height / 2, height / 2, _caretColor, 2.5f);
    renderer.Pop();
}

void TextInputLine::Draw(Renderer& renderer) {
    // Passes on its own shade, so the text, selection and caret take the state colour given to
    // this graphic. Without a field above, nothing is drawn.
    if (TextInput* input = FindAbove<TextInput>()) input->Draw(renderer, Place().Local(), GetShade());
}
