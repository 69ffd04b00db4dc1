/*
 * Records which session's wait ended and in what way, and groups the ways for callers.
 */
#pragma once

#include "engine/Core/Record.h"

/// The numbers are saved.
enum class SessionTransitionType {
    None = 0,
    BlowKissPurchased = 1,
    BlowKissTimeOut = 2,
    PaidSessionPurchased = 3,
    TimeoutOutOfChat = 4
};

/// How the wait after a session ended.
struct SessionTransitionData {
    int sessionId = 0;
    SessionTransitionType type = SessionTransitionType::None;

    // True whether the kiss was bought or its time ran out; TimeoutOutOfChat belongs to neither
    // this group nor the paid one.
    bool IsBlowKiss() const {
        return type == SessionTransitionType::BlowKissPurchased || type == SessionTransitionType::BlowKissTimeOut;
    }
    bool IsPaidSessionPurchased() const { return type == SessionTransitionType::PaidSessionPurchased; }

    RECORD(SessionTransitionData, sessionId, type)
};
