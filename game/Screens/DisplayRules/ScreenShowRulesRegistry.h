#pragma once

#include <memory>
#include <string>
#include <string_view>

/// Says whether a screen that had to wait is still worth showing.
struct IScreenShowRulesHandler {
    virtual ~IScreenShowRulesHandler() = default;
    virtual bool IsScreenRelevant() = 0;
};

/// The rules of the features, by the id of their screen. A screen without one is always shown.
class ScreenShowRulesRegistry {
public:
    static void Register(std::string screenId, std::shared_ptr<IScreenShowRulesHandler> rule);
    static bool IsScreenRelevant(std::string_view screenId);
};
