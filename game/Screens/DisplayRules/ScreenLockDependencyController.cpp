/*
 * Answers from a rule table whether one screen may open over another. Load reads the packaged
 * configuration, Sort turns it into a map by screen id, and Rules holds the result for the whole
 * program. Use swaps that shared table, so later queries follow the new rules.
 */
#include "game/Screens/DisplayRules/ScreenLockDependencyController.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>
#include <set>

namespace {

struct Lock {
    bool IsAllowList = false;
    std::set<std::string, std::less<>> Screens;
};
using Locks = std::map<std::string, Lock, std::less<>>;

void Complain(std::string_view what) {
    Tirvo::LogError(what, ScreenLockDependencyController::LogChannel);
}

Locks Sort(const ScreenLockDependencyConfig& config) {
    Locks locks;
    for (const ScreenLockDependency& dependency : config.screenLockDependencies) {
        const auto [place, isNew] = locks.try_emplace(dependency.id);
        if (!isNew) {
            Complain(fmt::format("{} locks twice; the first rule counts", dependency.id));
            continue;
        }
        place->second.IsAllowList = dependency.isAllowedScreenIdsMode;
        for (const std::string& id : dependency.dependentScreenIds)
            if (!place->second.Screens.insert(id).second) Complain("Duplicate screen id");
    }
    return locks;
}

/// Without rules every screen can open.
Locks Load() {
    try {
        return Sort(ReadJson<ScreenLockDependencyConfig>(
            Resources::ReadText(ScreenLockDependencyController::ScreenLockDependencyConfigPath)));
    } catch (const Error& error) {
        Complain(error.what());
        return {};
    }
}

Locks& Rules() {
    // Loaded on first use and then kept, so a failed read leaves the empty table in place until
    // Use replaces it.
    static Locks locks = Load();
    return locks;
}

}  // namespace

bool ScreenLockDependencyController::IsPossibleToShowAnotherScreen(std::string_view existingScreenId,
                                                                   std::string_view screenToShowId) {
    if (existingScreenId.empty() || screenToShowId.empty()) return true;
    const auto lock = Rules().find(existingScreenId);
    // If B is listed for A, an allow list gives true == true and B opens, while C gives false ==
    // true and stays shut. A block list turns both answers round. An empty allow list therefore
    // blocks every screen that has an id.
    return lock == Rules().end() || lock->second.Screens.contains(screenToShowId) == lock->second.IsAllowList;
}

void ScreenLockDependencyController::Use(const ScreenLockDependencyConfig& config) {
    Rules() = Sort(config);
}
