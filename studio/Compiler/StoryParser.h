#pragma once

#include "studio/Compiler/SourceText.h"
#include "studio/Compiler/StoryMistake.h"
#include "studio/Compiler/StoryTree.h"

namespace Compiler {

/// Parses the source of a story into a tree. A faulty line is reported and left out, so that one run finds all
/// mistakes.
class StoryParser {
public:
    StoryParser(SourceText& text, std::string_view fileName, std::vector<StoryMistake>& mistakes)
        : _text(text), _file(fileName), _mistakes(mistakes) {}

    StoryTree Read();

private:
    StoryPlace ReadHeader();
    std::vector<StoryPlace::Parameter> ReadParameters();
    void ReadStatement(TreeFlow& flow);
    bool ReadDeclaration();
    ListDeclaration ReadListItems(Expression& chosen, const std::string& list);

    void ReadLogic(TreeFlow& flow);
    void ReadChoice(TreeFlow& flow);
    void ReadGather(TreeFlow& flow);
    int ReadDepth(std::string_view marks);
    std::string ReadLabel();
    void ReadThread(TreeFlow& flow);
    void ReadLine(TreeFlow& flow);

    /// Text, tags, braces and jumps, up to one of the characters of `ends` or the end of the line.
    void ReadParts(TreeFlow& flow, std::string_view ends);
    bool AtPartEnd(std::string_view ends) const { return _text.AtLineEnd() || ends.find(_text.Peek()) != ends.npos; }
    /// Adds the next character to the text at the end of the flow, unless that text begins before `start`.
    void ReadLetter(TreeFlow& flow, size_t start);
    void ReadTag(TreeFlow& flow, std::string_view ends);
    void ReadJumps(TreeFlow& flow, bool mayBeEmpty = false);

    void ReadBraces(TreeFlow& flow);
    Condition ReadCondition(Expression value);
    Condition ReadBranches(std::optional<Expression> value);
    Alternatives ReadAlternatives();
    std::optional<Alternatives> ReadAlternativesBlock();
    TreeFlow ReadInlineBranch();
    TreeFlow ReadBlock();
    bool AtBlockEnd() const;

    Expression ReadExpression(int weakest = 0);
    Expression ReadOperand();
    Expression ReadString();
    Expression ReadParentheses();
    Expression ReadNumber();
    std::vector<Expression> ReadArguments();
    /// An expression and the blanks after it, or nothing when there is none here.
    std::optional<Expression> TryExpression();

    template <class Part>
    void Add(TreeFlow& flow, int line, Part part);
    void EndLine(TreeFlow& flow, size_t lineStart);
    /// Reports the error and goes on after the faulty line.
    void Recover(const SyntaxError& error);

    SourceText& _text;
    std::string _file;
    std::vector<StoryMistake>& _mistakes;
    StoryTree _tree;
    std::set<std::string>* _locals = nullptr;
    int _depth = 0;   // of braces and parentheses
    int _blocks = 0;  // a block ends at its "}", and "-" begins its next branch
    bool _inString = false;
};

}  // namespace Compiler
