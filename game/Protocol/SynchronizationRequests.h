/*
 * Declares the messages through which the game and the server keep the player's saved state in
 * step: error codes first, then the answer records, then the requests. Each request names its
 * answer as the template argument of its base, and passes its path and its own fields to
 * `REQUEST`. Those based on `ClientRequestWithToken` need a token, which the install answer
 * brings. Sending a whole state or binding an account can be answered with a conflict instead of a
 * success, and the choice between the saves then goes back in a further request.
 */
#pragma once

#include "game/Protocol/ClientRequest.h"
#include "game/Protocol/PlayerState.h"

/// The codes with which the synchronisation refuses a request.
struct SynchronizationError {
    // These constants are pointers, so `==` between two of them compares addresses; compare the
    // text through `std::string` or `std::string_view`.
    static constexpr const char* WrongToken = "WRONG_TOKEN";
    static constexpr const char* WrongVersion = "WRONG_VERSION";
    static constexpr const char* OldToken = "OLD_TOKEN";
    static constexpr const char* AccountDeleted = "ACCOUNT_DELETED";  ///< on another of the player's devices
    static constexpr const char* CantLoginUserUsingSN = "CANT_LOGIN_USER_USING_SN";
    static constexpr const char* StateConflict = "STATE_CONFLICT";
    static constexpr const char* NoConflict = "NO_CONFLICT";
    static constexpr const char* UnknownUser = "UNKNOWN_USER";
    static constexpr const char* WrongStateVersion = "WRONG_STATE_VERSION";
};

// Answers -------------------------------------------------------------------------------------------------------------

struct SsaRestOkSendStateAdditional {
    std::int32_t ironRewardsLeft = 0;
    bool personalMessagesEnabled = false;
    RECORD(SsaRestOkSendStateAdditional, ironRewardsLeft, personalMessagesEnabled)
};

struct SsaRestInstallResult {
    std::string token;
    SsaRestLongUserState playerState;
    // Can be absent, so test it before reading the rewards or the message setting.
    std::optional<SsaRestOkSendStateAdditional> moreInfo;
    RECORD(SsaRestInstallResult, token, playerState, moreInfo)
};

struct SsaRestOkSendState {
    std::int64_t stateId = 0;
    std::string token;
    std::optional<SsaRestOkSendStateAdditional> moreInfo;
    RECORD(SsaRestOkSendState, stateId, token, moreInfo)
};

enum class SsaSingleConflictType { UNBIND = 0, MANUAL_SET = 1 };
// The names are repeated by hand, so a value added to the enum has to be added here too.
DESCRIBE_ENUM(SsaSingleConflictType, UNBIND, MANUAL_SET)

/// Several saves that can't all be kept.
struct SsaRestBindConflict {
    // Each choice holds a whole player state, so the saves can be compared without another
    // request.
    OrderedMap<std::string, SsaRestLongUserState> conflictChoices;
    std::string clientStateId;                            ///< the key of this device's own save among them
    std::optional<SsaSingleConflictType> singleConflict;  ///< none when there are several choices
    RECORD(SsaRestBindConflict, conflictChoices, clientStateId, singleConflict)
};

/// One of the two is set.
struct SsaRestSetStateResult {
    std::optional<SsaRestOkSendState> ifBindOk;
    std::optional<SsaRestBindConflict> ifConflict;
    RECORD(SsaRestSetStateResult, ifBindOk, ifConflict)
};

// A token without a player state, in contrast to `SsaRestInstallResult`, which brings both.
struct SsaRestUpdateTokenResult {
    std::string token;
    RECORD(SsaRestUpdateTokenResult, token)
};

/// One of the three is set.
struct SsaRestBindResult {
    std::optional<SsaRestInstallResult> ifBindOk;
    std::optional<SsaRestBindConflict> ifConflict;
    std::optional<SsaRestUpdateTokenResult> ifUpdateToken;
    RECORD(SsaRestBindResult, ifBindOk, ifConflict, ifUpdateToken)
};

struct SsaGAdvSnTypePresentInfo {
    bool isPresent = false;
    RECORD(SsaGAdvSnTypePresentInfo, isPresent)
};

// Has no fields: that the answer came is all it says, but a request still has to name an answer
// type.
struct SsaOk {
    RECORD(SsaOk)
};

// Requests ------------------------------------------------------------------------------------------------------------

struct InstallRequest : ClientRequest<SsaRestInstallResult> {
    std::string deviceId;
    REQUEST(InstallRequest, Synchronization, "sync/install", deviceId)
};

// Adds no fields of its own; the answer has the same shape as that of an install.
struct GetStateRequest : ClientRequestWithToken<SsaRestInstallResult> {
    REQUEST(GetStateRequest, Synchronization, "sync/getState")
};

struct SsaDtoKvodPushInfo {
    std::string userId;
    std::string deviceId;
    std::string deviceToken;
    RECORD(SsaDtoKvodPushInfo, userId, deviceId, deviceToken)
};

// Sends the whole state packed as binary. The answer has room for a conflict, so the caller must
// look at both of its members before it takes the state as accepted.
struct SetStateGzipRequest : ClientRequestWithToken<SsaRestSetStateResult> {
    Binary state;  ///< see `ProtocolUtils::ToBinary`
    std::int64_t lastStateId = 0;
    std::optional<SsaDtoKvodPushInfo> kvodPushInfo;
    REQUEST(SetStateGzipRequest, Synchronization, "sync/setStateGzip", state, lastStateId, kvodPushInfo)
};

// Sends the state as a record, not as binary. Its answer has no member for a conflict, unlike that
// of `SetStateGzipRequest`.
struct SetPartialStateRequest : ClientRequestWithToken<SsaRestOkSendState> {
    SsaPublicPlayerState state;  ///< only what has changed
    std::int64_t lastStateId = 0;
    REQUEST(SetPartialStateRequest, Synchronization, "sync/setPartialState", state, lastStateId)
};

struct ResolveStateConflictWithFullStateRequest : ClientRequestWithToken<SsaRestInstallResult> {
    // A string like the keys of `SsaRestBindConflict::conflictChoices`, not a number like
    // `lastStateId`.
    std::string selectedStateId;
    REQUEST(ResolveStateConflictWithFullStateRequest, Synchronization, "sync/resolveStateConflictWithFullState",
            selectedStateId)
};

struct SsaFbLoginParam {
    std::string facebookAccessToken;
    std::string faceBookUserId;
    RECORD(SsaFbLoginParam, facebookAccessToken, faceBookUserId)
};

struct BindFbRequest : ClientRequestWithToken<SsaRestBindResult> {
    SsaFbLoginParam fbLoginParams;
    // Optional, so that a bind can go out before a save has been chosen. The answer may then hold
    // a conflict, whose choices have string keys.
    std::optional<std::string> selectedState;
    bool updateToken = false;
    REQUEST(BindFbRequest, Synchronization, "sync/bindFb", fbLoginParams, selectedState, updateToken)
};

struct BindGoogle2Request : ClientRequestWithToken<SsaRestBindResult> {
    std::string googleId;
    std::optional<std::string> selectedState;
    bool updateToken = false;
    std::optional<std::string> accessToken;  ///< proves the id
    REQUEST(BindGoogle2Request, Synchronization, "sync/bindGoogle2", googleId, selectedState, updateToken, accessToken)
};

// Has the same choice, token flag and answer as the other two binds, but no access token beside
// the id.
struct BindGoogleAdvRequest : ClientRequestWithToken<SsaRestBindResult> {
    std::string googleAdvId;
    std::optional<std::string> selectedState;
    bool updateToken = false;
    REQUEST(BindGoogleAdvRequest, Synchronization, "sync/bindGoogleAdv", googleAdvId, selectedState, updateToken)
};

// Needs no token, so it can be asked before this device has one.
struct GetGAdvStateInfoRequest : ClientRequest<SsaGAdvSnTypePresentInfo> {
    std::string googleAdvId;
    REQUEST(GetGAdvStateInfoRequest, Synchronization, "sync/getGAdvStateInfo", googleAdvId)
};

// The answer brings a token and a whole player state, as after an install, not just a
// confirmation.
struct UnBindSnRequest : ClientRequestWithToken<SsaRestInstallResult> {
    REQUEST(UnBindSnRequest, Synchronization, "sync/unBindSn")
};

struct ArchiveMeRequest : ClientRequestWithToken<SsaOk> {
    // No list and an empty list are different values here.
    std::optional<std::vector<std::string>> snIdsToDelete;
    REQUEST(ArchiveMeRequest, Synchronization, "sync/archiveMe", snIdsToDelete)
};
