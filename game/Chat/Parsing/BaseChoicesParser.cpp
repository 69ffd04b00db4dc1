/*
 * Turns the raw text of story choices, and of single lines spoken by the player, into answer
 * records. A string_view serves as the cursor: each step cuts its part off the front, in the fixed
 * order id, price, ampersand, and the rest becomes the answer. Prices are looked up in the current
 * ChatBalance while parsing.
 */
#include "game/Chat/Parsing/BaseChoicesParser.h"

#include "engine/Story/Story.h"
#include "game/Chat/Parsing/DialogueLineParser.h"
#include "game/DataClasses/Chat/ChatBalance.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

/// Also removes the blank after the word.
static std::string_view TakeWord(std::string_view& text) {
    const std::string_view word = text.substr(0, text.find(' '));
    // The last word has no blank after it: for "$price_1" the size plus one is 9, but only 8
    // characters can be removed.
    text.remove_prefix(std::min(text.size(), word.size() + 1));
    return word;
}

ChoicesCmdDataVO BaseChoicesParser::Parse(const std::vector<StoryChoice>& inkChoices) {
    ChoicesCmdDataVO parsed;
    parsed.choices.reserve(inkChoices.size());
    for (const StoryChoice& choice : inkChoices)
        parsed.choices.push_back(Parse(choice));
    return parsed;
}

InkChoiceVO BaseChoicesParser::Parse(const StoryChoice& inkChoice) {
    InkChoiceVO choice{.choiceIndex = inkChoice.Index, .sourcePath = inkChoice.SourcePath, .isRealInkChoice = true};
    std::string_view text = inkChoice.Text;
    // From "ID s1_c1_b $price_1 &Hi" the first word is dropped, "s1_c1_b" becomes the id and
    // "$price_1 &Hi" is left. A text without any blank is not taken for an id.
    if (text.starts_with("ID") && text.find(' ') != std::string_view::npos) {
        TakeWord(text);
        choice.id = TakeWord(text);
    }
    ParsePrice(text, choice);
    choice.answer = text;
    return choice;
}

InkChoiceVO BaseChoicesParser::Parse(const DialogueLineData& line) {
    if (line.author != DialogueLineAuthor::Player) {
        Tirvo::LogError(fmt::format("you try parse {} words as user choice, check yours logic!!!", line.characterName));
        return {};
    }
    // The index, the id and isRealInkChoice keep their defaults, so IsPremium is false for such a
    // line.
    InkChoiceVO choice;
    std::string_view text = line.dialogueLine;
    ParsePrice(text, choice);
    choice.answer = text;
    return choice;
}

void BaseChoicesParser::ParsePrice(std::string_view& text, InkChoiceVO& choice) {
    if (text.starts_with('$')) {
        const ChatBalance& balance = ChatBalance::Current();
        choice.priceTier = TakeWord(text).substr(1);
        if (!balance.TryGetValue(choice.priceTier)) {
            Tirvo::LogError(fmt::format("Chat Balance can't find key <{}>! Returned default_price.", choice.priceTier),
                            "BaseChoicesParser");
            // The unknown key is replaced before the price is read, so the key and the price in
            // the record belong together.
            choice.priceTier = ChatBalance::DefaultChoicePriceKey;
        }
        choice.price = balance.GetIntValue(choice.priceTier);
    }
    if (text.starts_with('&')) text.remove_prefix(1);
}
