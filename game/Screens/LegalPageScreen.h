#pragma once

#include "engine/Ui/Button.h"
#include "game/Screens/BaseScreen.h"

class TextLocalizer;

enum class LegalPage { Terms, Privacy, Subscription, Licence };

/// Shows the terms and other legal texts. They are packaged, so they can be read without a network.
class LegalPageScreen : public BaseScreen {
    COMPONENT(LegalPageScreen, BaseScreen, _title, _text, _backButton)

public:
    /// Opens the address from Settings/LegalLinks in the browser, or this screen when there is none.
    static void Open(LegalPage page);

protected:
    void OnCreate() override;

private:
    Ref<TextLocalizer> _title;
    Ref<TextLocalizer> _text;
    Ref<Button> _backButton;
};
