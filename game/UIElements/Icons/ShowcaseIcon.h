#pragma once

#include "game/UIElements/Icons/Icon.h"

class BaseScreen;
class ClipPlayer;
class LocalizedTimer;

/// Opens the showcase. It shows the time left of the offer that ends first, and a badge for new offers.
class ShowcaseIcon : public Icon {
    COMPONENT(ShowcaseIcon, Icon, _badgeNewContent, _clock, _timer, _appearanceAnimation)

public:
    bool IsAvailable() const override;
    void Refresh() override;

protected:
    void OnCreate() override;
    void OnClick() override;

private:
    void OnScreensStackChanged();

    Ref<Object> _badgeNewContent;
    Ref<Object> _clock;
    Ref<LocalizedTimer> _timer;
    Ref<ClipPlayer> _appearanceAnimation;

    Ref<BaseScreen> _lastFocusedScreen;  ///< never a popup
};
