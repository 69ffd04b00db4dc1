/*
 * Splits a text with tags into bare code points and runs of equal look. Read walks through the
 * source, gives what stands between "<" and ">" to ReadTag, and lets Looks decide whether the
 * result is a tag it knows; what either of them refuses stays in the text as typed. Looks holds
 * the current look and remembers, for each open tag, the look before it. After each accepted tag
 * Read begins a new run at the next letter, and Bytes ties every letter to its place in the
 * source.
 */
#include "engine/Draw/Text/Markup.h"

#include <charconv>
#include <optional>
#include <unicode/utf8.h>

namespace {

// In bytes, with both brackets. It also limits how far Read searches after each "<".
constexpr std::size_t LongestTag = 200;

struct Tag {
    std::string Name;
    std::string Value;
    bool IsClosing = false;
};

std::string_view Trimmed(std::string_view text) {
    while (!text.empty() && text.front() == ' ')
        text.remove_prefix(1);
    while (!text.empty() && text.back() == ' ')
        text.remove_suffix(1);
    return text;
}

/// The value up to its closing quote; without quotes, all of it.
std::string_view Unquoted(std::string_view text) {
    text = Trimmed(text);
    if (text.empty() || (text.front() != '"' && text.front() != '\'')) return text;
    // Only the same kind of quote ends the value, so an apostrophe may stand between double
    // quotes. What follows the closing quote is dropped.
    const auto end = text.find(text.front(), 1);
    return end == text.npos ? text.substr(1) : text.substr(1, end - 1);
}

/// Reads what stands between "<" and ">".
std::optional<Tag> ReadTag(std::string_view inside) {
    Tag tag;
    if (inside.starts_with('/')) {
        tag.IsClosing = true;
        inside.remove_prefix(1);
    }
    std::size_t end = 0;
    // The casts matter: a byte of a longer UTF-8 sequence may be a negative char, which isalpha
    // and tolower don't accept.
    while (end < inside.size() && std::isalpha(static_cast<unsigned char>(inside[end]))) {
        tag.Name += static_cast<char>(std::tolower(static_cast<unsigned char>(inside[end++])));
    }
    if (tag.Name.empty()) return {};
    inside = inside.substr(end);

    // The one tag with an attribute, as in "sprite name=coin". Its value is the rest of the tag
    // when it has no quotes.
    if (tag.Name == "sprite" && !tag.IsClosing) {
        const auto name = inside.find("name=");
        if (name == inside.npos || !inside.starts_with(' ')) return {};
        tag.Value = Unquoted(inside.substr(name + 5));
        return tag;
    }
    if (inside.starts_with('=')) {
        tag.Value = Unquoted(inside.substr(1));
    } else if (!Trimmed(inside).empty()) {
        return {};
    }
    return tag;
}

struct Measure {
    float Number = 0;
    std::string_view Unit;
    bool IsSigned = false;
};

// "+20%" gives 20, the unit "%" and IsSigned. The unit is a view into the text that was passed in,
// so it mustn't outlive that text.
std::optional<Measure> ReadMeasure(std::string_view text) {
    Measure measure{.IsSigned = text.starts_with('+') || text.starts_with('-')};
    // from_chars reads a minus but not a plus.
    if (text.starts_with('+')) text.remove_prefix(1);
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), measure.Number);
    if (error != std::errc()) return {};
    measure.Unit = Trimmed(text.substr(static_cast<std::size_t>(end - text.data())));
    return measure;
}

/// Keeps track of the letters' look while tags open and close.
class Looks {
public:
    explicit Looks(const TextStyle& style) : _style(style) {
        _now.Font = style.Font;
        _now.Weight = style.Weight;
        _now.Tracking = style.Tracking;
    }

    const TextLook& Now() const { return _now; }

    /// False when it isn't a tag.
    bool Apply(const Tag& tag) {
        if (tag.IsClosing) return Close(tag.Name);
        // Taken before Open changes anything. The methods behind Open check the whole value before
        // they write, so a refused tag leaves the look as it was.
        const TextLook before = _now;
        if (!Open(tag)) return false;
        _open.push_back({tag.Name, before});
        return true;
    }

private:
    // An open tag with the whole look from before it; Close picks from that look the parts that
    // belong to the tag.
    struct Opened {
        std::string Name;
        TextLook Before;
    };

    bool Open(const Tag& tag) {
        if (tag.Name == "b" && tag.Value.empty()) {
            // Bold within bold is one step heavier: 500 becomes 700, then 800.
            _now.Weight = _now.Weight < 700 ? 700 : 800;
            return true;
        }
        // The assignment is also the answer, true.
        if (tag.Name == "s" && tag.Value.empty()) return _now.IsStruck = true;
        // From here on each tag needs a value; "b" and "s" above are refused when they have one.
        if (tag.Value.empty()) return false;
        if (tag.Name == "link") {
            _now.Link = tag.Value;
            return true;
        }
        if (tag.Name == "font") {
            _now.Font = tag.Value;
            return true;
        }
        if (tag.Name == "color") return OpenColor(tag.Value);
        if (tag.Name == "alpha") return OpenAlpha(tag.Value);
        if (tag.Name == "cspace") return OpenTracking(tag.Value);
        if (tag.Name == "size") return OpenSize(tag.Value);
        return false;
    }

    bool OpenColor(const std::string& value) {
        Color tint;
        if (!Color::Parse(value, tint)) return false;
        // Eight digits besides the "#" include the alpha; with fewer, the alpha set by earlier
        // tags stays.
        const bool hasAlpha = value.size() - value.starts_with('#') == 8;
        if (hasAlpha) _now.Alpha = tint.A;
        _now.HasTint = true;
        // The alpha is kept in its own field, so that the alpha tag and the colour tag can change
        // it separately.
        _now.Tint = tint.WithAlpha(1);
        return true;
    }

    bool OpenAlpha(const std::string& value) {
        Color tint;
        const std::string_view digits = std::string_view(value).substr(value.starts_with('#'));
        // Two digits are padded to a full colour, "80" to "00000080", and only the alpha of that
        // is used.
        if (digits.size() != 2 || !Color::Parse("000000" + std::string(digits), tint)) return false;
        _now.Alpha = tint.A;
        return true;
    }

    bool OpenTracking(const std::string& value) {
        const auto space = ReadMeasure(value);
        if (!space || (!space->Unit.empty() && space->Unit != "em" && space->Unit != "px")) return false;
        // Tracking is in parts of the letters' size. With a style of 40 and a scale of 0.5, a
        // space of 2 becomes 0.1, which is 2 again once it is multiplied by both.
        _now.Tracking = space->Unit == "em" ? space->Number : space->Number / (_style.Size * _now.Scale);
        return true;
    }

    // Sizes refer to the style, not to an enclosing size tag. With a style of 40, "60" gives a
    // scale of 1.5, "+10" gives 1.25 and "-10" gives 0.75.
    bool OpenSize(const std::string& value) {
        const auto size = ReadMeasure(value);
        if (!size) return false;
        float scale = size->Number / _style.Size;
        if (size->Unit == "%") {
            scale = size->Number / 100;
        } else if (size->Unit == "em") {
            scale = size->Number;
        } else if (!size->Unit.empty() && size->Unit != "px") {
            return false;
        } else if (size->IsSigned) {
            scale += 1;
        }
        // Written as a negation so that NaN, which from_chars can read, is refused too.
        if (!(scale > 0 && scale < 100)) return false;
        _now.Scale = scale;
        return true;
    }

    /// Undoes only what this tag changed, so that tags may overlap.
    bool Close(const std::string& name) {
        // Used when no such tag is open: a stray closing tag then sets its part back to the
        // style's own look and still counts as a tag.
        TextLook before;
        before.Font = _style.Font;
        before.Weight = _style.Weight;
        before.Tracking = _style.Tracking;
        // Searches from the newest, so the innermost tag of this name is closed even when others
        // were opened after it.
        for (std::size_t i = _open.size(); i-- > 0;) {
            if (_open[i].Name != name) continue;
            before = _open[i].Before;
            _open.erase(_open.begin() + static_cast<std::ptrdiff_t>(i));
            break;
        }
        if (name == "b") {
            _now.Weight = before.Weight;
        } else if (name == "s") {
            _now.IsStruck = before.IsStruck;
        } else if (name == "link") {
            _now.Link = before.Link;
        } else if (name == "font") {
            _now.Font = before.Font;
        } else if (name == "color") {
            _now.HasTint = before.HasTint;
            _now.Tint = before.Tint;
            _now.Alpha = before.Alpha;
        } else if (name == "alpha") {
            _now.Alpha = before.Alpha;
        } else if (name == "cspace") {
            _now.Tracking = before.Tracking;
        } else if (name == "size") {
            _now.Scale = before.Scale;
        } else {
            // An unknown name, and "sprite" too, which is never opened here: the closing tag is
            // shown as text.
            return false;
        }
        return true;
    }

    const TextStyle& _style;
    TextLook _now;
    std::vector<Opened> _open;
};

}  // namespace

StyledText StyledText::Read(std::string_view text, const TextStyle& style) {
    StyledText result;
    result.Letters.reserve(text.size());
    result.Bytes.reserve(text.size() + 1);
    Looks looks(style);
    // Runs is never empty from here on, which begin relies on when it looks at the last one.
    result.Runs.push_back({0, looks.Now()});

    const auto begin = [&](const TextLook& look) {
        const int first = static_cast<int>(result.Letters.size());
        // Tags in direct succession, as in "<b><s>x", would leave a run without letters, so the
        // later one takes its place. Only the last run can stay empty, after a tag at the very
        // end.
        if (result.Runs.back().First == first) result.Runs.pop_back();
        result.Runs.push_back({first, look});
    };
    // Each call adds to both lists, so that Bytes has one entry per letter.
    const auto add = [&](char32_t letter, std::size_t byte) {
        result.Letters += letter;
        result.Bytes.push_back(static_cast<int>(byte));
    };

    // Replacement letters all point to the byte where the tag begins and keep the current look.
    // Without any, one placeholder gets a run of its own, and a further run ends the picture's
    // look.
    const auto addPicture = [&](std::string_view name, std::size_t byte) {
        const std::string_view letters = FindLettersForPicture ? FindLettersForPicture(name) : "";
        for (std::size_t next = 0; next < letters.size();) {
            UChar32 letter;
            U8_NEXT_OR_FFFD(letters.data(), next, letters.size(), letter);
            add(static_cast<char32_t>(letter), byte);
        }
        if (!letters.empty()) return;
        TextLook look = looks.Now();
        look.Picture = name;
        begin(look);
        add(PictureLetter, byte);
        begin(looks.Now());
    };

    std::size_t at = 0;
    while (at < text.size()) {
        if (text[at] == '<' && style.Rich) {
            // Stops at another "<" as well: in "<<b>" the first one becomes text and the second
            // begins the tag.
            const auto end = text.substr(at, LongestTag).find_first_of("<>", 1);
            if (end != text.npos && text[at + end] == '>') {
                const auto tag = ReadTag(text.substr(at + 1, end - 1));
                if (tag && tag->Name == "sprite" && !tag->IsClosing) {
                    addPicture(tag->Value, at);
                    at += end + 1;
                    continue;
                }
                if (tag && looks.Apply(*tag)) {
                    begin(looks.Now());
                    at += end + 1;
                    continue;
                }
            }
        }
        // The macro moves the position past the letter, by at least one byte, so its beginning is
        // saved first.
        const std::size_t first = at;
        UChar32 letter;
        U8_NEXT_OR_FFFD(text.data(), at, text.size(), letter);
        if (letter == '\t') letter = ' ';
        // Dropping control signs turns a line end of "\r\n" into "\n". The letters after a dropped
        // one keep their true byte, so Bytes may have gaps.
        const bool isUnseen = (letter < ' ' && letter != '\n') || letter == 0x7F || letter == 0xFEFF;
        if (!isUnseen) add(static_cast<char32_t>(letter), first);
    }
    // The extra entry lets the position after the last letter be looked up like the others.
    result.Bytes.push_back(static_cast<int>(text.size()));
    return result;
}
