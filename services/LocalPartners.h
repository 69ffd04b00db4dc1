/*
 * Declares local versions of three partner services, each of which gives Diarist a file of its own
 * in the same folder. What they report goes into these diaries; the little state they hold besides
 * is in memory.
 */
#pragma once

#include "services/LocalServices.h"
#include "services/SocialNetwork.h"

// IsInitialized is false in every new object until Init is called, but the diary can be written
// before that.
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

// The user id is held in memory and also noted in the diary. It isn't read back, so UserId is
// empty after a restart until SetUserId is called.
class LocalPublisher : public Diarist {
public:
    explicit LocalPublisher(const std::string& folder) : Diarist(folder + "/publisher.jsonl") {}
    void Start();
    void SetUserId(const std::string& userId);
    std::string UserId() const { return _userId; }
    void NoteAd(const Json& ad);

private:
    std::string _userId;
};

/// No player was led here by a link, and no link opens a program on this machine.
class LocalAttribution : public Diarist {
public:
    explicit LocalAttribution(const std::string& folder) : Diarist(folder + "/attribution.jsonl") {}
    void TrackEvent(const std::string& name, const Json& parameters);
    static Json ConversionData() { return {{"af_status", "Organic"}}; }
    /// An empty domain stands for the service's own.
    static std::string InviteLink(const std::string& referrerUserId, const std::string& brandDomain);
};
