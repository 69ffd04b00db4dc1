#pragma once

#include <string>
#include <string_view>

/// A line, or a text inside one, while it is put together piece by piece.
class StoryText {
public:
    void Add(std::string_view piece);
    /// Does nothing while the line is empty, after another end, and after glue.
    void EndLine();
    /// Removes the end of the line, and ignores further ones until there are words again.
    void Glue();
    /// Removes the blanks and the line end after the last words of a function.
    void TrimAfter(size_t functionStart);
    /// A tag makes a line of its own, also without words.
    void NoteTag() { ++_written; }

    bool IsEnded() const { return _end != std::string::npos; }
    size_t Length() const { return _text.size(); }
    /// How many words and tags were added so far.
    int Written() const { return _written; }
    const std::string& Raw() const { return _text; }
    void Clear();

    static bool IsBlank(std::string_view text);
    static std::string_view Trim(std::string_view text);
    /// Without blanks at the ends of its lines, and with single blanks between words.
    static std::string Clean(std::string_view text);

private:
    std::string _text;
    size_t _words = 0;                // the end of the last piece that wasn't blank
    size_t _end = std::string::npos;  // the position of the line end, when only blanks follow it
    bool _isGlued = false;
    int _written = 0;
};
