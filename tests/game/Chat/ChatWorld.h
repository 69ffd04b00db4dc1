/*
 * Runs real chat conversations against a fake screen, fake bundles and a clock that moves only
 * when told to. A test writes chapters, calls StartGame to build the managers, opens Mia's chat,
 * and then alternates between listening and choosing. The conversation reads its chapters from the
 * world and reports to the recording screen, where the next answers are picked up. Chapters, the
 * save folder and the clock outlast a restart, while the managers and the open chat don't, so a
 * test can check what was really saved.
 */
#pragma once

#include "engine/Assets/Resources.h"
#include "engine/Core/Clock.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/InkSave/ChatHistoryData.h"
#include "game/Chat/InkSave/ChatResourceLoader.h"
#include "game/Chat/InkSave/ChatsHistoryManagersCache.h"
#include "game/Chat/InkTags/CharEmojiData.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Currencies/CountersManager.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/BoosterSettings.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/ServiceInitializeAnnouncer.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"
#include "studio/Compiler/StoryCompiler.h"
#include "tests/TempFolder.h"
#include "tests/game/Chat/PlainValues.h"
#include "tests/game/Player/AnalyticsEar.h"

#include <fmt/format.h>

/// A screen that only records the calls of a conversation.
struct PaperScreen : IChatScreen, IChatBottomMenu, IChatScroll {
    // Choose empties this list before it answers, so the same menu can't be answered twice.
    std::vector<InkChoiceVO> Answers;
    // Filled by the single-line menu and reset by the option buttons. Choose looks at it to decide
    // which AcceptChoice to call, so it has to change together with Answers.
    std::optional<MessageMetadata> TagsOfLine;
    bool IsKissOffered = false;
    bool IsSessionSold = false;
    // Opening a chat replaces the whole screen, so a handler set before Open is lost. Set it
    // afterwards, or in OnReplayed if the start of the chat needs it.
    std::function<bool(const MessageMetadata&)> OfferDate;
    Action AcceptReset;
    std::vector<std::string> Diary;

    // Every change of the menu withdraws the kiss offer, but only None removes the answers.
    void SetActiveBottomMenuType(ChatBottomMenuType type, ChatState) override {
        IsKissOffered = false;
        if (type == ChatBottomMenuType::None) Answers.clear();
    }
    void SetupOptionButtons(const std::vector<InkChoiceVO>& options, const std::set<std::string>&) override {
        Answers = options;
        TagsOfLine.reset();
    }
    void SetUpSingleOptionChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) override {
        Answers = {choice};
        TagsOfLine = metadata;
    }
    void SetGoldenTicketPurchased() override { Diary.emplace_back("golden"); }
    void JumpToEnd() override {}
    void AddCharEmoji(int index, const CharEmojiData& emoji) override { Note(emoji.emojiName, index); }
    void LoadCharEmoji(int index, const std::string& name) override { Note("old " + name, index); }
    void AddPlayerEmoji(int index, const std::string&, const std::string&) override { Note("offer", index); }
    void RemoveEmoji(int index) override { Note("withdrawn", index); }
    // Both actions are dropped, because Kiss continues the story directly instead of pressing a
    // button.
    void ShowSessionTransitionWidget(Action, Action, std::function<Date()>) override { IsKissOffered = true; }
    bool IsNextSessionPaid() const override { return IsSessionSold; }
    // The handler is tested first because calling an empty std::function throws. Without one, no
    // cutscene is offered.
    bool TryOfferCutscene(const MessageMetadata& metadata) override { return OfferDate && OfferDate(metadata); }
    void BlockInputForSeconds(float) override {}
    void StartTrackTimePerMinute() override {}
    void StopTrackTimePerMinute() override {}
    void ShowOfflinePopup() override { Diary.emplace_back("offline"); }
    void ShowChapterResetPopup(Action onAccepted) override { AcceptReset = std::move(onAccepted); }
    void ShowStoryCompletion() override { Diary.emplace_back("completed"); }
    void ShowErrorAndClose() override { Diary.emplace_back("error"); }
    void OnStoryRestarted() override { Diary.emplace_back("restarted"); }

private:
    // A reaction reads like "offer on 3", where the number is the index of the message.
    void Note(const std::string& what, int index) { Diary.push_back(fmt::format("{} on {}", what, index)); }
};

/// A game with chats, without a window or a studio, and with a manual clock. All its characters have one story.
class ChatWorld : public IChatResourceLoader, IBundlesManager, IServerTime {
public:
    struct Chapter {
        std::string Compiled;
        StoryChapterManifest Manifest;
    };

    // The local services come first, and then the analytics service is replaced by the one that
    // listens. Time stands still at noon from here on, until Step moves it.
    ChatWorld() {
        TaskScope::SetCurrent(&_scene);
        Services::UseLocal(_folder.Path(), "1.4.2");
        Services::RemoteConfig().SetDefaults(PlainValues()).Forget();
        Services::Use<AnalyticsService>(Heard);
        Clock::Hold(Date::Of(2026, 2, 14, 12, 0, 0, 0, DateKind::Local));
        Resources::AddFolder(SOURCE_DIR "/assets");
        AppPlayerPrefs::DeleteAll();
        AppPlayerPrefs::SetString("localization.txt", "EN");
        Tirvo::logMessageReceived.Add(&Ears,
                                      [this](const std::string& text, const std::string&) { Errors += text + "\n"; });
    }
    // The game has to end while the task scope, the resources and the held clock are still in
    // place. The current scope is then cleared because it points to a member that is about to be
    // destroyed.
    ~ChatWorld() override {
        Kill();
        TaskScope::SetCurrent(nullptr);
        Resources::Clear();
        Clock::Release();
    }

    /// Publishes a chapter, or another version of it.
    void Write(std::size_t number, const std::string& source, bool isLast = false, Version version = Version::Default) {
        // The three variables are declared here, so a source must not declare them again. Lines in
        // the compiler's messages are shifted by three for the same reason.
        const CompiledStory story = CompileStory(
            "VAR player_name = \"you\"\nVAR character_name = \"\"\nVAR character_name_short = \"\"\n" + source, "test");
        if (!story.Mistakes.empty()) throw Error("the chapter has mistakes:\n" + source);
        // Numbers begin with 1. Writing chapter 3 first makes room for three and leaves the first
        // two empty; rewriting an earlier chapter keeps the later ones.
        Chapters.resize(std::max(Chapters.size(), number));
        Chapters[number - 1] = {story.Root.dump(), {.version = version, .isLastChapter = isLast}};
    }

    /// Starts the game again. Changes that weren't saved are lost.
    void StartGame() {
        // The old game must be gone before a new one takes its place, as the managers are reached
        // through static accessors of Game.
        Kill();
        // The managers are built in the order of their dependencies: each one that takes another
        // in its constructor comes after it, and the chats come last because they rely on the
        // player, the balance and the storage.
        Game& game = _game.emplace();
        game.HandOut<Game>(game);
        game.HandOut<IBundlesManager>(*this);
        auto& analytics = game.Build<AnalyticsController>();
        game.Build<LocalizationManager>(analytics);
        game.Build<ServiceInitializeAnnouncer>();
        auto& time = game.Build<TimeManager>(static_cast<IServerTime&>(*this), nullptr, game.OnSlowUpdate);
        time.InitOnLoad().Forget();
        // The folder belongs to the world and not to the game, which is how a restarted game finds
        // what the previous one saved.
        auto& storage = game.Build<Storage>(_folder.Path() / "save");
        game.Build<Player>(storage, analytics, time).SetName("Ann");
        auto& balance = game.Build<GameBalance>();
        // The defaults are collected before the remote values are applied, and the characters are
        // set up only after both.
        balance.CollectDefaults();
        balance.Initialize(game.Build<RemoteConfigController>(balance));
        balance.InitializeCharacters();
        game.Build<CountersManager>();
        game.Build<ScreenManager>();
        game.Build<BoosterManager>(BoosterSettings(), time);
        game.Build<ReminderManager>();
        game.Build<CutsceneManager>(storage);
        game.Build<ChatsManager>().InitOnStart(storage);
    }
    void SaveAndRestart() {
        // Closing comes before saving so that whatever the conversation writes on its way out is
        // saved too. StartGame alone drops the chat without telling it.
        Close();
        Game::Storage()->Save();
        StartGame();
    }

    Game& Managers() { return *_game; }
    static ChatsManager& Chats() { return *Game::ChatsManager(); }
    static CharacterInfo& Who(std::string_view id) { return *ChatsManager::GetInfoById(id); }
    static CharacterInfo& Mia() { return Who("mia"); }
    static ChatHistoryManager& History() { return ChatsHistoryManagersCache::GetChatHistoryManagerForCharacter("mia"); }
    static ChatState State() { return Chats().GetCharacterState("mia"); }
    static Date Now() { return Game::TimeManager()->Now(); }

    /// Opens Mia's chat, after a match if necessary.
    void Open() {
        // The old conversation refers to Screen, so it has to go before Screen is replaced.
        Close();
        // After a restart the chat may already be in the save, and then its stored state is kept.
        if (!Chats().HasCharacterState("mia")) Chats().AddNewChat(Mia(), ChatState::Online);
        Screen = PaperScreen();
        // The new screen has forgotten the flag, so the world's copy is put back before the
        // conversation can ask for it.
        Screen.IsSessionSold = IsSessionSold;
        Chat = MakeOwn<ChatConversation>(Mia(), *this, Screen, Screen, Screen);
        // If the history can't be loaded, the conversation stays in Chat but isn't started, so a
        // test can look at what the screen recorded.
        if (!Chat->TryLoadChatHistory()) return;
        if (OnReplayed) OnReplayed();
        Chat->Start();
    }
    void Close() {
        if (Chat) Chat->OnCloseScreen();
        Chat = {};
    }
    /// One frame that takes this long.
    static void Step(double seconds) {
        // The clock moves first, so that routines, tasks and the chats' update all see the same
        // new time within the frame.
        Clock::Step(seconds);
        Routines::Run(false);
        Tasks::Run();
        Chats().SlowUpdate();
    }
    /// Runs until the character has sent all lines, but for no more than a few minutes.
    void Listen() {
        // The first four frames, 6 seconds in all, run without asking for a pause, since the
        // runner may not have begun yet. The limit is 200 frames of 1.5 seconds, or 5 minutes, so
        // a story that never pauses can't hang the test.
        for (int frames = 0; frames < 200 && (frames < 4 || !Chat->Runner().IsPause()); ++frames)
            Step(1.5);
    }
    void Choose(std::size_t place) {
        // The list is emptied before the answer is accepted, as accepting it may already fill in
        // the next menu. Places count from 0, and one that isn't offered throws std::out_of_range.
        const InkChoiceVO answer = std::exchange(Screen.Answers, {}).at(place);
        if (Screen.TagsOfLine) return Chat->Runner().AcceptChoice(answer, *Screen.TagsOfLine);
        Chat->Runner().AcceptChoice(answer);
    }
    /// Listens before and after each answer.
    void Play(std::initializer_list<std::size_t> places = {}) {
        Listen();
        for (const std::size_t place : places) {
            Choose(place);
            Listen();
        }
    }
    void Kiss() { Chat->ContinueStory(SessionTransitionType::BlowKissPurchased); }

    /// The player's messages begin with "> " and end with the reaction to them.
    static std::string TextOf(const ChatMessage& message) {
        // Indexed by the number of the message type, so the order must follow the enum and a new
        // type needs its own entry. The two kinds that carry text return before the table is read.
        static constexpr const char* names[] = {"?", "", "photo", "voice", "", "back", "absent", "kiss", "age", "paid"};
        if (message.Type == ChatMessageType::NpcMessage) return message.Text;
        if (message.Type != ChatMessageType::UserChoice)
            return fmt::format("({})", names[static_cast<int>(message.Type)]);
        const auto emoji = message.Metadata.TryGetArgumentForTag(MessageMetadata::CHAR_EMOJI);
        return "> " + message.Text + (emoji ? " +" + *emoji : "");
    }
    static std::vector<std::string> Said() {
        std::vector<std::string> texts;
        for (const ChatMessage& message : History().ChatHistory())
            texts.push_back(TextOf(message));
        return texts;
    }

    // Chapter 1 is at index 0. The text is read whenever a story is loaded, so a rewritten chapter
    // can reach a running game.
    std::vector<Chapter> Chapters;
    /// The characters of each story. Mia's story has the chapters.
    std::vector<std::vector<std::string>> Stories{{"mia"}};
    bool IsSessionSold = false;
    // Makes each story report that it is outdated, whatever its character or chapter.
    bool AreNewWordsLate = false;
    // Runs between the replay of the history and the start of the chat, when the screen shows only
    // old messages.
    std::function<void()> OnReplayed;

    PaperScreen Screen;
    Own<ChatConversation> Chat;
    Referable Ears;
    std::string Errors;
    // Shared with the services and kept over restarts, so it hears every game of this world.
    const std::shared_ptr<AnalyticsEar> Heard = std::make_shared<AnalyticsEar>();

private:
    // Ends the managers in the derived destructor, while the Game part is still whole, so
    // resetting the optional is enough to shut a game down.
    struct GameOfManagers : Game {
        ~GameOfManagers() override { OnDestroy(); }
    };

    // Work on other threads is finished first, then whatever may still use the managers is
    // stopped, and the game goes last. It also runs before the first start, when there is no chat
    // or game to end.
    void Kill() {
        Tasks::FinishOnWorkers();
        Chat = {};
        Routines::StopAll();
        _scene.End();
        _game.reset();
    }

    std::string LoadStoryAsset(const CharacterInfo&, int number) const override {
        // A chapter that doesn't exist throws instead of returning an empty story. The character
        // is ignored, which gives everyone the same text.
        return Chapters.at(number - 1).Compiled;
    }
    StoryChapterManifest LoadManifest(const CharacterInfo&, int number) const override {
        return Chapters.at(number - 1).Manifest;
    }
    bool IsStoryOutdated(const CharacterInfo&, int) const override { return AreNewWordsLate; }
    // Server time follows the held clock, so it doesn't drift from the time of the device during a
    // test.
    Task<std::int64_t> GetServerTime() override { co_return Clock::UtcNow().ToUnixMilliseconds(); }

    // Any id gets the same bundle, built anew from the current Stories and Chapters. Characters
    // and chapter counts are therefore those of the moment of loading, and later additions need
    // another load.
    BundleRef TryGetLoadedBundle(const std::string& id) const override {
        CharactersManifest people;
        for (const auto& tellers : Stories) {
            // The first teller names the story: {"mia"} becomes "mia's". Every story has the same
            // number of chapters.
            people.storiesManifest.charactersForStoriesId.push_back(
                {tellers.front() + "'s", static_cast<std::uint32_t>(Chapters.size()), "any", tellers});
            for (const std::string& teller : tellers)
                people.characters.push_back({teller});
        }
        const std::string bytes =
            BundleWriter(id).AddText("characters_en", WriteJson(people)).AddText("characters_priority", "{}").Write();
        return Bundle::Open({bytes.begin(), bytes.end()});
    }
    Task<BundleRef> LoadFromDiskAsync(std::string id) override { co_return TryGetLoadedBundle(id); }
    Task<std::vector<BundleRef>> Load(std::vector<std::string> ids, bool) override {
        // One bundle comes back however many ids are asked for, and the list must not be empty.
        co_return std::vector{TryGetLoadedBundle(ids.front())};
    }
    Task<BundleRef> LoadAndReturnBundleOrNull(std::string id, bool) override { return LoadFromDiskAsync(id); }
    bool IsOutdated(const std::string&) const override { return false; }
    void Distrust(const std::string&) override {}
    void SetCheck(std::string, BundleCheck) override {}
    void UnloadAll() override {}

    TaskScope _scene;
    TempFolder _folder;
    // Declared last so that it is destroyed before the folder and the task scope.
    std::optional<GameOfManagers> _game;
};
