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
    std::optional<float> percent;  ///< the promised interest; empty in old saves
    RECORD(DepositElementData, startDateUTC, endDateDateUTC, depositValue, adViewsCount, serialNumber, percent)
};

/// Lets the player put gems aside for some days and pays them back with interest. There is at most one deposit of each
/// kind. Gems and deposits always change in the same save.
class DepositManager : public Referable, public ITimerHandler, public IGetUpdaterForShowcase {
public:
    static constexpr const char* LogChannel = "DepositManager";
    static constexpr const char* AnalyticType = "deposit";
    static constexpr const char* Source = "deposit_popup";

    /// Gets the number of gems that were paid out; empty when none were.
    using Callback = std::function<void(std::optional<int>)>;

    DepositManager(const DepositConfig& config, Storage& storage, const ITimeManager& time, Player& player);

    /// Whether the player can start a deposit now.
    bool IsDepositAvailableNow() const;
    bool IsMaximumDepositActive() const;
    /// The kinds that are configured, and those of running deposits that aren't configured any more.
    std::vector<DepositType> GetKinds() const;
    /// A running deposit keeps the length and the interest with which it began.
    DepositElementConfig GetConfig(DepositType type) const;

    /// Null when there is none.
    const DepositElementData* TryGetDepositIfExist(DepositType type) const;
    bool IsDepositReady(DepositType type) const;
    int GetCompletedDepositCount() const;
    /// Negative when the deposit is ready.
    TimeSpan GetCompletionTime(DepositType type) const;
    /// Until the next deposit is ready; zero when none is running.
    TimeSpan GetTimer() const override;
    /// Whether collecting needs a rewarded video now. False while no advert is available.
    bool NeedsFilm(DepositType type) const;

    /// Takes the gems. Opens the mini store when there are too few.
    bool TryStartDeposit(DepositType type, int value, const PurchaseSourceInfo& info, const BaseScreen* screen);
    /// Pays a deposit that is ready and returns the gems, so that the caller can animate them.
    std::optional<int> TryToFinishDeposit(DepositType type);
    /// The last advert that the deposit needs pays it out, also when the caller no longer exists.
    void TryToWatchAdAndFinishDeposit(DepositType type, Callback callback);

    const char* StoreAndShowcaseItemName() const override;
    int GetUpdater() const override { return GetCompletedDepositCount(); }
    std::vector<Event<>*> UpdateEvents() override { return {&OnAnyDepositFinished}; }

    /// A deposit was collected.
    Event<> OnAnyDepositFinished;

private:
    struct DepositData;

    std::optional<int> CountFilm(DepositType type, int serialNumber);
    void Report(const char* eventName, const char* amountName, int amount, DepositType type, int serialNumber) const;

    const DepositConfig& _config;
    Storage& _storage;
    const ITimeManager& _time;
    Player& _player;
    std::shared_ptr<DepositData> _data;
};
