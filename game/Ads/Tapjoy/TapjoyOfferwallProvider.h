#pragma once

#include "engine/Core/Task.h"
#include "game/Ads/Tapjoy/TapjoyOfferwallPlacement.h"
#include "services/Offerwall.h"

#include <set>

/// Keeps the connection to the offerwall service, and collects the currency that the player has earned there.
class TapjoyOfferwallProvider : public IOfferwallProvider {
public:
    static constexpr const char* LogChannel = "TapjoyOfferwallProvider";
    static constexpr double ReconnectTimeoutSeconds = 30;

    static void SetConsent(bool hasConsent) { Services::Offerwall().SetPrivacy(true, hasConsent); }

    bool IsInitialized() const override { return _isInitialized && IsAvailable(); }
    bool IsAvailable() const override { return _connectStatus == OfferwallConnectStatus::Connected; }
    void Init() override;
    void Reset() override;
    void Resume() override;
    bool IsPlacementReady(const std::string& placementId) override;
    IOfferwallPlacement* RequestContent(const std::string& placementId) override;
    void ShowOfferwall(const std::string& placementId) override;
    void GetCurrencyBalance() override;
    /// Only one request runs at a time.
    void SpendCurrency(int amount) override;
    void AwardCurrency(int amount) override;

private:
    void ReconnectIfNeeded();
    Task<> ReconnectWithTimeout();
    void SetConnectStatus(OfferwallConnectStatus status);
    void OnConnectSuccess();
    void OnConnectFailure(int code, std::string message);
    void OnEarnedCurrency(int amount);
    /// The upload comes first: if another phone has played on, the game reloads, and the balance waits for the newer
    /// save.
    Task<> UploadAndSpend(int amount);
    /// Calls `handle` on the main thread, and only for the first answer.
    Offerwall::Callback Once(std::function<void(const Offerwall::Answer&)> handle);

    TapjoyOfferwallPlacement* GetOfferwallPlacement(const std::string& id);
    void SetRequestStatus(const std::string& id, OfferwallRequestStatus status);
    void OnRequestSuccess(std::string id) { SetRequestStatus(id, OfferwallRequestStatus::RequestComplete); }
    void OnContentReady(std::string id) { SetRequestStatus(id, OfferwallRequestStatus::ContentReady); }
    void OnRequestFailure(std::string id, std::string error);
    void OnContentShow(std::string id);
    void OnContentDismiss(std::string id);

    TapjoyOfferwallPlacement _placement{OfferwallPlacements::DefaultOfferwallPlacementId};
    OfferwallConnectStatus _connectStatus = OfferwallConnectStatus::None;
    CancellationSource _cancellationSource;
    bool _isInitialized = false;
    bool _isSpending = false;
    int _spendSteps = 0;             ///< counts the starts and ends of requests to spend
    std::set<int> _unanswered;       ///< requests to spend, by the step that began them
    int _unansweredAmount = 0;       ///< of the only unanswered request; 0 while there are several
    bool _hasMissedBalance = false;  ///< a balance came while currency was being spent
};
