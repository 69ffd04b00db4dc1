/*
 * Orders lists and converts values to text, truth and whole numbers. The conversions try the types
 * of the variant one after the other; what a type can't express ends in an empty text, false or a
 * `StoryError`, depending on the conversion. `Tidy` brings items into one fixed order, which the
 * comparison of lists relies on, as it compares item by item.
 */
#include "engine/Story/StoryValue.h"

#include "engine/Story/StoryScript.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>
#include <tuple>

namespace {

// Names break ties between equal values, so that copies of an item end up side by side, as
// `std::unique` in `Tidy` needs.
bool ComesBefore(const StoryListItem* a, const StoryListItem* b) {
    return std::tie(a->Value, a->Of->Name, a->Name) < std::tie(b->Value, b->Of->Name, b->Name);
}

int Truncate(float number) {
    if (std::isnan(number)) return 0;
    // Clamps as double, which holds both limits exactly, while float can't hold INT32_MAX. 3e9
    // becomes 2147483647, and -2.7 becomes -2.
    return static_cast<int>(std::clamp<double>(number, INT32_MIN, INT32_MAX));
}

}  // namespace

void StoryList::Tidy() {
    std::sort(Items.begin(), Items.end(), ComesBefore);
    Items.erase(std::unique(Items.begin(), Items.end()), Items.end());
    // An empty list keeps the origins it had, since no item could give them back.
    if (Items.empty()) return;

    Origins.clear();
    for (const StoryListItem* item : Items) {
        if (std::find(Origins.begin(), Origins.end(), item->Of) == Origins.end()) Origins.push_back(item->Of);
    }
}

bool StoryList::Contains(const StoryListItem* item) const {
    return std::find(Items.begin(), Items.end(), item) != Items.end();
}

std::string ToText(const StoryValue& value) {
    if (auto* truth = std::get_if<bool>(&value)) return *truth ? "true" : "false";
    if (auto* number = std::get_if<int>(&value)) return fmt::to_string(*number);
    if (auto* number = std::get_if<float>(&value)) return fmt::format("{}", *number);
    if (auto* text = std::get_if<std::string>(&value)) return *text;
    if (auto* place = std::get_if<StoryPosition>(&value)) return PathOf(*place);

    std::string names;
    if (auto* list = std::get_if<StoryList>(&value)) {
        for (const StoryListItem* item : list->Items)
            names += (names.empty() ? "" : ", ") + item->Name;
    }
    return names;
}

bool IsTrue(const StoryValue& value) {
    if (auto* truth = std::get_if<bool>(&value)) return *truth;
    if (auto* number = std::get_if<int>(&value)) return *number != 0;
    if (auto* number = std::get_if<float>(&value)) return *number != 0;
    if (auto* text = std::get_if<std::string>(&value)) return !text->empty();
    if (auto* list = std::get_if<StoryList>(&value)) return !list->Items.empty();
    if (auto* place = std::get_if<StoryPosition>(&value)) {
        throw StoryError(fmt::format("the place '{}' is neither true nor false", PathOf(*place)));
    }
    // Left are `std::monostate` and references.
    return false;
}

int ToInt(const StoryValue& value) {
    if (auto* truth = std::get_if<bool>(&value)) return *truth;
    if (auto* number = std::get_if<int>(&value)) return *number;
    if (auto* number = std::get_if<float>(&value)) return Truncate(*number);
    throw StoryError(fmt::format("'{}' is not a number", ToText(value)));
}
