/*
 * An offerwall that is always available and whose single placement is always ready, so a caller
 * can go straight to showing it. The currency moves only through visits and jobs; the calls that
 * ask for the balance or award currency do nothing.
 */
#pragma once

#include "game/Ads/IOfferwallProvider.h"

class OfferwallPage;

/// An offerwall without any service, for developers: each visit adds 100 to the balance, and each job pays out 50 of
/// it.
class FullScreenOfferwallEmulation : public IOfferwallProvider {
public:
    static constexpr const char* LogChannel = "FullScreenOfferwallEmulation";

    bool IsInitialized() const override { return _isInitialized; }
    bool IsAvailable() const override { return true; }
    void Init() override { _isInitialized = true; }
    void Reset() override;
    bool IsPlacementReady(const std::string&) override { return true; }
    // The same placement for any id, so never null. It is a member of this object, and the caller
    // must not delete it.
    IOfferwallPlacement* RequestContent(const std::string&) override { return &_offerwallPlacement; }
    void ShowOfferwall(const std::string& placementId) override;
    void GetCurrencyBalance() override {}
    void SpendCurrency(int amount) override;
    void AwardCurrency(int) override {}

    // Two jobs use up what one visit adds: 100, 50, 0. A third needs another visit.
    void CompleteOfferwallQuest() { SpendCurrency(50); }

private:
    struct EmulatedOfferwallPlacement : IOfferwallPlacement {
        std::string Id() const override { return OfferwallPlacements::DefaultOfferwallPlacementId; }
        bool IsReady() const override { return true; }
        OfferwallRequestStatus RequestStatus() const override { return OfferwallRequestStatus::RequestComplete; }
    };

    EmulatedOfferwallPlacement _offerwallPlacement;
    // Kept so that `Reset` can close the page.
    Ref<OfferwallPage> _page;
    int _offerwallBalance = 0;
    bool _isInitialized = false;
};
