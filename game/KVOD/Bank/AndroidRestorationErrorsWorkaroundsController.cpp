/*
 * Listens to the bank's results and answers some of them with a new restore. A product that is
 * already owned starts one at once, an unknown outcome waits for the next ping, and a network
 * error during a restore waits until that restore has ended. Each kind of error has its own set of
 * products, which keeps a product from starting restores again and again. Resolve takes the
 * product out of all three sets, so a later error counts anew.
 */
#include "game/KVOD/Bank/AndroidRestorationErrorsWorkaroundsController.h"

#include "engine/Core/Clock.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/UI/UiBlocker.h"
#include "services/Bank.h"

using Workarounds = AndroidRestorationErrorsWorkaroundsController;

/// The pause before a store that didn't answer is asked again.
static constexpr double PauseSeconds = 60;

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
    // During a restore a network error is only noted, and OnRestored starts the next one. The
    // second member of insert's result is true just for a product that wasn't in the set yet.
    if (_bankController.IsRestoringPurchases()) {
        if (result.HasError(KVODBank::NetworkError, KVODBank::StoreDomain) &&
            _ongoingIssuesCodeTwelveGoogleSkus.insert(sku).second)
            _codeTwelveGoogleFailedPurchaseReceivedDuringRestoration = true;
    } else if (result.HasError(KVODBank::ItemAlreadyOwned, KVODBank::StoreDomain) &&
               _ongoingIssuesCodeSevenGoogleSkus.insert(sku).second) {
        Restore();
    }
}

void Workarounds::NoteUnknownOutcome(const BankPurchaseResult& result) {
    if (result.HasError(KVODBank::OutcomeUnknown, KVODBank::Domain) &&
        _ongoingIssuesCodeSixKVODSkus.insert(result.ProductIdentifier).second)
        _codeSixKVODPendingOrFailedPurchaseReceived = true;
}

void Workarounds::OnPing() {
    // An order blocks the input, but not while it waits for its payment, which may take days.
    const bool isOrderRunning = Game::UIBlocker()->IsBlockerActive();
    const bool isRepeatDue = _silentSince && Clock::SinceStart() > *_silentSince + PauseSeconds && !isOrderRunning;
    // The flag is read and cleared first, so an unknown outcome starts a restore even while an
    // order runs. A running order holds back only the repeat.
    if (std::exchange(_codeSixKVODPendingOrFailedPurchaseReceived, false) || isRepeatDue) Restore();
}

void Workarounds::Restore() {
    // Set before the call, so IsRestoring is already true for anything that RestorePurchases
    // triggers.
    _isRestoring = true;
    _bankController.RestorePurchases();
}

Task<> Workarounds::OnRestored() {
    _isRestoring = false;
    // Each restore that stays silent sets the time anew, so the pause counts from its end. One
    // that reached the store stops the repeats.
    _silentSince = _bankController.HasRestoreReachedStore() ? std::nullopt : std::optional(Clock::SinceStart());
    // The restore that has just ended still counts as running in this frame.
    co_await Tasks::NextFrame();
    if (std::exchange(_codeTwelveGoogleFailedPurchaseReceivedDuringRestoration, false)) Restore();
}

void Workarounds::Resolve(const std::string& sku) {
    _ongoingIssuesCodeSixKVODSkus.erase(sku);
    _ongoingIssuesCodeTwelveGoogleSkus.erase(sku);
    _ongoingIssuesCodeSevenGoogleSkus.erase(sku);
}
