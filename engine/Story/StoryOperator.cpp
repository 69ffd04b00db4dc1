/*
 * Applies the script's operators to values such as numbers, text, lists and places.
 * FindStoryOperator turns a name into an operator, and the two Calculate functions check the
 * operand types in a fixed order that decides the conversion: with two operands, text wins over
 * lists, lists over floats and floats over whole numbers. A helper for the chosen type then does
 * the work or ends in Refuse, which throws. Nothing is kept between calls, but list results point
 * to items inside their definitions, which must outlive them.
 */
#include "engine/Story/StoryOperator.h"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>
#include <iterator>
#include <utility>

namespace {

using enum StoryOperator;

// Also searched backwards by Refuse, which takes the first entry of an operator for its message,
// so Negate is reported as '_'. Each operator needs an entry here, because Refuse doesn't check
// whether it found one.
constexpr std::pair<std::string_view, StoryOperator> Names[] = {
    {"_", Negate},
    {"~", Negate},
    {"!", Not},
    {"FLOOR", Floor},
    {"CEILING", Ceiling},
    {"INT", AsInt},
    {"FLOAT", AsFloat},
    {"LIST_MIN", ListMin},
    {"LIST_MAX", ListMax},
    {"LIST_ALL", ListAll},
    {"LIST_COUNT", ListCount},
    {"LIST_VALUE", ListValue},
    {"LIST_INVERT", ListInvert},
    {"+", Add},
    {"-", Subtract},
    {"*", Multiply},
    {"/", Divide},
    {"%", Modulo},
    {"==", Equal},
    {"!=", NotEqual},
    {"<", Less},
    {">", Greater},
    {"<=", AtMost},
    {">=", AtLeast},
    {"&&", And},
    {"||", Or},
    {"MIN", Min},
    {"MAX", Max},
    {"POW", Power},
    {"?", Has},
    {"!?", HasNot},
    {"L^", Intersect},
};

[[noreturn]] void Refuse(StoryOperator what, const StoryValue& value) {
    auto name = std::find_if(std::begin(Names), std::end(Names), [&](auto& known) { return known.second == what; });
    if (std::holds_alternative<std::monostate>(value)) {
        throw StoryError(fmt::format("'{}' needs a value, but the function returned nothing", name->first));
    }
    throw StoryError(fmt::format("'{}' can't be used with '{}'", name->first, ToText(value)));
}

template <class T>
bool IsEither(const StoryValue& left, const StoryValue& right) {
    return std::holds_alternative<T>(left) || std::holds_alternative<T>(right);
}

float ToNumber(const StoryValue& value) {
    auto* number = std::get_if<float>(&value);
    return number ? *number : static_cast<float>(ToInt(value));
}

// --- Numbers

template <class T>
StoryValue Compare(StoryOperator what, T left, T right) {
    switch (what) {
        case Equal:
            return left == right;
        case NotEqual:
            return left != right;
        case Less:
            return left < right;
        case Greater:
            return left > right;
        case AtMost:
            return left <= right;
        case AtLeast:
            return left >= right;
        // Both number functions hand over what they don't handle themselves, so operators such as
        // Has end here.
        default:
            Refuse(what, left);
    }
}

// Whole numbers have 32 bits and are calculated with 64, so that nothing overflows on the way.
StoryValue CalculateInts(StoryOperator what, std::int64_t left, std::int64_t right) {
    if ((what == Divide || what == Modulo) && right == 0) throw StoryError("division by zero");
    switch (what) {
        case Add:
            // The cast wraps: 2147483647 + 1 is 2147483648 in 64 bits and becomes -2147483648.
            return static_cast<int>(left + right);
        case Subtract:
            return static_cast<int>(left - right);
        case Multiply:
            return static_cast<int>(left * right);
        case Divide:
            // Rounds towards zero, so -7 / 2 is -3, and the remainder below is -1.
            return static_cast<int>(left / right);
        case Modulo:
            return static_cast<int>(left % right);
        case Min:
            return static_cast<int>(std::min(left, right));
        case Max:
            return static_cast<int>(std::max(left, right));
        case Power:
            // The result is a float even for whole numbers: 2 to the power of 3 gives 8.0.
            return std::pow(static_cast<float>(left), static_cast<float>(right));
        default:
            return Compare(what, static_cast<int>(left), static_cast<int>(right));
    }
}

StoryValue CalculateFloats(StoryOperator what, float left, float right) {
    if ((what == Divide || what == Modulo) && right == 0) throw StoryError("division by zero");
    switch (what) {
        case Add:
            return left + right;
        case Subtract:
            return left - right;
        case Multiply:
            return left * right;
        case Divide:
            return left / right;
        case Modulo:
            return std::fmod(left, right);
        case Min:
            return std::min(left, right);
        case Max:
            return std::max(left, right);
        case Power:
            return std::pow(left, right);
        default:
            return Compare(what, left, right);
    }
}

StoryValue CalculateText(StoryOperator what, const std::string& left, const std::string& right) {
    switch (what) {
        case Add:
            return left + right;
        case Equal:
            return left == right;
        case NotEqual:
            return left != right;
        case Has:
            // Empty text on the right is found in any text, unlike an empty list in HasAll.
            return left.find(right) != std::string::npos;
        case HasNot:
            return left.find(right) == std::string::npos;
        default:
            Refuse(what, left);
    }
}

// --- Lists

StoryList Join(const StoryList& left, const StoryList& right) {
    StoryList all = left;
    all.Items.insert(all.Items.end(), right.Items.begin(), right.Items.end());
    all.Origins.insert(all.Origins.end(), right.Origins.begin(), right.Origins.end());
    // Appending breaks the order by value, and the comparisons below rely on the first item being
    // the lowest and the last the highest.
    all.Tidy();
    return all;
}

template <class Condition>
StoryList Keep(StoryList list, Condition&& condition) {
    std::erase_if(list.Items, [&](const StoryListItem* item) { return !condition(item); });
    list.Tidy();
    return list;
}

StoryList EveryItem(const StoryList& list) {
    StoryList all{.Items = {}, .Origins = list.Origins};
    // Goes by the origins, not by the items, so an empty list that knows its origins still gives
    // all of their items.
    for (const StoryListDefinition* origin : list.Origins) {
        for (const StoryListItem& item : origin->Items)
            all.Items.push_back(&item);
    }
    all.Tidy();
    return all;
}

bool HasAll(const StoryList& list, const StoryList& wanted) {
    // Without the first check an empty list would count as contained, since all_of is true for no
    // items.
    return !wanted.Items.empty() &&
           std::all_of(wanted.Items.begin(), wanted.Items.end(), [&](auto* item) { return list.Contains(item); });
}

// One list is greater than another when its lowest item lies above the other's highest one; it is "at least" the other
// when both its ends are.
bool IsGreater(const StoryList& left, const StoryList& right) {
    // Keeps front() and back() away from empty lists. A list with items is greater than an empty
    // one, and an empty one is never greater.
    if (left.Items.empty() || right.Items.empty()) return !left.Items.empty();
    return left.Items.front()->Value > right.Items.back()->Value;
}

bool IsAtLeast(const StoryList& left, const StoryList& right) {
    if (left.Items.empty() || right.Items.empty()) return !left.Items.empty();
    // {1, 3} is at least {1, 2}, since 1 >= 1 and 3 >= 2, but it isn't greater, since its lowest
    // value 1 lies below 2.
    return left.Items.front()->Value >= right.Items.front()->Value &&
           left.Items.back()->Value >= right.Items.back()->Value;
}

StoryValue CalculateLists(StoryOperator what, const StoryList& left, const StoryList& right) {
    switch (what) {
        case Add:
            return Join(left, right);
        case Subtract:
            return Keep(left, [&](auto* item) { return !right.Contains(item); });
        case Intersect:
            return Keep(left, [&](auto* item) { return right.Contains(item); });
        case Equal:
            return left == right;
        case NotEqual:
            return !(left == right);
        case Greater:
            return IsGreater(left, right);
        case Less:
            return IsGreater(right, left);
        case AtLeast:
            return IsAtLeast(left, right);
        case AtMost:
            return IsAtLeast(right, left);
        case Has:
            return HasAll(left, right);
        case HasNot:
            return !HasAll(left, right);
        default:
            Refuse(what, left);
    }
}

// Adding a number moves every item by so many values; items beyond the end are dropped.
StoryList Shift(const StoryList& list, int by) {
    StoryList moved{.Items = {}, .Origins = list.Origins};
    for (const StoryListItem* item : list.Items) {
        // Looked up in the item's own definition: moving the value 2 by 1 gives the item with the
        // value 3 there, or nothing if there is none.
        StoryList next = ItemWithValue(*item->Of, item->Value + by);
        moved.Items.insert(moved.Items.end(), next.Items.begin(), next.Items.end());
    }
    moved.Tidy();
    return moved;
}

// Next to a list, a number stands for the item with that value.
StoryList ToList(const StoryValue& value, const StoryValue& beside) {
    if (auto* list = std::get_if<StoryList>(&value)) return *list;
    // Relies on at least one of the two operands being a list; otherwise std::get would throw.
    const StoryList& other = std::get<StoryList>(beside);
    if (!other.Origins.empty()) {
        // With several origins, the last one decides which item a number means.
        StoryList item = ItemWithValue(*other.Origins.back(), ToInt(value));
        if (!item.Items.empty()) return item;
    }
    throw StoryError(fmt::format("the list of '{}' has no item with the value {}", ToText(beside), ToText(value)));
}

StoryValue CalculateList(StoryOperator what, const StoryList& list) {
    switch (what) {
        case ListMin:
            // Compares with the caller's list, not with the copy that Keep is shrinking. For an
            // empty list the condition is never called, so front() isn't either.
            return Keep(list, [&](auto* item) { return item == list.Items.front(); });
        case ListMax:
            return Keep(list, [&](auto* item) { return item == list.Items.back(); });
        case ListAll:
            return EveryItem(list);
        case ListInvert:
            return Keep(EveryItem(list), [&](auto* item) { return !list.Contains(item); });
        case ListCount:
            return static_cast<int>(list.Items.size());
        case ListValue:
            return list.Items.empty() ? 0 : list.Items.back()->Value;
        default:
            Refuse(what, list);
    }
}

}  // namespace

std::optional<StoryOperator> FindStoryOperator(std::string_view name) {
    for (auto& [known, what] : Names) {
        if (known == name) return what;
    }
    return std::nullopt;
}

StoryValue Calculate(StoryOperator what, const StoryValue& operand) {
    if (std::holds_alternative<std::monostate>(operand)) Refuse(what, operand);
    if (what == Not) return !IsTrue(operand);
    if (auto* list = std::get_if<StoryList>(&operand)) return CalculateList(what, *list);
    // Lists have already returned, and ListMin and the operators after it in the enum can't do
    // without one, so the order of the enum matters. A new operator for a single number must stand
    // before ListMin.
    if (std::holds_alternative<std::string>(operand) || what >= ListMin) Refuse(what, operand);

    auto* number = std::get_if<float>(&operand);
    switch (what) {
        case Negate:
            // Subtracting in 64 bits lets the lowest whole number wrap to itself, where a plain
            // minus would overflow.
            return number ? StoryValue(-*number) : CalculateInts(Subtract, 0, ToInt(operand));
        case Floor:
            // A float stays a float: 2.7 gives 2.0, while AsInt gives a whole number.
            return number ? StoryValue(std::floor(*number)) : operand;
        case Ceiling:
            return number ? StoryValue(std::ceil(*number)) : operand;
        case AsFloat:
            return ToNumber(operand);
        default:
            return ToInt(operand);
    }
}

StoryValue Calculate(StoryOperator what, const StoryValue& left, const StoryValue& right) {
    if (IsEither<std::monostate>(left, right)) Refuse(what, std::monostate());
    if (what == And) return IsTrue(left) && IsTrue(right);
    if (what == Or) return IsTrue(left) || IsTrue(right);
    // A place never equals a value of another type. The second comparison turns the answer around
    // for NotEqual: two equal places give true == false, so the result is false.
    if (IsEither<StoryPosition>(left, right) && (what == Equal || what == NotEqual)) {
        return (left == right) == (what == Equal);
    }
    if (IsEither<std::string>(left, right)) return CalculateText(what, ToText(left), ToText(right));
    if (IsEither<StoryList>(left, right)) {
        auto* list = std::get_if<StoryList>(&left);
        // The side matters: list + 1 moves the items, but 1 + list takes the 1 as an item through
        // ToList and joins it.
        if (list && !std::holds_alternative<StoryList>(right) && (what == Add || what == Subtract)) {
            return Shift(*list, what == Add ? ToInt(right) : -ToInt(right));
        }
        return CalculateLists(what, ToList(left, right), ToList(right, left));
    }
    // One float is enough: 1 / 2.0 is 0.5, while 1 / 2 with whole numbers is 0.
    if (IsEither<float>(left, right)) return CalculateFloats(what, ToNumber(left), ToNumber(right));
    return CalculateInts(what, ToInt(left), ToInt(right));
}

StoryList ItemWithValue(const StoryListDefinition& definition, int value) {
    // The origin is set even when no item matches, so the empty result still belongs to its
    // definition.
    StoryList found{.Items = {}, .Origins = {&definition}};
    for (const StoryListItem& item : definition.Items) {
        if (item.Value == value) found.Items.push_back(&item);
    }
    return found;
}

StoryList ItemsBetween(const StoryList& list, const StoryValue& lowest, const StoryValue& highest) {
    auto bound = [](const StoryValue& value, bool low) {
        auto* items = std::get_if<StoryList>(&value);
        if (!items) return ToInt(value);
        // An empty list as a bound leaves its side open.
        if (items->Items.empty()) return low ? INT32_MIN : INT32_MAX;
        // A list with the values 2 and 4 gives 2 as the lowest bound and 4 as the highest, and
        // both bounds are included below.
        return (low ? items->Items.front() : items->Items.back())->Value;
    };
    int from = bound(lowest, true);
    int to = bound(highest, false);
    return Keep(list, [&](auto* item) { return item->Value >= from && item->Value <= to; });
}
