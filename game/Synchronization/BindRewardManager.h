#pragma once

#include "engine/Core/Ref.h"

#include <memory>

class BaseScreen;
class GameBalance;
class Storage;
class SynchronizationWrapper;
struct BindRewardConfig;

/// The reward for the first sign-in: advertises it at growing intervals, and pays it once.
class BindRewardManager : public Referable {
public:
    BindRewardManager(Storage& storage, SynchronizationWrapper& synchronization, GameBalance& gameBalance);

    int GetRewardAmount() const;
    bool HasReceivedBindReward() const;
    bool CanClaimReward() const;
    /// False when it has been paid before.
    bool ClaimReward();
    /// Called by the greetings of a start. Returns the popup that it has opened, or null.
    BaseScreen* ShowRewardPopupsIfNeed();

    bool HasReachedInfoPopupCondition() const;
    bool EnoughTimePassedForInfoPopup() const;
    float GetInfoPopupDelayDays() const;
    void SetInfoPopupSeen();
    void SetBindRewardCanBeClaimed();

private:
    struct BindRewardData;

    void Save(bool isImportant);

    Storage& _storage;
    SynchronizationWrapper& _synchronization;
    std::shared_ptr<BindRewardData> _data;
    const BindRewardConfig& _config;
};
