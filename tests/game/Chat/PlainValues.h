#pragma once

#include "game/Chat/ChatSessionTransition/BlowKissConfig.h"
#include "game/Chat/PaidSessions/PaidSessionsConfig.h"
#include "game/DataClasses/ChatBalance.h"
#include "game/DataClasses/ChatSettings.h"
#include "game/DataClasses/StoryCompletionRewardConfig.h"
#include "services/RemoteConfiguration.h"

/// The chats' values as their records begin, sent by the studio: a price that is tuned breaks no test.
inline RemoteConfiguration::Values PlainValues() {
    return {{"blow_kiss_config", WriteJson(BlowKissConfig())},
            {"chat_balance_config", WriteJson(ChatBalance::CreateDefault())},
            {"chat_config", WriteJson(ChatSettings())},
            {"paid_sessions_config", WriteJson(PaidSessionsConfig::CreateDefault())},
            {"story_completion_reward_config", WriteJson(StoryCompletionRewardConfig::CreateDefault())}};
}
