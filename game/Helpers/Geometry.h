#pragma once

#include <algorithm>

/// A scrolled list of blocks of the same length.
struct BlockList {
    float ScrollRectSize;
    float ElementSize;
    float ElementPadding;  ///< before the first block and after the last one
    float ElementSpacing;
    int TotalElements;
};

class Geometry {
public:
    static float GetHorizontalNormalizedScrollPositionForBlock(const BlockList& list, int block, float offset = 0) {
        const float all = 2 * list.ElementPadding + static_cast<float>(list.TotalElements - 1) * list.ElementSpacing +
                          static_cast<float>(list.TotalElements) * list.ElementSize;
        const float before =
            list.ElementPadding + (list.ElementSize + list.ElementSpacing) * static_cast<float>(block) - offset;
        const float hidden = all - list.ScrollRectSize;
        // A list that fits can't be scrolled.
        return hidden > 0 ? std::clamp(before / hidden, 0.F, 1.F) : 0;
    }
    /// Counted from the bottom.
    static float GetVerticalNormalizedScrollPositionForBlock(const BlockList& list, int block, float offset = 0) {
        return 1 - GetHorizontalNormalizedScrollPositionForBlock(list, block, offset);
    }
};
