#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// Whose pictures are in memory, and who shows them.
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
