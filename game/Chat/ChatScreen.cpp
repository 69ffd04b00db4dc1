/*
 * Puts together the chat with one character and ties its parts to each other by events. Open
 * stores the character before the screen starts; OnStart then runs Init, which creates the
 * conversation, loads its history, sets up the views and controllers, and starts the story last.
 * Choices, popups and cutscenes that reach the screen are forwarded to the part in charge. Theme
 * mode hides the controls, and holds back the transition widget and the completion reward until a
 * theme is chosen. CloseScreen stops the story, and OnDestroy frees the conversation after the
 * controllers that use it.
 */
#include "game/Chat/ChatScreen.h"

#include "engine/Ui/Fade.h"
#include "game/Ads/TicketsForAdManager.h"
#include "game/Analytics/AnalyticsForChatScreen.h"
#include "game/AssetBundles/BundlesHandler.h"
#include "game/Chat/BlowAKissProgress/BlowKissProgressBarController.h"
#include "game/Chat/CharacterNewContentBadgeView.h"
#include "game/Chat/ChatBottomControls/ChatBottomMenu.h"
#include "game/Chat/ChatBottomControls/OptionButtonsController.h"
#include "game/Chat/ChatComponents/CharacterProgressHelper.h"
#include "game/Chat/ChatComponents/ChatHead.h"
#include "game/Chat/ChatComponents/ChatInputBlocker.h"
#include "game/Chat/ChatComponents/ChatObjectsManager.h"
#include "game/Chat/ChatComponents/ChatPopupHelper.h"
#include "game/Chat/ChatComponents/ChatProgressEffect.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatComponents/ChatTimeTracker.h"
#include "game/Chat/ChatComponents/ChatUnpaidContentController.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/ChatScroll/ChatScrollController.h"
#include "game/Chat/ChatScroll/ScrollToEndController.h"
#include "game/Chat/ChatSessionTransition/ChatSessionTransitionController.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/Chat/InkSave/ChatResourceLoader.h"
#include "game/Cheats/ChatDebugScroll.h"
#include "game/Cutscene/CutsceneHandler.h"
#include "game/Game.h"
#include "game/Helpers/AssetAsyncLoad/AudioAsyncLoader.h"
#include "game/Helpers/AssetAsyncLoad/PhotoAsyncLoader.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ChatThemes/ChatThemeManager.h"
#include "game/Managers/ScreenManager/ScreenIds.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/Chat/ChatStoryCompletedScreen.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/People/ProfileScreen.h"
#include "game/UIElements/CharacterProgress/CharacterProgressChatView.h"
#include "game/UIElements/ChatTheme/ChatThemeApplier.h"
#include "game/UIElements/ChatTheme/ChatThemeSelector.h"

REGISTER_COMPONENT(ChatScreen)

static constexpr double FadeOutSeconds = 1;
static constexpr double FadeBackSeconds = 0.3;

static void SilenceVoice() {
    Game::AudioManager()->GetAudioMessagesSourcePlayer().StopAndClear();
}

ChatScreen::ChatScreen() = default;
ChatScreen::~ChatScreen() = default;

// Opens the chat with a character, after closing an earlier chat with the same one. Returns null
// when the screen manager creates no screen. `info` is kept as a pointer, so it must outlive the
// screen. The fields are filled here because OnStart closes a screen that has no character.
ChatScreen* ChatScreen::Open(::CharacterInfo& info, std::vector<BundleRef> bundlesList, bool selectThemeMode) {
    // Two screens of one chat would run its story twice, and the replay of the new one would clear the messages of the
    // old one.
    const auto isHers = [&info](const ChatScreen& chat) { return chat._characterId == info.Id; };
    if (ChatScreen* earlier = Game::ScreenManager()->TryFindScreen<ChatScreen>(isHers)) earlier->CloseScreen();
    auto* screen = Game::ScreenManager()->CreateScreen<ChatScreen>();
    if (!screen) return nullptr;
    screen->_characterInfo = &info;
    screen->_characterId = info.Id;
    screen->GetObject().GetOrAdd<BundlesHandler>().FillBundlesList(bundlesList);
    // Comes before SetSelectThemeMode, which uses the manager. OnDestroy gives it back with
    // Release, by `_characterId`.
    screen->_localThemeManager = &Game::ChatThemeManager()->Acquire(info.Id);
    screen->_openedInSelectThemeMode = selectThemeMode;
    screen->SetSelectThemeMode(selectThemeMode);
    if (!selectThemeMode) Game::ChatsManager()->SetLastOpenedDate(info, Game::TimeManager()->UtcNow());
    if (Game::ChatsManager()->GetCharacterState(info) == ChatState::Offline)
        ChatPopupHelper::ProposeEnglishIfStoryGoesOnThere(info);
    return screen;
}

void ChatScreen::OnCreate() {
    Super::OnCreate();
    // Theme mode moves the upper edge to 0, so FitMessages needs the template's value to restore
    // it.
    _messagesTop = _scrollController->Place().OffsetMax().Y;
    _themeSelector->OnCloseEvent.Add(this, &ChatScreen::OnThemeSelectorClosed);
    _quitButton->OnClick.Add(this, &ChatScreen::Quit);
    _galleryButton->OnClick.Add(this, &ChatScreen::OpenCharacterProfile);
    _characterButton->OnClick.Add(this, &ChatScreen::OpenCharacterProfile);
}

// A screen without a character goes through Super::CloseScreen, which leaves out the steps for a
// chat that never ran, and the ticket offer.
void ChatScreen::OnStart() {
    // A screen that was queued opens without a character.
    if (!_characterInfo) return Super::CloseScreen();
    Super::OnStart();
    Init();
}

// The order matters. The conversation needs the resource loader, and the later steps use the
// conversation's history, runner and progress helper. If the history cannot be loaded, Init ends
// there: the cutscene handler, the transition controller and the kiss bar stay empty, and the
// story does not start.
void ChatScreen::Init() {
    _timeTracker->Init();
    _chatResourceLoader = std::make_unique<ChatResourceLoader>(*Get<BundlesHandler>());
    IChatScreen& screen = *this;
    _conversation = MakeOwn<ChatConversation>(*_characterInfo, *_chatResourceLoader, screen, *_bottomMenu,
                                              *_scrollController, _isDebugMode);
    _bottomMenu->Init(*this);
    if (!_conversation->TryLoadChatHistory()) return;

    _sourceInfo = PurchaseSourceInfo("chat");
    _sourceInfo.CopyCharacterInfo(*_characterInfo);
    FollowTheme();
    InitHead();
    InitMessages();
    InitFoot();
    InitDates();
    // Started last, so that the listeners are in place when the story begins to run.
    _conversation->Start(_isSelectThemeMode);
}

void ChatScreen::FollowTheme() {
    // Covers the appliers already below the screen; pooled messages get theirs through
    // ChatPooledView::Init.
    for (ChatThemeApplier* applier : GetObject().FindAllBelow<ChatThemeApplier>())
        applier->Init(*_localThemeManager);
    _themeSelector->Initialize(*this, *_localThemeManager);
    Game::BenefitsManager()->OnBenefitsEnded.Add(this, [this](SubscriptionBenefits ended) {
        if (ended != SubscriptionBenefits::DailyCalendar) _localThemeManager->SetSavedTheme(_characterId);
    });
}

void ChatScreen::InitHead() {
    const SpriteRef art = Get<BundlesHandler>()->TryLoadSprite("chat_preview_image");
    _head->Init(*_characterInfo, art, *_conversation);
    _popupHelper->Init(*_characterInfo, art);
    _newContentBadge->Init(*_characterInfo, ChatDataType::Any);
    _charProgressController->Init(*_characterInfo);
    _progressEffect->Init(*_characterInfo);
    // Keeps the level in the purchase source current: once now, and again after each progress
    // update. The progress view must be initialised before this, as its value is read at once.
    const auto noteLevel = [this] { _sourceInfo.CharLevel = _charProgressController->ProgressValue(); };
    noteLevel();
    _conversation->ProgressHelper().OnUpdateProgress.Add(this, noteLevel);
}

void ChatScreen::InitMessages() {
    // The managers are initialised before their addresses go to the message views. ChatPhoto keeps
    // a bare pointer to its manager, so these members have to outlive the views.
    _photoManager.Init(*_characterInfo);
    Game::ChatsManager()->OnDataStateUpdated.Add(this, [this](ChatDataType) { _photoManager.Refresh(); });
    _audioMessagesManager.Init(*_characterInfo);
    const auto voices = Game::AudioAsyncLoaderCache()->Get(*_characterInfo);
    _chatObjectsManager->Init({.Container = &_scrollController->ChatContainer(),
                               .Screen = this,
                               .History = &_conversation->History(),
                               .Theme = _localThemeManager,
                               .Photos = Game::PhotoAsyncLoaderCache()->Get(*_characterInfo),
                               .Voices = voices,
                               .PhotoPrices = &_photoManager,
                               .VoicePrices = &_audioMessagesManager});
    CharacterProgressHelper* progress = &_conversation->ProgressHelper();
    _chatObjectsManager->OnEmojiAccepted.Add(progress, &CharacterProgressHelper::UpdateProgressOnEmojiAccepted);
    _chatObjectsManager->OnAudioMessagePurchased.Add(progress,
                                                     &CharacterProgressHelper::UpdateProgressOnAudioMessagePurchase);
    _chatObjectsManager->OnPhotoUnblured.Add(progress, [this, progress](float) {
        // Taps are blocked from the purchase of a photo until its animation ends, so nothing else
        // is opened in between.
        _commonRaycastBlocker->SetActive(true);
        progress->UpdateProgressForOpenPhoto();
    });
    // ChatPhoto reports the end also when its view is released midway; without that the blocker
    // could stay on.
    _chatObjectsManager->OnPhotoUblurAnimationCompleted.Add(this, [this] { _commonRaycastBlocker->SetActive(false); });

    _scrollController->Init(*_chatObjectsManager, _conversation->History(), _conversation->Runner());
    _scrollController->LoadLastMessages();
    _scrollToEndController->Init(*_scrollController);
    ChatDebugScroll::AddIfEnabled(*_scrollController);
    _unpaidContentController->Init(*_scrollController, *_characterInfo, _photoManager, _audioMessagesManager, *voices);
}

void ChatScreen::InitFoot() {
    // The lower edge of the messages follows the menu, so a growing menu does not cover them.
    _bottomMenu->OnHeightChanged.Add(this, [this](float) { FitMessages(); });
    _scrollController->OnScrollStateChanged.Add(
        this, [this](ChatScrollState state) { _bottomMenu->SetBlock(state == ChatScrollState::ScrollToIndex); });
    // Both controllers are given the conversation itself, so OnDestroy has to free them before it.
    _sessionTransitionController =
        MakeOwn<ChatSessionTransitionController>(*this, *_conversation, *_bottomMenu, *_popupHelper);
    _blowAKissProgressBarController =
        MakeOwn<BlowKissProgressBarController>(*_characterInfo, *_conversation, _bottomMenu->ProgressBar());
}

void ChatScreen::InitDates() {
    _cutsceneHandler = MakeOwn<CutsceneHandler>(*this, *_conversation, *_bottomMenu);
    // A cutscene puts the chat aside much like a closing screen: the conversation gets the same
    // OnCloseScreen call, and the voice stops. Stop is not called, unlike in CloseScreen.
    _cutsceneHandler->OnBeforeCutsceneStart.Add(_conversation.Get(), &ChatConversation::OnCloseScreen);
    _cutsceneHandler->OnBeforeCutsceneStart.Add(this, [] { SilenceVoice(); });
    _cutsceneHandler->OnCutsceneEnded.Add(&_conversation->ProgressHelper(),
                                          &CharacterProgressHelper::UpdateProgressOnCutsceneEnd);
}

void ChatScreen::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    // The handler is empty until InitDates has run, and stays so if the history could not be
    // loaded.
    if (_cutsceneHandler) _cutsceneHandler->UpdateCutsceneState();
}

// Switches between the chat and the choice of a theme. Open calls it before there is a
// conversation, and OnThemeSelectorClosed calls it to come back.
void ChatScreen::SetSelectThemeMode(bool isOn) {
    _isSelectThemeMode = isOn;
    _topUi->SetActive(!isOn);
    _raycastBlocker->SetActive(isOn);
    _themeSelector->GetObject().SetActive(isOn);
    _buttonsContainer->SetInteractable(!isOn);
    // Faded instead of deactivated, so that the routines in the bottom menu go on.
    _buttonsContainer->SetAlpha(isOn ? 0 : 1);
    _bottomMenu->GetObject().GetOrAdd<CanvasGroup>().SetAlpha(isOn ? 0 : 1);
    if (isOn) _localThemeManager->MarkThemeSelectorAsViewed();
    if (_conversation) FitMessages();
}

/// Places the messages between the head and the bottom menu, or above the theme selector while a theme is chosen.
void ChatScreen::FitMessages() {
    Placement& place = _scrollController->Place();
    // The head is hidden in theme mode, so the messages may reach up to 0. The other offsets are
    // kept.
    place.SetOffsets(place.OffsetMin(), {place.OffsetMax().X, _isSelectThemeMode ? 0 : _messagesTop});
    _scrollController->SetLowerEdge(_isSelectThemeMode ? _themeSelector->SheetHeight() : _bottomMenu->Place().Size().Y);
}

void ChatScreen::OnThemeSelectorClosed() {
    // The mode ends before the profile opens. A chat that was opened just for its theme closes
    // after that; another one stays open.
    SetSelectThemeMode(false);
    OpenCharacterProfile();
    if (_openedInSelectThemeMode) CloseScreen();
}

void ChatScreen::OpenCharacterProfile() {
    ProfileScreen::Show(*_characterInfo);
}

void ChatScreen::Quit() {
    CloseScreen();
    auto* hub = Game::ScreenManager()->FindScreen<MainScreen>();
    // Moves the hub to the chats if it has no tab yet or is there already. A player who came from
    // another tab finds that tab again.
    if (hub && (!hub->CurrentTab() || hub->CurrentState() == MainScreen::State::Chats)) hub->ToChats();
}

// Leaves the chat once; later calls do nothing. The conversation hears of the closing before it is
// stopped, and the character's content is unloaded for this chat's usage reference before the
// screen closes. The conversation itself lives on until OnDestroy.
void ChatScreen::CloseScreen() {
    if (HasLeft()) return;
    if (_conversation) _conversation->OnCloseScreen();
    if (_conversation) _conversation->Stop();
    SilenceVoice();
    if (_characterInfo) _characterInfo->Unload(ChatContentLoader::CharacterUsageReference);
    Super::CloseScreen();
    TicketsForAdManager::OfferOnExit(ScreenIds::ChatScreen);
}

void ChatScreen::OnDestroy() {
    // These three were built on the conversation and go before it, so none is left with a
    // reference to a freed one.
    _blowAKissProgressBarController = {};
    _sessionTransitionController = {};
    _cutsceneHandler = {};
    _conversation = {};
    if (_localThemeManager) Game::ChatThemeManager()->Release(_characterId);
    Super::OnDestroy();
}

ChatBottomMenu& ChatScreen::BottomMenu() const {
    return *_bottomMenu;
}

ChatScrollController& ChatScreen::ScrollController() const {
    return *_scrollController;
}

int ChatScreen::CurrentChapterNumber() const {
    // 0 stands for a screen without a conversation.
    return _conversation ? _conversation->CurrentChapterNumber() : 0;
}

int ChatScreen::CurrentSessionNumber() const {
    return _conversation ? _conversation->CurrentSessionNumber() : 0;
}

AnalyticsController::Parameters ChatScreen::GetAdditionalAnalyticParameters(std::string_view eventName) const {
    if (eventName != "option_enter" && eventName != "option_select")
        return AnalyticsForChatScreen::GetChatScreenParameters(CurrentChapterNumber());
    // The two option events also carry the progress value and the number of the current selection.
    // They read the runner, so a conversation must exist; for other events it need not.
    return AnalyticsForChatScreen::GetChatScreenParametersForOptionEvent(CurrentChapterNumber(),
                                                                         _charProgressController->ProgressValue(),
                                                                         _conversation->Runner().CurrentSelectNumber());
}

void ChatScreen::AcceptChoice(const InkChoiceVO& choice) {
    _conversation->Runner().AcceptChoice(choice);
}

void ChatScreen::AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) {
    _conversation->Runner().AcceptChoice(choice, metadata);
}

void ChatScreen::ShowSessionTransitionWidget(Action callback, Action beforeApplyBlowKiss,
                                             std::function<Date()> blowKissNextTimeOnline) {
    // The callbacks are copied, not referenced, because the widget may be shown long after this
    // call has returned.
    const auto show = [=, this] {
        _sessionTransitionController->ShowSessionTransitionWidget(callback, beforeApplyBlowKiss,
                                                                  blowKissNextTimeOnline);
    };
    if (!_isSelectThemeMode) return show();
    Run(ShowOnceThemeIsChosen(show));
}

/// For a session that ends while the player chooses a theme.
Routine ChatScreen::ShowOnceThemeIsChosen(Action show) {
    co_await Wait::Until([this] { return !_isSelectThemeMode; });
    // The state may have changed during the wait; then the widget is dropped.
    if (_conversation->GetChatState() == ChatState::Inactive) show();
}

bool ChatScreen::IsNextSessionPaid() const {
    return _sessionTransitionController->IsNextSessionPaid();
}

bool ChatScreen::TryOfferCutscene(const MessageMetadata& metadata) {
    return _cutsceneHandler->CheckCutsceneAndSetup(metadata);
}

void ChatScreen::BlockInputForSeconds(float seconds) {
    _inputBlocker->BlockForSeconds(seconds);
}

void ChatScreen::StartTrackTimePerMinute() {
    _timeTracker->StartTrackTimePerMinute();
}

void ChatScreen::StopTrackTimePerMinute() {
    _timeTracker->StopTrackTimePerMinute();
}

void ChatScreen::ShowOfflinePopup() {
    _popupHelper->ShowOfflinePopup();
}

void ChatScreen::ShowChapterResetPopup(Action onAccepted) {
    _popupHelper->ShowChapterResetPopup(std::move(onAccepted));
}

void ChatScreen::ShowStoryCompletion() {
    if (Game::ChatsManager()->IsStoryCompletionRewardClaimed(*_characterInfo))
        return _bottomMenu->ShowStoryCompletedWidget(*_characterInfo);
    // The first completion empties the bottom menu and offers the reward in a routine.
    // `_completion` keeps hold of it so that a restart of the story can stop it.
    _bottomMenu->SetActiveBottomMenuType(ChatBottomMenuType::None, ChatState::Completed);
    _completion = Run(OfferCompletionReward());
}

Routine ChatScreen::OfferCompletionReward() {
    // The reward waits while another screen covers the chat or a theme is being chosen.
    co_await Wait::Until([this] { return !IsSleeping() && !_isSelectThemeMode; });
    _rootCanvasGroup->SetCatchesTouches(false);
    Fade(*_rootCanvasGroup, 0, FadeOutSeconds);
    co_await Wait::Seconds(FadeOutSeconds);

    // Serves both ends: the reward screen closing, and the case that it could not be created, in
    // which the chat would otherwise stay invisible.
    const auto comeBack = [this] {
        _rootCanvasGroup->SetCatchesTouches(true);
        Fade(*_rootCanvasGroup, 1, FadeBackSeconds);
    };
    auto* reward = Game::ScreenManager()->CreateScreen<ChatStoryCompletedScreen>();
    if (!reward) co_return comeBack();
    reward->Init(*_characterInfo, [self = Ref<ChatScreen>(this)] { self->ClaimCompletionReward(); });
    reward->OnClose.Add(this, comeBack);
}

// Runs through the callback given to the reward screen, apart from its closing. It ends with the
// widget that ShowStoryCompletion shows at once for a reward already claimed.
void ChatScreen::ClaimCompletionReward() {
    Game::ChatsManager()->RegisterChatAction(ChatActionType::ChatStoryCompleted);
    Game::ChatsManager()->ClaimStoryCompletedReward(*_characterInfo);
    _bottomMenu->ShowStoryCompletedWidget(*_characterInfo);
    Game::AnalyticsController()->SendEvent("character_ending", "character_id", _characterId);
}

void ChatScreen::ShowErrorAndClose() {
    CloseScreen();
    ChatPopupHelper::ShowErrorPopup();
}

void ChatScreen::OnStoryRestarted() {
    // Stopped first, so that a reward still waiting from the finished run is not offered in the
    // new one.
    Routines::Stop(_completion);
    _popupHelper->ForgetWaitingPopups();
    SilenceVoice();
    // From here on, what the old run left on show is reset: the list, the unpaid content, the
    // answers and the kiss progress. The conversation and the listeners stay in place.
    _scrollController->Reset();
    _unpaidContentController->Reset();
    _bottomMenu->OptionButtons().HideOptionButtons();
    _blowAKissProgressBarController->SetPercentageToZero();
}
