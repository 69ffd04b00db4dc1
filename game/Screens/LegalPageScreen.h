#pragma once

#include "engine/Ui/Button.h"
#include "game/Screens/BaseScreen.h"

class TextLocalizer;

enum class LegalPage { Terms, Privacy, Subscription, Licence };

/// What the player agrees to, in a few plain paragraphs. They ship with the game, and can be read without a network.
class LegalPageScreen : public BaseScreen {
    COMPONENT(LegalPageScreen, BaseScreen, _title, _text, _backButton)

public:
    /// In the browser where Settings/LegalLinks names an address for it, otherwise here.
    static void Open(LegalPage page);

protected:
    void OnCreate() override;

private:
    Ref<TextLocalizer> _title;
    Ref<TextLocalizer> _text;
    Ref<Button> _backButton;
};
