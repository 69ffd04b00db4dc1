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

/// An open chat without its screen: it rebuilds what was said, lets the story go on, and leads it from session to
/// session and from chapter to chapter. The screen owns it, and lets go of it when it is destroyed.
///
///     _conversation = MakeOwn<ChatConversation>(character, *_resources, *this, *_bottomMenu, *_scroll);
///     if (!_conversation->TryLoadChatHistory()) return;
///     …  // the views show `History()` and listen to it
///     _conversation->Start();
class ChatConversation : public Referable, public IChatStoryController, public IChatStateController {
public:
    static constexpr const char* LogChannel = "ChatScreen";

    /// Her photos and voice messages are in the chat's record from now on. In debug mode the save manager is idle.
    ChatConversation(CharacterInfo& character, const IChatResourceLoader& resources, IChatScreen& screen,
                     IChatBottomMenu& bottomMenu, IChatScroll& scroll, bool isDebugMode = false);
    ~ChatConversation() override;

    /// False when the story can't be played; the screen has been told to show that and to close.
    bool TryLoadChatHistory();
    /// Once the views listen to the history. Behind the choice of a theme, the story stays where it is.
    void Start(bool isSelectThemeMode = false);

    // These are there once the history is loaded.
    ChatHistoryManager& History() const { return *_history; }
    ChatHistoryLoader& HistoryLoader() const { return *_loader; }
    ChatRunner& Runner() const { return *_runner; }
    MessageTagProcessor& TagProcessor() const { return *_tagProcessor; }
    CharacterProgressHelper& ProgressHelper() const { return *_progressHelper; }
    ChatSaveManager& SaveManager() const { return *_saveManager; }

    /// The wait is over, or has been paid for; that is saved at once. Nothing happens while she is online already.
    void ContinueStory(SessionTransitionType transitionType, const IChatScreen::Action& callback = {});
    /// When the screen closes, and before a date: saves where the story stands.
    void OnCloseScreen();
    /// Nothing more happens in it, also in the frame in which its screen is destroyed.
    void Stop();

    /// For a date, which plays on in it.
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
    bool _isBeingRead = false;  ///< not behind the choice of a theme
    RoutineRef _onlineCheck;
};
