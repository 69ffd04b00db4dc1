#pragma once

#include "engine/Core/Json.h"
#include "studio/Compiler/StoryMistake.h"

#include <string_view>
#include <vector>

struct CompiledStory {
    Json Root;  // null when there are mistakes
    std::vector<StoryMistake> Mistakes;
};

/// Compiles the source of a story for the interpreter. Reports all mistakes that it finds, with their lines.
CompiledStory CompileStory(std::string_view source, std::string_view fileName);
