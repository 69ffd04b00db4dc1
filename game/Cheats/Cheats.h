#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/TextInput.h"

class Label;

/// The list of all menus; a tap opens one in its place. Each object below `_actionsRoot` is a menu with its name.
class Cheats : public Component {
    COMPONENT(Cheats, Component, _buttonsRoot, _actionsRoot, _input, _title, _back, _notice)

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    void AddMenu(Object& menu);
    /// Null shows the list.
    void Open(Object* menu);
    void GoBack();
    /// The menus use managers that the start creates.
    Routine AwaitGame();

    Ref<Object> _buttonsRoot;
    Ref<Object> _actionsRoot;
    Ref<TextInput> _input;
    Ref<Label> _title;
    Ref<Button> _back;
    Ref<Object> _notice;
    Ref<Object> _opened;
};
