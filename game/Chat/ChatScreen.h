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

/// The screen on which the player chats with one character. `ChatConversation` runs the story; the screen connects it
/// to the head, the messages and the bottom menu, and opens its popups.
///
///     // Other screens open a chat together with its content:
///     LoadAndOpenChat(&character, {.Source = "OpenChatButton"}).Forget();
class ChatScreen : public StoryScreen, private IChatScreen {
    COMPONENT(ChatScreen, StoryScreen, _head, _topUi, _quitButton, _galleryButton, _characterButton, _newContentBadge,
              _charProgressController, _scrollController, _scrollToEndController, _chatObjectsManager, _bottomMenu,
              _buttonsContainer, _timeTracker, _popupHelper, _inputBlocker, _commonRaycastBlocker, _raycastBlocker,
              _themeSelector, _unpaidContentController, _progressEffect, _rootCanvasGroup, _isDebugMode)

public:
    static constexpr const char* LogChannel = "ChatScreen";

    ChatScreen();
    ~ChatScreen() override;

    /// Opens a chat. In theme-select mode the messages are shown, but the story doesn't run. Null when the screen is
    /// queued.
    static ChatScreen* Open(::CharacterInfo& info, std::vector<BundleRef> bundlesList, bool selectThemeMode = false);

    void SetSelectThemeMode(bool isOn);
    /// Leaves the theme-select mode and opens the character's profile.
    void OnThemeSelectorClosed();
    void OpenCharacterProfile();
    /// Closes the chat, and shows the list of chats if the player came from there.
    void Quit();
    void CloseScreen() override;
    void OnScreenFocusEnter() override;

    /// Null before the first frame.
    ChatConversation* Conversation() const { return _conversation.Get(); }
    ChatBottomMenu& BottomMenu() const;
    ChatScrollController& ScrollController() const;

    int CurrentChapterNumber() const override;
    int CurrentSessionNumber() const override;
    AnalyticsController::Parameters GetAdditionalAnalyticParameters(std::string_view eventName) const override;
    void AcceptChoice(const InkChoiceVO& choice) override;
    void AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) override;
    /// The story goes on while another screen covers the chat.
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

    // `IChatScreen`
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
    Ref<Object> _commonRaycastBlocker;  ///< blocks touches while a photo is unblurred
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
    float _messagesTop = 0;  ///< the value of the template, below the head
    bool _isSelectThemeMode = false;
    bool _openedInSelectThemeMode = false;
};
