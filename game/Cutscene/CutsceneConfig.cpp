/*
 * Looks up durations and progress points in the configuration of dates. Current falls back to an
 * empty configuration, so callers get a valid reference even before the balance is loaded, and
 * lookups then find nothing.
 */
#include "game/Cutscene/CutsceneConfig.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<CutsceneConfig> record("cutscene_cofig", "Settings/BalanceConfig", "CutsceneConfig");

const CutsceneConfig& CutsceneConfig::Current() {
    static const CutsceneConfig empty;
    const CutsceneConfig* config = Game::GameBalance() ? Game::GameBalance()->CutsceneConfig() : nullptr;
    return config ? *config : empty;
}

std::optional<float> CutsceneConfig::TryGetValue(std::string_view key) const {
    // Keys have to match exactly, including case. Of several entries with the same key, the first
    // wins.
    const auto found = std::ranges::find(Values, key, &Seconds::Key);
    return found == Values.end() ? std::nullopt : std::optional(found->Value);
}

float CutsceneConfig::GetValue(std::string_view key) const {
    const std::optional<float> value = TryGetValue(key);
    if (!value) Tirvo::LogError("Key <" + std::string(key) + "> in cutsceneConfig not found");
    return value.value_or(0);
}

int CutsceneConfig::GetProgressPoints(std::string_view groupId, std::string_view cutsceneId) const {
    // Without the table the result is 0. That isn't below 0, so it doesn't select the points on
    // the date's last line.
    return RelationshipProgressConfig ? RelationshipProgressConfig->GetValue(groupId, cutsceneId) : 0;
}
