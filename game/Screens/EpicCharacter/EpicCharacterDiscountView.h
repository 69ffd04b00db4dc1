#pragma once

#include "game/Screens/EpicCharacter/DiscountSwitcher.h"
#include "game/UIElements/LocalizedTimer.h"

class CharacterInfo;

/// Why an epic or ultimate person is cheaper, or could be: the VIP switch, and in its place the clock of a sale.
///
///     <Include name="Discount" path="UIElements/EpicCharacter/DiscountView"/>
class EpicCharacterDiscountView : public Component {
    COMPONENT(EpicCharacterDiscountView, Component, _discountSwitcher, _liveOpsDiscountRow, _liveOpsSaleBadge,
              _liveOpsLocalizedTimer)

public:
    Event<> OnLiveOpsTimerIsOver;

    void Init(CharacterInfo& character);
    void RefreshDiscount();

protected:
    void OnCreate() override;
    void OnEnable() override { RefreshDiscount(); }

private:
    int Discount(bool isSale) const;
    void StartCountdown();
    void Explain();

    Ref<DiscountSwitcher> _discountSwitcher;
    Ref<Object> _liveOpsDiscountRow;
    Ref<Label> _liveOpsSaleBadge;
    Ref<LocalizedTimer> _liveOpsLocalizedTimer;

    Ref<CharacterInfo> _characterInfo;
};
