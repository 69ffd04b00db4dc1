/*
 * A plate that is available while the discount manager is active, runs a timer on the discount's
 * time, and removes itself when the discount ends.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "game/Tabs/ChatsTab/Components/ChatsTabPlateBase.h"

class LocalizedTimer;

/// The plate that announces a discount on paid answers.
class DynamicDiscountPaidInteractivesChatsTabPlate : public ChatsTabPlateBase {
    COMPONENT(DynamicDiscountPaidInteractivesChatsTabPlate, ChatsTabPlateBase, _localizedTimer, _moreButton)

public:
    bool IsAvailable() const override;

protected:
    void OnCreate() override;

private:
    void End();

    Ref<LocalizedTimer> _localizedTimer;
    Ref<Button> _moreButton;
};
