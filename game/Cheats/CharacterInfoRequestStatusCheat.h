#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// Lists the characters whose pictures are in memory, and what uses them.
class CharacterInfoRequestStatusCheat : public Component {
    COMPONENT(CharacterInfoRequestStatusCheat, Component, _refresh, _inUse, _pendingUnload)

protected:
    void OnCreate() override;
    void OnEnable() override { Show(); }

private:
    void Show();

    Ref<Button> _refresh;
    Ref<Label> _inUse;
    Ref<Label> _pendingUnload;
};
