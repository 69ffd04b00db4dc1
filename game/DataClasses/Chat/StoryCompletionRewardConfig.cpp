/*
 * Defines the record of the story completion rewards, its built-in list and the access to the
 * current one.
 */
#include "game/DataClasses/Chat/StoryCompletionRewardConfig.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

static constexpr const char* Key = "story_completion_reward_config";
static const ConfigRecord<StoryCompletionRewardConfig> storyRewardRecord(Key, "Settings/BalanceConfig",
                                                                         "StoryCompletionRewardConfig");

StoryCompletionRewardConfig StoryCompletionRewardConfig::CreateDefault() {
    using enum CurrencyType;
    StoryCompletionRewardConfig config;
    // Assigning the list is what makes the record valid; a newly constructed one has none.
    config.rewards = {{Booster, 2}, {Swipes, 5},        {BlowAKissTickets, 20},
                      {Gems, 200},  {PhotoTickets, 10}, {VoiceTickets, 10}};
    return config;
}

// Requires an existing GameBalance and config, since there is no built-in fallback here.
const StoryCompletionRewardConfig& StoryCompletionRewardConfig::Current() {
    return *Game::GameBalance()->GetConfig<StoryCompletionRewardConfig>(Key);
}
