#pragma once

#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"

/// The plate of an event of the schedule, for as long as it runs:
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

/// Only while there is somebody left to meet.
class EpicCharactersLiveOpsShowcaseItemFactoryPart : public LiveOpsShowcaseItemFactoryPart {
    COMPONENT(EpicCharactersLiveOpsShowcaseItemFactoryPart, LiveOpsShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};

/// It may be over before its event.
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

/// Only for who would pay less: to others the sale has nothing to say.
class UnlimitedSwipesLiveOpsShowcaseItemFactoryPart : public LiveOpsShowcaseItemFactoryPart {
    COMPONENT(UnlimitedSwipesLiveOpsShowcaseItemFactoryPart, LiveOpsShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override;
};
