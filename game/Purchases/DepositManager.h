#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Managers/Offers/IGetUpdaterForShowcase.h"
#include "game/Managers/Offers/ITimerHandler.h"
#include "game/Purchases/DepositConfig.h"

#include <optional>

class BaseScreen;
class ITimeManager;
class Player;
class Storage;
struct PurchaseSourceInfo;

struct DepositElementData {
    Date startDateUTC;
    Date endDateDateUTC;
    int depositValue = 0;
    int adViewsCount = 0;
    int serialNumber = 0;
    RECORD(DepositElementData, startDateUTC, endDateDateUTC, depositValue, adViewsCount, serialNumber)
};

/// Gems that are put aside for some days come back with more. There is one deposit of each kind at the most. Gems and
/// deposits change in one save, both ways.
class DepositManager : public Referable, public ITimerHandler, public IGetUpdaterForShowcase {
public:
    static constexpr const char* LogChannel = "DepositManager";
    static constexpr const char* AnalyticType = "deposit";
    static constexpr const char* Source = "deposit_popup";

    /// Hears the gems that were paid out, if any.
    using Callback = std::function<void(std::optional<int>)>;

    DepositManager(const DepositConfig& config, Storage& storage, const ITimeManager& time, Player& player);

    /// For new deposits.
    bool IsDepositAvailableNow() const;
    bool IsMaximumDepositActive() const;
    /// Those that are on offer, and those that hold gems though they aren't any more.
    std::vector<DepositType> GetKinds() const;
    /// A kind that isn't configured any more gives back what was paid in.
    DepositElementConfig GetConfig(DepositType type) const;

    /// Null when there is none.
    const DepositElementData* TryGetDepositIfExist(DepositType type) const;
    bool IsDepositReady(DepositType type) const;
    int GetCompletedDepositCount() const;
    /// Negative once it is due.
    TimeSpan GetCompletionTime(DepositType type) const;
    /// Until the next one is due; zero when none is to come.
    TimeSpan GetTimer() const override;
    /// Whether collecting asks for a film now. Without one to be had, it doesn't.
    bool NeedsFilm(DepositType type) const;

    /// Takes the gems. With too few, the mini store opens.
    bool TryStartDeposit(DepositType type, int value, const PurchaseSourceInfo& info, const BaseScreen* screen);
    /// Pays one that is due. Gives the gems, for the caller to fly.
    std::optional<int> TryToFinishDeposit(DepositType type);
    /// The last film that it needs pays it, also when the caller is gone by then.
    void TryToWatchAdAndFinishDeposit(DepositType type, Callback callback);

    const char* StoreAndShowcaseItemName() const override;
    int GetUpdater() const override { return GetCompletedDepositCount(); }
    std::vector<Event<>*> UpdateEvents() override { return {&OnCompletedCountChanged}; }

    Event<> OnAnyDepositFinished;
    /// One has become due, or was collected.
    Event<> OnCompletedCountChanged;

private:
    struct DepositData;

    void RefreshCompletedCount();
    std::optional<int> CountFilm(DepositType type, int serialNumber);
    void Report(const char* eventName, const char* amountName, int amount, DepositType type, int serialNumber) const;

    const DepositConfig& _config;
    Storage& _storage;
    const ITimeManager& _time;
    Player& _player;
    std::shared_ptr<DepositData> _data;
    int _completedCount = 0;  ///< as it was last told
};
