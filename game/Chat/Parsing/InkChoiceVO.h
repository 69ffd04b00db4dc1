#pragma once

#include <string>
#include <vector>

/// One answer: a choice of the story, or a line that the player speaks.
struct InkChoiceVO {
    int choiceIndex = 0;
    std::string id;  ///< the answer is saved under it; a single line has none
    std::string sourcePath;
    std::string answer;
    bool isRealInkChoice = false;
    int price = 0;          ///< gems
    std::string priceTier;  ///< the key of the price

    /// Whether the answer has a price.
    bool IsPremium() const { return !id.empty() && price > 0; }
    friend bool operator==(const InkChoiceVO&, const InkChoiceVO&) = default;
};

/// The answers on offer, in the story's order.
struct ChoicesCmdDataVO {
    std::vector<InkChoiceVO> choices;
};
