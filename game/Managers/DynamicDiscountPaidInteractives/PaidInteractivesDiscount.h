#pragma once

#include "engine/Core/Date.h"

enum class PaidInteractivesDiscountType { None, LiveOpsSale, DynamicDiscount };

/// The current discount on paid answers, in chats and on dates. The scheduled sale takes precedence over the dynamic
/// discount.
struct PaidInteractivesDiscount {
    PaidInteractivesDiscountType Type = PaidInteractivesDiscountType::None;
    float Size = 0;  ///< 0.3 is 30 %
    Date End;

    /// `Size` is 0 when the scheduled sale has no configured discount.
    static PaidInteractivesDiscount FindCurrent();
};
