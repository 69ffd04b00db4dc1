/*
 * Pings a server in a loop and keeps the result as a flag. CheckInternetWithPopup sends its own
 * ping through the same SendPing, so both update the flag and the time of the last check. Dispose
 * cancels the token that the loop, the delays and the requests share.
 */
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"

#include "engine/Core/Clock.h"
#include "game/Network/Http.h"
#include "game/Protocol/ConfigServerUtils.h"
#include "services/Services.h"

InternetConnectionCheckManager::InternetConnectionCheckManager(const INetworkConfiguration& configuration,
                                                               std::function<void()> showNoConnection)
    : _configuration(configuration), _showNoConnection(std::move(showNoConnection)) {
    CheckPeriodically().Forget();
}

Task<bool> InternetConnectionCheckManager::CheckInternetWithPopup() {
    co_await SendPing();
    if (!_isAvailable) _showNoConnection();
    co_return _isAvailable;
}

void InternetConnectionCheckManager::Dispose() {
    _disposeCancellationTokenSource.Cancel();
}

Task<> InternetConnectionCheckManager::CheckPeriodically() {
    const CancellationToken disposed = _disposeCancellationTokenSource.Token();
    while (!disposed.IsCancelled()) {
        co_await SendPing();
        // The loop counts from the latest check. If it pinged at 10 s and a feature's ping was
        // answered at 17 s, it wakes at 20 s and sleeps 8 s more, until 28 s.
        co_await Tasks::Delay(RequestsDelay, disposed);
        // Another check may have run meanwhile.
        while (Clock::SinceStart() < _lastCheckTime + RequestsDelay)
            co_await Tasks::Delay(_lastCheckTime + RequestsDelay + 1 - Clock::SinceStart(), disposed);
    }
}

Task<> InternetConnectionCheckManager::SendPing() {
    const CancellationToken disposed = _disposeCancellationTokenSource.Token();
    if (disposed.IsCancelled()) co_return;
    _lastCheckTime = Clock::SinceStart();
    // Reports the lost network at once, without waiting for the request to time out. The ping is
    // still sent, and its result has the last word.
    if (!Services::Device().HasNetwork()) SetAvailable(false);

    HttpRequest request{.Url = ConfigServerUtils::GetPingUrl(_configuration), .ConnectTimeout = RequestTimeout};
    const HttpResponse response = co_await Http::Send(std::move(request), disposed);
    if (response.IsSuccess()) _lastCheckTime = Clock::SinceStart();
    SetAvailable(response.IsSuccess());
    if (response.IsSuccess() && !disposed.IsCancelled()) OnReceivedPingResponse();
}

void InternetConnectionCheckManager::SetAvailable(bool isAvailable) {
    if (_isAvailable == isAvailable) return;
    _isAvailable = isAvailable;
    // After Dispose the flag may still change, but listeners are no longer called.
    if (!_disposeCancellationTokenSource.Token().IsCancelled()) OnConnectionStatusChanged(isAvailable);
}
