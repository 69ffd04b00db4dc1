/*
 * Runs the connection watcher on a simulated wire and writes its events as words into one string.
 * A test switches the wire, lets time pass and compares the words, so their number and order are
 * checked together.
 */
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "tests/game/Network/LocalStudio.h"

using namespace testing;

namespace {

class InternetConnectionTest : public WireTest {
protected:
    InternetConnectionTest() {
        Watcher->OnConnectionStatusChanged.Add(&_ears,
                                               [this](bool isAvailable) { Heard += isAvailable ? "on " : "off "; });
        Watcher->OnReceivedPingResponse.Add(&_ears, [this] { Heard += "ping "; });
    }
    // Empties the record as it is read, so a call tells what came since the previous one.
    std::string Hear(double seconds) {
        Pass(seconds);
        return std::exchange(Heard, "");
    }

    int Popups = 0;
    std::string Heard;
    Own<InternetConnectionCheckManager> Watcher = MakeOwn<InternetConnectionCheckManager>(*this, [this] { ++Popups; });

private:
    Referable _ears;
};

}  // namespace

TEST_F(InternetConnectionTest, TellsOfEachChangeOnce) {
    EXPECT_TRUE(Watcher->IsInternetAvailable());
    // No "on" comes before the pings, because the watcher takes the connection as available from
    // the start.
    EXPECT_EQ(Hear(15), "ping ping ");
    Switch("down");
    EXPECT_EQ(Hear(20), "off ");
    EXPECT_FALSE(Watcher->IsInternetAvailable());
    Switch("up");
    EXPECT_EQ(Hear(10), "on ping ");
}

TEST_F(InternetConnectionTest, ARequestedCheckRunsAtOnce) {
    Pass(3);
    EXPECT_TRUE(Wait(Watcher->CheckInternetWithPopup()));
    Heard.clear();
    EXPECT_EQ(Hear(10.5), "") << "the next question counts from this one";
    EXPECT_EQ(Hear(1), "ping ");
    Switch("down");
    EXPECT_FALSE(Wait(Watcher->CheckInternetWithPopup()));
    EXPECT_EQ(Popups, 1);
}

TEST_F(InternetConnectionTest, IsSilentOnceTheSceneHasEnded) {
    Pass(1);
    Heard.clear();
    // The check is still unanswered when the watcher is disposed, so a late answer mustn't be
    // heard either.
    const auto running = Watcher->CheckInternetWithPopup();
    Watcher->Dispose();
    EXPECT_EQ(Hear(30), "");
}
