#pragma once

#include "engine/Core/Event.h"

/// The quests of the day, as the rest of the game knows them. The feature itself builds on this; while there is none,
/// `Game::QuestsManager()` is null.
class QuestsManager : public Referable {
public:
    virtual int CountCompletedNotClaimedQuests() const = 0;
    /// Whether a finished quest announces itself. Saved.
    virtual bool CanShowNotifications() const = 0;
    virtual void SetCanShowNotifications(bool canShow) = 0;

    Event<> OnNumOfCompletedQuestsChanged;
};
