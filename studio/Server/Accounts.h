#pragma once

#include "studio/Server/Database.h"
#include "studio/Server/Form.h"

#include <optional>

/// The players' saves. A device has one account and an account one save. An account may be bound to a social network;
/// then only the device that signed in last may write. Not thread-safe.
class Accounts {
public:
    explicit Accounts(Database& database);

    /// Answers a method of the synchronisation, such as "sync/install". A repeated request gets its old answer and
    /// changes nothing. Throws a `Refusal`.
    Json Answer(const std::string& method, const Form& form);

    /// The access token of a user's account at a network ("google", "facebook"). It can't be guessed.
    std::string GiveAccess(const std::string& network, const std::string& user);

    // The functions below cause trouble for tests, for one device or, with an empty id, for all.
    void ForgetEverything();
    void AgeToken(const std::string& device);
    /// As if another device had saved meanwhile: this state, or the present one again.
    void SaveBehindItsBack(const std::string& device, const std::optional<Json>& state);
    /// The device is signed out, and its next whole upload is answered with a single choice.
    void KnockOut(const std::string& device);
    /// Whether a device that signs out keeps a copy of the save, or starts with nothing.
    void KeepSaveAtSignOut(bool isKept) { _isSaveKept = isKept; }
    /// Data of the devices and their saves, without tokens.
    Json Describe(const std::string& device);

private:
    enum class Conflict : std::int64_t { None, TwoChoices, OneChoice };
    struct Network {
        std::int64_t Type = 0;
        std::string Id;
        bool operator==(const Network&) const = default;
    };
    struct Account {
        std::string UserId;
        std::int64_t StateId = 0;
        Json State = Json::object();
        Network BoundTo;
    };
    struct Device {
        std::string Id;
        std::string UserId;
        bool HasOldToken = false;
        Conflict Open = Conflict::None;
    };
    struct Call {
        const Form& Fields;
        std::string Token;  // the token for the answer
        std::string Salt;   // of a new token
        Device From;
        Account Of;
    };

    Json Install(Call& call);
    Json GetState(Call& call);
    Json SetState(Call& call);
    Json SetPartialState(Call& call);
    Json ResolveConflict(Call& call);
    Json BindGoogle(Call& call);
    Json BindFacebook(Call& call);
    Json Unbind(Call& call);
    Json Archive(Call& call);

    void Identify(Call& call, bool isOldTokenWelcome);
    Json Bind(Call& call, const Network& network, const std::string* accessToken);
    std::string AccessOf(const Network& network);
    void MakeToken(Call& call);
    void TakeOver(Call& call);
    void Move(Call& call, const Account& account);
    std::optional<Json> Repeat(const std::string& request, const Call& call);
    void Remember(const std::string& request, const Call& call, const Json& answer);

    std::vector<Device> FindDevices(const std::string& id);
    std::optional<Account> FindAccount(const std::string& userId);
    std::optional<Account> FindAccount(const Network& network);
    static std::optional<Account> ReadAccount(const std::vector<Database::Row>& rows);
    Account NewAccount();
    void Save(const Account& account);
    void Forget(const std::string& userId);

    static Json InstallResult(const Account& account);
    static Json StateOf(const Account& account);
    static Json Choices(const Account& ofDevice, const Account& ofServer);

    Database& _database;
    bool _isSaveKept = false;
};
