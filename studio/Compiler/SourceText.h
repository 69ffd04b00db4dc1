#pragma once

#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

namespace Compiler {

/// Stops reading a line; the reader goes on with the next one.
struct SyntaxError : std::runtime_error {
    SyntaxError(int line, const std::string& message) : std::runtime_error(message), Line(line) {}
    int Line;
};

/// The source of a story and the current position in it. Comments are replaced by blanks; every position has a line
/// number.
class SourceText {
public:
    explicit SourceText(std::string_view source);

    bool AtEnd() const { return _position >= _text.size(); }
    bool AtLineEnd() const { return AtEnd() || _text[_position] == '\n'; }
    char Peek(size_t ahead = 0) const { return _position + ahead < _text.size() ? _text[_position + ahead] : '\0'; }
    bool Sees(std::string_view token) const { return std::string_view(_text).substr(_position).starts_with(token); }
    bool SeesWord(std::string_view word) const;

    char Next() { return _text[_position++]; }
    bool Take(std::string_view token);
    bool TakeWord(std::string_view word);
    void Expect(std::string_view token, std::string_view where);
    /// A name, or nothing when there is none here. A dotted name is a place inside another.
    std::string TakeName(bool dotted = false);
    std::string ExpectName(std::string_view what, bool dotted = false);

    void SkipBlanks();
    void SkipSpace();
    void SkipLine();

    int Line() const { return LineAt(_position); }
    size_t Position() const { return _position; }
    void GoTo(size_t position) { _position = position; }

    [[noreturn]] void Fail(const std::string& message) const { throw SyntaxError(Line(), message); }
    /// Fails with a message that names what was expected and what was found.
    [[noreturn]] void FailExpecting(std::string_view expected) const;

private:
    int LineAt(size_t position) const;
    void BlankComments();

    std::string _text;
    std::vector<size_t> _lineStarts;
    size_t _position = 0;
};

}  // namespace Compiler
