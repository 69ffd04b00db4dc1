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

/// What is saved of every offer. All dates are UTC; 0 means never.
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

/// How long an offer runs, and how long the pause after it is.
struct SegmentOfferPeriod {
    float activityTimeHours = 0;
    float cooldownAfterDeactivationHours = 0;

    RECORD(SegmentOfferPeriod, activityTimeHours, cooldownAfterDeactivationHours)
};

/// An offer for players who have paid a certain amount, or nothing yet. It can begin only at a start of the game. It
/// ends when its time is up, when its rules no longer allow it, or when it is bought.
class SegmentOfferManagerBase : public Referable, public ITimerHandler {
public:
    const std::string OfferName;  ///< for analytics

    Event<> OnIsActiveChanged;
    /// The product of `Sku` was paid. `Sku` still returns that product.
    Event<> OnBought;

    bool IsActive() const { return _baseData->IsActive; }
    bool OfferHasNeverStarted() const { return _baseData->ActivationDateTicks == 0; }
    /// Why the offer couldn't be active at the last check; empty when it could.
    const std::string& NotActiveReason() const { return _notActiveReason; }

    /// Called once at each start: ends the offer or begins it, as its rules say.
    void RefreshActivation();
    /// Ends the offer when its time is up.
    void SlowUpdate();
    /// The offer doesn't end by its time while this popup exists.
    void BlockDeactivationByTimer(const Referable& popup) { _openPopup = &popup; }
    void DeactivateByPurchase();

    /// The product for sale now; empty when there is none or the pack is free.
    virtual std::string Sku() const = 0;
    int Gems() const;
    int BoosterTimeHours() const;
    /// The rewards of the current pack; a booster's amount is in hours.
    virtual std::vector<Reward> GetRewards() const = 0;
    /// The localized title.
    virtual std::string Title() const = 0;
    /// How much more the pack brings than the store's packs of the same price.
    virtual int BonusPercent() const { return 0; }
    /// The time until the offer ends; zero while it isn't active.
    TimeSpan GetTimer() const override;
    /// Whether the pause after the offer lasts. Its end is counted from the beginning of the offer.
    bool CooldownIsInProgress() const { return GetCooldownTimer() > TimeSpan(); }
    TimeSpan GetCooldownTimer() const;
    void PurchaseOffer(const PurchaseSourceInfo& sourceInfo) const;
    virtual std::string AnalyticsId() const = 0;
    /// The event is "offer_shown", "offer_selected" or "offer_verification"; the source says where it happened.
    void SendAnalyticsEvent(const char* eventName, std::string_view source) const;
    virtual std::vector<BankStoreItem> GetAllStoreItems() const = 0;

    /// Whether the popup may open at a start of the game: the offer is active, wasn't shown a moment ago, has no
    /// pending payment, and the store knows its prices.
    bool CanAutoShowPromo() const;
    /// The time until the popup may open at a start of the game again.
    TimeSpan GetAutoShowPromoTimer() const;
    void RefreshLastPromoAutoShowDate();

    /// Shown only to testers.
    virtual std::vector<std::string> GetCheatMenuAdditionalLines() const;

protected:
    SegmentOfferManagerBase(std::string offerName, std::shared_ptr<SegmentOfferManagerDataBase> data,
                            const SegmentOfferManagerConfigBase& config, BankController& bank);

    /// Why the offer's own rules don't allow it to be active; empty when they do.
    virtual std::string TryToFindNotActiveReason() const = 0;
    /// Chooses the pack for the next activation. False when no complete pack fits the player.
    virtual bool RefreshActivationCandidate() = 0;
    /// Saves the chosen pack.
    virtual void Activate() {}
    /// The last activated pack, also after the end of the offer; null when the configuration no longer has it.
    virtual const SegmentOfferPeriod* GetLastActivated() const = 0;
    /// All products whose prices the popup shows.
    virtual std::vector<std::string> GetOfferedSkus() const { return {Sku()}; }
    /// Sent to the store with an order, and returned with its purchase.
    virtual std::string GetPayload() const { return ""; }
    /// Called before the offer ends.
    virtual void PayWhatIsOwed() {}
    /// Called after the bank has granted the goods. What changes here is saved together with them.
    virtual void OnPurchase(const PurchaseData& purchase) = 0;

    static float MaxPayment();
    /// The highest complete level that the player's largest payment has reached; null when there is none.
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
    bool CanBeActive();
    void SetIsActive(bool isActive);

    const std::shared_ptr<SegmentOfferManagerDataBase> _baseData;
    const SegmentOfferManagerConfigBase& _baseConfig;
    std::string _notActiveReason;
    Ref<const Referable> _openPopup;
};
