#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Game.h"
#include "game/Protocol/INetworkConfiguration.h"

#include <functional>

class INetworkConnection {
public:
    virtual ~INetworkConnection() = default;
    virtual bool IsInternetAvailable() const = 0;
};

/// Checks whether the studio can be reached, every ten seconds and whenever a feature needs a fresh result.
class InternetConnectionCheckManager : public Referable, public INetworkConnection, public Disposable {
public:
    static constexpr double RequestsDelay = 10;
    static constexpr double RequestTimeout = 10;

    /// `showNoConnection` tells the player and returns at once.
    InternetConnectionCheckManager(const INetworkConfiguration& configuration, std::function<void()> showNoConnection);

    /// True until a check gets no answer.
    bool IsInternetAvailable() const override { return _isAvailable; }
    /// Checks now, and tells the player when there is no answer.
    Task<bool> CheckInternetWithPopup();
    void Dispose() override;

    Event<bool> OnConnectionStatusChanged;
    Event<> OnReceivedPingResponse;

private:
    Task<> CheckPeriodically();
    Task<> SendPing();
    void SetAvailable(bool isAvailable);

    const INetworkConfiguration& _configuration;
    std::function<void()> _showNoConnection;
    CancellationSource _disposeCancellationTokenSource;
    double _lastCheckTime = 0;
    bool _isAvailable = true;
};
