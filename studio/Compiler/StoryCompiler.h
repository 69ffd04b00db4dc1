#pragma once

#include "engine/Core/Json.h"
#include "studio/Compiler/StoryError.h"

#include <string_view>
#include <vector>

struct CompiledStory {
    Json Root;  // null when there are errors
    std::vector<StoryError> Errors;
};

/// Turns the text of a story into what the interpreter runs. Tells all errors that it finds, by their lines.
CompiledStory CompileStory(std::string_view source, std::string_view fileName);
