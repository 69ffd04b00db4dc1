#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/Offers/ITimerHandler.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <memory>

class BaseEventPopup;
class EventManager;
class Game;
class IStorage;
class PaidInteractivesLiveOpsPopup;

struct DynamicDiscountPaidInteractivesConfig : ConfigBase {
    bool isEnabled = true;
    float discount = 0.3f;
    float discountDurationInMinutes = 60;
    float anyPurchasePeriodInHours = 60;

    RECORD_OF(DynamicDiscountPaidInteractivesConfig, ConfigBase, isEnabled, discount, discountDurationInMinutes,
              anyPurchasePeriodInHours)
};

/// Makes paid answers cheaper for an hour when the player has bought nothing for some days. The hour begins when its
/// popup opens. A purchase delays the next discount, but doesn't end a running one.
class DynamicDiscountPaidInteractivesManager : public Referable, public ITimerHandler {
public:
    /// A step of the game's start.
    static Task<> Build(::Game& game);
    DynamicDiscountPaidInteractivesManager(const DynamicDiscountPaidInteractivesConfig& config, IStorage& storage);

    /// False during the scheduled sale of answers, which replaces this discount.
    bool IsActive() const;
    /// 0.3 is 30 %.
    float DiscountSize() const;
    // Local time; the default date while there is no discount.
    Date DiscountStartDate() const;
    Date DiscountEndDate() const;
    /// The time until the discount ends, also during the scheduled sale. Zero without a discount.
    TimeSpan GetTimer() const override;

    /// Raised with true when the discount begins, and with false when it ends.
    Event<bool> OnDiscountAvailabilityChanged;

    /// Called every second.
    void Update();
    /// Whether the popup may open by itself now: once a day, and never above another popup.
    bool CanPopupBeShown() const;
    /// A step of the popups at the start of the game. Null when the popup isn't shown.
    BaseEventPopup* GreetIfNeed() const;
    /// Opens the popup at the player's request, without the switch that keeps it away for the day.
    void OpenPopup() const;

    // Called by the popup.
    void SetLastViewedDate(Date date);
    void SetNeedNotifyToday(bool isNeeded);

private:
    struct DynamicDiscountPaidInteractivesManagerData;

    void Prepare();
    void BeginPeriodWithoutPurchase();
    void TryToBegin();
    void EndIfOver();
    void TellIfChanged();

    const DynamicDiscountPaidInteractivesConfig& _config;
    std::shared_ptr<DynamicDiscountPaidInteractivesManagerData> _data;
    bool _wasActive = false;
};
