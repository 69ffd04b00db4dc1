/*
 * Starts a whole game with one matched character, turns story text into chapters and plays the
 * chat with scripted steps. The order matters: a test's own settings go into Remote first, Meet()
 * starts the game, the chapters follow, and Open() lays them over the game's own content. The
 * helpers share Her, Chapters and Chat, so pointing Her at another character redirects them.
 */
#pragma once

#include "engine/App/Journey.h"
#include "game/Chat/ChatBottomControls/ChatBottomMenu.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/ChatScreen.h"
#include "game/Chat/ChatScroll/ChatScrollController.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Utils/GameEmojiToUnicode.h"
#include "studio/Compiler/StoryCompiler.h"
#include "tests/game/Chat/PlainValues.h"
#include "tests/game/Player/AnalyticsEar.h"
#include "tests/game/WholeGameTest.h"

#include <fmt/format.h>

/// The whole game with one match. The test writes the chapters and plays them with taps.
class ChatScreenTest : public WholeGameTest {
protected:
    struct ReadyEar : AnalyticsEar {
        Task<std::string> CheckDependencies() override { co_return "Available"; }
    };

    /// The character types without delays, unless the test sets others.
    void Meet(const std::string& id = "maren") {
        // emplace() and merge() leave existing keys alone, so a chat_config that a test stores
        // before Meet() wins over these short delays.
        Remote.emplace("chat_config", R"({"DelayBetweenTyping": 0.01, "ConstantTypingDelayPart": 0.05,
            "DynamicTypingDelayMultiplier": 0, "CharReadingPerSymbolDelay": 0, "DelayBeforeOfflinePopup": 0.5})");
        Remote.merge(PlainValues());
        Services::Use<RemoteConfiguration>(std::make_shared<LocalRemoteConfiguration>(
            Folder / "remote-config.json", [this]() -> Task<RemoteConfiguration::Values> { co_return Remote; }));
        Services::Use<AnalyticsService>(Ear);
        GameEmojiToUnicode::ShowInTexts();
        if (!Start()) throw Error("the game doesn't start");
        Game::Player()->SetBlowAKissTutorCompleted(true);
        Her = ChatsManager::GetInfoById(id);
        Game::ChatsManager()->AddNewChat(*Her, ChatState::Online);
    }
    /// Replaces a chapter. The text begins after the line that begins the chapter's first session.
    void WriteChapter(int number, const std::string& text, const std::string& moreOfManifest = "", int session = 1) {
        // The text may open further sessions itself, such as "=== S2"; the closing "-> END" then
        // belongs to the last of them. A chapter that continues a story passes the number of its
        // first session.
        const CompiledStory story = CompileStory(fmt::format("VAR player_name = \"you\"\nVAR character_name = \"\"\n"
                                                             "VAR character_name_short = \"\"\n-> S{0}\n=== S{0}\n"
                                                             "CMD # statusOnline\n{1}\n-> END\n",
                                                             session, text),
                                                 "test");
        if (story.Root.is_null()) throw Error("the chapter has mistakes");
        AddBundle("chapter", BundlePathConstructor::GetLocalizedStoryChapterName(Her->GroupId, number),
                  story.Root.dump());
        // moreOfManifest is spliced in behind the version object, so it has to begin with a comma.
        // The version stays 1.0.0 however often a chapter is written.
        AddBundle(BundlePathConstructor::GetStoryManifestPath(Her->GroupId, number), "manifest",
                  fmt::format(R"({{"version": {{"major": 1, "minor": 0, "patch": 0}} {}}})", moreOfManifest));
    }
    // The new bundle goes to the front because the first one that holds an asset wins. That is how
    // a later call replaces a chapter or a manifest.
    void AddBundle(const std::string& id, const std::string& asset, const std::string& text) {
        const std::string bytes = BundleWriter(id).AddText(asset, text).Write();
        Chapters.insert(Chapters.begin(), Bundle::Open({bytes.begin(), bytes.end()}));
    }
    std::vector<BundleRef> LoadBundles() {
        const auto request = Game::ChatContentLoader()->LoadContent(*Her, 1, Game::GetCancellationToken());
        // The load needs running frames to get on, so time passes here until it is done.
        while (!request.IsDone())
            Window.Pass(0.05);
        std::vector<BundleRef> bundles = request.Get().value().Bundles;
        bundles.insert(bundles.begin(), Chapters.begin(), Chapters.end());
        return bundles;
    }
    void Open(bool selectThemeMode = false) {
        Chat = ChatScreen::Open(*Her, LoadBundles(), selectThemeMode);
        Window.Pass(0.5);
    }
    void Reopen() {
        Chat->CloseScreen();
        Window.Pass(0.1);
        Open();
    }
    /// Opens a chat with this many lines, in which the answer "On" is offered.
    void WriteLongChat(int lines, const std::string& rest = "") {
        std::string text;
        for (int i = 0; i < lines; ++i)
            text += fmt::format("{}: Line {}{}\n", i % 4 == 3 ? "Player" : "NPC", i,
                                i % 3 ? "" : ", which is long enough to be broken into two lines");
        WriteChapter(1, text + "* [ID on &On]\n- NPC: After\n" + rest);
        Open();
        ChatHistoryManager& history = Chat->Conversation()->History();
        Chat->CloseScreen();
        Window.Pass(0.1);
        // The first opening creates the history. With the index moved behind the written lines
        // while the chat is closed, the next Open() shows them at once and stops at "On" instead
        // of typing them one by one.
        history.Chapter().lastMessageIndex = lines;
    }

    /// Steps of a journey, one a line.
    [[nodiscard]] bool Play(const std::string& steps) {
        // The temporary stream closes at the end of the statement, so the file is complete before
        // the journey reads it.
        std::ofstream(Folder / "steps") << steps;
        return Journey(Window, Folder / "steps", "").Run();
    }
    ChatScrollController& Scroll() const { return Chat->ScrollController(); }
    ChatBottomMenuType Foot() const { return Chat->BottomMenu().Type(); }
    ChatState State() const { return Game::ChatsManager()->GetCharacterState(*Her); }
    /// A parameter of the last event with this name, as text.
    std::string Reported(std::string_view event, std::string_view key) const {
        // The loop goes on after a match, so a later event overwrites an earlier one. "nothing" is
        // left if no such event carries the parameter as a 64-bit integer or a string.
        std::string text = "nothing";
        for (const auto& [name, parameters] : Ear->Events)
            for (const auto& [parameter, value] : parameters) {
                if (name != event || parameter != key) continue;
                if (const auto* number = std::get_if<std::int64_t>(&value)) text = std::to_string(*number);
                if (const auto* words = std::get_if<std::string>(&value)) text = *words;
            }
        return text;
    }
    // Adds the difference, which may be negative: from 200 to 69 it adds -131.
    static void SetGems(int gems) { Game::Player()->AddGems(gems - Game::Player()->Gems(), ""); }

    RemoteConfiguration::Values Remote;
    std::shared_ptr<ReadyEar> Ear = std::make_shared<ReadyEar>();
    CharacterInfo* Her = nullptr;
    std::vector<BundleRef> Chapters;
    // Becomes empty when the screen is destroyed, by which tests see that a chat has closed.
    Ref<ChatScreen> Chat;
};
