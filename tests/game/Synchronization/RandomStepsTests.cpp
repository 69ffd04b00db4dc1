/*
 * Plays ten thousand random steps on two phones and checks after each that no progress was lost
 * that should have survived. A step may play, cut the network, damage files, kill the program,
 * change phones or upset the server, and it also works out the least number of gems that must be
 * there afterwards. Then the game is started if necessary and compared with that number, and from
 * time to time with the studio. A log listener runs along and makes sure that neither the token
 * nor the phone's id is ever printed.
 */
#include "engine/Core/Log.h"
#include "tests/FastFolder.h"
#include "tests/game/Synchronization/Phone.h"

#include <algorithm>
#include <deque>
#include <mutex>
#include <random>

namespace {

/// Collects all log messages, to find secrets in them.
class LogWatch {
public:
    // The lock is needed because messages may come from worker threads as well as from the test.
    LogWatch() {
        Log::PrintFrom(static_cast<LogLevel>(3));
        _listener = Log::Listen([this](const LogLine& line) {
            const std::lock_guard lock(_mutex);
            _text += line.Text + '\n';
        });
    }
    ~LogWatch() {
        Log::Remove(_listener);
        Log::PrintFrom(LogLevel::Info);
    }
    // An empty text would be found in any log, so a token that isn't there yet counts as not said.
    bool HasSaid(const std::string& secret) {
        const std::lock_guard lock(_mutex);
        return !secret.empty() && _text.find(secret) != std::string::npos;
    }
    std::string Take() {
        const std::lock_guard lock(_mutex);
        return std::exchange(_text, "");
    }

private:
    int _listener = 0;
    std::mutex _mutex;
    std::string _text;
};

// FastFolder is the first base, so it is constructed before the fixture and destroyed after it.
class RandomStepsTest : FastFolder, public SyncTest {
protected:
    void GoOnline(Phone& phone) {
        phone.Network.IsOffline = false;
        phone.Network.LosesAnswers = 0;
    }
    /// Starts the game, with several attempts if necessary.
    void Run(Phone& phone) {
        // The first attempt may be made offline. After a failure the network comes back, but
        // answers still set to be lost can cost further attempts.
        if (phone.IsRunning()) return;
        for (int tries = 0; !phone.Start(); ++tries) {
            ASSERT_LT(tries, 10) << "the game doesn't start";
            phone.Network.IsOffline = false;
        }
    }
};

}  // namespace

TEST_F(RandomStepsTest, TheNewestProgressSurvivesTenThousandSteps) {
    // The seed decides the whole run. It is part of the failure message, so a failure can be
    // repeated by setting STEPS_SEED.
    const char* chosen = std::getenv("STEPS_SEED");
    const unsigned seed = chosen ? std::stoul(chosen) : 1;
    std::mt19937 random(seed);
    LogWatch log;
    Phone* phone = &A;
    Phone* other = &B;
    Run(*phone);

    // Grows with each bit of progress and never falls, so more gems mean newer progress. The
    // comparisons below rest on this.
    int gems = 0;
    std::deque<std::string> story;
    for (int step = 0; step < 10'000; ++step) {
        // Taken before the step. A phone that the studio doesn't know gets an entry with 0 gems.
        auto server = Saves();
        int newest = std::max({phone->Gems(), server[phone->Id].Gems});  // what must be there afterwards
        const auto play = [&] { phone->Play(newest = ++gems); };
        // Takes a step with a chance in thousandths: a branch covers what the ones before it left,
        // so "plays on" has 40 to 599, or 56 %. It adjusts `newest` whenever progress may rightly
        // be lost.
        const auto sayWhat = [&]() -> const char* {
            const int dice = static_cast<int>(random() % 1000);
            if (dice < 30) {
                if (random() % 2) phone->Save->Save();
                phone->Damage("data");
                if (dice < 12) phone->Damage("data.b");
                // The backup can be older than the lost file, so no more than the studio's copy is
                // certain.
                newest = server[phone->Id].Gems;
                return dice < 12 ? "loses both files" : "loses the newest file";
            }
            if (dice < 40) {
                phone->Damage("metadata");
                if (dice < 35) phone->Damage("metadata.b");
                newest = server[phone->Id].Gems;
                return "loses metadata";
            }
            if (dice < 600) {
                play();
                phone->Pass(random() % 4 * 0.2 + 0.1);
                return "plays on";
            }
            if (dice < 700) {
                phone->Network.IsOffline = !phone->Network.IsOffline;
                phone->Pass(random() % 10);
                return phone->Network.IsOffline ? "goes offline" : "comes online";
            }
            if (dice < 800) {
                phone->Network.LosesAnswers = 1 + static_cast<int>(random() % 3);
                play();
                // Stops either in the middle of the repeated requests or well after them.
                phone->Pass(random() % 2 ? 0.2 : 10);
                return "loses answers";
            }
            if (dice < 825) {
                phone->Save->Save();  // as the game does when it loses the focus
                phone->Kill();
                return "ends the game";
            }
            if (dice < 850) {
                phone->Kill();
                // Without a Save before the end, just what had reached the disk or the studio can
                // be demanded.
                newest = std::max(phone->GemsOnDisk(), server[phone->Id].Gems);
                return "sees it crash";
            }
            if (dice < 880) {
                GoOnline(*phone);
                play();
                phone->Pass(15);  // uploads first, as the phone has the only copy
                phone->Uninstall();
                return "installs anew";
            }
            if (dice < 930) {
                phone->Save->Save();
                phone->Kill();
                std::swap(phone, other);
                // From here on the other phone's progress is what counts. It may belong to another
                // account.
                newest = std::max(phone->GemsOnDisk(), server[phone->Id].Gems);
                return "takes the other phone";
            }
            if (dice < 960) {
                GoOnline(*phone);
                phone->Pass(15);
                // If the other phone is signed in, too, its save takes part in the conflict, and
                // the Decider keeps the one with more gems.
                if (server[other->Id].IsBound) newest = std::max(newest, server[other->Id].Gems);
                EXPECT_EQ(phone->Wait(phone->Sync->BindSocialNetwork(SsaSNType::G)), BindResult::Success) << log.Take();
                phone->Kill();
                return "signs in";
            }
            if (dice < 970) {
                // The studio's copy is about to vanish, so the phone's own is the measure.
                newest = phone->Gems();
                Switch("forget");
                return "is forgotten by the server";
            }
            if (dice < 990) {
                Switch("age");
                play();
                phone->Pass(1);
                return "has an old token";
            }
            play();
            // Just over three hours, which are 10,800 seconds.
            phone->Pass(11'000, 5);
            return "plays for hours";
        };
        // Must run before the message is put together, as the order in which arguments are
        // evaluated isn't fixed.
        const char* what = sayWhat();
        story.push_back(fmt::format("{} {}, {} on the phone, {} at the studio", phone->Id, what,
                                    phone->IsRunning() ? phone->Gems() : phone->GemsOnDisk(), server[phone->Id].Gems));
        if (story.size() > 12) story.pop_front();
        SCOPED_TRACE(fmt::format("step {} of seed {}\n{}\n", step, seed, fmt::join(story, "\n")));

        Run(*phone);
        // More than `newest` is fine: after damage, a backup may hold more than the studio does.
        ASSERT_GE(phone->Gems(), newest) << "on the phone\n" << log.Take();
        if (!phone->Network.IsOffline && random() % 4 == 0) {
            GoOnline(*phone);
            phone->Pass(15);
            ASSERT_GE(phone->Gems(), newest) << "on the phone, later\n" << log.Take();
            // A server that forgets hears of the phone again only when there is something new.
            const auto saves = Saves();
            const auto found = saves.find(phone->Id);
            // A phone that the studio doesn't know is compared with itself and passes.
            ASSERT_EQ(found == saves.end() ? phone->Gems() : found->second.Gems, phone->Gems()) << "at the studio";
        }
        ASSERT_FALSE(log.HasSaid(phone->Metadata->token()) || log.HasSaid(phone->Id)) << log.Take();
        // Empties the log, so the next failure shows the messages of its own step.
        log.Take();
    }
}
