#include "game/KVOD/Bank/AndroidRestorationErrorsWorkaroundsController.h"

#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "services/Bank.h"

using Workarounds = AndroidRestorationErrorsWorkaroundsController;

Workarounds::AndroidRestorationErrorsWorkaroundsController(BankController& bank) : _bankController(bank) {
    if (Game::Connection()) Game::Connection()->OnReceivedPingResponse.Add(this, &Workarounds::OnPing);
    bank.OnPurchasesRestored.Add(this, [this] { OnRestored().Forget(); });
    bank.OnPurchaseSuccessReceived.Add(this, [this](const PurchaseData& data) { Resolve(data.ProductID); });
    bank.OnCanceledPurchaseReceived.Add(this, [this](const auto& result) { Resolve(result.ProductIdentifier); });
    bank.OnPendingPurchaseReceived.Add(this, [this](const PurchaseData& data) { NoteUnknownOutcome(data.Purchase); });
    bank.OnFailedPurchaseReceived.Add(this, &Workarounds::OnFailedPurchase);
}

void Workarounds::OnFailedPurchase(const BankPurchaseResult& result) {
    const std::string& sku = result.ProductIdentifier;
    NoteUnknownOutcome(result);
    if (_bankController.IsRestoringPurchases()) {
        if (result.HasError(KVODBank::NetworkError, KVODBank::StoreDomain) &&
            _ongoingIssuesCodeTwelveGoogleSkus.insert(sku).second)
            _codeTwelveGoogleFailedPurchaseReceivedDuringRestoration = true;
    } else if (result.HasError(KVODBank::ItemAlreadyOwned, KVODBank::StoreDomain) &&
               _ongoingIssuesCodeSevenGoogleSkus.insert(sku).second) {
        _bankController.RestorePurchases();
    }
}

void Workarounds::NoteUnknownOutcome(const BankPurchaseResult& result) {
    if (result.HasError(KVODBank::OutcomeUnknown, KVODBank::Domain) &&
        _ongoingIssuesCodeSixKVODSkus.insert(result.ProductIdentifier).second)
        _codeSixKVODPendingOrFailedPurchaseReceived = true;
}

void Workarounds::OnPing() {
    if (std::exchange(_codeSixKVODPendingOrFailedPurchaseReceived, false)) _bankController.RestorePurchases();
}

Task<> Workarounds::OnRestored() {
    // The restore that has just ended still counts as running in this frame.
    co_await Tasks::NextFrame();
    if (std::exchange(_codeTwelveGoogleFailedPurchaseReceivedDuringRestoration, false))
        _bankController.RestorePurchases();
}

void Workarounds::Resolve(const std::string& sku) {
    _ongoingIssuesCodeSixKVODSkus.erase(sku);
    _ongoingIssuesCodeTwelveGoogleSkus.erase(sku);
    _ongoingIssuesCodeSevenGoogleSkus.erase(sku);
}
