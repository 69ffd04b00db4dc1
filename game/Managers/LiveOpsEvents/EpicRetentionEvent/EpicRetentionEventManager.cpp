#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"

EpicRetentionEventManager::EpicRetentionEventManager(IStorage& storage)
    : _data(storage.GetOrNew<EpicRetentionEventData>()) {}

const std::string& EpicRetentionEventManager::CharacterId() const {
    using enum EpicRetentionEventStateId;
    static const std::string nobody;
    return _data->stateId == None || _data->stateId == Stopped ? nobody : _data->characterId;
}

bool EpicRetentionEventManager::IsCharacterEligibleToClaim(std::string_view characterId) const {
    return _data->stateId == EpicRetentionEventStateId::WaitForMatch && _data->characterId == characterId;
}
