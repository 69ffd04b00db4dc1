#pragma once

#include <string>

/// What stories may know of the player.
struct IPlayer {
    virtual ~IPlayer() = default;
    virtual const std::string& Name() const = 0;
};
