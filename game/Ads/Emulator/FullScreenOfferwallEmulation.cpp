/*
 * Simulates the offerwall's currency: a visit raises the balance, and a completed job spends a
 * part of it, which listeners learn through `OnCurrencySpent`.
 */
#include "game/Ads/Emulator/FullScreenOfferwallEmulation.h"

#include "game/Ads/Emulator/OfferwallPage.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

void FullScreenOfferwallEmulation::Reset() {
    if (_page) _page->GetObject().Destroy();
}

void FullScreenOfferwallEmulation::ShowOfferwall(const std::string& placementId) {
    // Closes a page that is still open, so that `_page` refers to the only one.
    Reset();
    const auto onJobDone = [self = Ref(this)](const LocalOfferwall::Job&) { self->CompleteOfferwallQuest(); };
    _page = &OfferwallPage::Show({LocalOfferwall::Jobs(), onJobDone, {}});
    _offerwallBalance += 100;
    OnShowingStatusChanged(placementId, OfferwallShowingStatus::Showed);
}

void FullScreenOfferwallEmulation::SpendCurrency(int amount) {
    // An amount above the balance is refused whole, without an event.
    if (_offerwallBalance < amount)
        return Tirvo::LogError(
            fmt::format("Can't spend <{}> offerwal currency. Balance is: <{}>", amount, _offerwallBalance), LogChannel);
    _offerwallBalance -= amount;
    OnCurrencySpent(amount);
}
