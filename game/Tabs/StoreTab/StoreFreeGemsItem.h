#pragma once

#include "engine/Core/Date.h"
#include "game/Tabs/StoreTab/StoreItem.h"

class ButtonWithCooldown;
class CurrencyItem;

/// Makes the tile beside it give gems for a film, some times a day and with a pause in between.
class StoreFreeGemsItem : public Component {
    COMPONENT(StoreFreeGemsItem, Component, _gemsAmount, _cooldownButton, _watchCounterText)

public:
    static constexpr const char* AdPlacementName = "Store";

protected:
    void OnStart() override;

private:
    static TimeSpan GetCooldown();
    static void Pay(int gems);
    void Refresh();
    void Watch();

    Ref<CurrencyItem> _gemsAmount;
    Ref<ButtonWithCooldown> _cooldownButton;
    Ref<Label> _watchCounterText;
    bool _isButtonAlreadyPressed = false;
};
