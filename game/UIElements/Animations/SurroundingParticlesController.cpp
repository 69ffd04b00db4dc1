/*
 * Moves a particle effect along a path through the way points. `PlayAnimation` reads their
 * positions, `Trace` turns them into a chain of straight pieces, and a tween over the distance
 * travelled asks `Along` for each point, so long and short pieces are crossed at the same pace.
 * The tween is the shared state: null means stopped, and a paused one is resumed instead of
 * rebuilt. The path is copied when the tween is made, so way points that move later need a
 * restart.
 */
#include "game/UIElements/Animations/SurroundingParticlesController.h"

#include "engine/Scene/Template.h"
#include "game/Utils/Dice.h"

REGISTER_COMPONENT(SurroundingParticlesController)

void SurroundingParticlesController::OnEnable() {
    if (_isPlayOnAwake) PlayAnimation();
}

void SurroundingParticlesController::OnDisable() {
    if (_tween) _tween->Kill();
    _tween = nullptr;
}

void SurroundingParticlesController::OnSizeChanged() {
    const Vec2 size = Place().Size();
    if (size.X == _cachedSize.X || size.Y == _cachedSize.Y) return;
    _cachedSize = size;
    if (!_handlesAndPoints.empty() && WaypointPositions() != _handlesAndPoints) RestartPlayAnimation();
}

void SurroundingParticlesController::CreateEffect() {
    Object& target = _targetTransform ? *_targetTransform : GetObject();
    // Created once and kept, so later runs reuse the same particles.
    if (!_particles) _particles = &Template::Create<Particles>(_effect, &target);
    _particles->SetSpace(target);
    for (Particles* more : _particles->GetObject().FindAllBelow<Particles>())
        more->SetSpace(target);
}

std::vector<Vec2> SurroundingParticlesController::WaypointPositions() const {
    std::vector<Vec2> positions;
    for (const auto& point : _waypoints)
        positions.push_back(point->Place().LocalPosition());
    return positions;
}

std::vector<Vec2> SurroundingParticlesController::Trace(const std::vector<Vec2>& points) const {
    const int count = static_cast<int>(points.size());
    // A closed path has one more stretch, back to the start: 4 points give 4 stretches instead of
    // 3.
    const int last = _isPathClosed ? count : count - 1;
    const int pieces = _pathType == PathType::Linear ? 1 : std::max(_pathDevision, 1);
    // A curve needs a neighbour on both sides of a stretch. With 4 points, a closed path wraps
    // index -1 to 3 and 4 to 0, while an open one repeats its end points.
    const auto at = [&](int i) {
        return points[static_cast<std::size_t>(_isPathClosed ? (i + count) % count : std::clamp(i, 0, count - 1))];
    };
    std::vector<Vec2> way{points.front()};
    for (int i = 0; i < last; ++i) {
        const Vec2 a = at(i - 1), b = at(i), c = at(i + 1), d = at(i + 2);
        // Samples a Catmull-Rom curve from `b` to `c`. With 5 pieces `t` runs from 0.2 to 0.8, and
        // `c` itself follows after the loop. A linear path has one piece and skips this.
        for (int piece = 1; piece < pieces; ++piece) {
            const float t = static_cast<float>(piece) / static_cast<float>(pieces);
            way.push_back(
                (b * 2 + (c - a) * t + (a * 2 - b * 5 + c * 4 - d) * (t * t) + (b * 3 - a - c * 3 + d) * (t * t * t)) /
                2);
        }
        way.push_back(c);
    }
    return way;
}

/// The point at this distance along the path.
static Vec2 Along(const std::vector<Vec2>& way, float distance) {
    // With pieces of 30 and 50, a distance of 45 leaves 15 for the second, which is 0.3 of it. A
    // piece of length 0 is passed over, so nothing is divided by zero, and a distance beyond the
    // end gives the last point.
    for (std::size_t i = 1; i < way.size(); ++i) {
        const float length = (way[i] - way[i - 1]).Length();
        if (distance < length) return Mix(way[i - 1], way[i], distance / length);
        distance -= length;
    }
    return way.back();
}

static float LengthOf(const std::vector<Vec2>& way) {
    float length = 0;
    for (std::size_t i = 1; i < way.size(); ++i)
        length += (way[i] - way[i - 1]).Length();
    return length;
}

void SurroundingParticlesController::PlayAnimation() {
    if (!IsValid() || IsPlaying()) return;
    if (_tween && !_tween->IsOver()) return ResumeAnimation();
    CreateEffect();
    _handlesAndPoints = WaypointPositions();
    const std::vector<Vec2> way = Trace(_handlesAndPoints);
    const float length = LengthOf(way);
    // The time follows the straight distances, so a curve takes as long as the direct way: with
    // the default values, 400 units take 4 seconds.
    std::vector<Vec2> straight = _handlesAndPoints;
    if (_isPathClosed) straight.push_back(straight.front());

    Placement& place = _particles->Place();
    place.SetLocalPosition(way.front());
    const double seconds = LengthOf(straight) / _referenceDistanceDuration * _duration;
    _tween = Tweens::Value<float>(0, length, seconds,
                                  [&place, way](float distance) { place.SetLocalPosition(Along(way, distance)); });
    const double delay = Mix(_repeatDelayRange.X, _repeatDelayRange.Y, Dice::Fraction());
    _tween->SetEase(_easeType)->SetLoops(_numberOfLoops)->SetDelay(delay)->BindTo(*_particles);
    _tween->OnPlay([this] { _particles->Play(); });
    _tween->OnComplete([this] { _isRestartOnComplete ? RestartPlayAnimation() : StopAnimation(); });
}

void SurroundingParticlesController::StopAnimation() {
    if (!_tween) return;
    if (_particles) _particles->Stop();
    // The member is emptied so that the next `PlayAnimation` builds a new tween.
    std::exchange(_tween, nullptr)->Kill();
}

void SurroundingParticlesController::RestartPlayAnimation() {
    StopAnimation();
    PlayAnimation();
}

void SurroundingParticlesController::PauseAnimation() {
    if (IsPlaying()) _tween->Pause();
}

void SurroundingParticlesController::ResumeAnimation() {
    if (!_tween || _tween->IsOver() || _tween->IsPlaying()) return;
    _tween->Resume();
    _particles->Play();
}

void SurroundingParticlesController::SetPlayState(bool value) {
    if (value) {
        PlayAnimation();
    } else if (IsPlaying()) {
        StopAnimation();
    }
}
