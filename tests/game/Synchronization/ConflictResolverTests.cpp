/*
 * Runs a table of save pairs through the resolver and compares its answers for a state conflict
 * and for a bind conflict. A row describes the local and the server side by what differs from the
 * defaults of a shared struct, which turns them into the states that the resolver takes. The
 * expected results pin down both the single rules and their precedence.
 */
#include "game/Synchronization/ConflictResolver.h"

#include <gtest/gtest.h>

using Result = ConflictResolutionResult;

namespace {

// The defaults are a player past the first chat with state 1. A null pointer leaves the key out of
// the state altogether, which differs from an empty text.
struct Side {
    int StateId = 1;
    const char* Version = "0.0.1";
    const char* Saved = "2026-02-14T12:00:00.0000000Z";
    const char* Player = R"({"FirstChatStarted":true,"Gems":5,"Name":"Ann","InstallDate":"2026-01-01T00:00:00Z"})";

    SsaRestLongUserState State() const {
        SsaRestLongUserState state;
        state.stateId = StateId;
        if (Version) state.playerState["__version"] = Version;
        if (Saved) state.playerState["last_saved"] = Saved;
        if (Player) state.playerState["PlayerData"] = Player;
        return state;
    }
};

// Has no FirstChatStarted, so even 900 gems don't make this a save worth asking about.
constexpr const char* Beginner = R"({"Gems":900})";
// A purchase counts as progress although the first chat hasn't started: against a real save this
// gives no automatic answer.
constexpr const char* Buyer = R"({"HasBoughtSomething":true})";
constexpr const char* Richer =
    R"({"FirstChatStarted":true,"Gems":6,"Name":"Ann","InstallDate":"2026-01-01T00:00:00Z"})";
constexpr const char* Renamed =
    R"({"FirstChatStarted":true,"Gems":5,"Name":"Bea","InstallDate":"2026-01-01T00:00:00Z"})";
// Differs from the default in the install date alone, which is enough to count as somebody else.
constexpr const char* OtherPlayer =
    R"({"FirstChatStarted":true,"Gems":5,"Name":"Ann","InstallDate":"2026-01-02T00:00:00Z"})";
// One second after the default date.
constexpr const char* Later = "2026-02-14T12:00:01.0000000Z";

}  // namespace

TEST(ConflictResolver, FollowsItsRulesInTheirOrder) {
    struct Case {
        const char* Name;
        Side Local, Server;
        // The same pair can end differently: if the device saved later, a state conflict gives
        // Local, but a bind conflict stays open.
        Result State, Bind;
    };
    // The rows depend on the order of the rules. "another player, though saved later" stays open
    // despite the later date, so the player is compared before the date. "the device saved later"
    // gives Local against a richer server save, so the date comes before the gems.
    const std::vector<Case> cases{
        {"nobody has saved", {.StateId = 0, .Version = nullptr}, {.StateId = 0}, Result::Local, Result::Server},
        {"the device is empty", {.StateId = 0, .Version = nullptr}, {}, Result::Server, Result::Server},
        {"the server has only a version 0", {.StateId = 0}, {.Version = "0.0.0"}, Result::Local, Result::Local},
        {"a beginner meets his old save", {.StateId = 0, .Player = Beginner}, {}, Result::Server, Result::Server},
        {"something was bought before the first chat",
         {.StateId = 0, .Player = Buyer},
         {},
         Result::ResolutionNotAvailable,
         Result::ResolutionNotAvailable},
        {"a player meets a beginner", {.StateId = 0}, {.Player = Beginner}, Result::Local, Result::Local},
        {"two players", {.StateId = 0}, {}, Result::ResolutionNotAvailable, Result::ResolutionNotAvailable},
        {"the server has nothing", {}, {.StateId = 0}, Result::Local, Result::ResolutionNotAvailable},
        {"another player, though saved later",
         {.Saved = Later},
         {.Player = OtherPlayer},
         Result::ResolutionNotAvailable,
         Result::ResolutionNotAvailable},
        {"the device saved later", {.Saved = Later}, {.Player = Richer}, Result::Local, Result::ResolutionNotAvailable},
        {"the server saved later",
         {.Player = Richer},
         {.Saved = Later},
         Result::Server,
         Result::ResolutionNotAvailable},
        {"a save without a date is the oldest", {.Saved = nullptr}, {}, Result::Server, Result::ResolutionNotAvailable},
        {"other gems", {}, {.Player = Richer}, Result::ResolutionNotAvailable, Result::ResolutionNotAvailable},
        {"another name", {}, {.Player = Renamed}, Result::ResolutionNotAvailable, Result::ResolutionNotAvailable},
        {"another version", {}, {.StateId = 9, .Version = "0.0.2"}, Result::Local, Result::ResolutionNotAvailable},
        {"another number only", {}, {.StateId = 2}, Result::Server, Result::ResolutionNotAvailable},
        {"the same", {}, {}, Result::UpToDate, Result::ResolutionNotAvailable},
        {"no player on either side",
         {.Player = nullptr},
         {.StateId = 2, .Player = nullptr},
         Result::Server,
         Result::Server},
    };
    ConflictResolver resolver;
    for (const Case& one : cases) {
        EXPECT_EQ(resolver.TryToResolveStateConflict(one.Local.State(), one.Server.State()), one.State) << one.Name;
        EXPECT_EQ(resolver.TryToResolveBindConflict(one.Local.State(), one.Server.State()), one.Bind) << one.Name;
    }
}
