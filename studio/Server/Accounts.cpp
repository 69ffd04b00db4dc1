/*
 * Stores players' saves in a database and answers the game's sync requests. Answer first looks for
 * a kept answer to a repeated request; otherwise it identifies the device by its token, runs the
 * handler and keeps the new answer, all within one database change. A Call carries the device, its
 * account and its token through these steps, and handlers update it along with the tables. Devices
 * lead to accounts, and an account may be bound to one login. The stateId counts a save's
 * versions; an upload based on another version becomes a conflict that the player resolves.
 */
#include "studio/Server/Accounts.h"

#include "engine/Core/Clock.h"
#include "engine/Core/Digest.h"
#include "engine/Core/Error.h"
#include "engine/Core/Gzip.h"
#include "studio/Server/Secrets.h"

#include <algorithm>
#include <unordered_map>

namespace {

constexpr std::int64_t AnswersKeptSeconds = 24 * 3600;  // the game repeats a request for up to three hours
// The keys of a conflict's choices: the device's save and the server's.
constexpr const char* ClientChoice = "c";
constexpr const char* ServerChoice = "s";
// The networks as the game numbers them.
constexpr std::int64_t Google = 1;
constexpr std::int64_t Facebook = 3;

// In whole seconds, the unit of AnswersKeptSeconds and of the answers' `at`.
std::int64_t Now() {
    return Clock::UtcNow().ToUnixMilliseconds() / 1000;
}

/// A save is a map of texts; the studio doesn't read those.
Json CheckState(Json state) {
    const auto isText = [](const Json& value) { return value.is_string(); };
    // An empty object passes, as it has no value that isn't a text.
    if (!state.is_object() || !std::all_of(state.begin(), state.end(), isText))
        throw BadRequest("state is no map of texts");
    return state;
}

/// Finding a member of an object searches all of them, which is too slow for many changes to a large save.
void Merge(Json& state, const Json& changes) {
    auto& items = state.get_ref<Json::object_t&>();
    // Room for the worst case, in which each change is a new key. Without it emplace_back could
    // move the items, and the keys and pointers in `known` would lead to freed memory.
    items.reserve(items.size() + changes.size());
    std::unordered_map<std::string_view, Json*> known;
    for (auto& [key, value] : items)
        known.emplace(key, &value);
    // Keys that the changes don't name keep their values, so a merge can replace and add but not
    // remove.
    for (const auto& [key, value] : changes.get_ref<const Json::object_t&>()) {
        if (const auto found = known.find(key); found != known.end()) {
            *found->second = value;
        } else {
            items.emplace_back(key, value);
        }
    }
}

/// Answers are kept without their token, which is added here.
void PutToken(Json& answer, const std::string& token) {
    // The token may lie one level down; the call for the branch then handles it like a plain
    // answer.
    for (const char* branch : {"ifBindOk", "ifUpdateToken"})
        if (answer.contains(branch)) return PutToken(answer[branch], token);
    // An answer without this member, such as a conflict, goes out without a token.
    if (answer.contains("token")) answer["token"] = token;
}

}  // namespace

Accounts::Accounts(Database& database) : _database(database) {
    _database.Run(
        "CREATE TABLE IF NOT EXISTS accounts (userId TEXT PRIMARY KEY, stateId INTEGER NOT NULL,"
        " state TEXT NOT NULL, networkType INTEGER NOT NULL, networkId TEXT NOT NULL)");
    // Only bound accounts are in this index, so one login leads to one account at most, while any
    // number of accounts can have no login.
    _database.Run(
        "CREATE UNIQUE INDEX IF NOT EXISTS accountsByNetwork ON accounts (networkType, networkId)"
        " WHERE networkType <> 0");
    // `token` holds the digest of a token, not the token itself. `upload` is the save that a
    // device sent into an open conflict, until the conflict is resolved.
    _database.Run(
        "CREATE TABLE IF NOT EXISTS devices (deviceId TEXT PRIMARY KEY, userId TEXT NOT NULL,"
        " token TEXT NOT NULL DEFAULT '', isOld INTEGER NOT NULL DEFAULT 0,"
        " conflict INTEGER NOT NULL DEFAULT 0, upload TEXT NOT NULL DEFAULT '{}')");
    _database.Run(
        "CREATE TABLE IF NOT EXISTS answers (request TEXT PRIMARY KEY, userId TEXT NOT NULL,"
        " at INTEGER NOT NULL, salt TEXT NOT NULL, answer TEXT NOT NULL)");
    _database.Run("CREATE TABLE IF NOT EXISTS orphans (token TEXT PRIMARY KEY)");
    _database.Run("CREATE TABLE IF NOT EXISTS access (seal TEXT NOT NULL)");
    // The seal is made once and then stays, so access tokens remain valid when the server starts
    // again.
    if (_database.Run("SELECT seal FROM access").empty()) _database.Run("INSERT INTO access VALUES (?)", RandomText());
}

// Returns the text that the player has to present as access token when binding this login; Bind
// calculates it again and compares.
std::string Accounts::GiveAccess(const std::string& network, const std::string& user) {
    if (network != "google" && network != "facebook") throw BadRequest("there is no such network");
    if (user.empty()) throw BadRequest("who signs in?");
    return AccessOf({network == "google" ? Google : Facebook, user});
}

std::string Accounts::AccessOf(const Network& network) {
    // The token follows from the seal and the login, so none has to be stored.
    const std::string seal = _database.Run("SELECT seal FROM access").at(0).Text(0);
    return Sha256(seal + std::to_string(network.Type) + network.Id);
}

Json Accounts::Answer(const std::string& method, const Form& form) {
    using Handler = Json (Accounts::*)(Call&);
    static const std::map<std::string, Handler> handlers{
        {"sync/install", &Accounts::Install},
        {"sync/getState", &Accounts::GetState},
        {"sync/setStateGzip", &Accounts::SetState},
        {"sync/setPartialState", &Accounts::SetPartialState},
        {"sync/resolveStateConflictWithFullState", &Accounts::ResolveConflict},
        {"sync/bindGoogle2", &Accounts::BindGoogle},
        {"sync/bindFb", &Accounts::BindFacebook},
        {"sync/unBindSn", &Accounts::Unbind},
        {"sync/archiveMe", &Accounts::Archive},
    };
    const auto handler = handlers.find(method);
    if (handler == handlers.end()) throw Refusal(404, "UNKNOWN_METHOD", "there is no such method");

    // A device that installs has no token yet, so its deviceId takes the token's place as sender.
    const bool isInstall = method == "sync/install";
    Call call{.Fields = form, .Token = isInstall ? "" : form.Need("ssaToken")};
    const std::string& sender = isInstall ? form.Need("deviceId") : call.Token;
    // The same _reqId from another device or for another method is a different request. The line
    // breaks keep the three parts apart.
    const std::string request = Sha256(method + '\n' + sender + '\n' + form.Need("_reqId"));
    // This has to come before Identify. If a request renewed the token and its answer got lost,
    // the game repeats it with the former token, which Identify would no longer find.
    if (auto answer = Repeat(request, call)) return *answer;

    // From here to Keep all writes belong together. A refusal leaves by an exception before Keep
    // and isn't remembered, so a repeated request is then tried anew.
    Database::Change change(_database);
    // Binding lets a device with an old token get a new one.
    if (!isInstall) Identify(call, method.starts_with("sync/bind"));
    Json answer = (this->*handler->second)(call);
    // Kept before PutToken, so that the stored copy has an empty token. It is filed under the
    // account that the handler ended with, which may be another one than at the start.
    Remember(request, call, answer);
    // The checkpoint below can't run inside an open write transaction, so the change is finished
    // first.
    change.Keep();
    // The journal still holds earlier versions of the data that the player has deleted.
    if (method == "sync/archiveMe") _database.Run("PRAGMA wal_checkpoint(TRUNCATE)");
    // The token is the new one if the handler called MakeToken, otherwise the one the request came
    // with.
    PutToken(answer, call.Token);
    return answer;
}

std::optional<Json> Accounts::Repeat(const std::string& request, const Call& call) {
    const auto rows = _database.Run("SELECT salt, answer FROM answers WHERE request = ?", request);
    if (rows.empty()) return std::nullopt;
    const std::string& salt = rows[0].Text(0);
    Json answer = ParseJson(rows[0].Text(1));
    // An empty salt means that no token was made then, so the request's own is still right.
    // Otherwise the salt and the _reqId give the same token as the first time.
    PutToken(answer, salt.empty() ? call.Token : Sha256(salt + call.Fields.Need("_reqId")));
    return answer;
}

void Accounts::Remember(const std::string& request, const Call& call, const Json& answer) {
    // Each new answer clears out the expired ones, so no timer is needed. An expired answer can
    // still be repeated until then.
    _database.Run("DELETE FROM answers WHERE at < ?", Now() - AnswersKeptSeconds);
    _database.Run("INSERT INTO answers VALUES (?, ?, ?, ?, ?)", request, call.Of.UserId, Now(), call.Salt,
                  answer.dump());
}

void Accounts::Identify(Call& call, bool isOldTokenWelcome) {
    // The table holds digests, so the token is hashed before the search.
    const auto rows = _database.Run("SELECT deviceId FROM devices WHERE token = ?", Sha256(call.Token));
    // Archive left the tokens of the other devices here, so they learn that the account is gone
    // instead of getting WRONG_TOKEN.
    if (rows.empty() && !_database.Run("SELECT 1 FROM orphans WHERE token = ?", Sha256(call.Token)).empty())
        throw Refusal(403, "ACCOUNT_DELETED", "the player has deleted this account on another device");
    if (rows.empty()) throw Refusal(403, "WRONG_TOKEN", "no device has this token");
    call.From = FindDevices(rows[0].Text(0)).at(0);
    // Relies on each device leading to an existing account: NewAccount saves its row before a
    // device points to it, and Forget removes an account's devices together with it.
    call.Of = FindAccount(call.From.UserId).value();
    if (!call.From.HasOldToken || isOldTokenWelcome) return;
    // Only a bound device can renew an old token; another one has to install again.
    if (call.Of.BoundTo.Type) throw Refusal(403, "OLD_TOKEN", "another device has taken over");
    throw Refusal(403, "WRONG_TOKEN", "this token is too old");
}

/// The token is calculated from the request's own id and a salt, so the same answer can be given again without storing
/// the token or the id.
void Accounts::MakeToken(Call& call) {
    // Remember stores the salt with the answer, and Repeat calculates the token from it again.
    call.Salt = RandomText();
    call.Token = Sha256(call.Salt + call.Fields.Need("_reqId"));
    call.From.HasOldToken = false;
    // The device needs its row by now, so Install inserts a new device before it calls this.
    _database.Run("UPDATE devices SET token = ?, isOld = 0 WHERE deviceId = ?", Sha256(call.Token), call.From.Id);
}

/// A bound account accepts only one device, the last one that signed in.
void Accounts::TakeOver(Call& call) {
    // Only a bind or an install gets this far with an old token. When MakeToken has already run,
    // the flag is cleared and no second token is made.
    if (call.From.HasOldToken) MakeToken(call);
    if (!call.Of.BoundTo.Type) return;
    // The other devices keep their rows and tokens and are only marked, so Identify can answer
    // them with OLD_TOKEN. An account without a login may be shared by several devices, which is
    // why it returns above.
    _database.Run("UPDATE devices SET isOld = 1 WHERE userId = ? AND deviceId <> ?", call.Of.UserId, call.From.Id);
}

/// The device leaves its account, which is deleted when no device or login leads to it any more.
void Accounts::Move(Call& call, const Account& account) {
    // `account` must be in the table already. From here on the call, and so the kept answer,
    // belongs to it.
    const Account old = std::exchange(call.Of, account);
    call.From.UserId = account.UserId;
    // An open conflict concerned the former save, so it ends with the move.
    _database.Run("UPDATE devices SET userId = ?, conflict = 0, upload = '{}' WHERE deviceId = ?", account.UserId,
                  call.From.Id);
    // Asked after the update, or this device itself would still count. A bound account stays even
    // without devices, since its login can lead back to it.
    if (!old.BoundTo.Type && _database.Run("SELECT 1 FROM devices WHERE userId = ?", old.UserId).empty())
        Forget(old.UserId);
}

Json Accounts::Install(Call& call) {
    const std::string& id = call.Fields.Need("deviceId");
    const auto known = FindDevices(id);
    // A new device starts with an account and save of its own; a known one gets its present save
    // back, with a new token.
    if (known.empty()) {
        call.Of = NewAccount();
        call.From = {.Id = id, .UserId = call.Of.UserId};
        _database.Run("INSERT INTO devices (deviceId, userId) VALUES (?, ?)", id, call.Of.UserId);
    } else {
        call.From = known[0];
        call.Of = FindAccount(call.From.UserId).value();
    }
    MakeToken(call);
    // If the account is bound, installing makes this the accepted device and marks the others as
    // old.
    TakeOver(call);
    return InstallResult(call.Of);
}

Json Accounts::GetState(Call& call) {
    return InstallResult(call.Of);
}

Json Accounts::SetState(Call& call) {
    // A copy, so `call.Of` still holds the server's save if there is a conflict.
    Account uploaded = call.Of;
    // The version that the device's save is based on, not the one it is to get.
    uploaded.StateId = call.Fields.NeedNumber("lastStateId");
    const std::string* packed = call.Fields.Find("state");
    if (!packed) throw BadRequest("state is missing");
    try {
        uploaded.State = CheckState(ParseJson(Gzip::Decompress(*packed)));
    } catch (const Error& error) {
        // Broken compression, broken JSON and a wrong shape are all reported as the request's
        // mistake.
        throw BadRequest(std::string("state: ") + error.what());
    }

    // After KnockOut the upload is checked but dropped, whatever its version; the device is
    // offered only the server's save until it resolves the conflict.
    if (call.From.Open == Conflict::OneChoice)
        return {
            {"ifConflict", {{"conflictChoices", {{ServerChoice, StateOf(call.Of)}}}, {"clientStateId", ClientChoice}}}};
    // With the account at 9, an upload based on 7 changes nothing there and waits in `upload`. One
    // based on 9 is saved as 10.
    if (uploaded.StateId != call.Of.StateId) {
        _database.Run("UPDATE devices SET conflict = ?, upload = ? WHERE deviceId = ?",
                      static_cast<std::int64_t>(Conflict::TwoChoices), uploaded.State.dump(), call.From.Id);
        return {{"ifConflict", Choices(uploaded, call.Of)}};
    }
    ++uploaded.StateId;
    Save(uploaded);
    // A successful upload also ends a conflict that was left open.
    _database.Run("UPDATE devices SET conflict = 0, upload = '{}' WHERE deviceId = ?", call.From.Id);
    return {{"ifBindOk", {{"stateId", uploaded.StateId}, {"token", ""}}}};
}

Json Accounts::SetPartialState(Call& call) {
    const Json changes = CheckState(call.Fields.NeedJson("state"));
    // Unlike in SetState, a mismatch keeps nothing and opens no conflict; the device has to send
    // its save in another way.
    if (call.Fields.NeedNumber("lastStateId") != call.Of.StateId)
        throw Refusal(409, "STATE_CONFLICT", "the save has changed meanwhile");
    Merge(call.Of.State, changes);
    ++call.Of.StateId;
    Save(call.Of);
    return {{"stateId", call.Of.StateId}, {"token", ""}};
}

Json Accounts::ResolveConflict(Call& call) {
    const std::string& choice = call.Fields.Need("selectedStateId");
    if (call.From.Open == Conflict::None) throw Refusal(409, "NO_CONFLICT", "there is nothing to choose");
    // When only the server's save is on offer, the client's key falls through to the refusal
    // below.
    if (choice == ClientChoice && call.From.Open == Conflict::TwoChoices) {
        const auto rows = _database.Run("SELECT upload FROM devices WHERE deviceId = ?", call.From.Id);
        call.Of.State = ParseJson(rows.at(0).Text(0));
    } else if (choice != ServerChoice) {
        throw BadRequest("selectedStateId is none of the choices");
    }
    // The number rises for either choice, so another device that still has the former version
    // meets a conflict at its next full upload.
    ++call.Of.StateId;
    Save(call.Of);
    _database.Run("UPDATE devices SET conflict = 0, upload = '{}' WHERE deviceId = ?", call.From.Id);
    return InstallResult(call.Of);
}

Json Accounts::BindGoogle(Call& call) {
    // The access token may be absent here; Bind refuses that like a wrong one.
    return Bind(call, {Google, call.Fields.Need("googleId")}, call.Fields.Find("accessToken"));
}

Json Accounts::BindFacebook(Call& call) {
    const Json login = call.Fields.NeedJson("fbLoginParams");
    const auto need = [&](const char* name) {
        // A missing, empty or non-text member, or a login that is no object, ends as an empty text
        // and is refused.
        const std::string text =
            login.is_object() && login.contains(name) && login[name].is_string() ? login[name].get<std::string>() : "";
        if (text.empty()) throw BadRequest(std::string("fbLoginParams has no ") + name);
        return text;
    };
    const std::string accessToken = need("facebookAccessToken");
    return Bind(call, {Facebook, need("faceBookUserId")}, &accessToken);
}

Json Accounts::Bind(Call& call, const Network& network, const std::string* accessToken) {
    // The id alone doesn't prove who the player is.
    if (!accessToken || *accessToken != AccessOf(network))
        throw Refusal(403, "CANT_LOGIN_USER_USING_SN", "the network doesn't know this access token");
    // This only renews the token, for the login that the account is already bound to. The save
    // isn't touched.
    if (call.Fields.IsTrue("updateToken")) {
        if (call.Of.BoundTo != network)
            throw Refusal(403, "CANT_LOGIN_USER_USING_SN", "the account isn't bound to this login");
        MakeToken(call);
        TakeOver(call);
        return {{"ifUpdateToken", {{"token", ""}}}};
    }

    // Three cases: nobody has this login yet, another account has it, or it is this account's own,
    // which needs no change before TakeOver.
    auto owner = FindAccount(network);
    if (!owner) {
        // If the player has another login with its own save, that save stays there; the device goes on with a copy.
        if (call.Of.BoundTo.Type) {
            Account copy = NewAccount();
            copy.StateId = call.Of.StateId;
            copy.State = call.Of.State;
            // The table has only the empty account so far; the copied save is in `call.Of` and is
            // written by Save below, together with the login.
            Move(call, copy);
        }
        call.Of.BoundTo = network;
        Save(call.Of);
    } else if (owner->UserId != call.Of.UserId) {
        const std::string* choice = call.Fields.Find("selectedState");
        // The first attempt changes nothing and shows both saves. The game then sends the bind
        // again with its choice.
        if (!choice) return {{"ifConflict", Choices(call.Of, *owner)}};
        if (*choice == ClientChoice) {
            owner->State = call.Of.State;
            // Above both numbers: 12 on the server and 5 on the device give 13, so a save based on
            // either of them is out of date.
            owner->StateId = std::max(owner->StateId, call.Of.StateId) + 1;
            Save(*owner);
        } else if (*choice != ServerChoice) {
            throw BadRequest("selectedState is none of the choices");
        }
        // The device joins the login's account. Its former one is deleted if it had no login and
        // no other device.
        Move(call, *owner);
    }
    TakeOver(call);
    return {{"ifBindOk", InstallResult(call.Of)}};
}

// The login keeps its account and save; the device goes on with a new, unbound account.
Json Accounts::Unbind(Call& call) {
    if (!call.Of.BoundTo.Type) return InstallResult(call.Of);
    Account next = NewAccount();
    // Otherwise the device starts with the empty save of the new account.
    if (_isSaveKept) {
        next.StateId = call.Of.StateId;
        next.State = call.Of.State;
        Save(next);
    }
    Move(call, next);
    return InstallResult(call.Of);
}

/// The digests of the tokens of the player's other devices are kept, as those devices would otherwise upload everything
/// again.
Json Accounts::Archive(Call& call) {
    // This has to happen before Forget, which deletes the rows that the tokens are read from. A
    // token that is already an orphan is skipped.
    _database.Run("INSERT OR IGNORE INTO orphans SELECT token FROM devices WHERE userId = ? AND deviceId <> ?",
                  call.Of.UserId, call.From.Id);
    // Answer files this request's own answer after the deletion, so a repeated archive still gets
    // it.
    Forget(call.Of.UserId);
    return Json::object();
}

// The seal in `access` stays, so access tokens given out before still work afterwards.
void Accounts::ForgetEverything() {
    Database::Change change(_database);
    _database.Run("DELETE FROM accounts");
    _database.Run("DELETE FROM devices");
    _database.Run("DELETE FROM answers");
    _database.Run("DELETE FROM orphans");
    change.Keep();
}

// The token itself stays, but Identify then accepts it for binding only. As in the methods below,
// an empty device means all of them.
void Accounts::AgeToken(const std::string& device) {
    for (const Device& one : FindDevices(device))
        _database.Run("UPDATE devices SET isOld = 1 WHERE deviceId = ?", one.Id);
}

void Accounts::SaveBehindItsBack(const std::string& device, const std::optional<Json>& state) {
    // Checked before the loop, so a wrong state is refused before any account is changed.
    const std::optional<Json> checked = state ? std::optional(CheckState(*state)) : std::nullopt;
    for (const Device& one : FindDevices(device)) {
        Account account = FindAccount(one.UserId).value();
        if (checked) account.State = *checked;
        // The higher number makes the device's next upload a conflict, even when no state is given
        // and the save stays the same.
        ++account.StateId;
        Save(account);
    }
}

// Puts a device in the position of having lost its save: its next full upload is offered nothing
// but the server's.
void Accounts::KnockOut(const std::string& device) {
    static const Form noFields;
    Database::Change change(_database);
    for (const Device& one : FindDevices(device)) {
        Call call{.Fields = noFields, .From = one, .Of = FindAccount(one.UserId).value()};
        // A bound device first moves to an unbound copy, so the login's account keeps its save and
        // number.
        if (call.Of.BoundTo.Type) {
            Account copy = NewAccount();
            copy.StateId = call.Of.StateId;
            copy.State = call.Of.State;
            Move(call, copy);
        }
        ++call.Of.StateId;
        Save(call.Of);
        // This comes after Move, which sets the conflict back to none.
        _database.Run("UPDATE devices SET conflict = ? WHERE deviceId = ?",
                      static_cast<std::int64_t>(Conflict::OneChoice), one.Id);
    }
    change.Keep();
}

Json Accounts::Describe(const std::string& device) {
    Json devices = Json::array();
    for (const Device& one : FindDevices(device))
        devices.push_back({{"deviceId", one.Id},
                           {"hasOldToken", one.HasOldToken},
                           {"state", StateOf(FindAccount(one.UserId).value())}});
    return devices;
}

std::vector<Accounts::Device> Accounts::FindDevices(const std::string& id) {
    // An empty id matches each row, and the rowid gives the order in which devices were added.
    const auto rows = _database.Run(
        "SELECT deviceId, userId, isOld, conflict FROM devices"
        " WHERE ?1 = '' OR deviceId = ?1 ORDER BY rowid",
        id);
    std::vector<Device> devices;
    for (const auto& row : rows)
        devices.push_back({row.Text(0), row.Text(1), row.Number(2) != 0, static_cast<Conflict>(row.Number(3))});
    return devices;
}

std::optional<Accounts::Account> Accounts::FindAccount(const std::string& userId) {
    return ReadAccount(_database.Run("SELECT * FROM accounts WHERE userId = ?", userId));
}

std::optional<Accounts::Account> Accounts::FindAccount(const Network& network) {
    // The last condition looks redundant, but SQLite uses the partial index accountsByNetwork only
    // if the query states the index's own condition. It also keeps type 0 from matching unbound
    // accounts.
    return ReadAccount(
        _database.Run("SELECT * FROM accounts WHERE networkType = ? AND networkId = ?"
                      " AND networkType <> 0",
                      network.Type, network.Id));
}

std::optional<Accounts::Account> Accounts::ReadAccount(const std::vector<Database::Row>& rows) {
    if (rows.empty()) return std::nullopt;
    const auto& row = rows[0];
    // Read by position, so this depends on the column order in CREATE TABLE, as the INSERT in Save
    // does.
    return Account{row.Text(0), row.Number(1), ParseJson(row.Text(2)), {row.Number(3), row.Text(4)}};
}

Accounts::Account Accounts::NewAccount() {
    Account account{.UserId = RandomText()};
    // Saved at once, so that a device can point to it. A caller that fills in more has to call
    // Save again.
    Save(account);
    return account;
}

void Accounts::Save(const Account& account) {
    // Only a known userId turns into an update. A second account with the same login would break
    // the unique index and fail, so Bind looks for the owner first.
    _database.Run(
        "INSERT INTO accounts VALUES (?, ?, ?, ?, ?) ON CONFLICT (userId) DO UPDATE SET"
        " stateId = excluded.stateId, state = excluded.state, networkType = excluded.networkType,"
        " networkId = excluded.networkId",
        account.UserId, account.StateId, account.State.dump(), account.BoundTo.Type, account.BoundTo.Id);
}

void Accounts::Forget(const std::string& userId) {
    _database.Run("DELETE FROM accounts WHERE userId = ?", userId);
    _database.Run("DELETE FROM devices WHERE userId = ?", userId);
    // Kept answers contain copies of the save, so they go with the account.
    _database.Run("DELETE FROM answers WHERE userId = ?", userId);
}

Json Accounts::InstallResult(const Account& account) {
    // The empty token is a place for PutToken to fill; without the member the game would get none.
    return {{"token", ""},
            {"playerState", StateOf(account)},
            {"moreInfo", {{"ironRewardsLeft", 0}, {"personalMessagesEnabled", false}}}};
}

Json Accounts::StateOf(const Account& account) {
    Json state{{"userId", account.UserId},
               {"playerState", account.State},
               {"stateId", account.StateId},
               {"unreadMessages", 0}};
    // Only a bound account has this member.
    if (account.BoundTo.Type) state["sn"] = {{"id", account.BoundTo.Id}, {"type", account.BoundTo.Type}};
    return state;
}

Json Accounts::Choices(const Account& ofDevice, const Account& ofServer) {
    // The keys of the choices are what the game sends back as selectedStateId or selectedState,
    // and clientStateId says which of them is the device's own.
    return {{"conflictChoices", {{ClientChoice, StateOf(ofDevice)}, {ServerChoice, StateOf(ofServer)}}},
            {"clientStateId", ClientChoice}};
}
