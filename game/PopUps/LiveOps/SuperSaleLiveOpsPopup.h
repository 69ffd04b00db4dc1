#pragma once

#include "game/PopUps/LiveOps/BaseEventPopup.h"

/// The popup of the super sale: sells its packs, and has a button to the store.
class SuperSaleLiveOpsPopup : public BaseEventPopup {
    COMPONENT(SuperSaleLiveOpsPopup, BaseEventPopup, _moreGemsButton, _offersContainer)

public:
    std::string EventId() const override;

protected:
    void OnStart() override;

private:
    void GoToStore();

    Ref<Button> _moreGemsButton;
    Ref<Object> _offersContainer;
};
