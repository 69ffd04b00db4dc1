#pragma once

#include "game/Chat/ChatSessionTransition/BlowKissConfig.h"
#include "game/Chat/PaidSessions/PaidSessionsConfig.h"
#include "game/DataClasses/Chat/ChatBalance.h"
#include "game/DataClasses/Chat/ChatSettings.h"
#include "game/DataClasses/Chat/StoryCompletionRewardConfig.h"
#include "services/RemoteConfiguration.h"

/// The default values of the chat's records, sent by the studio, so that tuned prices break no test. The product of the
/// lucky drum doesn't exist, so the drum never follows a session.
inline RemoteConfiguration::Values PlainValues() {
    return {{"blow_kiss_config", WriteJson(BlowKissConfig())},
            {"chat_balance_config", WriteJson(ChatBalance::CreateDefault())},
            {"chat_config", WriteJson(ChatSettings())},
            {"lucky_chance",
             R"({"spinGroups": [{"sku": "nobody's", "spinRewards": [{"probability": 1, "reward": {"amount": 1}}]}]})"},
            {"paid_sessions_config", WriteJson(PaidSessionsConfig::CreateDefault())},
            {"story_completion_reward_config", WriteJson(StoryCompletionRewardConfig::CreateDefault())}};
}
