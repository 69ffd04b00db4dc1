#pragma once

#include "engine/Core/Date.h"

enum class PaidInteractivesDiscountType { None, LiveOpsSale, DynamicDiscount };

/// What makes bold answers cheaper, in chats and on dates. The sale of the studio's calendar comes before the discount
/// that a player gets now and then.
struct PaidInteractivesDiscount {
    PaidInteractivesDiscountType Type = PaidInteractivesDiscountType::None;
    float Size = 0;  ///< 0.3 is 30 %
    Date End;

    /// A sale whose numbers are missing takes nothing off.
    static PaidInteractivesDiscount FindCurrent();
};
