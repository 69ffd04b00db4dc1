#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Geometry.h"
#include "engine/Core/Task.h"
#include "game/Game.h"

/// Raises an event when the player hasn't touched the screen for a while, and again after each further period.
class AFKHandler : public Referable, public Disposable {
public:
    static constexpr const char* LogChannel = "AFKHandler";
    static constexpr float DefaultSecondsToDetectUserAsAFK = 300;
    static constexpr int DefaultDelayInSeconds = 5;

    AFKHandler(float secondsToDetectUserAsAFK, int delayInSeconds);

    void Dispose() override;

    Event<> OnUserBecameAfk;

private:
    Task<> Watch();
    void Look();

    float _secondsToDetectUserAsAFK;
    int _delayInSeconds;
    double _lastActionTime = 0;
    Vec2 _lastInputPosition;
    CancellationSource _cancellationTokenSource;
};
