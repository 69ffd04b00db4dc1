#include "services/LocalPartners.h"

void LocalSocialNetwork::Init(std::function<void()> onComplete) {
    _isInitialized = true;
    onComplete();
}

void LocalSocialNetwork::ActivateApp() {
    _diary.Write({{"event", "activate"}});
}

void LocalSocialNetwork::LogPurchase(float amount, const std::string& currency, const Parameters& parameters) {
    _diary.Write({{"event", "purchase"}, {"amount", amount}, {"currency", currency}, {"parameters", parameters}});
}

void LocalPublisher::Initialize(const KVODerviceParams&, const KVODExternalSDKSettings&) {
    _diary.Write({{"event", "start"}});
}

void LocalPublisher::SetUserId(const std::string& userId) {
    _userId = userId;
    _diary.Write({{"user", userId}});
}
