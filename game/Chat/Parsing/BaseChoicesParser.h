#pragma once

#include "game/Chat/Parsing/InkChoiceVO.h"

struct DialogueLineData;
struct StoryChoice;

/// Reads answers of the form "ID s1_c1_b $price_1 &You look stunning". All parts but the text may be left out.
struct BaseChoicesParser {
    static ChoicesCmdDataVO Parse(const std::vector<StoryChoice>& inkChoices);
    static InkChoiceVO Parse(const StoryChoice& inkChoice);
    /// Parses a line of the player. Any other line is logged and gives an empty answer.
    static InkChoiceVO Parse(const DialogueLineData& line);
    /// Removes the price and the "&" from the text.
    static void ParsePrice(std::string_view& text, InkChoiceVO& choice);
};
