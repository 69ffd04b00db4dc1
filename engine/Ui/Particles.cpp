/*
 * Emits particles in a burst or at a steady rate, moves them each frame and draws them as sprites
 * or pills. Play only sets the number due; OnUpdate moves and removes the existing ones, then pays
 * the debt through Emit. Places are stored in the space that ToSpace leads to, and Draw applies
 * its inverse to get back. Since Painted depends on whether anything flies, Emit and OnUpdate
 * forget the reach when that changes.
 */
#include "engine/Ui/Particles.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"

#include <algorithm>
#include <random>

REGISTER_COMPONENT(Particles)

namespace {

/// Limits the step after a pause, so that everything continues where it was.
constexpr float LongestStep = 0.1f;

float Chance(float least, float most) {
    // One generator with the default seed serves all emitters, so the order of the calls affects
    // the numbers each one gets.
    static std::mt19937 random;
    return std::uniform_real_distribution<float>(0, 1)(random) * (most - least) + least;
}

}  // namespace

void Particles::OnEnable() {
    if (!_waits) Play();
}

void Particles::Play() {
    _isPlaying = true;
    _playedFor = 0;
    // Nothing appears yet: the burst waits for the next OnUpdate. A fraction left from earlier
    // playing is dropped.
    _due = static_cast<float>(_burst);
}

Vec2 Particles::SourcePlace() const {
    const Box box = Place().Local();
    if (_source == ParticleSource::Middle) return box.Centre();
    const Vec2 any{Chance(box.Min.X, box.Max.X), Chance(box.Min.Y, box.Max.Y)};
    if (_source == ParticleSource::Area) return any;
    // Picks a point along width plus height, so that the edges are covered evenly. For 300 by 100,
    // values below 300 go to the bottom or top, and the rest to a side.
    const float along = Chance(0, box.Width() + box.Height());
    if (along < box.Width()) return {box.Min.X + along, Chance(0, 1) < 0.5f ? box.Min.Y : box.Max.Y};
    return {Chance(0, 1) < 0.5f ? box.Min.X : box.Max.X, any.Y};
}

Affine Particles::ToSpace() const {
    if (!_staysBehind) return {};
    return _space ? _space->Place().ToWorld().Inverse() * Place().ToWorld() : Place().ToWorld();
}

void Particles::Emit() {
    const Affine turned = Affine::Turn(-Chance(_direction.X, _direction.Y));
    Particle particle;
    particle.Place = SourcePlace();
    particle.Speed = turned * Vec2{0, Chance(_speed.X, _speed.Y)};
    particle.Turn = Chance(_turn.X, _turn.Y);
    // Particles that don't spin stay upright.
    particle.Angle = particle.Turn == 0 ? 0 : Chance(0, 360);
    particle.Zoom = Chance(_zoom.X, _zoom.Y);
    particle.Age = 0;
    // Draw divides by the life, so it must stay above zero.
    particle.Life = std::max(0.01f, Chance(_life.X, _life.Y));
    // Keeps the rounded-down index in range: three colours give at most 2.99, so index 2.
    const auto last = static_cast<float>(_colors.size()) - 0.01f;
    particle.Tint = _colors.empty() ? Color::White : _colors[static_cast<std::size_t>(Chance(0, last))];
    particle.Place = ToSpace() * particle.Place;
    if (_flying.empty()) Place().ForgetReach();
    _flying.push_back(particle);
}

void Particles::OnUpdate() {
    const float step = std::min(static_cast<float>(Clock::FrameSeconds()), LongestStep);

    for (Particle& particle : _flying) {
        particle.Age += step;
        // The factor stops at zero, so strong drag halts a particle instead of reversing it: a
        // drag of 20 over 0.1 seconds would give -1.
        particle.Speed = (particle.Speed + _pull * step) * std::max(0.f, 1 - _drag * step);
        particle.Place += particle.Speed * step;
        particle.Angle += particle.Turn * step;
    }
    const auto ended = std::erase_if(_flying, [](const Particle& particle) { return particle.Age >= particle.Life; });
    if (ended > 0 && _flying.empty()) Place().ForgetReach();

    // Comes before the return, because particles still fly after the emitter has stopped.
    if (_isPlaying || !_flying.empty()) Alarm::StayAwake();
    if (!_isPlaying) return;
    // The fraction carries over: at 30 a second and 60 frames a second, half a particle is due per
    // frame, so one appears every second frame.
    _due += _rate * step;
    for (; _due >= 1; --_due)
        Emit();
    _playedFor += step;
    const bool isBurstOnly = _duration <= 0 && _rate <= 0;
    if (isBurstOnly || (_duration > 0 && _playedFor >= _duration)) Stop();
}

Box Particles::Painted() const {
    // Flying particles aren't measured; a huge box stands for wherever they may be.
    constexpr float far = 1e5f;
    return _flying.empty() ? Place().Local() : Box{{-far, -far}, {far, far}};
}

void Particles::Draw(Renderer& renderer) {
    // A sprite takes its height from the size and keeps its proportions: 200 by 100 at height 20
    // becomes 40 by 20.
    const Vec2 size = _sprite ? _sprite->Size() * (_size.Y / std::max(1.f, _sprite->Size().Y)) : _size;
    const float round = std::min(size.X, size.Y) / 2;
    renderer.Push(ToSpace().Inverse());
    for (const Particle& particle : _flying) {
        const float part = particle.Age / particle.Life;
        Color tint = DrawnColor() * particle.Tint;
        if (_colorsOverLife) tint = tint * _colorsOverLife->At(part);
        const float zoom = particle.Zoom * Mix(_zoomOverLife.X, _zoomOverLife.Y, part);
        const Box place = Box::Around({}, size * zoom);
        renderer.Push(Affine::Move(particle.Place) * Affine::Turn(-particle.Angle));
        if (_sprite) {
            renderer.DrawSprite(*_sprite, place, tint);
        } else {
            const float radius = round * zoom;
            renderer.Draw(Shape{.Place = place, .Radii = {radius, radius, radius, radius}, .Fill = tint});
        }
        renderer.Pop();
    }
    renderer.Pop();
}
