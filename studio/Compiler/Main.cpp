#include "studio/Compiler/StoryCompiler.h"

#include <fstream>
#include <iostream>
#include <sstream>

int main(int argc, char** argv) {
    std::ifstream file(argv[argc - 1]);
    std::stringstream source;
    source << file.rdbuf();
    CompiledStory story = CompileStory(source.str(), argv[argc - 1]);
    for (const StoryError& error : story.Errors)
        std::cerr << error.ToString() << "\n";
    if (story.Errors.empty()) std::cout << story.Root.dump() << "\n";
    return story.Errors.empty() ? 0 : 1;
}
