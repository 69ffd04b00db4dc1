#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Managers/Offers/ITimerHandler.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <memory>

class BaseScreen;
class Game;
class IStorage;
class PerpetualSubscriptionOfferPopup;
struct BankProduct;

struct PerpetualSubscriptionOfferConfig : ConfigBase, IValidation {
    bool enabled = false;
    float minDaysAfterInstall = 0;
    float delayForSilverVipTriggerDays = 0;  ///< since the last time that it was asked, whatever came of it
    float delayForSessionStartTriggerDays = 0;
    int discountPercent = 0;
    float offerDurationHours = 0;
    std::vector<std::string> allowedSolvencyCohorts;

    bool IsValid() const override;

    RECORD_OF(PerpetualSubscriptionOfferConfig, ConfigBase, enabled, minDaysAfterInstall, delayForSilverVipTriggerDays,
              delayForSessionStartTriggerDays, discountPercent, offerDurationHours, allowedSolvencyCohorts)
};

/// Sells VIP for good at a lower price, for some hours: to somebody who spends little and has no gold VIP. It may begin
/// with a start of the game, and when the silver VIP runs out. Any gold VIP ends it.
class PerpetualSubscriptionOfferManager : public Referable, public ITimerHandler {
public:
    static constexpr const char* Source = "perpetual_subscription_offer";

    /// The step of the game's start.
    static Task<> Build(::Game& game);
    PerpetualSubscriptionOfferManager(const PerpetualSubscriptionOfferConfig& config, IStorage& storage);

    bool IsActive() const;
    TimeSpan GetTimer() const override;
    /// The cheaper product; null when the store doesn't have it.
    const BankProduct* GetProduct() const;
    /// "-50%"
    std::string GetDiscountText() const;

    /// Whether it has begun.
    bool TryActivationOnSilverVipEnd();
    /// For the greetings: null when there is nothing to say, the player has heard enough of it today, or has ordered.
    BaseScreen* ShowOfferPopupOnStartIfNeedeed() const;
    /// Done when its popup has closed.
    Task<> ShowPopup() const;
    void SetDontRemindToday(bool isEnough);

    Event<> OnOfferActiveChanged;

private:
    struct PerpetualSubscriptionOfferData;

    bool IsDue(float delayDays) const;
    bool CanBegin() const;
    bool Trigger();
    /// Unasked: null when there is nothing to sell, or gold is ordered already.
    PerpetualSubscriptionOfferPopup* Open() const;
    void SetIsActive(bool isActive);
    void EndIfOver();

    const PerpetualSubscriptionOfferConfig& _config;
    IStorage& _storage;
    std::shared_ptr<PerpetualSubscriptionOfferData> _data;
    std::string _orderedSku;  ///< a gold VIP that waits to be paid
};
