#pragma once

#include <string>

/// The part of the player that stories may read.
struct IPlayer {
    virtual ~IPlayer() = default;
    virtual const std::string& Name() const = 0;
};
