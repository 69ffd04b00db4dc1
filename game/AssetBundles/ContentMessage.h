#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/Localization/LocPair.h"

#include <functional>
#include <string_view>
#include <vector>

/// A message that the player must close before the game goes on. Texts are localization keys.
struct ContentMessage {
    struct Button {
        std::string_view Text;
        std::function<void()> Action;
    };

    std::string_view SubType;  ///< the popup's sub type in analytics
    std::string_view Header;
    std::string_view Body;
    Button Yes;
    Button No;  ///< hidden without a text
    std::vector<LocPair> Pairs;
    bool IsError = true;
    bool ClosesOnPress = true;

    /// Opens a popup and ends when it has closed. Tests replace this function.
    static std::function<Task<>(ContentMessage)> Show;
};
