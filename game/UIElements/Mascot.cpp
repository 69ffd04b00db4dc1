/*
 * Moves a picture each frame: it breathes by scaling, leans towards a pressed pointer, and hops
 * with another sprite on Cheer. Enabling it or pressing anywhere extends the time until which it
 * breathes. The hop changes only the position, so it can run together with the scale and rotation
 * set in OnUpdate.
 */
#include "game/UIElements/Mascot.h"

#include "engine/Core/Clock.h"

#include <cmath>
#include <numbers>

REGISTER_COMPONENT(Mascot)

static constexpr double BreathSeconds = 2.4;
static constexpr int Breaths = 4;
static constexpr float BreathDepth = 0.02f;
static constexpr float MostLean = 7;
static constexpr float HopHeight = 44;
static constexpr double HopSeconds = 0.32;
static constexpr double GladSeconds = 1.1;

void Mascot::OnCreate() {
    _image = Get<Image>();
    _rest = _image->GetSprite();
}

void Mascot::OnEnable() {
    Stir();
}

/// Adds whole breaths, so that the current one isn't interrupted.
void Mascot::Stir() {
    const double now = Clock::SinceStart();
    const double restOfBreath = std::fmod(std::max(_breathesUntil - now, 0.), BreathSeconds);
    // If 5 seconds remain, the current breath has 5 - 2 * 2.4 = 0.2 left, so the new end is 0.2 +
    // 4 * 2.4 = 9.8 seconds away.
    _breathesUntil = now + restOfBreath + Breaths * BreathSeconds;
}

void Mascot::OnUpdate() {
    const auto pressed = Pointers::Main().Pressed();
    if (!pressed.empty()) Stir();
    const double breathsLeft = std::max(_breathesUntil - Clock::SinceStart(), 0.) / BreathSeconds;
    // When no time is left the sine is 0, so the scale settles at exactly 1.
    const auto breath = static_cast<float>(std::sin(-breathsLeft * 2 * std::numbers::pi));
    Place().SetScale({1 - BreathDepth / 2 * breath, 1 + BreathDepth / 2 * breath});

    const float way = pressed.empty() ? 0 : pressed.front().Position.X - Place().WorldPosition().X;
    const float lean = std::clamp(-way / 60, -MostLean, MostLean);
    const float rest = lean - Place().Rotation();
    // Covers 12% of the remaining angle per update and snaps at the end, as the approach alone
    // would never quite arrive.
    Place().SetRotation(std::abs(rest) < 0.01f ? lean : Place().Rotation() + rest * 0.12f);
}

void Mascot::Cheer() {
    // A second hop in mid-air would take a raised position as home.
    if (!IsWorking() || (_hop && !_hop->IsOver())) return;
    _home = Place().Position();
    _hop = Tweens::Value<float>(0, 1, HopSeconds, [this](float part) {
        // The parabola peaks at part 0.5, where 4 * 0.5 * 0.5 = 1 gives the full height.
        Place().SetPosition(_home + Vec2{0, HopHeight * 4 * part * (1 - part)});
    });
    _hop->SetEase(Ease::Curve::Linear)->BindTo(*this);

    if (!_joy) return;
    _image->SetSprite(_joy);
    if (_gladness) _gladness->Kill();
    _gladness = Tweens::After(GladSeconds, [this] { _image->SetSprite(_rest); })->BindTo(*this);
}

void Mascot::OnDisable() {
    if (_hop) _hop->Kill(true);
    if (_gladness) _gladness->Kill(true);
}
