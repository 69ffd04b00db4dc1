#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

class CharacterInfo;

/// Explains the kiss when a character becomes inactive for the first time.
class BlowAKissTutorPopup : public PopupScreen {
    COMPONENT(BlowAKissTutorPopup, PopupScreen, _inactiveIcon, _onlineIcon, _headerText)

public:
    static void Show(SpriteRef avatar, const CharacterInfo& characterInfo);

private:
    Ref<Image> _inactiveIcon;
    Ref<Image> _onlineIcon;
    Ref<Label> _headerText;
};
