#pragma once

#include <string>

/// What is wrong in a story, told to its author.
struct StoryMistake {
    std::string File;
    int Line = 0;
    std::string Message;

    std::string ToString() const { return File + ":" + std::to_string(Line) + ": " + Message; }
    bool operator==(const StoryMistake&) const = default;
};
