#pragma once

#include "game/Managers/Deck/ISwipesCardManager.h"
#include "game/Managers/Deck/SwipeableMechanicObject.h"

class IStorage;
struct SwipeableMechanicsData;

struct SwipeableMechanicsConfig {
    std::vector<MechanicInfo> mechanics;

    static SwipeableMechanicsConfig Packaged();
    RECORD(SwipeableMechanicsConfig, mechanics)
};

/// Holds the features that put cards of their own into the deck, and these cards. The features must outlive it.
class SwipeableMechanicsManager : public Referable {
public:
    static constexpr const char* LogChannel = "SwipeableMechanicsManager";

    SwipeableMechanicsManager(IStorage& storage, const SwipeableMechanicsConfig& config,
                              std::vector<ISwipesCardManager*> mechanicManagers);

    /// Whether there are both a feature and a card with this id.
    bool HasId(std::string_view id) const { return GetManager(id) && GetSwipeableObject(id); }
    /// -1 for an unknown id.
    int GetPriority(std::string_view id) const;
    /// Raises an error for an unknown id.
    const MechanicInfo& GetMechanicInfo(std::string_view id) const;
    SwipeableMechanicObject* GetSwipeableObject(std::string_view id) const;
    ISwipesCardManager* GetManager(std::string_view id) const;
    /// The same, but logs an unknown id.
    ISwipesCardManager* TryGetManagerSafe(std::string_view id) const;
    const std::vector<ISwipesCardManager*>& GetManagers() const { return _mechanicManagers; }

    bool HasSeenOnboarding(const std::string& id) const;
    void AddSeenOnboardingTimes(const std::string& id);

private:
    void CheckConfig() const;

    IStorage& _storage;
    std::vector<ISwipesCardManager*> _mechanicManagers;
    std::vector<Own<SwipeableMechanicObject>> _swipeableObjects;
    std::shared_ptr<SwipeableMechanicsData> _data;
};
