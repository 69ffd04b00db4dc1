/*
 * Breaks a text into lines, chooses its size and puts each glyph, picture and character in place.
 * The constructor reads the tags and shapes every word once, in parts of the text's size. Measure
 * and Place then both call FitInto, which chooses a size, breaks the lines, cuts what has no room
 * and evens out short last lines; Place goes on to turn the lines into positions. TypesetterFor
 * keeps the latest Typesetter, so another request for the same text repeats only the fitting.
 */
#include "engine/Draw/Text/Typesetter.h"

#include "engine/Draw/Text/Letters.h"

#include <algorithm>
#include <optional>

namespace {

constexpr float PictureHeight = 1.2f;  // parts of the size
constexpr float PictureMargin = 0.05f;
// How high above the base line the centre of a picture stands, in parts of the size.
constexpr float MiddleOfLetters = 0.36f;
// ChooseSize tries only sizes that are a multiple of this below the style's, and the smallest one.
constexpr float ShrinkingStep = 0.5f;
constexpr float Tolerance = 0.01f;  // for rounding errors of long sums

// A no-break space isn't one of these: it stays within its word and counts towards a line's width.
bool IsSpace(char32_t letter) {
    return letter == ' ' || letter == 0x3000;
}

/// Calculates in parts of the text's size, so that trying another size only breaks the lines again.
class Typesetter {
public:
    Typesetter(std::string_view text, const TextStyle& style, std::shared_ptr<FontBook> book)
        : _source(text),
          _style(style),
          _book(std::move(book)),
          _edition(_book->Edition()),
          _text(StyledText::Read(text, style)) {
        _book->Tidy();
        _starts = Letters::Starts(_text.Letters);
        _turns = Letters::Turns(_text.Letters);
        ShapeAll();
    }

    // A change of the book's edition makes the stored shapes invalid, just as another text or
    // style does.
    bool IsFor(std::string_view text, const TextStyle& style, const FontBook& book) const {
        return _source == text && _style == style && _book.get() == &book && _edition == book.Edition();
    }

    TextExtent Measure(const TextFit& fit) {
        FitInto(fit);
        TextExtent extent{.Lines = static_cast<int>(_lines.size())};
        for (const Line& line : _lines)
            extent.Size = {std::max(extent.Size.X, PlacedWidth(line)), extent.Size.Y + LineHeight(line, _size)};
        return extent;
    }

    TypesetText Place(const TextFit& fit) {
        FitInto(fit);
        // The last call moved the result out, so it starts afresh.
        _result = {};
        PlaceAll();
        return std::move(_result);
    }

private:
    // A glyph, tied to a letter of the whole text. The offset is in parts of the text's size and
    // counts from that letter's place, so it holds on whatever line the letter ends up.
    struct Sign {
        Typeface* Face;
        std::uint32_t Id;
        int Letter;
        Vec2 Offset;
    };
    struct Line {
        int First;
        // The first letter that isn't on the line. Blanks at the end are included, a typed line
        // break isn't.
        int End;
        bool IsCut = false;  ///< ends in "…"
        bool HasTornWord = false;
    };

    int Count() const { return static_cast<int>(_text.Letters.size()); }
    // Odd levels go from right to left. A number within Hebrew has level 2 and so runs from left
    // to right.
    bool IsTurned(int letter) const { return !_turns.empty() && _turns[letter] % 2 == 1; }
    const TextLook& LookAt(int letter) const { return _text.Runs[_runOf[letter]].Look; }

    const WordShape& Shape(std::u32string_view word, const TextLook& look, Typeface* face) {
        // Letters with extra space between them don't form ligatures.
        const FontBook::Features features{.Tabular = _style.Tabular, .Ligatures = look.Tracking == 0};
        return _book->Shape(word, face, look.Weight, features);
    }

    void ShapeAll() {
        // Line breaks, and code points that only continue a letter, keep these zeros.
        _advances.assign(_text.Letters.size(), 0);
        _gaps.assign(_text.Letters.size(), 0);
        _runOf.assign(_text.Letters.size(), 0);
        _signs.reserve(_text.Letters.size());
        for (std::size_t run = 0; run < _text.Runs.size(); ++run) {
            const int first = _text.Runs[run].First;
            // A run reaches to the next one, the last to the end of the text. Words are shaped
            // within a run, so a tag in the middle of a word splits it.
            const int end = run + 1 < _text.Runs.size() ? _text.Runs[run + 1].First : Count();
            std::fill(_runOf.begin() + first, _runOf.begin() + end, static_cast<int>(run));
            ShapeRun(_text.Runs[run].Look, first, end);
        }
    }

    void ShapeRun(const TextLook& look, int first, int end) {
        const std::u32string_view letters = _text.Letters;
        if (!look.Picture.empty()) {
            // A picture's run has just one letter. The margin is counted on both sides, and
            // PlaceLine takes it off again.
            _advances[first] = (PictureWidth(look) + 2 * PictureMargin) * look.Scale;
            return;
        }
        Typeface* const face = _book->Find(look.Font, look.Weight);
        // A word includes the blanks after it, since letters may stand closer to those.
        for (int at = first; at < end;) {
            int next = at;
            while (next < end && letters[next] != '\n' && !IsSpace(letters[next]))
                ++next;
            while (next < end && IsSpace(letters[next]))
                ++next;
            // Only a line break gets here; it has no signs. "ab  c\nd" is thus shaped as "ab  ",
            // "c" and "d".
            if (next == at) {
                ++at;
                continue;
            }
            AddWord(Shape(letters.substr(at, next - at), look, face), look, at, next);
            at = next;
        }
    }

    // Letter numbers in the shape count from the start of the word, so first is added. They are
    // expected to rise, since the next one marks where the current group ends.
    void AddWord(const WordShape& shape, const TextLook& look, int first, int end) {
        for (std::size_t i = 0; i < shape.size();) {
            const int letter = shape[i].Letter;
            float width = 0;
            // What the reader sees as one letter can be drawn in several parts: joined consonants, for example.
            for (; i < shape.size() && (shape[i].Letter == letter || !_starts[first + shape[i].Letter]); ++i) {
                const WordGlyph& glyph = shape[i];
                // The parts of a group share one letter, so each offset includes the advances
                // before it.
                _signs.push_back({glyph.Face, glyph.Id, first + letter, (glyph.Offset + Vec2{width, 0}) * look.Scale});
                width += glyph.Advance;
            }
            // One sign may stand for several letters; each gets its share. From right to left the first one gets all,
            // since the sign is drawn there.
            const int next = i < shape.size() ? first + shape[i].Letter : end;
            const int last = IsTurned(first + letter) ? first + letter + 1 : next;
            // A ligature 0.9 wide for three letters gives each of them 0.3, which gives every
            // letter its own stretch. Accents aren't counted as letters and keep an advance of 0.
            const auto count = last == first + letter + 1
                                   ? 1
                                   : std::count(_starts.begin() + first + letter, _starts.begin() + last, true);
            for (int part = first + letter; part < last; ++part) {
                if (!_starts[part]) continue;
                _gaps[part] = look.Tracking * look.Scale;
                // The count can't be 0 here, since this part is itself a start within the counted
                // range.
                _advances[part] = width * look.Scale / static_cast<float>(count) + _gaps[part];
            }
        }
    }

    // The height is fixed and the width follows the picture's proportions: 64 by 32 becomes 2.4
    // wide. A missing picture takes the room of a square.
    float PictureWidth(const TextLook& look) {
        const SpriteRef picture = _book->Picture(look.Picture);
        const Vec2 size = picture ? picture->Size() : Vec2{1, 1};
        return size.Y > 0 ? PictureHeight * size.X / size.Y : PictureHeight;
    }

    /// Without the blanks at the end and the gap after the last letter.
    float Width(const Line& line) const {
        float width = 0;
        float visible = 0;
        for (int i = line.First; i < line.End; ++i) {
            width += _advances[i];
            // With advances of 0.6 that include gaps of 0.1, "ab " is 1.1 wide: the blank and the
            // gap after "b" don't count.
            if (!IsSpace(_text.Letters[i])) visible = width - _gaps[i];
        }
        return visible;
    }

    /// The largest letters decide how high a line is.
    float Scale(const Line& line) const {
        if (_text.Runs.size() == 1 || Count() == 0) return 1;
        float scale = 0;
        for (int i = line.First; i < line.End; ++i)
            scale = std::max(scale, LookAt(i).Scale);
        // An empty line takes the look of the line break that ends it. After a final line break
        // there is no letter at First, so the last one of the text is used.
        return scale > 0 ? scale : LookAt(std::min(line.First, Count() - 1)).Scale;
    }

    // Fills each line letter by letter. When one has no room, it goes back to the last place where
    // a line may start, and the loop reads the moved letters again for the new line. With letters
    // 1 wide and room for 5, "aa bbb" overflows at the last "b" and becomes "aa " and "bbb". There
    // is at least one line, even for an empty text.
    std::vector<Line> Break(float size, bool wrap) {
        const float room = _fit.Width / size + Tolerance;
        const bool hasRoom = !wrap || _fit.Width <= 0;
        std::vector<Line> lines;
        int first = 0;
        float width = 0;
        for (int i = 0; i < Count(); ++i) {
            const char32_t letter = _text.Letters[i];
            if (letter == '\n') {
                lines.push_back({first, i});
                first = i + 1;
                width = 0;
                continue;
            }
            // Blanks may hang over the edge, and the gap after a letter doesn't count against it.
            // The first letter is accepted at any width, so that every line gets something.
            if (hasRoom || IsSpace(letter) || i == first || width + _advances[i] - _gaps[i] <= room) {
                width += _advances[i];
                continue;
            }
            // Depends on the text and the language but not on the size, so it is found once and
            // kept for all later attempts.
            if (_lineStarts.empty()) _lineStarts = Letters::LineStarts(_text.Letters, _book->Language());
            int next = i;
            while (next > first && !_lineStarts[next])
                --next;
            // The word alone is wider than the line, so it is split before the letter that has no
            // room.
            const bool tearsWord = next == first;
            if (tearsWord) {
                next = i;
                while (next > first && !_starts[next])
                    --next;
                // Not even one whole letter fits; it stays together and sticks out.
                if (next == first) {
                    width += _advances[i];
                    continue;
                }
            }
            lines.push_back({.First = first, .End = next, .HasTornWord = tearsWord});
            first = next;
            width = 0;
            // The loop adds 1, so it goes on with the first letter of the new line.
            i = next - 1;
        }
        // Also adds the empty line after a final line break.
        lines.push_back({first, Count()});
        return lines;
    }

    float LineHeight(const Line& line, float size) const {
        // The style's line height belongs to the style's size and shrinks with it: 48 at a size of
        // 40 becomes 24 at 20.
        return _style.LineHeight * size / _style.Size * Scale(line);
    }

    /// How many of the lines there is room for; at least one.
    std::size_t LinesWithRoom(const std::vector<Line>& lines, float size) const {
        std::size_t count = _fit.MostLines > 0 ? static_cast<std::size_t>(_fit.MostLines) : lines.size();
        count = std::min(count, lines.size());
        if (_fit.Height <= 0) return count;
        float height = 0;
        for (std::size_t i = 0; i < count; ++i) {
            height += LineHeight(lines[i], size);
            if (height > _fit.Height + 0.5f) return std::max<std::size_t>(i, 1);
        }
        return count;
    }

    // A torn word counts as too large, so ChooseSize prefers a smaller size with whole words. The
    // width is tested too, since unwrapped lines and very wide letters can stick out.
    bool Fits(float size, bool wrap) {
        const std::vector<Line> lines = Break(size, wrap);
        if (LinesWithRoom(lines, size) < lines.size()) return false;
        return std::ranges::none_of(lines, [&](const Line& line) {
            return line.HasTornWord || (_fit.Width > 0 && Width(line) > _fit.Width / size + Tolerance);
        });
    }

    /// The largest size that fits: on one line if that can be, else on several.
    float ChooseSize() {
        if (_fit.SmallestSize <= 0 || _fit.SmallestSize >= _style.Size) return _style.Size;
        const int steps = static_cast<int>((_style.Size - _fit.SmallestSize) / ShrinkingStep);
        for (const bool wrap : {false, true}) {
            // If even the smallest size doesn't fit in this way, no larger one needs trying.
            if ((wrap && !_fit.Wrap) || !Fits(_fit.SmallestSize, wrap)) continue;
            // One past the last step stands for the smallest size, which has just been found to
            // fit; it needn't lie on a step.
            int fitting = steps + 1;
            for (int tooLarge = -1; fitting - tooLarge > 1;) {
                const int middle = (fitting + tooLarge) / 2;
                (Fits(_style.Size - ShrinkingStep * middle, wrap) ? fitting : tooLarge) = middle;
            }
            return fitting > steps ? _fit.SmallestSize : _style.Size - ShrinkingStep * fitting;
        }
        // Nothing fits, so CutLines has to shorten the text at this size.
        return _fit.SmallestSize;
    }

    // The order matters: lines are broken at the final size, and cut before KeepCompany, which
    // leaves a cut line alone.
    void FitInto(const TextFit& fit) {
        _fit = fit;
        _size = ChooseSize();
        _lines = Break(_size, _fit.Wrap);
        CutLines();
        for (std::size_t i = 1; i < _lines.size(); ++i)
            KeepCompany(_lines[i - 1], _lines[i]);
    }

    /// A short word alone at the end of a paragraph gets the one before it, unless that makes the line above the
    /// shorter one.
    void KeepCompany(Line& above, Line& last) const {
        const auto& letters = _text.Letters;
        const bool endsParagraph = last.End == Count() || letters[last.End] == '\n';
        // Lines that touch were separated by Break for lack of room, not by a typed line break.
        // That also means that _lineStarts, read below, has been filled.
        if (last.IsCut || !endsParagraph || above.End != last.First || !IsSpace(letters[above.End - 1])) return;
        if (std::any_of(letters.begin() + last.First, letters.begin() + last.End, IsSpace)) return;
        int word = above.End;
        while (word > above.First && IsSpace(letters[word - 1]))
            --word;
        // A sentence of one word may stand alone.
        if (word == above.First || std::u32string_view(U".?!…").find(letters[word - 1]) != std::u32string_view::npos)
            return;
        // Goes back to a blank after which a line may start, so words joined by a binding space
        // move together.
        while (word > above.First && !(IsSpace(letters[word - 1]) && _lineStarts[word]))
            --word;
        // "we went to the" above "sea" becomes "we went to" above "the sea". The new last line is
        // shorter than what remains above, so it has room as well. If the line above has only one
        // word, its remaining width would be 0 and nothing moves.
        if (Width({word, last.End}) < Width({above.First, word})) above.End = last.First = word;
    }

    // In the units of the style's size, while Width and DotsWidth are in parts of it.
    float PlacedWidth(const Line& line) { return (Width(line) + (line.IsCut ? DotsWidth(line) : 0)) * _size; }

    void CutLines() {
        const std::size_t count = LinesWithRoom(_lines, _size);
        const bool hasMore = count < _lines.size();
        _lines.resize(count);
        // The last line shown gets the dots for all that were dropped, even if it would fit by
        // itself.
        if (hasMore) Cut(_lines.back());
        // Without wrapping a line can be too long on its own, so each of them is checked.
        if (_fit.Wrap || _fit.Width <= 0) return;
        for (Line& line : _lines) {
            if (!line.IsCut && Width(line) > _fit.Width / _size + Tolerance) Cut(line);
        }
    }

    void Cut(Line& line) {
        line.IsCut = true;
        if (_fit.Width > 0) {
            // Room for the dots is taken off first. With room for 5 and everything 1 wide,
            // "abcdefg" becomes "abcd…".
            float room = _fit.Width / _size + Tolerance - DotsWidth(line);
            int end = line.First;
            while (end < line.End && room >= _advances[end] - _gaps[end])
                room -= _advances[end++];
            // Goes back to the start of a letter, so that no accent or joined emoji is cut in two.
            while (end > line.First && end < line.End && !_starts[end])
                --end;
            line.End = end;
        }
        // The dots follow the last word directly, without a blank between.
        while (line.End > line.First && IsSpace(_text.Letters[line.End - 1]))
            --line.End;
    }

    const WordShape& Dots(const Line& line) {
        // The dots look like the last letter left on the line. When none is left, the look at
        // First is used.
        const TextLook& look = LookAt(std::max(line.First, line.End - 1));
        return Shape(U"…", look, _book->Find(look.Font, look.Weight));
    }

    float DotsWidth(const Line& line) {
        float width = 0;
        for (const WordGlyph& dot : Dots(line))
            width += dot.Advance;
        return width * LookAt(std::max(line.First, line.End - 1)).Scale;
    }

    void PlaceAll() {
        _result.Book = _book;
        _result.End = _text.Bytes.back();
        _result.Glyphs.reserve(_signs.size());
        _result.Characters.reserve(_text.Letters.size());

        std::vector<float> widths;
        float widest = 0;
        for (const Line& line : _lines) {
            widths.push_back(PlacedWidth(line));
            widest = std::max(widest, widths.back());
        }
        // Without a given width, the lines are aligned within the widest of them.
        const float room = _fit.Width > 0 ? _fit.Width : widest;
        const float share = _fit.Align == TextAlign::Left ? 0 : _fit.Align == TextAlign::Centre ? 0.5f : 1;

        Typeface* const face = _book->Find(_style.Font, _style.Weight);
        const float above = face ? face->Ascent() : 1;
        const float below = face ? face->Descent() : 0.3f;
        // Heights grow upwards: the text begins at 0 and each line lies lower, at negative values.
        float top = 0;
        std::size_t sign = 0;
        for (std::size_t i = 0; i < _lines.size(); ++i) {
            const Line& line = _lines[i];
            const float height = LineHeight(line, _size);
            const float size = _size * Scale(line);
            // Centres the reach of the letters within the line. With a height of 60, a size of 40
            // and reaches of 0.9 and 0.3, 6 is left above and below, and the base is 42 under the
            // top.
            const float base = top - (height - (above + below) * size) / 2 - above * size;
            const float left = (room - widths[i]) * share;
            // Must come before PlaceLine, because AddCharacter takes the newest line as the one it
            // belongs to.
            _result.Lines.push_back({top, top - height, left, static_cast<int>(_result.Characters.size())});
            // A typed line break belongs to the line that it ends.
            const bool hasBreak = !line.IsCut && line.End < Count() && _text.Letters[line.End] == '\n';
            PlaceLine(line, line.End + hasBreak, {left, base}, sign);
            top -= height;
        }
        _result.Size = {widest, -top};
        _result.Left = (room - widest) * share;
        _result.Runs = _text.Runs;
    }

    /// How far from the line's start each letter stands, in a text with parts from right to left; else nothing.
    std::vector<float> TurnedPlaces(int first, int end) const {
        if (_turns.empty()) return {};
        std::vector<std::uint8_t> turns(_turns.begin() + first, _turns.begin() + end);
        // Blanks and the line break at the end follow the text's own direction, so they stand at
        // the right even after Hebrew.
        for (int i = end; i > first && (IsSpace(_text.Letters[i - 1]) || _text.Letters[i - 1] == '\n'); --i)
            turns[i - 1 - first] = 0;
        std::vector<float> places(turns.size());
        float at = 0;
        for (const int letter : Letters::FromLeftToRight(turns)) {
            // With a size of 10, advances of 1 and turns 0, 1, 1, the letters stand at 0, 20 and
            // 10.
            places[letter] = at * _size;
            at += _advances[first + letter];
        }
        return places;
    }

    void PlaceLine(const Line& line, int end, Vec2 pen, std::size_t& sign) {
        // Passes over the signs of letters that were cut from the line above. The position is
        // shared by all lines, since signs and lines both go forward through the text.
        while (sign < _signs.size() && _signs[sign].Letter < line.First)
            ++sign;
        const std::vector<float> turned = TurnedPlaces(line.First, end);
        const Vec2 start = pen;
        float length = 0;
        for (int i = line.First; i < end; ++i) {
            const TextLook& look = LookAt(i);
            const float width = _advances[i] * _size;
            // Letters are visited in reading order, and only their place comes from the turned
            // order. The length still grows in reading order, because it ends up as the width of
            // the whole line.
            pen.X = start.X + (turned.empty() ? length : turned[i - line.First]);
            length += width;
            if (_starts[i]) AddCharacter(i, pen.X, pen.X + width);
            // A code point that only continues a letter adds no character, so its signs belong to
            // the one before.
            const int character = static_cast<int>(_result.Characters.size()) - 1;
            if (!look.Picture.empty()) {
                const float size = look.Scale * _size;
                const Vec2 centre = pen + Vec2{width / 2, MiddleOfLetters * size};
                // The width includes both margins, which are taken off here to get the picture
                // itself.
                const Vec2 extent{width - 2 * PictureMargin * size, PictureHeight * size};
                _result.Pictures.push_back(
                    {_book->Picture(look.Picture), _runOf[i], character, Box::Around(centre, extent)});
            }
            for (; sign < _signs.size() && _signs[sign].Letter == i; ++sign) {
                // A blank without a face has nothing to draw; other signs without one are passed
                // on.
                if (!_signs[sign].Face && IsSpace(_text.Letters[i])) continue;
                _result.Glyphs.push_back({_signs[sign].Face, _signs[sign].Id, _runOf[i], character, look.Scale * _size,
                                          pen + _signs[sign].Offset * _size});
            }
        }
        pen.X = start.X + length;
        if (line.IsCut) PlaceDots(line, pen);
    }

    void PlaceDots(const Line& line, Vec2 pen) {
        const int letter = std::max(line.First, line.End - 1);
        const float size = LookAt(letter).Scale * _size;
        AddCharacter(letter, pen.X, pen.X + DotsWidth(line) * _size);
        // The dots stand for the hidden text, so they point to its first byte and not to the
        // letter whose look they borrow. Bytes has an entry for the end too, so this holds when no
        // letter follows.
        _result.Characters.back().Byte = _text.Bytes[line.End];
        for (const WordGlyph& dot : Dots(line)) {
            _result.Glyphs.push_back({dot.Face, dot.Id, _runOf[letter], static_cast<int>(_result.Characters.size()) - 1,
                                      size, pen + dot.Offset * size});
            pen.X += dot.Advance * size;
        }
    }

    void AddCharacter(int letter, float left, float right) {
        _result.Characters.push_back({_text.Bytes[letter], _runOf[letter], static_cast<int>(_result.Lines.size()) - 1,
                                      left, right, IsTurned(letter)});
    }

    std::string _source;
    TextStyle _style;
    TextFit _fit;
    // Declared before the edition and the text, since members are set up in this order and the
    // edition is read through the book.
    std::shared_ptr<FontBook> _book;
    int _edition;
    StyledText _text;
    float _size = 0;

    // One entry for each letter:
    std::vector<bool> _starts;
    std::vector<std::uint8_t> _turns;  // empty when all goes from left to right
    std::vector<bool> _lineStarts;     // empty until a line is too long
    std::vector<float> _advances;
    std::vector<float> _gaps;  // the part of the advance that only keeps a distance to the next letter
    std::vector<int> _runOf;

    // In the order of their letters, which PlaceLine needs to find them in a single pass.
    std::vector<Sign> _signs;
    std::vector<Line> _lines;
    TypesetText _result;
};

/// A text is usually measured several times in a row, for different widths: its shapes are kept for that time.
Typesetter& TypesetterFor(const TextOrder& order) {
    // Holds one Typesetter, so the reference returned is good only until a call with another text,
    // style or book replaces it.
    static auto* const last = new std::optional<Typesetter>;  // never destroyed
    if (order.Style.Size <= 0) {
        TextStyle smallest = order.Style;  // a size may grow from 0
        // Sizes are divided by, so 0 can't be used as it is. This branch builds a new Typesetter
        // on each call.
        smallest.Size = 0.01f;
        return last->emplace(order.Text, smallest, order.Book);
    }
    if (*last && (*last)->IsFor(order.Text, order.Style, *order.Book)) return **last;
    return last->emplace(order.Text, order.Style, order.Book);
}

}  // namespace

TextExtent Measure(const TextOrder& order) {
    return TypesetterFor(order).Measure(order.Fit);
}

TypesetText Typeset(const TextOrder& order) {
    return TypesetterFor(order).Place(order.Fit);
}
