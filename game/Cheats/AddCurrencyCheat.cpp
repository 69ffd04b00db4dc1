/*
 * Builds a toggle for each currency that has settings, and adds the typed amount of the chosen
 * one. The amount goes to the currency manager, then to the trail animation, and the storage is
 * saved at once. An amount that can't be read changes nothing.
 */
#include "game/Cheats/AddCurrencyCheat.h"

#include "engine/Core/Ascii.h"
#include "game/Cheats/Choices.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Game.h"
#include "game/Storage/Storage.h"

REGISTER_COMPONENT(AddCurrencyCheat)

void AddCurrencyCheat::OnCreate() {
    // Values are tried from 0 up to the first one without a name, so the named ones must have no
    // gaps.
    for (int number = 0; !std::string_view(NameOf(CurrencyType(number))).empty(); ++number) {
        const CurrencyType currency{number};
        if (!CurrenciesSettings::Has(currency)) continue;
        Toggle& toggle =
            AddChoice(*_currencies, NameOf(currency), Sprites::Find(CurrenciesSettings::Get(currency).defaultSprite));
        toggle.SetOnSilently(currency == _chosen);
        // The toggle that goes off is ignored, so a switch stores only the new currency.
        toggle.OnChanged.Add(this, [this, currency](bool isOn) {
            if (isOn) _chosen = currency;
        });
    }
    _addButton->OnClick.Add(this, &AddCurrencyCheat::Add);
}

void AddCurrencyCheat::Add() {
    const auto amount = Ascii::ReadNumber<int>(_amount->Text());
    if (!amount) return;
    Game::CurrenciesManager()->AddCurrency(_chosen, *amount, "cheats");
    Game::CountersManager()->AnimateTrail(_chosen, *amount);
    Game::Storage()->Save();
}
