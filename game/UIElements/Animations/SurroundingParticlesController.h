#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Particles.h"

/// How the path connects two way points.
enum class PathType { Linear, CatmullRom };
DESCRIBE_ENUM(PathType, Linear, CatmullRom)

/// Sparks that run around an object, along the edge of a card or a button.
///
///     <SurroundingParticlesController effect="UI/BorderSparks" waypoints="#A #B #C #D" isPlayOnAwake="true"/>
class SurroundingParticlesController : public Component {
    COMPONENT(SurroundingParticlesController, Component, _isPlayOnAwake, _targetTransform, _effect, _waypoints,
              _duration, _referenceDistanceDuration, _repeatDelayRange, _numberOfLoops, _easeType, _pathType,
              _pathDevision, _isPathClosed, _isRestartOnComplete)

public:
    void PlayAnimation();
    void StopAnimation();
    /// Called when the size or position of the object has changed.
    void RestartPlayAnimation();
    void PauseAnimation();
    void ResumeAnimation();
    void SetPlayState(bool value);

    /// The duration of one lap, or 0 before the first one.
    double LapSeconds() const { return _tween ? _tween->Duration() : 0; }

protected:
    void OnEnable() override;
    void OnDisable() override;
    void OnSizeChanged() override;

private:
    bool IsValid() const { return !_waypoints.empty() && !_effect.empty(); }
    bool IsPlaying() const { return _tween && _tween->IsPlaying(); }
    void CreateEffect();
    std::vector<Vec2> WaypointPositions() const;
    /// Divides the path into short straight pieces. A closed path ends with its first point.
    std::vector<Vec2> Trace(const std::vector<Vec2>& points) const;

    bool _isPlayOnAwake = false;
    Ref<Object> _targetTransform;  ///< the same object, unless the template sets another one
    std::string _effect;           ///< the template of the particles
    std::vector<Ref<Object>> _waypoints;
    float _duration = 1;  ///< in seconds, for this length of the path:
    float _referenceDistanceDuration = 100;
    Vec2 _repeatDelayRange;
    int _numberOfLoops = -1;
    Ease _easeType = Ease::Curve::Linear;
    PathType _pathType = PathType::Linear;
    int _pathDevision = 5;  ///< pieces between two way points of a curved path
    bool _isPathClosed = true;
    bool _isRestartOnComplete = false;

    Ref<Particles> _particles;
    std::vector<Vec2> _handlesAndPoints;
    Vec2 _cachedSize;
    TweenRef _tween;
};
