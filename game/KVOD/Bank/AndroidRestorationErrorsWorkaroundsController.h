#pragma once

#include "engine/Core/Task.h"

#include <set>
#include <string>

class BankController;
struct BankPurchaseResult;
struct PurchaseData;

/// After some errors the store may hold a purchase that the game doesn't know. This class then starts a restore, once
/// for each product and kind of error until that product is bought or cancelled.
class AndroidRestorationErrorsWorkaroundsController : public Referable {
public:
    explicit AndroidRestorationErrorsWorkaroundsController(BankController& bankController);

private:
    void OnFailedPurchase(const BankPurchaseResult& result);
    void NoteUnknownOutcome(const BankPurchaseResult& result);
    void OnPing();
    Task<> OnRestored();
    void Resolve(const std::string& sku);

    BankController& _bankController;
    bool _codeSixKVODPendingOrFailedPurchaseReceived = false;
    bool _codeTwelveGoogleFailedPurchaseReceivedDuringRestoration = false;
    std::set<std::string> _ongoingIssuesCodeSixKVODSkus;
    std::set<std::string> _ongoingIssuesCodeTwelveGoogleSkus;
    std::set<std::string> _ongoingIssuesCodeSevenGoogleSkus;
};
