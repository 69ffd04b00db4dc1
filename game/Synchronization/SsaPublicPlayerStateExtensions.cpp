/*
 * Interprets single entries of a state's map from keys to text, without changing it. Version and
 * date are looked up directly, while saved objects go through GetObject. A missing entry becomes a
 * fallback value, but an object that can't be read raises an error.
 */
#include "game/Synchronization/SsaPublicPlayerStateExtensions.h"

#include "game/Player/PlayerData.h"

struct SavedPasses {
    std::vector<SsaPublicPlayerStateExtensions::Pass> Subscriptions;
    RECORD(SavedPasses, Subscriptions)
    SAVE_ITEM("PurchasedSubscriptionsData")
};

bool SsaPublicPlayerStateExtensions::IsEmpty(const SsaPublicPlayerState& state) {
    const auto version = state.find(StateKeys::Version);
    // The version alone decides: a state with "0.0.0" counts as empty even if it holds other
    // items.
    return version == state.end() || version->second == ZeroVersion;
}

bool SsaPublicPlayerStateExtensions::IsDefault(const SsaPublicPlayerState& state) {
    const auto player = GetObject<PlayerData>(state);
    // A state without PlayerData counts as default, too.
    return !player || (!player->FirstChatStarted && !player->HasBoughtSomething);
}

std::vector<SsaPublicPlayerStateExtensions::Pass> SsaPublicPlayerStateExtensions::GetPasses(
    const SsaPublicPlayerState& state) {
    return GetObject<SavedPasses>(state).value_or(SavedPasses()).Subscriptions;
}

std::optional<Date> SsaPublicPlayerStateExtensions::GetFirstLaunchDate(const SsaPublicPlayerState& state) {
    const auto player = GetObject<PlayerData>(state);
    return player ? std::optional(player->InstallDate) : std::nullopt;
}

Date SsaPublicPlayerStateExtensions::GetLastSaveDate(const SsaPublicPlayerState& state) {
    const auto entry = state.find(StateKeys::LastSaved);
    const auto date = entry == state.end() ? std::nullopt : Date::Parse(entry->second);
    // A date that can't be parsed is treated like a missing one.
    return date ? date->ToUtc() : Date{};
}

Version SsaPublicPlayerStateExtensions::GetVersion(const SsaPublicPlayerState& state) {
    const auto entry = state.find(StateKeys::Version);
    const auto version = entry == state.end() ? std::nullopt : Version::FromString(entry->second);
    return version.value_or(Version::Default);
}
