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
    float delayForSilverVipTriggerDays = 0;     ///< since the last trigger, whether the offer began or not
    float delayForSessionStartTriggerDays = 0;  ///< the same
    int discountPercent = 0;
    float offerDurationHours = 0;
    std::vector<std::string> allowedSolvencyCohorts;

    bool IsValid() const override;

    RECORD_OF(PerpetualSubscriptionOfferConfig, ConfigBase, enabled, minDaysAfterInstall, delayForSilverVipTriggerDays,
              delayForSessionStartTriggerDays, discountPercent, offerDurationHours, allowedSolvencyCohorts)
};

/// Sells VIP for good at a lower price, for some hours, to players who spend little and have no gold VIP. The offer can
/// begin at a start of the game or when silver VIP runs out. It ends early when the player gets gold VIP.
class PerpetualSubscriptionOfferManager : public Referable, public ITimerHandler {
public:
    static constexpr const char* Source = "perpetual_subscription_offer";

    /// A step of the game's start.
    static Task<> Build(::Game& game);
    PerpetualSubscriptionOfferManager(const PerpetualSubscriptionOfferConfig& config, IStorage& storage);

    bool IsActive() const;
    TimeSpan GetTimer() const override;
    /// The discounted product; null when the store doesn't have it.
    const BankProduct* GetProduct() const;
    /// For example "-50%".
    std::string GetDiscountText() const;

    /// True when the offer has begun.
    bool TryActivationOnSilverVipEnd();
    /// A step of the popups at the start of the game. Null when the popup isn't shown.
    BaseScreen* ShowOfferPopupOnStartIfNeedeed() const;
    /// Completes when the popup has closed.
    Task<> ShowPopup() const;
    void SetDontRemindToday(bool isEnough);

    Event<> OnOfferActiveChanged;

private:
    struct PerpetualSubscriptionOfferData;

    bool IsDue(float delayDays) const;
    bool CanBegin() const;
    bool Trigger();
    /// Null when there is nothing to sell, or when a payment for gold VIP is pending.
    PerpetualSubscriptionOfferPopup* Open() const;
    void SetIsActive(bool isActive);
    void EndIfOver();

    const PerpetualSubscriptionOfferConfig& _config;
    IStorage& _storage;
    std::shared_ptr<PerpetualSubscriptionOfferData> _data;
    std::string _orderedSku;  ///< the gold VIP whose payment is pending
};
