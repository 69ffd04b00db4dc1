/*
 * Exchanges the currency of the offerwall service for gems, so that an interrupted exchange can be
 * completed later. When a spending begins, its amount is saved; when the service confirms it, the
 * amount becomes owed, and `Settle` adds the gems and clears the saved amount. If the answer is
 * missing, the next balance decides whether the spending went through. The object outlives the
 * player's session: between `Reset` and `Init` it collects what is owed and pays it afterwards.
 */
#include "game/Ads/OfferwallController.h"

#include "game/Ads/Emulator/FullScreenOfferwallEmulation.h"
#include "game/Ads/OfferwallConfig.h"
#include "game/Ads/Tapjoy/TapjoyOfferwallProvider.h"
#include "game/Currencies/CountersManager.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/Utils/Tirvo.h"
#include "services/Ads.h"

static const ConfigRecord<OfferwallConfig> offerwallRecord("offerwall_config", "Settings/BalanceConfig",
                                                           "OfferwallConfig");

namespace {

/// Saved before the service is asked, because the game may be killed before the answer comes.
struct OfferwallData {
    // The amount whose result isn't known yet, or 0.
    int Spending = 0;
    RECORD(OfferwallData, Spending)
    SAVE_ITEM("OfferwallData")
};

}  // namespace

bool OfferwallController::IsEnabled() const {
    return _hasPlayer && Game::GameBalance()->OfferwallConfig()->IsEnabled;
}

void OfferwallController::Init() {
    _hasPlayer = true;
    // Read only once. After that the member is the newer value, because an answer may have changed
    // it while there was no player to save it for.
    if (!std::exchange(_hasReadSave, true)) {
        _spending = Game::Storage()->GetOrNew<OfferwallData>()->Spending;
        // An amount left in the save means that the game ended before the answer came.
        _isSpendingInterrupted = _spending > 0;
    }
    // Before the check of `IsEnabled`, so that gems already owed are paid even if the offerwall
    // has been switched off.
    Settle();
    if (!IsEnabled()) return;
    if (_offerwallProvider) {
        _offerwallProvider->Resume();
    } else {
        _offerwallProvider = Services::Ads().IsEmulated()
                                 ? Own<IOfferwallProvider>(MakeOwn<FullScreenOfferwallEmulation>())
                                 : MakeOwn<TapjoyOfferwallProvider>();
        _offerwallProvider->OnAvailabilityChanged.Add(this, [this](bool isOn) { OnAvailabilityChanged(isOn); });
        _offerwallProvider->OnBalanceReceived.Add(this, &OfferwallController::OnBalanceReceived);
        _offerwallProvider->OnSpendBegins.Add(this, &OfferwallController::SetSpending);
        // The service may have spent the amount although the answer failed. The next balance shows it.
        _offerwallProvider->OnSpendFailed.Add(this, [this] { _isSpendingInterrupted = true; });
        _offerwallProvider->OnCurrencySpent.Add(this, &OfferwallController::OnCurrencySpent);
        // Called after the handlers are added, so that they also hear what it reports at once.
        _offerwallProvider->Init();
    }
    // Its answer also resolves an interrupted spending.
    GetCurrency();
}

void OfferwallController::Reset() {
    // From here on `Settle` does nothing, and amounts that are confirmed stay in `_owed` until the
    // next `Init`.
    _hasPlayer = false;
    if (_offerwallProvider) _offerwallProvider->Reset();
}

IOfferwallPlacement* OfferwallController::RequestOfferwallContent(const std::string& placementId) {
    return _offerwallProvider ? _offerwallProvider->RequestContent(placementId) : nullptr;
}

void OfferwallController::ShowOfferwall(const std::string& placementId) {
    if (IsInitialized()) _offerwallProvider->ShowOfferwall(placementId);
}

void OfferwallController::GetCurrency() {
    if (IsInitialized()) _offerwallProvider->GetCurrencyBalance();
}

void OfferwallController::SpendCurrency(int amount) {
    if (IsInitialized()) _offerwallProvider->SpendCurrency(amount);
}

void OfferwallController::AwardCurrency(int amount) {
    if (IsInitialized()) _offerwallProvider->AwardCurrency(amount);
}

void OfferwallController::OnBalanceReceived(int balance) {
    // The balance matters only after an interruption. If 50 were being spent, a balance of 20
    // shows that they are gone and pays them, while 50 or more drops the attempt.
    if (!std::exchange(_isSpendingInterrupted, false)) return;
    // Only a successful request lowers the balance.
    balance < _spending ? OnCurrencySpent(_spending) : SetSpending(0);
}

void OfferwallController::SetSpending(int amount) {
    _spending = amount;
    _isSpendingInterrupted = false;
    Settle();
}

void OfferwallController::OnCurrencySpent(int amount) {
    // Added before `SetSpending`, which settles at once and would otherwise clear the spending
    // without paying for it.
    if (amount > 0) _owed.push_back(amount);
    SetSpending(0);
}

void OfferwallController::Settle() {
    if (!_hasPlayer) return;
    const auto data = Game::Storage()->GetOrNew<OfferwallData>();
    // Without a change there is nothing to write, flush or synchronize.
    if (_owed.empty() && data->Spending == _spending) return;
    // Emptied before the payment, so that a later call can't pay the same amounts again.
    const std::vector<int> owed = std::exchange(_owed, {});
    // The gems and the cleared spending belong in one save. With two, a game killed in between
    // would lose the gems or pay them twice at the next start.
    Game::Storage()->SaveTogether([&] {
        data->Spending = _spending;
        for (const int amount : owed)
            Game::Player()->AddGems(amount, "offerwall");
    });
    // The service spends the amount next, or has just done so. It won't pay it again, also not to another phone.
    Game::Storage()->Flush();
    Game::Synchronization()->RequireSynchronization(true, {});
    for (const int amount : owed) {
        // Without the animation during the start, where the loading screen covers the counters.
        if (Game::GameStateHandler()->State() == GameState::OnStartSession) {
            Game::CountersManager()->AnimateTrail(CurrencyType::Gems, amount);
        } else {
            Game::CountersManager()->UpdateDisplayValue(CurrencyType::Gems);
        }
    }
}

std::optional<float> OfferwallController::IsPromoActive() const {
    if (!IsInitialized()) return {};
    const Date now = Game::TimeManager()->UtcNow();
    for (const OfferwallPromoConfig& promotion : Game::GameBalance()->OfferwallConfig()->Promotions) {
        if (promotion.StartDate.empty() || promotion.EndDate.empty()) return {};
        const auto start = TryParseToDate(promotion.StartDate);
        const auto end = TryParseToDate(promotion.EndDate);
        if (!start || !end) {
            Tirvo::LogError(start ? "Wrong promo end date time format!" : "Wrong promo start date time format!",
                            LogChannel);
            return {};
        }
        // The dates are local, so they are converted to match `now`. The start belongs to the
        // period but the end doesn't, and if two promotions overlap, the first in the list wins.
        if (start->ToUtc() <= now && now < end->ToUtc()) return promotion.Multiplier;
    }
    return {};
}
