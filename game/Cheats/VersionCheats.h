#pragma once

#include "engine/Ui/Button.h"

/// Copies the number under which the studio knows the account. It opens nothing.
class VersionCheats : public Component {
    COMPONENT(VersionCheats, Component, _copyUserId)

protected:
    void OnCreate() override;

private:
    Ref<Button> _copyUserId;
};
