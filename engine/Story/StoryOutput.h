#pragma once

#include "engine/Story/StoryText.h"

#include <string>
#include <string_view>
#include <vector>

/// Collects the text of a line, with its tags and the strings that are put together on the way.
class StoryOutput {
public:
    void BeginLine();
    /// Closes what was left open.
    void FinishLine();

    void Write(std::string_view text);
    void EndLine() { Current().EndLine(); }
    void Glue() { Current().Glue(); }

    void StartTag();
    void EndTag();
    void StartString();
    std::string EndString();
    /// The tags inside the texts of the next choice.
    std::vector<std::string> TakeChoiceTags();

    /// The line is complete, unless glue removes its end.
    bool IsLineEnded() const { return _line.IsEnded(); }
    /// Something came that belongs to the next line; it wasn't written.
    bool IsNextLine() const { return _isNextLine; }

    std::string Text() const { return StoryText::Clean(_line.Raw()); }
    const std::vector<std::string>& Tags() const { return _tags; }

    /// The string or tag that is open, else the line.
    StoryText& Current() { return _inner.empty() ? _line : _inner.back().Text; }

private:
    struct Inner {
        bool IsTag = false;
        StoryText Text;
    };

    bool BelongsToNextLine();

    StoryText _line;
    std::vector<std::string> _tags;
    std::vector<Inner> _inner;
    std::vector<std::string> _choiceTags;
    bool _isNextLine = false;
};
