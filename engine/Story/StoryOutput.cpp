/*
 * Sends text to the innermost open string or tag, else to the line. Once the line has ended,
 * further text that isn't blank is dropped and flagged, and has to be written again after
 * BeginLine.
 */
#include "engine/Story/StoryOutput.h"

#include "engine/Story/StoryValue.h"

#include <utility>

void StoryOutput::BeginLine() {
    _line.Clear();
    _tags.clear();
    _isNextLine = false;
}

void StoryOutput::FinishLine() {
    while (!_inner.empty()) {
        if (_inner.back().IsTag) {
            EndTag();
        } else {
            _inner.pop_back();
        }
    }
}

void StoryOutput::Write(std::string_view text) {
    // Blank text doesn't begin the next line, since glue may still follow it.
    if (!StoryText::IsBlank(text) && BelongsToNextLine()) return;
    Current().Add(text);
}

void StoryOutput::StartTag() {
    if (BelongsToNextLine()) return;
    Current().NoteTag();
    _inner.push_back({.IsTag = true});
}

void StoryOutput::EndTag() {
    if (_inner.empty() || !_inner.back().IsTag) throw StoryError("a tag ends that never began");
    std::string tag(StoryText::Trim(_inner.back().Text.Raw()));
    _inner.pop_back();
    // The tag is popped first, so what is still open shows whether it stood inside a string and
    // goes to the choice.
    if (!tag.empty()) (_inner.empty() ? _tags : _choiceTags).push_back(std::move(tag));
}

void StoryOutput::StartString() {
    _inner.emplace_back();
}

std::string StoryOutput::EndString() {
    while (!_inner.empty() && _inner.back().IsTag)
        EndTag();
    if (_inner.empty()) throw StoryError("a string ends that never began");
    std::string text = _inner.back().Text.Raw();
    _inner.pop_back();
    return text;
}

std::vector<std::string> StoryOutput::TakeChoiceTags() {
    return std::exchange(_choiceTags, {});
}

bool StoryOutput::BelongsToNextLine() {
    // Stays set until BeginLine, even if the line's end is removed later.
    if (_inner.empty() && _line.IsEnded()) _isNextLine = true;
    return _inner.empty() && _isNextLine;
}
