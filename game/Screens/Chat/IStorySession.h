#pragma once

/// A screen on which a story is played.
struct IStorySession {
    virtual ~IStorySession() = default;
    virtual int CurrentSessionNumber() const = 0;
};
