#pragma once

#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"

/// The look of a feature's card, and the texts that explain it.
struct MechanicInfo {
    std::string id;
    std::string analyticsId;
    int priority = 0;  ///< higher ones are asked first
    std::string cardTemplate;
    std::string swipeBackIcon;
    std::string tutorialHeaderKey;
    std::string tutorialDescriptionKey;

    RECORD(MechanicInfo, id, analyticsId, priority, cardTemplate, swipeBackIcon, tutorialHeaderKey,
           tutorialDescriptionKey)
};

/// A deck card of a feature, such as the wheel of fortune. Its pictures are packaged, so it is always loaded.
class SwipeableMechanicObject : public ISwipeableObject {
public:
    explicit SwipeableMechanicObject(MechanicInfo mechanicInfo);

    const MechanicInfo& Info() const { return _mechanicInfo; }
    /// Raises the update events for a card view that was just bound to this object.
    void Init();

    bool IsPlayable() const override { return false; }
    bool IsLoaded() const override { return true; }
    Task<bool> Load(const Referable&) override { co_return true; }
    void Unload(const Referable&) override {}
    SpriteRef TryGetAvatar() override { return TryGetIcon(); }
    SpriteRef TryGetIcon() override;

private:
    MechanicInfo _mechanicInfo;
};
