#pragma once

#include "game/Screens/MatchScreens/BaseMatchScreen.h"

class Image;

/// The screen of a new match, with the player and the character side by side.
class MatchScreen : public BaseMatchScreen {
    COMPONENT(MatchScreen, BaseMatchScreen, _playerPortrait)

protected:
    void OnStart() override;

private:
    Ref<Image> _playerPortrait;
};

/// The screen of a match with a blind date, whose picture is shown here for the first time.
class BlindMatchScreen : public MatchScreen {
    COMPONENT(BlindMatchScreen, MatchScreen)
};
