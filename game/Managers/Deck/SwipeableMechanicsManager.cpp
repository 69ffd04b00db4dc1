/*
 * Pairs the features that can put a card into the deck with the cards that stand for them. The
 * cards are made from the config and the features are passed in, and the two lists are joined by
 * id at each lookup. A mismatch is logged at the start but doesn't stop the game; it then shows up
 * as a null or a -1. The onboarding counts are kept apart from both lists, in a saved record.
 */
#include "game/Managers/Deck/SwipeableMechanicsManager.h"

#include "engine/Assets/Resources.h"
#include "game/Storage/IStorage.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

struct SwipeableMechanicsData {
    std::map<std::string, int> hasSeenOnboarding;

    RECORD(SwipeableMechanicsData, hasSeenOnboarding)
    SAVE_ITEM("SwipeableMechanicsData")
};

SwipeableMechanicsConfig SwipeableMechanicsConfig::Packaged() {
    return ReadJson<SwipeableMechanicsConfig>(Resources::ReadText("Settings/SwipeableMechanicsConfig"));
}

SwipeableMechanicsManager::SwipeableMechanicsManager(IStorage& storage, const SwipeableMechanicsConfig& config,
                                                     std::vector<ISwipesCardManager*> mechanicManagers)
    : _storage(storage),
      _mechanicManagers(std::move(mechanicManagers)),
      _data(storage.GetOrNew<SwipeableMechanicsData>()) {
    // Cards are created here and nowhere else, each in its own allocation, so a pointer from
    // GetSwipeableObject holds as long as the manager lives.
    for (const MechanicInfo& info : config.mechanics)
        _swipeableObjects.push_back(MakeOwn<SwipeableMechanicObject>(info));
    CheckConfig();
}

// The counts alone can't prove a match: one config entry "a" and one feature "b" give 1 and 1, and
// only the loop over the ids reports them.
void SwipeableMechanicsManager::CheckConfig() const {
    const std::string mismatch = "Mismatch between configs count and managers count. Did you forget to ";
    if (_swipeableObjects.size() < _mechanicManagers.size())
        Tirvo::LogError(mismatch + "add new mechanic to SwipeableMechanicsConfig?");
    if (_mechanicManagers.size() < _swipeableObjects.size())
        Tirvo::LogError(mismatch + "pass a mechanic manager as a parameter to SwipeableMechanicsManager constructor?");
    for (const ISwipesCardManager* manager : _mechanicManagers)
        if (const std::string id = manager->GetSwipesCardManagerId(); !GetSwipeableObject(id))
            Tirvo::LogError("Id mismatch: there's no id " + id +
                            " in config. Make sure ids in config and managers are the same");
}

int SwipeableMechanicsManager::GetPriority(std::string_view id) const {
    const SwipeableMechanicObject* card = GetSwipeableObject(id);
    // In the deck's descending sort, -1 puts a feature without a card behind those with a priority
    // of 0 or more.
    return card ? card->Info().priority : -1;
}

const MechanicInfo& SwipeableMechanicsManager::GetMechanicInfo(std::string_view id) const {
    if (const SwipeableMechanicObject* card = GetSwipeableObject(id)) return card->Info();
    throw Error("no feature has a card called " + std::string(id));
}

SwipeableMechanicObject* SwipeableMechanicsManager::GetSwipeableObject(std::string_view id) const {
    const auto found = std::ranges::find_if(_swipeableObjects, [&](const auto& card) { return card->Id == id; });
    return found == _swipeableObjects.end() ? nullptr : found->Get();
}

ISwipesCardManager* SwipeableMechanicsManager::GetManager(std::string_view id) const {
    const auto found = std::ranges::find(_mechanicManagers, id, &ISwipesCardManager::GetSwipesCardManagerId);
    return found == _mechanicManagers.end() ? nullptr : *found;
}

ISwipesCardManager* SwipeableMechanicsManager::TryGetManagerSafe(std::string_view id) const {
    ISwipesCardManager* manager = GetManager(id);
    if (!manager) Tirvo::LogError("Mechanic manager not found for id = " + std::string(id), LogChannel);
    return manager;
}

bool SwipeableMechanicsManager::HasSeenOnboarding(const std::string& id) const {
    // Uses find, because the index operator would add an entry to the saved map just for asking.
    const auto found = _data->hasSeenOnboarding.find(id);
    return found != _data->hasSeenOnboarding.end() && found->second > 0;
}

void SwipeableMechanicsManager::AddSeenOnboardingTimes(const std::string& id) {
    // A new id starts from 0, so the first call makes it 1, which HasSeenOnboarding takes as seen.
    ++_data->hasSeenOnboarding[id];
    _storage.Save();
}
