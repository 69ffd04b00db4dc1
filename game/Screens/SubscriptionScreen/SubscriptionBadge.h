#pragma once

#include "engine/Ui/Caption.h"

/// What a longer pass saves. The more it is, the stronger its colours.
class SubscriptionBadge : public Component {
    COMPONENT(SubscriptionBadge, Component, _upTo, _plates, _inks)

public:
    /// In percent; nothing is shown for 0 or less.
    void SetDiscount(int percent);

private:
    std::vector<int> _upTo;  ///< the largest discount of each colour; the last one has all above it, too
    std::vector<Color> _plates;
    std::vector<Color> _inks;
};
