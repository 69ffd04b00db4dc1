/*
 * Takes over the manager's groups and compares their ids once, at the start. Differences are only
 * logged, so a manager with uneven groups still runs.
 */
#include "game/Utils/GameMechanicsGroup/GameMechanicsGroup.h"

#include "game/Extensions/CollectionExtensions.h"
#include "game/Utils/Tirvo.h"

#include <boost/core/demangle.hpp>
#include <fmt/ranges.h>

void GameMechanicsGroup::Init(std::vector<const IGameMechanicsGroupComponents*> componentGroups) {
    _componentGroups = std::move(componentGroups);
    Validate();
}

void GameMechanicsGroup::Validate() const {
    // Called from the manager's constructor, typeid gives the class whose constructor is running,
    // so the log names that manager and not this base.
    const std::string family = boost::core::demangle(typeid(*this).name());
    std::vector<std::string> all;
    for (const auto* group : _componentGroups) {
        std::vector<std::string> own;
        for (const std::string& id : group->GetIds()) {
            AddIfNotPresent(all, id);
            if (!AddIfNotPresent(own, id))
                Tirvo::LogError(fmt::format("Duplicate id {} in components group {} of {}", id,
                                            group->ComponentsGroupName(), family),
                                LogChannel);
        }
    }
    // The ids come from all groups, not just the first. With groups {a, b} and {b, c}, a is
    // reported for the second and c for the first.
    for (const std::string& id : all) {
        const auto without = Where(_componentGroups, [&](const auto* group) { return !group->HasId(id); });
        if (without.empty()) continue;
        const auto names = Select(without, [](const auto* group) { return group->ComponentsGroupName(); });
        Tirvo::LogError(fmt::format("Id {} is absent in [{}] of {}", id, fmt::join(names, ", "), family), LogChannel);
    }
}
