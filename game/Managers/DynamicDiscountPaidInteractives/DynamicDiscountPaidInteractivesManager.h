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

/// Makes bold answers cheaper for an hour, for somebody who has bought nothing for some days. The hour begins with the
/// popup that tells of it; a purchase moves the next one, and never ends a running one.
class DynamicDiscountPaidInteractivesManager : public Referable, public ITimerHandler {
public:
    /// The step of the game's start.
    static Task<> Build(::Game& game);
    DynamicDiscountPaidInteractivesManager(const DynamicDiscountPaidInteractivesConfig& config, IStorage& storage);

    /// Not while the calendar has its own sale of answers.
    bool IsActive() const;
    /// 0.3 is 30 %.
    float DiscountSize() const;
    // In the player's own time; the very first date while there is no discount.
    Date DiscountStartDate() const;
    Date DiscountEndDate() const;
    /// Zero while it isn't active.
    TimeSpan GetTimer() const override;

    /// It has begun or ended.
    Event<bool> OnDiscountAvailabilityChanged;

    /// Every second.
    void Update();
    /// Whether the player may be told of it now: once a day, and never above another popup.
    bool CanPopupBeShown() const;
    /// For the greetings, while it runs. Null when there is nothing to tell.
    BaseEventPopup* GreetIfNeed() const;
    /// For who asks for it.
    void OpenPopup() const;

    // Kept by the popup.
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
