#pragma once

#include "engine/Ui/Button.h"

/// Copies the number under which the studio knows the account, and shows the popup that asks for an update.
class VersionCheats : public Component {
    COMPONENT(VersionCheats, Component, _copyUserId, _showUpdate)

protected:
    void OnCreate() override;

private:
    Ref<Button> _copyUserId;
    Ref<Button> _showUpdate;
};
