#pragma once

#include "engine/Scene/Routine.h"
#include "game/Chat/IChatBottomMenu.h"
#include "game/Chat/IChatScreen.h"
#include "game/Chat/IChatScroll.h"
#include "game/Chat/IChatStoryController.h"
#include "game/Chat/InkSave/ChatHistoryLoader.h"
#include "game/Chat/InkSave/ChatHistoryManager.h"

class CharacterProgressHelper;
class ChatRunner;
class ChatSaveManager;
class MessageTagProcessor;

/// An open chat without its screen: it replays the history, runs the story, and moves it from session to session and
/// from chapter to chapter. The screen owns it.
///
///     _conversation = MakeOwn<ChatConversation>(character, *_resources, *this, *_bottomMenu, *_scroll);
///     if (!_conversation->TryLoadChatHistory()) return;
///     …  // the views show `History()` and listen to it
///     _conversation->Start();
class ChatConversation : public Referable, public IChatStoryController, public IChatStateController {
public:
    static constexpr const char* LogChannel = "ChatScreen";

    /// Adds the character's photos and voice messages to the chat's record. In debug mode nothing is saved.
    ChatConversation(CharacterInfo& character, const IChatResourceLoader& resources, IChatScreen& screen,
                     IChatBottomMenu& bottomMenu, IChatScroll& scroll, bool isDebugMode = false);
    ~ChatConversation() override;

    /// False when the story can't be played. The screen has shown an error and closed then.
    bool TryLoadChatHistory();
    /// Call this when the views listen to the history. The story doesn't run while a theme is chosen.
    void Start(bool isSelectThemeMode = false);

    // Valid once the history is loaded.
    ChatHistoryManager& History() const { return *_history; }
    ChatHistoryLoader& HistoryLoader() const { return *_loader; }
    ChatRunner& Runner() const { return *_runner; }
    MessageTagProcessor& TagProcessor() const { return *_tagProcessor; }
    CharacterProgressHelper& ProgressHelper() const { return *_progressHelper; }
    ChatSaveManager& SaveManager() const { return *_saveManager; }

    /// Begins the next session after a wait or a payment, and saves at once. Does nothing unless the chat is inactive.
    void ContinueStory(SessionTransitionType transitionType, const IChatScreen::Action& callback = {});
    /// Saves the state of the story. Called when the screen closes, and before a date.
    void OnCloseScreen();
    /// Stops the story and its routines at once, also within the frame in which the screen is destroyed.
    void Stop();

    /// For a date, which continues the same story.
    std::shared_ptr<::Story> LendStory() const { return _chapter.CurrentStory; }

    ::Story& Story() const override;
    int CurrentSessionNumber() const override { return _sessionNumber; }
    int CurrentChapterNumber() const override { return _chapter.CurrentChapterNumber; }
    const ::StoryChapterManifest& StoryChapterManifest() const override { return _chapter.Manifest; }
    bool IsStoryCompletelyLoaded() const override { return _isStoryCompletelyLoaded; }
    void SetStoryCompletelyLoaded(bool isLoaded) override { _isStoryCompletelyLoaded = isLoaded; }
    void SetCurrentSessionNumber(int sessionId) override;
    bool TryLoadNextStoryChapter() override;

    ChatState GetChatState() const override { return _chatState; }
    void SetChatState(ChatState state) override { _chatState = state; }
    void StartCharIsOnlineCheck() override;
    void ProcessStoryCompletion() override;

private:
    void BuildParts();
    void LoadChatHistory();
    void ReportFailedLoad();
    void ReadMissedLine();
    void ReportOpening() const;
    void InitAfterStoryResetCheck();
    void CheckIfStateRefreshRequired();
    void ShowGoldenTicket(const std::string& characterId);
    void GoOnline();
    Routine WaitUntilOnline();
    void OnMessageAdded(const ChatMessage& message, ChatMessageSource source);
    void OnBeforeStoryReset(const std::string& characterId);
    void ResetStory(const std::string& characterId);

    CharacterInfo& _character;
    const IChatResourceLoader& _resources;
    IChatScreen& _screen;
    IChatBottomMenu& _bottomMenu;
    IChatScroll& _scroll;
    bool _isDebugMode;

    Ref<ChatHistoryManager> _history;
    std::unique_ptr<ChatHistoryLoader> _loader;
    Own<ChatSaveManager> _saveManager;
    Own<CharacterProgressHelper> _progressHelper;
    Own<MessageTagProcessor> _tagProcessor;
    Own<ChatRunner> _runner;

    ChatHistoryLoaderResult _chapter;
    int _sessionNumber = 0;
    ChatState _chatState = ChatState::Online;
    bool _isStoryCompletelyLoaded = false;
    bool _isBeingRead = false;  ///< false while a theme is chosen
    RoutineRef _onlineCheck;
};
