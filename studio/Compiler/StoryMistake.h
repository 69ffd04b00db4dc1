#pragma once

#include <string>

/// A mistake in a story, as it is reported to the author.
struct StoryMistake {
    std::string File;
    int Line = 0;
    std::string Message;

    std::string ToString() const { return File + ":" + std::to_string(Line) + ": " + Message; }
    bool operator==(const StoryMistake&) const = default;
};
