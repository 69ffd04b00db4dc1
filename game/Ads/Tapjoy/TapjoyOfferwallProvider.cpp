/*
 * Turns the balance at the service into payments in the game and keeps one page loaded to show.
 * Currency takes a fixed path: `GetCurrencyBalance` reads the balance, `SpendCurrency` lets one
 * request through, `UploadAndSpend` uploads the save and spends the amount, and `OnCurrencySpent`
 * reports it for payment once the service has confirmed it or a smaller balance proves it. `Init`
 * runs once, then `Reset` and `Resume` enclose a change of scene. The step counter and the set of
 * unanswered requests outlive that change, so that an interrupted request is paid once.
 */
#include "game/Ads/Tapjoy/TapjoyOfferwallProvider.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/KVOD/AppEnvironment.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/Utils/Tirvo.h"
#include "services/KVODDoOnMainThread.h"

#include <fmt/format.h>

static bool IsOnline() {
    return Game::Connection() && Game::Connection()->IsInternetAvailable();
}

static void Send(const char* name, const AnalyticsController::Parameters& parameters = {}) {
    if (Game::AnalyticsController()) Game::AnalyticsController()->SendEvent(name, parameters);
}

// Connection ----------------------------------------------------------------------------------------------------------

void TapjoyOfferwallProvider::Init() {
    // The listeners below are added once for the provider's lifetime, so a second `Init` has to
    // stop here, or each event would be handled twice.
    if (std::exchange(_isInitialized, true)) return Tirvo::LogError("Tapjoy Provider is already initialized!");
    Offerwall& service = Services::Offerwall();
    KVODDoOnMainThread::Listen(service.OnConnectSuccess, this, &TapjoyOfferwallProvider::OnConnectSuccess);
    KVODDoOnMainThread::Listen(service.OnConnectFailure, this, &TapjoyOfferwallProvider::OnConnectFailure);
    KVODDoOnMainThread::Listen(service.OnEarnedCurrency, this, &TapjoyOfferwallProvider::OnEarnedCurrency);
    KVODDoOnMainThread::Listen(service.OnRequestSuccess, this, &TapjoyOfferwallProvider::OnRequestSuccess);
    KVODDoOnMainThread::Listen(service.OnRequestFailure, this, &TapjoyOfferwallProvider::OnRequestFailure);
    KVODDoOnMainThread::Listen(service.OnContentReady, this, &TapjoyOfferwallProvider::OnContentReady);
    KVODDoOnMainThread::Listen(service.OnContentShow, this, &TapjoyOfferwallProvider::OnContentShow);
    KVODDoOnMainThread::Listen(service.OnContentDismiss, this, &TapjoyOfferwallProvider::OnContentDismiss);
    Resume();
}

void TapjoyOfferwallProvider::Reset() {
    _cancellationSource.Cancel();
    // An answer that never came must not block the next scene. An answer that comes late is still paid.
    _isSpending = false;
}

void TapjoyOfferwallProvider::Resume() {
    // The old source stays cancelled after `Reset`, and `SpendCurrency` refuses to start on a
    // cancelled one, so a new source must exist before reconnecting.
    _cancellationSource = {};
    // Each scene has its own connection manager.
    if (const auto watcher = Game::Connection()) {
        // Removing first keeps a single handler if `Resume` runs twice with the same manager.
        watcher->OnConnectionStatusChanged.RemoveAllOf(this);
        watcher->OnConnectionStatusChanged.Add(this, [this](bool) { ReconnectIfNeeded(); });
    }
    ReconnectIfNeeded();
}

// Does nothing while offline or while an attempt runs. A status of Connected isn't enough to skip
// the attempt: the service must confirm it, because it can lose the connection without an event
// here.
void TapjoyOfferwallProvider::ReconnectIfNeeded() {
    if (!IsOnline() || _connectStatus == OfferwallConnectStatus::ConnectionInProgress) return;
    if (IsAvailable() && Services::Offerwall().IsConnected()) return;
    SetConnectStatus(OfferwallConnectStatus::ConnectionInProgress);
    Services::Offerwall().Connect(AppEnvironment::GetEnvironment().OfferwallSdkKey);
}

Task<> TapjoyOfferwallProvider::ReconnectWithTimeout() {
    co_await Tasks::Delay(ReconnectTimeoutSeconds, _cancellationSource.Token());
    // The connection may have come back during the wait, so the state is checked again instead of
    // connecting at once.
    if (!HasLeft()) ReconnectIfNeeded();
}

// Fires on every change of status, not only of availability: going from None to
// ConnectionInProgress and back tells listeners false twice.
void TapjoyOfferwallProvider::SetConnectStatus(OfferwallConnectStatus status) {
    if (std::exchange(_connectStatus, status) != status) OnAvailabilityChanged(IsAvailable());
}

void TapjoyOfferwallProvider::OnConnectSuccess() {
    SetConnectStatus(OfferwallConnectStatus::Connected);
    RequestContent(_placement.Id());
    GetCurrencyBalance();
}

void TapjoyOfferwallProvider::OnConnectFailure(int code, std::string message) {
    // The status must leave ConnectionInProgress, or `ReconnectIfNeeded` would refuse every later
    // attempt. Offline no timer is started, since the connection watcher calls `ReconnectIfNeeded`
    // when the internet returns.
    SetConnectStatus(OfferwallConnectStatus::None);
    std::string text = fmt::format("Tapjoy connect failure! code = {}, message = {}\n", code, message);
    if (IsOnline()) {
        ReconnectWithTimeout().Forget();
        text += "Internet connection is available but Tapjoy can't connect. Trying to reconnect with timeout...";
    }
    Tirvo::LogError(text, LogChannel);
}

// Currency ------------------------------------------------------------------------------------------------------------

Offerwall::Callback TapjoyOfferwallProvider::Once(std::function<void(const Offerwall::Answer&)> handle) {
    // The flag is shared because copies of the callback must agree on whether an answer came. It
    // is read and set only inside the posted task, so it needs no lock, and `self` is checked
    // there too, as the provider may be gone by then.
    return [self = Ref(this), handle, isAnswered = std::make_shared<bool>(false)](Offerwall::Answer answer) {
        Tasks::Post([self, handle, isAnswered, answer] {
            if (self && !std::exchange(*isAnswered, true)) handle(answer);
        });
    };
}

void TapjoyOfferwallProvider::GetCurrencyBalance() {
    if (!Services::Offerwall().IsConnected()) return;
    // The answer is compared with the step at which it was asked. Asked at step 4, with a request
    // starting at 5 and ending at 6, the balance is outdated and is asked for again.
    Services::Offerwall().GetCurrencyBalance(Once([this, steps = _spendSteps](const Offerwall::Answer& answer) {
        if (!answer.Error.empty() || answer.Balance < 0) return;
        // This balance is from before the last spending, so ask for a new one.
        if (steps != _spendSteps && !_isSpending) return GetCurrencyBalance();
        OnBalanceReceived(answer.Balance);
        // The last request was interrupted by a reload. Only its success can have made the balance smaller.
        if (!_isSpending && answer.Balance < _unansweredAmount) {
            // If a request for 50 was interrupted and the balance is now 20, the 50 were spent and
            // are paid here. Clearing the set keeps a late answer from paying them again. A
            // balance of 50 or more proves nothing, so the request stays open.
            _unanswered.clear();
            OnCurrencySpent(std::exchange(_unansweredAmount, 0));
        }
        SpendCurrency(answer.Balance);
    }));
}

void TapjoyOfferwallProvider::SpendCurrency(int amount) {
    if (amount <= 0 || !Services::Offerwall().IsConnected()) return;
    // The upload would end with the old scene. The next one asks for the balance again.
    if (_cancellationSource.Token().IsCancelled()) return;
    // The flag is set before the upload begins, so a balance that arrives during the upload is
    // only remembered and asked for again after the answer.
    if (std::exchange(_isSpending, true)) {
        _hasMissedBalance = true;
        return;
    }
    UploadAndSpend(amount).Forget();
}

Task<> TapjoyOfferwallProvider::UploadAndSpend(int amount) {
    // The token is copied because `Resume` replaces the source. Read from the member after the
    // upload, it would belong to the new scene and look active.
    const CancellationToken scene = _cancellationSource.Token();
    if (Game::Synchronization()) co_await Game::Synchronization()->SendPartialStateImmediatelyAsync();
    // `Reset` has already released `_isSpending`, so leaving here doesn't block the next request.
    if (scene.IsCancelled()) co_return;
    // Pay the amount of this request, whatever balances arrive meanwhile.
    const int request = ++_spendSteps;
    // With several open requests a smaller balance can't tell which one succeeded, so no amount is
    // kept and each waits for its own answer.
    _unansweredAmount = _unanswered.empty() ? amount : 0;
    _unanswered.insert(request);
    const auto onAnswer = [this, amount, request](const Offerwall::Answer& answer) {
        _isSpending = false;
        _unansweredAmount = 0;
        // The second step, after the one at the start, marks balances that were asked for while
        // the request ran as outdated.
        ++_spendSteps;
        if (_unanswered.erase(request) == 0) {
            // The balance has shown its success before.
        } else if (answer.Error.empty()) {
            OnCurrencySpent(amount);
        } else {
            Tirvo::LogError("Failed to spend currency! Error: " + answer.Error, LogChannel);
            OnSpendFailed();
        }
        if (std::exchange(_hasMissedBalance, false)) GetCurrencyBalance();
    };
    // Announced before the request leaves, so that listeners know the open amount before an answer
    // can arrive.
    OnSpendBegins(amount);
    Services::Offerwall().SpendCurrency(amount, Once(onAnswer));
}

void TapjoyOfferwallProvider::AwardCurrency(int amount) {
    if (Services::Offerwall().IsConnected()) Services::Offerwall().AwardCurrency(amount, [](Offerwall::Answer) {});
}

// Only reports the event. The gems come from the balance, so paying here as well would count them
// twice.
void TapjoyOfferwallProvider::OnEarnedCurrency(int amount) {
    Send("offerwall_currency_earned", {{"source", "offerwall"}, {"amount", amount}});
}

// Page ----------------------------------------------------------------------------------------------------------------

TapjoyOfferwallPlacement* TapjoyOfferwallProvider::GetOfferwallPlacement(const std::string& id) {
    // An empty id stands for the one page that exists.
    if (id.empty() || id == _placement.Id()) return &_placement;
    Tirvo::LogError(fmt::format("Can't find offerwall placement with id: <{}>!", id), LogChannel);
    return nullptr;
}

bool TapjoyOfferwallProvider::IsPlacementReady(const std::string& placementId) {
    const TapjoyOfferwallPlacement* placement = GetOfferwallPlacement(placementId);
    return placement && placement->IsReady();
}

IOfferwallPlacement* TapjoyOfferwallProvider::RequestContent(const std::string& placementId) {
    TapjoyOfferwallPlacement* placement = GetOfferwallPlacement(placementId);
    // A loaded or loading page is returned as it is, which prevents a second request. After
    // RequestError a new one is allowed.
    if (!placement || placement->IsReady() || placement->RequestStatus() == OfferwallRequestStatus::RequestInProgress)
        return placement;
    if (Services::Offerwall().IsConnected()) {
        placement->RequestContent();
    } else {
        Tirvo::LogError("Tapjoy SDK must be connected before you can request content.", LogChannel);
    }
    return placement;
}

void TapjoyOfferwallProvider::ShowOfferwall(const std::string& placementId) {
    if (!Services::Offerwall().IsConnected())
        return Tirvo::LogError("Tapjoy SDK must be connected before you can show content.", LogChannel);
    TapjoyOfferwallPlacement* placement = GetOfferwallPlacement(placementId);
    // A page that isn't ready is requested for the next try, and this try ends with Error. The
    // event here counts attempts; `OnContentShow` counts pages that opened.
    if (placement && placement->IsReady()) {
        Send("offerwall_try_show");
        return Services::Offerwall().ShowContent(placement->Id());
    }
    if (placement) {
        RequestContent(placementId);
    } else {
        Tirvo::LogError(fmt::format("Can't find offerwall placemet with id: <{}>", placementId), LogChannel);
    }
    OnShowingStatusChanged(placementId, OfferwallShowingStatus::Error);
}

void TapjoyOfferwallProvider::SetRequestStatus(const std::string& id, OfferwallRequestStatus status) {
    if (TapjoyOfferwallPlacement* placement = GetOfferwallPlacement(id)) placement->SetRequestStatus(status);
}

void TapjoyOfferwallProvider::OnRequestFailure(std::string id, std::string error) {
    Tirvo::LogError(fmt::format("Request content failed for placement with id: <{}>. Error: {}", id, error),
                    LogChannel);
    SetRequestStatus(id, OfferwallRequestStatus::RequestError);
}

void TapjoyOfferwallProvider::OnContentShow(std::string id) {
    OnShowingStatusChanged(id, OfferwallShowingStatus::Showed);
    Send("offerwall_shown");
}

void TapjoyOfferwallProvider::OnContentDismiss(std::string id) {
    OnShowingStatusChanged(id, OfferwallShowingStatus::Dismissed);
    // Cleared before the new request, because clearing it afterwards would wipe RequestInProgress
    // and let a second request through.
    SetRequestStatus(id, OfferwallRequestStatus::None);
    RequestContent(id);
    // A page inside the game's own window takes no focus, so the check at the focus's return doesn't happen.
    GetCurrencyBalance();
}
