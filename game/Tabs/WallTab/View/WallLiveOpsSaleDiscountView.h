#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/TextLocalizer.h"

/// The plate of a sale of epic or ultimate characters, with the time left.
class WallLiveOpsSaleDiscountView : public Component, public IInitializable {
    COMPONENT(WallLiveOpsSaleDiscountView, Component, _isUltimate, _discountField, _timerContainer, _timer)

public:
    void Initialize() override;

private:
    bool _isUltimate = false;
    Ref<TextLocalizer> _discountField;
    Ref<Object> _timerContainer;
    Ref<LocalizedTimer> _timer;
};
