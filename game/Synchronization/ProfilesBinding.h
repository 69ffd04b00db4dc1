#pragma once

#include "game/Synchronization/Binders.h"
#include "game/Synchronization/IConflictResolver.h"

enum class BindResult { Success = 0, Failure = 1, Canceled = 2 };
DESCRIBE_ENUM(BindResult, Success, Failure, Canceled)

/// How a binding resolves a conflict, and whether it uploads first.
struct BindOptions {
    std::optional<std::string> selectedState;        ///< the key of the save that is kept in a conflict
    std::optional<ConflictResolutionResult> choice;  ///< whose save that is
    /// Takes the account's save without asking. The device's own save is still kept when the account's has the date
    /// `knownSaveDate`, because the device's is based on it.
    bool forceResolutionToServer = false;
    std::string knownSaveDate;
    /// Uploads all changes first. Off for a binding within another request, as the two would wait for each other.
    bool waitForStateRequest = false;
};

/// Binds the save to the player's account at a social network, so that it can be found from another phone.
class ProfilesBinding {
public:
    static constexpr const char* LogChannel = "Sync.Binding";
    /// Set during a binding that may assign another save to the device. The server accepts no upload with this id.
    static constexpr std::int64_t UnknownStateId = -1;

    explicit ProfilesBinding(Synchronization& sync) : _sync(sync), _binders(sync) {}

    Task<BindResult> BindSocialNetwork(SsaSNType network, BindOptions options);
    /// Raises an error when the server doesn't answer. A failed login returns `Failure`.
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
