#pragma once

#include "engine/Scene/Component.h"

class Button;
class TextLocalizer;

/// Says on a tile how many gems come back, and in how many days. A tap explains it.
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

    Ref<Button> _button;       ///< may be missing
    Ref<TextLocalizer> _text;  ///< has the placeholders "gems" and "days"
    int _gemsAmount = 0;
    int _totalDays = 0;
};
