#pragma once

#include "engine/Assets/Bundle.h"
#include "engine/Ui/Button.h"
#include "game/Chat/AudioMessagesManager.h"
#include "game/Chat/IChatScreen.h"
#include "game/Chat/PhotoManager.h"
#include "game/Chat/StoryScreen.h"

class BlowKissProgressBarController;
class CharacterNewContentBadgeView;
class CharacterProgressChatView;
class ChatBottomMenu;
class ChatConversation;
class ChatHead;
class ChatInputBlocker;
class ChatObjectsManager;
class ChatPopupHelper;
class ChatProgressEffect;
class ChatResourceLoader;
class ChatScrollController;
class ChatSessionTransitionController;
class ChatThemeLocalManager;
class ChatThemeSelector;
class ChatTimeTracker;
class CutsceneHandler;
class ChatUnpaidContentController;
class ScrollToEndController;

/// The page on which the player writes with one person. The conversation runs by itself; this joins it to the head,
/// the messages and the foot, and opens the popups that it asks for.
///
///     if (auto content = co_await Game::ChatContentLoader()->LoadContent(character, 1, token))
///         ChatScreen::Open(character, content->Bundles);
class ChatScreen : public StoryScreen, private IChatScreen {
    COMPONENT(ChatScreen, StoryScreen, _head, _topUi, _quitButton, _galleryButton, _characterButton, _newContentBadge,
              _charProgressController, _scrollController, _scrollToEndController, _chatObjectsManager, _bottomMenu,
              _buttonsContainer, _timeTracker, _popupHelper, _inputBlocker, _commonRaycastBlocker, _raycastBlocker,
              _themeSelector, _unpaidContentController, _progressEffect, _rootCanvasGroup, _isDebugMode)

public:
    static constexpr const char* LogChannel = "ChatScreen";

    ChatScreen();
    ~ChatScreen() override;

    /// The only way into a chat. One that is opened to choose a theme shows the messages, and its story stands still.
    /// Null when the screen must wait.
    static ChatScreen* Open(::CharacterInfo& info, std::vector<BundleRef> bundlesList, bool selectThemeMode = false);

    void SetSelectThemeMode(bool isOn);
    /// The choice of a theme is over: on to her page.
    void OnThemeSelectorClosed();
    void OpenCharacterProfile();
    /// Back to the list of chats, when that is where the player came from.
    void Quit();
    void CloseScreen() override;
    void OnScreenFocusEnter() override;

    /// There from the first frame on; null when the story couldn't be loaded.
    ChatConversation* Conversation() const { return _conversation.Get(); }
    ChatBottomMenu& BottomMenu() const;
    ChatScrollController& ScrollController() const;

    int CurrentChapterNumber() const override;
    int CurrentSessionNumber() const override;
    AnalyticsController::Parameters GetAdditionalAnalyticParameters(std::string_view eventName) const override;
    void AcceptChoice(const InkChoiceVO& choice) override;
    void AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) override;
    /// She goes on writing while the player looks at something else.
    bool DeactivateOnSleep() const override { return false; }

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnDestroy() override;

private:
    void Init();
    void InitHead();
    void InitMessages();
    void InitFoot();
    void InitDates();
    void FollowTheme();
    void FitMessages();
    Routine ShowOnceThemeIsChosen(Action show);
    Routine OfferCompletionReward();
    void ClaimCompletionReward();

    // What the conversation asks for.
    void ShowSessionTransitionWidget(Action callback, Action beforeApplyBlowKiss,
                                     std::function<Date()> blowKissNextTimeOnline) override;
    bool IsNextSessionPaid() const override;
    bool TryOfferCutscene(const MessageMetadata& metadata) override;
    void BlockInputForSeconds(float seconds) override;
    void StartTrackTimePerMinute() override;
    void StopTrackTimePerMinute() override;
    void ShowOfflinePopup() override;
    void ShowChapterResetPopup(Action onAccepted) override;
    void ShowStoryCompletion() override;
    void ShowErrorAndClose() override;
    void OnStoryRestarted() override;

    Ref<ChatHead> _head;
    Ref<Object> _topUi;
    Ref<Button> _quitButton;
    Ref<Button> _galleryButton;
    Ref<Button> _characterButton;
    Ref<CharacterNewContentBadgeView> _newContentBadge;
    Ref<CharacterProgressChatView> _charProgressController;
    Ref<ChatScrollController> _scrollController;
    Ref<ScrollToEndController> _scrollToEndController;
    Ref<ChatUnpaidContentController> _unpaidContentController;
    Ref<ChatProgressEffect> _progressEffect;
    Ref<CanvasGroup> _rootCanvasGroup;  ///< all but the background
    Ref<ChatObjectsManager> _chatObjectsManager;
    Ref<ChatBottomMenu> _bottomMenu;
    Ref<CanvasGroup> _buttonsContainer;
    Ref<ChatTimeTracker> _timeTracker;
    Ref<ChatPopupHelper> _popupHelper;
    Ref<ChatInputBlocker> _inputBlocker;
    Ref<Object> _commonRaycastBlocker;  ///< while a photo turns sharp
    Ref<Object> _raycastBlocker;        ///< while a theme is chosen
    Ref<ChatThemeSelector> _themeSelector;
    bool _isDebugMode = false;  ///< nothing is saved

    std::string _characterId;
    Ref<ChatThemeLocalManager> _localThemeManager;
    std::unique_ptr<ChatResourceLoader> _chatResourceLoader;
    PhotoManager _photoManager;
    AudioMessagesManager _audioMessagesManager;
    RoutineRef _completion;
    Own<ChatConversation> _conversation;
    Own<CutsceneHandler> _cutsceneHandler;
    Own<ChatSessionTransitionController> _sessionTransitionController;
    Own<BlowKissProgressBarController> _blowAKissProgressBarController;
    float _messagesTop = 0;  ///< as the template has it, below the head
    bool _isSelectThemeMode = false;
    bool _openedInSelectThemeMode = false;
};
