#pragma once

#include "game/Synchronization/Binders.h"
#include "game/Synchronization/IConflictResolver.h"

enum class BindResult { Success = 0, Failure = 1, Canceled = 2 };
DESCRIBE_ENUM(BindResult, Success, Failure, Canceled)

/// What a binding that isn't the player's own wish brings along.
struct BindOptions {
    std::optional<std::string> selectedState;        ///< the key of the save that survives a conflict
    std::optional<ConflictResolutionResult> choice;  ///< whose save that is
    /// Without asking. The device's own save survives all the same when the account still has this one, from which the
    /// device has gone on.
    bool forceResolutionToServer = false;
    std::string knownSaveDate;
    /// Brings the server up to date first. A binding within another request never does, else they would wait for each
    /// other.
    bool waitForStateRequest = false;
};

/// Binds the save to the player's account at a social network, so that it can be found from another phone.
class ProfilesBinding {
public:
    static constexpr const char* LogChannel = "Sync.Binding";
    /// While a binding is under way that may lead the device to another save. No upload fits it.
    static constexpr std::int64_t UnknownStateId = -1;

    explicit ProfilesBinding(Synchronization& sync) : _sync(sync), _binders(sync) {}

    Task<BindResult> BindSocialNetwork(SsaSNType network, BindOptions options);
    /// Raises an error when the server doesn't answer; a login that fails is a failure only.
    Task<BindResult> TryToBind(SsaSNType network, BindOptions options);
    Task<bool> UnbindSocialNetwork();
    std::vector<SsaSNType> GetAvailableSocialNetworks() const;
    bool IsLoggedIn() const;

    static bool IsEmpty(const SsaPublicPlayerState& state);

private:
    Task<BindResult> SendBindRequestAndProcessResult(Binder& binder, SsaSNType network, BindOptions options);
    Task<SsaRestBindResult> SendBindRequest(Binder& binder, std::optional<std::string> selectedState);
    Task<SsaRestInstallResult> SendUntilAnswered(UnBindSnRequest request);
    Task<> TakeAccount(SsaRestInstallResult account, std::optional<ConflictResolutionResult> choice);

    Synchronization& _sync;
    Binders _binders;
};
