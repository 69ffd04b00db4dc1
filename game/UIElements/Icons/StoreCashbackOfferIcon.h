#pragma once

#include "engine/Scene/Component.h"

class Button;
class TextLocalizer;

/// Shows on a tile of the store how many gems the cashback returns, and in how many days. A tap explains it.
class StoreCashbackOfferIcon : public Component {
    COMPONENT(StoreCashbackOfferIcon, Component, _button, _text)

public:
    void Setup(int gemsAmount, int totalDays);
    int TotalDays() const { return _totalDays; }
    void PlayAnimation();

protected:
    void OnCreate() override;

private:
    void Explain();

    Ref<Button> _button;       ///< some templates have none
    Ref<TextLocalizer> _text;  ///< has the placeholders "gems" and "days"
    int _gemsAmount = 0;
    int _totalDays = 0;
};
