#pragma once

#include <memory>
#include <string>
#include <string_view>

/// Tells whether a screen from the delayed queue should still be shown.
struct IScreenShowRulesHandler {
    virtual ~IScreenShowRulesHandler() = default;
    virtual bool IsScreenRelevant() = 0;
};

/// The rules by screen id. A screen without a rule is always shown.
class ScreenShowRulesRegistry {
public:
    static void Register(std::string screenId, std::shared_ptr<IScreenShowRulesHandler> rule);
    static bool IsScreenRelevant(std::string_view screenId);
};
