/*
 * Keeps the source in one string with a position that readers move forward, or set back to try
 * another reading. The constructor drops a byte order mark, notes where lines start and overwrites
 * comments with as many blanks, so positions and line numbers stay true. Take, TakeWord and
 * TakeName leave the position alone when nothing fits, while the Expect functions throw a
 * SyntaxError with the current line.
 */
#include "studio/Compiler/SourceText.h"

#include <algorithm>

namespace Compiler {

namespace {

bool IsBlank(char c) {
    return c == ' ' || c == '\t' || c == '\r';
}

bool IsDigit(char c) {
    return c >= '0' && c <= '9';
}

/// Names may contain letters of every language, so all bytes beyond ASCII are allowed.
bool IsNameCharacter(char c) {
    return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || IsDigit(c) || c == '_' ||
           static_cast<unsigned char>(c) >= 0x80;
}

}  // namespace

SourceText::SourceText(std::string_view source) : _text(source) {
    if (_text.starts_with("\xEF\xBB\xBF")) _text.erase(0, 3);
    _lineStarts.push_back(0);
    for (size_t i = 0; i < _text.size(); i++)
        if (_text[i] == '\n') _lineStarts.push_back(i + 1);
    // Comes after the line starts, because an unclosed comment throws with a line number from
    // LineAt.
    BlankComments();
}

// The word must not go on: "or" isn't seen in "order". At the end of the text Peek gives '\0',
// which ends a word too.
bool SourceText::SeesWord(std::string_view word) const {
    return Sees(word) && !IsNameCharacter(Peek(word.size()));
}

bool SourceText::Take(std::string_view token) {
    if (!Sees(token)) return false;
    _position += token.size();
    return true;
}

bool SourceText::TakeWord(std::string_view word) {
    return SeesWord(word) && Take(word);
}

void SourceText::Expect(std::string_view token, std::string_view where) {
    SkipBlanks();
    if (!Take(token)) FailExpecting("'" + std::string(token) + "' " + std::string(where));
}

std::string SourceText::TakeName(bool dotted) {
    size_t end = _position;
    bool onlyDigits = true;
    while (end < _text.size()) {
        // A dot joins when name characters stand on both sides and the part before isn't a plain
        // number: "a.b." gives "a.b" and leaves the last dot.
        bool joins = dotted && end > _position && _text[end] == '.' && end + 1 < _text.size() &&
                     IsNameCharacter(_text[end + 1]) && !onlyDigits;
        if (!IsNameCharacter(_text[end]) && !joins) break;
        onlyDigits = onlyDigits && IsDigit(_text[end]);
        end++;
    }
    // Digits alone are a number. The position hasn't moved yet, so the caller can read them as
    // such.
    if (onlyDigits) return {};
    std::string name = _text.substr(_position, end - _position);
    _position = end;
    return name;
}

std::string SourceText::ExpectName(std::string_view what, bool dotted) {
    SkipBlanks();
    std::string name = TakeName(dotted);
    if (name.empty()) FailExpecting(what);
    return name;
}

void SourceText::SkipBlanks() {
    while (!AtEnd() && IsBlank(_text[_position]))
        _position++;
}

void SourceText::SkipSpace() {
    while (!AtEnd() && (IsBlank(_text[_position]) || _text[_position] == '\n'))
        _position++;
}

void SourceText::SkipLine() {
    while (!AtLineEnd())
        _position++;
    if (!AtEnd()) _position++;
}

void SourceText::FailExpecting(std::string_view expected) const {
    std::string rest = _text.substr(_position, _text.find('\n', _position) - _position);
    while (!rest.empty() && IsBlank(rest.back()))
        rest.pop_back();
    size_t length = std::min<size_t>(rest.size(), 20);
    // Extends the cut at 20 bytes over UTF-8 continuation bytes, so that no character is split in
    // the message.
    while (length < rest.size() && (rest[length] & 0xC0) == 0x80)
        length++;
    std::string found = rest.empty() ? "the end of the line" : "'" + rest.substr(0, length) + "'";
    Fail("expected " + std::string(expected) + ", found " + found);
}

int SourceText::LineAt(size_t position) const {
    return static_cast<int>(std::upper_bound(_lineStarts.begin(), _lineStarts.end(), position) - _lineStarts.begin());
}

void SourceText::BlankComments() {
    for (size_t i = 0; i < _text.size(); i++) {
        // Skips the escaped character, so "\//" doesn't open a comment.
        if (_text[i] == '\\') {
            i++;
            continue;
        }
        if (_text.compare(i, 2, "//") == 0) {
            for (; i < _text.size() && _text[i] != '\n'; i++)
                _text[i] = ' ';
        } else if (_text.compare(i, 2, "/*") == 0) {
            size_t end = _text.find("*/", i + 2);
            if (end == std::string::npos) throw SyntaxError(LineAt(i), "expected '*/' at the end of this comment");
            // Line ends survive, so later lines keep their numbers. The step back below makes up
            // for the i++ of the outer loop.
            for (; i < end + 2; i++)
                if (_text[i] != '\n') _text[i] = ' ';
            i--;
        }
    }
}

}  // namespace Compiler
