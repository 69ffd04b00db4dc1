#pragma once

#include "engine/Scene/Object.h"

/// The layers of the game's canvas, from the lowest to the topmost, available as `Game::UILayers()`.
class UILayers : public Component {
    COMPONENT(UILayers, Component, _screens, _currencyCountersDefault, _popups, _animation, _currencyCountersFront,
              _slidingPanels)

public:
    Object* Screens() const { return _screens.Get(); }
    Object* CurrencyCountersDefault() const { return _currencyCountersDefault.Get(); }
    /// Popups are moved here before they are shown.
    Object* Popups() const { return _popups.Get(); }
    /// For the animations of flying rewards.
    Object* Animation() const { return _animation.Get(); }
    Object* CurrencyCountersFront() const { return _currencyCountersFront.Get(); }
    Object* SlidingPanels() const { return _slidingPanels.Get(); }

protected:
    void OnCreate() override;

private:
    Ref<Object> _screens;
    Ref<Object> _currencyCountersDefault;
    Ref<Object> _popups;
    Ref<Object> _animation;
    Ref<Object> _currencyCountersFront;
    Ref<Object> _slidingPanels;
};
