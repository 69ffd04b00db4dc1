#pragma once

#include "engine/Core/Task.h"

#include <optional>
#include <set>
#include <string>

class BankController;
struct BankPurchaseResult;
struct PurchaseData;

/// After some errors the store may hold a purchase that the game doesn't know. This class then starts a restore, once
/// for each product and kind of error until that product is bought or cancelled. A restore that didn't reach the store
/// is repeated until one does.
class AndroidRestorationErrorsWorkaroundsController : public Referable {
public:
    explicit AndroidRestorationErrorsWorkaroundsController(BankController& bankController);

    /// The restore that is running was begun here, so the player doesn't wait for its answer.
    bool IsRestoring() const { return _isRestoring; }

private:
    void OnFailedPurchase(const BankPurchaseResult& result);
    void NoteUnknownOutcome(const BankPurchaseResult& result);
    void OnPing();
    Task<> OnRestored();
    void Restore();
    void Resolve(const std::string& sku);

    BankController& _bankController;
    bool _isRestoring = false;
    std::optional<double> _silentSince;  ///< the end of the last restore, if it didn't reach the store
    bool _codeSixKVODPendingOrFailedPurchaseReceived = false;
    bool _codeTwelveGoogleFailedPurchaseReceivedDuringRestoration = false;
    std::set<std::string> _ongoingIssuesCodeSixKVODSkus;
    std::set<std::string> _ongoingIssuesCodeTwelveGoogleSkus;
    std::set<std::string> _ongoingIssuesCodeSevenGoogleSkus;
};
