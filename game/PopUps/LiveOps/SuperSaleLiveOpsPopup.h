#pragma once

#include "game/PopUps/LiveOps/BaseEventPopup.h"

/// The packs that bring more while the super sale runs.
class SuperSaleLiveOpsPopup : public BaseEventPopup {
    COMPONENT(SuperSaleLiveOpsPopup, BaseEventPopup, _moreGemsButton, _offersContainer, _offerTemplate)

public:
    std::string EventId() const override;

protected:
    void OnStart() override;

private:
    void GoToStore();

    Ref<Button> _moreGemsButton;
    Ref<Object> _offersContainer;
    std::string _offerTemplate = "Prefabs/Store/SuperSale";
};
