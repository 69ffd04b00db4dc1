#pragma once

#include "engine/Story/Story.h"
#include "game/Extensions/StringExtensions.h"

struct StoryExtensions {
    /// The next line without surrounding blanks.
    static std::string ContinueAndTrim(Story& story) { return Trim(story.Continue()); }
    /// Whether there is neither a line nor an answer left.
    static bool HasEnded(const Story& story) { return !story.CanContinue() && story.CurrentChoices().empty(); }
};
