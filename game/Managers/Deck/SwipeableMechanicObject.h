#pragma once

#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"

/// How the card of a feature looks, and how it is explained.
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

/// A card of the deck that is no person: the wheel, the calendar. All it shows is packaged, so it is always loaded.
class SwipeableMechanicObject : public ISwipeableObject {
public:
    explicit SwipeableMechanicObject(MechanicInfo mechanicInfo);

    const MechanicInfo& Info() const { return _mechanicInfo; }
    /// Tells whoever has just begun to show it to draw it.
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
