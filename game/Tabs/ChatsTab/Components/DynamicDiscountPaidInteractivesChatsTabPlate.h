#pragma once

#include "engine/Ui/Button.h"
#include "game/Tabs/ChatsTab/Components/ChatsTabPlateBase.h"

class LocalizedTimer;

/// Says above the chats that bold answers cost less for now.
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
