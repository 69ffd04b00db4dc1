/*
 * Collects the pieces of a line while keeping its end removable. `_end` marks a line end that has
 * only blanks behind it; `Glue` and `TrimAfter` can still cut there, until `Add` brings words and
 * makes the line end part of the text.
 */
#include "engine/Story/StoryText.h"

#include <algorithm>

namespace {
constexpr std::string_view Blanks = " \t\r\n";
}

void StoryText::Add(std::string_view piece) {
    _text += piece;
    if (IsBlank(piece)) return;
    ++_written;
    _words = _text.size();
    _end = std::string::npos;
    _isGlued = false;
}

void StoryText::EndLine() {
    if (_isGlued || IsEnded() || (_text.empty() && _written == 0)) return;
    _end = _text.size();
    _text += '\n';
}

void StoryText::Glue() {
    if (IsEnded()) _text.resize(_end);
    _end = std::string::npos;
    _isGlued = true;
}

void StoryText::TrimAfter(size_t functionStart) {
    if (IsEnded() && _end >= functionStart) {
        _text.resize(_end);
        _end = std::string::npos;
    }
    // Cuts back to the last words, but not into what stood before the function: "Hi you " with
    // words up to 6 and a start of 3 becomes "Hi you".
    _text.resize(std::min(_text.size(), std::max(functionStart, _words)));
}

void StoryText::Clear() {
    _text.clear();
    _words = 0;
    _end = std::string::npos;
    _isGlued = false;
    _written = 0;
}

bool StoryText::IsBlank(std::string_view text) {
    return text.find_first_not_of(Blanks) == text.npos;
}

std::string_view StoryText::Trim(std::string_view text) {
    size_t start = std::min(text.find_first_not_of(Blanks), text.size());
    return text.substr(start, text.find_last_not_of(Blanks) + 1 - start);
}

std::string StoryText::Clean(std::string_view text) {
    std::string clean;
    bool hasGap = false;
    for (char letter : Trim(text)) {
        if (letter == ' ' || letter == '\t') {
            hasGap = true;
            continue;
        }
        // `Trim` left a first letter that isn't blank, so `clean` has a last letter whenever there
        // is a gap.
        if (hasGap && letter != '\n' && clean.back() != '\n') clean += ' ';
        hasGap = false;
        clean += letter;
    }
    return clean;
}
