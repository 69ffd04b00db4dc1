/*
 * Turns the source of a story into JSON and a list of mistakes. Text that isn't UTF-8 ends the
 * work at once; otherwise the parser builds a tree and the writer makes JSON of it. Both add to
 * the same list, which also gets a SyntaxError that escapes them, and which is sorted by line at
 * the end.
 */
#include "studio/Compiler/StoryCompiler.h"

#include "studio/Compiler/StoryParser.h"
#include "studio/Compiler/StoryWriter.h"

#include <algorithm>

namespace {

/// The first line that isn't UTF-8, or 0. JSON can't hold such text.
int FindForeignLine(std::string_view source) {
    for (int line = 1; !source.empty(); line++) {
        // The last line may lack its line end: find then gives npos, and min takes the rest.
        size_t end = std::min(source.find('\n'), source.size() - 1) + 1;
        try {
            // The result is dropped; dump is called because it throws a type_error on invalid
            // UTF-8.
            Json(source.substr(0, end)).dump();
        } catch (const Json::type_error&) {
            return line;
        }
        source.remove_prefix(end);
    }
    return 0;
}

}  // namespace

CompiledStory CompileStory(std::string_view source, std::string_view fileName) {
    CompiledStory story;
    if (int line = FindForeignLine(source)) {
        story.Mistakes.push_back({std::string(fileName), line, "expected text in UTF-8"});
        return story;
    }
    try {
        Compiler::SourceText text(source);
        Compiler::StoryTree tree = Compiler::StoryParser(text, fileName, story.Mistakes).Read();
        story.Root = Compiler::StoryWriter(tree, fileName, story.Mistakes).Write();
    } catch (const Compiler::SyntaxError& error) {
        story.Mistakes.push_back({std::string(fileName), error.Line, error.what()});
    }
    auto byLine = [](const StoryMistake& a, const StoryMistake& b) { return a.Line < b.Line; };
    std::stable_sort(story.Mistakes.begin(), story.Mistakes.end(), byLine);
    // Braces that the parser reads twice can report a mistake twice. Sorting has brought most such
    // pairs together, and equal neighbours are merged.
    story.Mistakes.erase(std::unique(story.Mistakes.begin(), story.Mistakes.end()), story.Mistakes.end());
    return story;
}
