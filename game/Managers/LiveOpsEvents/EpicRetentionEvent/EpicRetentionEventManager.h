#pragma once

#include "engine/Core/Event.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventData.h"

/// Somebody rare for nothing: who completes a few quests on each of several days wins an epic person. A missed day can
/// be bought back, or the days begin again.
class EpicRetentionEventManager : public Referable {
public:
    static constexpr const char* LogChannel = "EpicRetentionEvent";

    explicit EpicRetentionEventManager(IStorage& storage);

    /// Whom the player plays for, or has won; "" while there is no event. Others had better promise somebody else.
    const std::string& CharacterId() const;
    /// She is won: from now on nobody may sell her or give her away.
    bool IsCharacterEligibleToClaim(std::string_view characterId) const;

    Event<EpicRetentionEventStateId> OnStateChanged;
    /// `CharacterId` is somebody else now.
    Event<> OnCharacterChanged;

private:
    std::shared_ptr<EpicRetentionEventData> _data;
};
