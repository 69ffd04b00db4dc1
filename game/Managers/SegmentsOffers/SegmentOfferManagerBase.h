#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/Managers/Offers/ITimerHandler.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <memory>

class BankController;
struct PurchaseData;
struct PurchaseSourceInfo;

/// What is saved of every offer. All dates are UTC; 0 is never.
struct SegmentOfferManagerDataBase {
    bool IsActive = false;
    std::int64_t ActivationDateTicks = 0;
    std::int64_t LastPromoAutoShowDateTicks = 0;  ///< since the last activation

    RECORD(SegmentOfferManagerDataBase, IsActive, ActivationDateTicks, LastPromoAutoShowDateTicks)
};

struct SegmentOfferManagerConfigBase : ConfigBase {
    float minIntervalBetweenPromoAutoShowHours = 0.083f;

    RECORD_OF(SegmentOfferManagerConfigBase, ConfigBase, minIntervalBetweenPromoAutoShowHours)
};

/// For how long something is offered, and how long nothing follows it.
struct SegmentOfferPeriod {
    float activityTimeHours = 0;
    float cooldownAfterDeactivationHours = 0;

    RECORD(SegmentOfferPeriod, activityTimeHours, cooldownAfterDeactivationHours)
};

/// An offer for players who have paid a certain amount, or nothing yet. It begins only with a start of the game, and
/// ends when its time is up, when a reason speaks against it, or when it is bought.
class SegmentOfferManagerBase : public Referable, public ITimerHandler {
public:
    const std::string OfferName;  ///< for analytics

    Event<> OnIsActiveChanged;
    /// What `Sku` names has just been paid; its name is still the same.
    Event<> OnBought;

    bool IsActive() const { return _baseData->IsActive; }
    bool OfferHasNeverStarted() const { return _baseData->ActivationDateTicks == 0; }
    /// The last reason why it couldn't be active, or "".
    const std::string& NotActiveReason() const { return _notActiveReason; }

    /// Once at each start: ends it and begins it anew as its rules say.
    void RefreshActivation();
    /// Ends it when its time is up.
    void SlowUpdate();
    /// Its time can't end it while this popup is there.
    void BlockDeactivationByTimer(const Referable& popup) { _openPopup = &popup; }
    void DeactivateByPurchase();

    /// What is for sale now; "" when that is free, or there is nothing.
    virtual std::string Sku() const = 0;
    int Gems() const;
    int BoosterTimeHours() const;
    /// What is there now; a booster counts in hours.
    virtual std::vector<Reward> GetRewards() const = 0;
    /// As the player reads it.
    virtual std::string Title() const = 0;
    /// How much more it brings than the store's packs do for that money.
    virtual int BonusPercent() const { return 0; }
    /// What is left of its time; never more than it had.
    TimeSpan GetTimer() const override;
    /// It has ended lately, and no other offer may follow yet. That counts from its beginning.
    bool CooldownIsInProgress() const { return GetCooldownTimer() > TimeSpan(); }
    TimeSpan GetCooldownTimer() const;
    void PurchaseOffer(const PurchaseSourceInfo& sourceInfo) const;
    virtual std::string AnalyticsId() const = 0;
    /// "offer_shown", "offer_selected" or "offer_verification", and where.
    void SendAnalyticsEvent(const char* eventName, std::string_view source) const;
    virtual std::vector<BankStoreItem> GetAllStoreItems() const = 0;

    /// A greeting may show it: it runs, hasn't been shown lately or ordered, and what costs money has a price.
    bool CanAutoShowPromo() const;
    /// Until the greetings may show it again.
    TimeSpan GetAutoShowPromoTimer() const;
    void RefreshLastPromoAutoShowDate();

protected:
    SegmentOfferManagerBase(std::string offerName, std::shared_ptr<SegmentOfferManagerDataBase> data,
                            const SegmentOfferManagerConfigBase& config, BankController& bank);

    /// Why it can't be active by its own rules, or "".
    virtual std::string TryToFindNotActiveReason() const = 0;
    /// Chooses what an activation would offer. False when nothing is fit to be shown.
    virtual bool RefreshActivationCandidate() = 0;
    /// Writes down what was chosen.
    virtual void Activate() {}
    /// What is offered now, or was last; null when it has left the configuration.
    virtual const SegmentOfferPeriod* GetLastActivated() const = 0;
    /// All that its popup puts a price on.
    virtual std::vector<std::string> GetOfferedSkus() const { return {Sku()}; }
    /// Sent along with a purchase, and back with it.
    virtual std::string GetPayload() const { return ""; }
    /// It is about to end.
    virtual void PayWhatIsOwed() {}
    /// The goods are paid, and saved together with what changes here.
    virtual void OnPurchase(const PurchaseData& purchase) = 0;

    /// There are no thanks then, and the greetings come next.
    static bool IsGameStarting();
    static float MaxPayment();
    /// Of the levels that the player's largest payment has reached, the highest one that can be shown; or null.
    template <class Level>
    static const Level* FindLevelByMaxPayment(const std::vector<Level>& levels) {
        const Level* found = nullptr;
        for (const Level& level : levels)
            if (level.IsComplete() && MaxPayment() >= level.paymentToActivate &&
                (!found || level.paymentToActivate > found->paymentToActivate))
                found = &level;
        return found;
    }

private:
    void OnAnyPurchase(const PurchaseData& purchase);
    bool CanBeActive();
    void SetIsActive(bool isActive);

    const std::shared_ptr<SegmentOfferManagerDataBase> _baseData;
    const SegmentOfferManagerConfigBase& _baseConfig;
    std::string _notActiveReason;
    Ref<const Referable> _openPopup;
};
