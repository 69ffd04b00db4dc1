/*
 * Keeps one handler per screen id and asks it whether the screen is still relevant.
 */
#include "game/Screens/DisplayRules/ScreenShowRulesRegistry.h"

#include <map>
#include <utility>

static std::map<std::string, std::shared_ptr<IScreenShowRulesHandler>, std::less<>>& Handlers() {
    // Being local to the function, the map is built on first use, so static initialisers elsewhere
    // can register in any order.
    static std::map<std::string, std::shared_ptr<IScreenShowRulesHandler>, std::less<>> handlers;
    return handlers;
}

void ScreenShowRulesRegistry::Register(std::string screenId, std::shared_ptr<IScreenShowRulesHandler> rule) {
    Handlers()[std::move(screenId)] = std::move(rule);
}

bool ScreenShowRulesRegistry::IsScreenRelevant(std::string_view screenId) {
    const auto found = Handlers().find(screenId);
    return found == Handlers().end() || !found->second || found->second->IsScreenRelevant();
}
