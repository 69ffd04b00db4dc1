#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// Creates the plate of a scheduled event while the event runs:
///
///     <LiveOpsShowcaseItemFactoryPart itemName="FreeBlowKissLiveOpsPlate" eventName="free_blow_kiss_live_ops"
///     itemTemplate="Prefabs/Showcase/FreeKisses"/>
class LiveOpsShowcaseItemFactoryPart : public ShowcaseItemFactoryPart {
    COMPONENT(LiveOpsShowcaseItemFactoryPart, ShowcaseItemFactoryPart, _eventName)

public:
    bool IsAvailable() const override;
    TimeSpan GetTimer() const override;

private:
    std::string _eventName;
};

/// Available only while an epic character can be bought in the sale.
class EpicCharactersLiveOpsShowcaseItemFactoryPart : public LiveOpsShowcaseItemFactoryPart {
    COMPONENT(EpicCharactersLiveOpsShowcaseItemFactoryPart, LiveOpsShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};

/// The super sale may end before its event.
class SuperSaleShowcaseItemFactoryPart : public LiveOpsShowcaseItemFactoryPart {
    COMPONENT(SuperSaleShowcaseItemFactoryPart, LiveOpsShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};

class UltimateCharactersLiveOpsShowcaseItemFactoryPart : public LiveOpsShowcaseItemFactoryPart {
    COMPONENT(UltimateCharactersLiveOpsShowcaseItemFactoryPart, LiveOpsShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};

/// Available only when the sale has a lower price for this player.
class UnlimitedSwipesLiveOpsShowcaseItemFactoryPart : public LiveOpsShowcaseItemFactoryPart {
    COMPONENT(UnlimitedSwipesLiveOpsShowcaseItemFactoryPart, LiveOpsShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};
