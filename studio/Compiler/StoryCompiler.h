#pragma once

#include "engine/Core/Json.h"
#include "studio/Compiler/StoryMistake.h"

#include <string_view>
#include <vector>

struct CompiledStory {
    Json Root;  // null when there are mistakes
    std::vector<StoryMistake> Mistakes;
};

/// Turns the text of a story into what the interpreter runs. Tells all mistakes that it finds, by their lines.
CompiledStory CompileStory(std::string_view source, std::string_view fileName);
