#pragma once

#include "game/Protocol/SynchronizationRequests.h"
#include "services/Authentication.h"

#include <memory>

class Synchronization;

/// Identifies the player to the server by an account at one social network.
class Binder {
public:
    explicit Binder(Synchronization& sync) : _sync(sync) {}
    virtual ~Binder() = default;

    /// True when only old accounts are bound in this way.
    virtual bool obsolete() const { return false; }
    virtual SsaSNType GetSocialNetworkType() const = 0;
    /// Signs in when needed. Empty when that failed or was cancelled.
    virtual Task<std::string> GetBindIdentifier() = 0;
    virtual Task<SsaRestBindResult> Bind(std::string token, std::optional<std::string> selectedState,
                                         bool updateToken) = 0;
    /// False when there is nothing to sign out of.
    virtual bool Logout() { return false; }
    Task<bool> IsAvailableAsync();

protected:
    Synchronization& _sync;
};

/// Uses a login module of the publisher.
class KVODAuthBinder : public Binder {
public:
    static constexpr const char* LogChannel = "Sync.Binding.KVOD";

    using Binder::Binder;
    virtual KVODAuthentication& GetAuthenticationInstance() const = 0;
    Task<std::string> GetBindIdentifier() override { return GetBindIdentifier(false); }
    bool Logout() override;

protected:
    std::string _accessToken;
    std::string _userIdentifier;

private:
    Task<std::string> GetBindIdentifier(bool triedLogOut);
    void Report(const std::string& location, const KVODError* error, const std::string& message) const;
};

class FacebookBinder final : public KVODAuthBinder {
public:
    using KVODAuthBinder::KVODAuthBinder;
    KVODAuthentication& GetAuthenticationInstance() const override;
    SsaSNType GetSocialNetworkType() const override { return SsaSNType::F; }
    Task<SsaRestBindResult> Bind(std::string token, std::optional<std::string> selectedState,
                                 bool updateToken) override;
};

class GooglePlayGamesBinder final : public KVODAuthBinder {
public:
    using KVODAuthBinder::KVODAuthBinder;
    KVODAuthentication& GetAuthenticationInstance() const override;
    SsaSNType GetSocialNetworkType() const override { return SsaSNType::G; }
    Task<SsaRestBindResult> Bind(std::string token, std::optional<std::string> selectedState,
                                 bool updateToken) override;
};

/// Uses the device's advertising id. That is no proof of identity, so it isn't offered any more.
class GoogleAdvertisementBinder final : public Binder {
public:
    using Binder::Binder;
    bool obsolete() const override { return true; }
    SsaSNType GetSocialNetworkType() const override { return SsaSNType::G_ADV; }
    Task<std::string> GetBindIdentifier() override;
    Task<SsaRestBindResult> Bind(std::string token, std::optional<std::string> selectedState,
                                 bool updateToken) override;
    static std::string GetProtectedIdentifier(const std::string& identifier);
};

class Binders {
public:
    using Map = OrderedMap<SsaSNType, std::unique_ptr<Binder>>;

    explicit Binders(Synchronization& sync);
    const Map& GetCurrentPlatformBinders() const { return _binders; }
    Binder* Find(SsaSNType network) const;

private:
    Map _binders;
};
