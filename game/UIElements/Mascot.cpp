#include "game/UIElements/Mascot.h"

#include "engine/Core/Clock.h"

#include <cmath>
#include <numbers>

REGISTER_COMPONENT(Mascot)

static constexpr double BreathSeconds = 2.4;
static constexpr float BreathDepth = 0.02f;
static constexpr float MostLean = 7;
static constexpr float HopHeight = 44;
static constexpr double HopSeconds = 0.32;
static constexpr double GladSeconds = 1.1;

void Mascot::OnCreate() {
    _image = Get<Image>();
    _rest = _image->GetSprite();
}

void Mascot::OnUpdate() {
    const auto breath = static_cast<float>(std::sin(Clock::SinceStart() / BreathSeconds * 2 * std::numbers::pi));
    Place().SetScale({1 - BreathDepth / 2 * breath, 1 + BreathDepth / 2 * breath});

    const auto pressed = Pointers::Main().Pressed();
    const float way = pressed.empty() ? 0 : pressed.front().Position.X - Place().WorldPosition().X;
    const float lean = std::clamp(-way / 60, -MostLean, MostLean);
    Place().SetRotation(Place().Rotation() + (lean - Place().Rotation()) * 0.12f);
}

void Mascot::Cheer() {
    if (!IsWorking() || (_hop && !_hop->IsOver())) return;
    _home = Place().Position();
    _hop = Tweens::Value<float>(0, 1, HopSeconds, [this](float part) {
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
