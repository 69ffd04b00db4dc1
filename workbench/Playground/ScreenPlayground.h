#pragma once

#include "engine/Ui/Image.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/UIElements/LocalizedTimer.h"

/// A page that opens every kind of screen above itself, for trying out screens and for the journeys that test the
/// stack.
class StackPage : public BaseScreen {
    COMPONENT(StackPage, BaseScreen, _title, _picture, _timer, _back, _page, _popup, _message, _question, _offer, _wait)

protected:
    void OnStart() override;

private:
    void OpenMessage();
    void OpenQuestion();
    void OpenOffer();
    void BlockForAWhile();

    Ref<Label> _title;
    Ref<Image> _picture;
    Ref<LocalizedTimer> _timer;
    Ref<Button> _back;
    Ref<Button> _page;
    Ref<Button> _popup;
    Ref<Button> _message;
    Ref<Button> _question;
    Ref<Button> _offer;
    Ref<Button> _wait;
};

class StackPopup : public PopupScreen {
    COMPONENT(StackPopup, PopupScreen, _title, _page, _popup)

protected:
    void OnStart() override;

private:
    Ref<Label> _title;
    Ref<Button> _page;
    Ref<Button> _popup;
};
