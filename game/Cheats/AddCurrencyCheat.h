#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/TextInput.h"
#include "engine/Ui/Toggle.h"
#include "game/Currencies/CurrencyType.h"

/// Adds the entered amount of a currency; for the booster, minutes.
class AddCurrencyCheat : public Component {
    COMPONENT(AddCurrencyCheat, Component, _currencies, _amount, _addButton)

protected:
    void OnCreate() override;

private:
    void Add();

    Ref<ToggleGroup> _currencies;
    Ref<TextInput> _amount;
    Ref<Button> _addButton;
    CurrencyType _chosen = CurrencyType::Gems;
};
