#pragma once

#include "engine/Core/Task.h"
#include "game/Managers/Localization/LocPair.h"

#include <functional>
#include <string_view>
#include <vector>

/// Something that the player has to know before the game can go on. Texts are given by their keys.
struct ContentMessage {
    struct Button {
        std::string_view Text;
        std::function<void()> Action;
    };

    std::string_view SubType;  ///< of the popup, for analytics
    std::string_view Header;
    std::string_view Body;
    Button Yes;
    Button No;  ///< none without a text
    std::vector<LocPair> Pairs;
    bool IsError = true;
    bool ClosesOnPress = true;

    /// Opens a popup; done when it has closed. Tests listen here.
    static std::function<Task<>(ContentMessage)> Show;
};
