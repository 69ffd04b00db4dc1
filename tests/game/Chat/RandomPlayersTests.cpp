/*
 * Lets random players go through the chapters found in the studio's folder and looks for chats
 * that change when they are reopened. A player acts moment by moment until the chat is offline or
 * completed, and now and then leaves and returns. On the return, the rebuilt messages are compared
 * with those seen live. At the end, the recorded waits must match the sessions. The first problem
 * is kept as text and stops the player.
 */
#include "game/Chat/Extensions/StoryExtensions.h"
#include "game/Chat/InkStoryUtil.h"
#include "tests/game/Chat/ChatWorld.h"

#include <fstream>
#include <gmock/gmock.h>
#include <random>

namespace {

/// A player who answers at random, kisses or waits, plays or skips dates, and leaves the chat at any moment.
class RandomPlayer {
public:
    RandomPlayer(ChatWorld& world, unsigned seed) : _world(world), _dice(seed) {}

    /// What went wrong, or "".
    std::string PlayToTheEnd() {
        // The players of a test share one world, so the chat and its history must be emptied
        // before the next one begins.
        ChatWorld::Chats().CleanChat(ChatWorld::Mia());
        ChatsHistoryManagersCache::RemoveChatHistory("mia");
        ChatWorld::History().GetChatHistoryData() = {};
        ChatWorld::Chats().OnChatReachedBlowAKiss.Add(&_ears, [this](const std::string&, ChatState state) {
            // The event can also come with another state; a wait between sessions is one that
            // leaves the character inactive.
            if (state == ChatState::Inactive) _waits.push_back(_world.Chat->CurrentSessionNumber());
        });
        _world.Open();
        for (int moments = 0; _problem.empty() && !IsOver(); ++moments) {
            if (moments > 50'000) return "the story is stuck";
            Act();
        }
        const int sessions = _world.Chat->CurrentSessionNumber();
        if (_problem.empty()) Reopen();
        _world.Close();

        // There is one wait between two sessions, so after three sessions the list must be 1, 2. A
        // wait that is skipped, repeated or out of order makes the lists differ.
        std::vector<int> due(sessions - 1);
        std::iota(due.begin(), due.end(), 1);
        if (_problem.empty() && _waits != due) return "waited after " + testing::PrintToString(_waits);
        return _problem;
    }

private:
    static bool IsOver() {
        return ChatWorld::State() == ChatState::Offline || ChatWorld::State() == ChatState::Completed;
    }
    bool OneIn(unsigned count) { return _dice() % count == 0; }

    void Act() {
        PaperScreen& screen = _world.Screen;
        // An accepted date blocks the runner until GoOnDate has played it. A refused one returns
        // false and leaves the story unblocked.
        screen.OfferDate = [this](const MessageMetadata&) {
            _isDateOffered = OneIn(2);
            _world.Chat->Runner().SetStoryBlocked(_isDateOffered);
            return _isDateOffered;
        };
        // Most faults would show around a wait.
        if (screen.IsKissOffered) _restlessMoments = 4;
        // While a kiss is on offer and for a few moments after, the player leaves once in 5
        // moments instead of once in 250. This comes before the other actions, so a chat can also
        // be left in the middle of a date or at a question.
        if (OneIn(_restlessMoments-- > 0 ? 5 : 250)) return Reopen();
        if (_isDateOffered) return GoOnDate();
        if (!screen.Answers.empty()) return _world.Choose(_dice() % screen.Answers.size());
        if (screen.IsKissOffered && OneIn(2)) return _world.Kiss();
        // A week takes the player past a wait without a kiss, while 30 seconds let the next lines
        // appear.
        ChatWorld::Step(screen.IsKissOffered ? 7 * 86'400 : 30);
    }

    void GoOnDate() {
        Story& story = _world.Chat->Story();
        // Moves the story itself, past the blocked runner, up to the tag that ends the date. The
        // check for the end comes first: a story that hasn't ended and can't continue has choices,
        // so the remainder below is never taken by zero.
        while (!InkStoryUtil::IsCommandAchieved(story.CurrentTags(), MessageMetadata::END_CUTSCENE)) {
            if (StoryExtensions::HasEnded(story)) throw Error("a date has no end");
            if (!story.CanContinue()) story.Choose(static_cast<int>(_dice() % story.CurrentChoices().size()));
            story.Continue();
        }
        ChatWorld::History().HandleCutsceneFinish();
        _world.Chat->Runner().SetStoryBlocked(_isDateOffered = false);
    }

    /// The live chat adds the last markers again when the story continues.
    static std::vector<std::string> WithoutLastMarkers() {
        std::vector<std::string> said = ChatWorld::Said();
        // Relies on Said and the history having the same positions, so that the last text can be
        // judged by the history entry at the same index.
        while (!said.empty() &&
               !ChatHistoryManager::IsPlayerOrNpcMessage(ChatWorld::History().ChatHistory()[said.size() - 1]))
            said.pop_back();
        return said;
    }

    void Reopen() {
        // Has to be asked before Close. A line that was still being typed isn't in Said, but it
        // will be there on return, so it is added to the expected messages.
        const bool wasTyping = _world.Chat->Runner().IsNewInMessagePreparedButHidden();
        std::vector<std::string> live = wasTyping ? ChatWorld::Said() : WithoutLastMarkers();
        _world.Close();
        _isDateOffered = false;
        if (wasTyping) live.push_back(ChatWorld::Chats().GetCharacterLastMessage("mia"));
        if (OneIn(3)) ChatWorld::Step(7 * 86'400);
        // Compares during Open, as soon as the record has been replayed and before the story can
        // add new lines.
        _world.OnReplayed = [&] {
            std::vector<std::string> replayed = WithoutLastMarkers();
            // The reaction may not have been shown yet.
            if (!live.empty() && replayed.size() == live.size() && replayed.back().starts_with(live.back() + " +"))
                replayed.back() = live.back();
            const auto [seen, again] = std::ranges::mismatch(live, replayed);
            // Both ends must be reached, as one list may be just the beginning of the other.
            if (seen == live.end() && again == replayed.end()) return;
            _problem = fmt::format("saw \"{}\", and then \"{}\"", seen == live.end() ? "" : *seen,
                                   again == replayed.end() ? "" : *again);
        };
        _world.Open();
        // The callback refers to local variables of this method and must not outlive it.
        _world.OnReplayed = nullptr;
        // The chapters don't change during a run, so there is no reason to offer a reset.
        if (_world.Screen.AcceptReset) _problem = "a chapter was cut back";
    }

    ChatWorld& _world;
    std::mt19937 _dice;
    Referable _ears;
    std::vector<int> _waits;
    int _restlessMoments = 0;
    bool _isDateOffered = false;
    std::string _problem;
};

/// The first chapter of each story in each language: "maren/chapter-1.en.story" gives "maren_en".
std::vector<std::string> AllStories() {
    std::vector<std::string> stories;
    std::error_code missing;  // without any stories the suite fails, and the other tests still run
    for (const auto& file : std::filesystem::recursive_directory_iterator(SOURCE_DIR "/studio/people", missing))
        if (const auto& path = file.path(); path.extension() == ".story" && path.stem().stem() == "chapter-1")
            stories.push_back(path.parent_path().filename().string() + "_" +
                              path.stem().extension().string().substr(1));
    // The order of files in a directory isn't specified, and the tests should keep theirs.
    std::ranges::sort(stories);
    return stories;
}

class RandomPlayersTest : public testing::TestWithParam<std::string>, public ChatWorld {};

}  // namespace

/// Set RANDOM_PLAYERS=1000 for a thorough run.
TEST_P(RandomPlayersTest, TheReplayMatchesTheLiveChatAndEachSessionHasOneWait) {
    // Splits at the first underscore, so a person's folder name must not contain one: "maren_en"
    // gives "maren" and "en".
    const std::string person = GetParam().substr(0, GetParam().find('_')),
                      language = GetParam().substr(person.size() + 1);
    // Chapters are read up to the first number without a file, so the numbers must have no gaps.
    for (int number = 1;; ++number) {
        std::ifstream file(fmt::format(SOURCE_DIR "/studio/people/{}/chapter-{}.{}.story", person, number, language));
        if (!file) break;
        Chapters.push_back({CompileStory(std::string(std::istreambuf_iterator<char>(file), {}), person).Root.dump()});
    }
    StartGame();
    Game::Storage()->DeleteData();  // otherwise writing to the disk would take most of the time
    Game::AnalyticsController()->SetEnabled(false);

    const char* wanted = std::getenv("RANDOM_PLAYERS");
    for (int player = 0; player < (wanted ? std::atoi(wanted) : 3); ++player) {
        // The same story and player number give the same seed with the same standard library, so a
        // failed run can be repeated.
        const unsigned seed = static_cast<unsigned>(std::hash<std::string>()(GetParam())) + player;
        // Players 0, 2 and so on end offline, waiting for more, and the others complete the story,
        // so both endings are tried.
        Chapters.back().Manifest.isLastChapter = player % 2;
        ASSERT_EQ(RandomPlayer(*this, seed).PlayToTheEnd(), "") << "player " << player;
        ASSERT_EQ(History().GetPlayedChaptersCount(), std::ssize(Chapters));
    }
    EXPECT_EQ(Errors, "");
}

INSTANTIATE_TEST_SUITE_P(Everybody, RandomPlayersTest, testing::ValuesIn(AllStories()),
                         [](const auto& story) { return story.param; });
