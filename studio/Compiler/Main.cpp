#include <fstream>
#include <iostream>
#include <sstream>

#include "studio/Compiler/ChapterRules.h"
#include "studio/Compiler/StoryCompiler.h"

int main(int argc, char** argv) {
    std::ifstream file(argv[argc - 1]);
    std::stringstream source;
    source << file.rdbuf();
    std::string text = source.str();
    if (argc > 2) {
        ChapterCast cast{argv[1]};
        for (int i = 1; i < 9; i++) cast.Photos.insert(cast.Person + "p" + std::to_string(i)), cast.Voices.insert(cast.Person + "v" + std::to_string(i));
        for (auto& e : CheckChapter(text, argv[argc - 1], cast)) std::cout << e.ToString() << "\n";
        return 0;
    }
    CompiledStory story = CompileStory(text, argv[argc - 1]);
    for (const StoryMistake& error : story.Mistakes)
        std::cerr << error.ToString() << "\n";
    if (story.Mistakes.empty()) std::cout << story.Root.dump() << "\n";
    return story.Mistakes.empty() ? 0 : 1;
}
