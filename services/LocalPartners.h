#pragma once

#include "services/InstallTracker.h"
#include "services/LocalServices.h"
#include "services/Publisher.h"
#include "services/SocialNetwork.h"

class LocalSocialNetwork : public SocialNetwork, public Diarist {
public:
    explicit LocalSocialNetwork(const std::string& folder) : Diarist(folder + "/social.jsonl") {}
    bool IsInitialized() const override { return _isInitialized; }
    void Init(std::function<void()> onComplete) override;
    void ActivateApp() override;
    void LogPurchase(float amount, const std::string& currency, const Parameters& parameters) override;

private:
    bool _isInitialized = false;
};

/// No link opens a program on this machine, so its tracker never tells of one.
class LocalPublisher : public KVODervice, public KVODAppsFlyer, public Diarist {
public:
    explicit LocalPublisher(const std::string& folder) : Diarist(folder + "/publisher.jsonl") {}
    void Initialize(const KVODerviceParams& parameters, const KVODExternalSDKSettings& externalSettings) override;
    void SetUserId(const std::string& userId) override;
    std::string CustomerUserID() const override { return _userId; }

private:
    std::string _userId;
};
