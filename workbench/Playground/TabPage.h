#pragma once

#include "engine/Ui/Button.h"
#include "game/UI/TabBar/TabBarController.h"

/// The catalogue's page of tab bars, where the badges count what is tapped.
class TabWidgetsPage : public Component {
    COMPONENT(TabWidgetsPage, Component, _bar, _more, _none)

protected:
    void OnStart() override;

private:
    void Count(int number);

    Ref<TabBarController> _bar;
    Ref<Button> _more;
    Ref<Button> _none;

    Event<int> OnCountChanged;
    int _number = 3;
};
