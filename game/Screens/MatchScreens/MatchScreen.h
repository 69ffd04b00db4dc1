#pragma once

#include "game/Screens/MatchScreens/BaseMatchScreen.h"

class Image;

/// The player and somebody who said yes, side by side.
class MatchScreen : public BaseMatchScreen {
    COMPONENT(MatchScreen, BaseMatchScreen, _playerPortrait)

protected:
    void OnStart() override;

private:
    Ref<Image> _playerPortrait;
};

/// The same with other words, for a face that is seen only now.
class BlindMatchScreen : public MatchScreen {
    COMPONENT(BlindMatchScreen, MatchScreen)
};
