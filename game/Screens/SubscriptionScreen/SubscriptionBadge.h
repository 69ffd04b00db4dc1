#pragma once

#include "engine/Ui/Caption.h"

/// The discount of a longer subscription. Larger discounts have stronger colours.
class SubscriptionBadge : public Component {
    COMPONENT(SubscriptionBadge, Component, _upTo, _plates, _inks)

public:
    /// In percent; the badge is hidden for 0 or less.
    void SetDiscount(int percent);

private:
    std::vector<int> _upTo;  ///< the largest discount of each colour; the last colour also stands for all above it
    std::vector<Color> _plates;
    std::vector<Color> _inks;
};
