#pragma once

#include "game/Chat/Parsing/InkChoiceVO.h"

struct DialogueLineData;
struct StoryChoice;

/// Reads answers of the form "ID s1_c1_b $price_1 &You look stunning". All but the words may be left out.
struct BaseChoicesParser {
    static ChoicesCmdDataVO Parse(const std::vector<StoryChoice>& inkChoices);
    static InkChoiceVO Parse(const StoryChoice& inkChoice);
    /// A line of the player; any other is logged and gives an empty answer.
    static InkChoiceVO Parse(const DialogueLineData& line);
    /// Takes the price and the "&" off the text.
    static void ParsePrice(std::string_view& text, InkChoiceVO& choice);
};
