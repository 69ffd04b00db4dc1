#pragma once

#include "engine/Story/StoryValue.h"

#include <optional>
#include <string_view>

enum class StoryOperator {
    // with one operand
    Negate,
    Not,
    Floor,
    Ceiling,
    AsInt,
    AsFloat,
    ListMin,
    ListMax,
    ListAll,
    ListCount,
    ListValue,
    ListInvert,
    // with two
    Add,
    Subtract,
    Multiply,
    Divide,
    Modulo,
    Equal,
    NotEqual,
    Less,
    Greater,
    AtMost,
    AtLeast,
    And,
    Or,
    Min,
    Max,
    Power,
    Has,
    HasNot,
    Intersect,
};

std::optional<StoryOperator> FindStoryOperator(std::string_view name);
inline bool TakesTwo(StoryOperator what) {
    return what >= StoryOperator::Add;
}

/// Both throw a `StoryError` when the operands have the wrong type.
StoryValue Calculate(StoryOperator what, const StoryValue& operand);
StoryValue Calculate(StoryOperator what, const StoryValue& left, const StoryValue& right);

/// The item of a definition that has this value; an empty list when there is none.
StoryList ItemWithValue(const StoryListDefinition& definition, int value);
/// The items between two bounds. A bound is a number, or a list that stands for the values of its items.
StoryList ItemsBetween(const StoryList& list, const StoryValue& lowest, const StoryValue& highest);
