/*
 * Leads one chat from opening to closing and owns the parts that do the work: loader, runner, tag
 * processor, progress helper and save manager. TryLoadChatHistory must succeed before Start, which
 * listens to the managers, settles the state and sets the runner going. The runner is blocked
 * whenever the character isn't online; WaitUntilOnline or ContinueStory unblocks it. The state is
 * held here and in ChatsManager, so the methods that change it keep both in step. When the story
 * is reset, the same parts are stopped, loaded again and restarted.
 */
#include "game/Chat/ChatConversation.h"

#include "engine/Story/Story.h"
#include "game/Analytics/AnalyticsForChatScreen.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Chat/ChatComponents/CharacterProgressHelper.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatComponents/ChatSaveManager.h"
#include "game/Chat/ChatComponents/MessageTagProcessor.h"
#include "game/Chat/InkSave/ChatsHistoryManagersCache.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"

// The state is polled, so the character may come back up to about 5 seconds after the wait has
// ended.
static constexpr double SecondsBetweenOnlineChecks = 5;

ChatConversation::ChatConversation(CharacterInfo& character, const IChatResourceLoader& resources, IChatScreen& screen,
                                   IChatBottomMenu& bottomMenu, IChatScroll& scroll, bool isDebugMode)
    : _character(character),
      _resources(resources),
      _screen(screen),
      _bottomMenu(bottomMenu),
      _scroll(scroll),
      _isDebugMode(isDebugMode) {
    // The parts aren't built here but in the first TryLoadChatHistory, which turns an error into a
    // failed load.
    Game::ChatsManager()->FillKnownMedia(character);
}

// Defined here, where the parts' types are complete, which std::unique_ptr needs to delete its
// object.
ChatConversation::~ChatConversation() = default;

::Story& ChatConversation::Story() const {
    // There is no story before the first load and after a failed one, so callers must be ready for
    // the error.
    if (!_chapter.CurrentStory) throw Error("Story is null, id = " + _character.Id);
    return *_chapter.CurrentStory;
}

void ChatConversation::SetCurrentSessionNumber(int sessionId) {
    _sessionNumber = sessionId;
    Game::ChatsManager()->SetCurrentSessionNumber(_character, sessionId);
}

// Opening ---------------------------------------------------------------------------------------------------------

bool ChatConversation::TryLoadChatHistory() try {
    // BuildParts creates the runner last, so a runner means that all the parts exist. A build that
    // broke off is repeated, while a reset loads again with the parts it has.
    if (!_runner) BuildParts();
    LoadChatHistory();
    return true;
} catch (const std::exception&) {
    ReportFailedLoad();
    return false;
}

void ChatConversation::BuildParts() {
    const StoryManifestVO* story = Game::GameBalance()->Characters()->GetStoryManifest(_character.GroupId);
    if (!story) throw Error("there is no story for " + _character.Id);
    // The history belongs to the cache and isn't owned here. It has to be set first, because the
    // parts below take a reference to it.
    _history = &ChatsHistoryManagersCache::GetChatHistoryManagerForCharacter(_character.Id);
    _loader = std::make_unique<ChatHistoryLoader>(_character, static_cast<int>(story->chaptersAmount), *_history,
                                                  Game::Player()->Name(), _resources);
    _saveManager = MakeOwn<ChatSaveManager>(_character, *_history, *this, _isDebugMode);
    _progressHelper = MakeOwn<CharacterProgressHelper>(_character, *_history);
    _tagProcessor = MakeOwn<MessageTagProcessor>(_character, *this, _screen, _scroll);
    _runner = MakeOwn<ChatRunner>(_character, *this, _screen, _bottomMenu);
}

void ChatConversation::LoadChatHistory() {
    _chatState = Game::ChatsManager()->GetCharacterState(_character);
    // Emptied first, so that an error in the loader leaves no old story behind, which
    // OnCloseScreen would take for a loaded one.
    _chapter = {};
    _chapter = _loader->LoadChatHistory(_chatState == ChatState::Completed);
    _isStoryCompletelyLoaded = false;
    SetCurrentSessionNumber(_chapter.CurrentSessionId);
    _runner->InitCurrentSelectNumber(_chapter.CurrentSelectNumber);
    // Needs the session number that was set just above.
    _history->TryMigrate(_sessionNumber);
}

void ChatConversation::ReportFailedLoad() {
    // Must be called from a catch block, because it describes the exception that is being handled.
    Tirvo::LogError("Unexpected story null ref, message = " + Describe(std::current_exception()), LogChannel);
    _screen.ShowErrorAndClose();
}

void ChatConversation::Start(bool isSelectThemeMode) {
    ChatsManager& chats = *Game::ChatsManager();
    // Read again, because time may have passed since the load. In the case below, a player who
    // completed version 3 stays offline when the manifest has version 4, since 3 >= 4 is false.
    _chatState = chats.GetCharacterState(_character);
    // The studio may have ended the story after the player had reached its last line. A new version of the chapter has
    // to be played first, and its words may still be on their way.
    if (_chatState == ChatState::Offline && _chapter.Manifest.isLastChapter && _history->Chapter().IsCompleted() &&
        _history->Chapter().version >= _chapter.Manifest.version)
        _chatState = ChatState::Completed;
    _history->OnMessageAdded.Add(this, &ChatConversation::OnMessageAdded);
    chats.OnGoldenTicketChanged.Add(this, &ChatConversation::ShowGoldenTicket);
    ShowGoldenTicket(_character.Id);
    // A completed story ignores a reset of its chapter: it isn't set online and shows no reset
    // popup.
    const bool wasReset = _chapter.ResetStatus != ChapterResetStatus::NoReset && _chatState != ChatState::Completed;
    if (!wasReset && _chatState == ChatState::Offline)
        _history->AddMessageToHistory(ChatMessageType::CharacterOffline, ChatMessageSource::Chat);
    // Also while a theme is chosen: the replay has already cut the history, and won't report the reset again.
    if (wasReset) GoOnline();
    // Choosing a theme stops here: the story doesn't run, no opening is reported and the unread
    // line stays unread.
    if (isSelectThemeMode) return;

    _isBeingRead = true;
    Game::Instance()->ApplicationWillSave.Add(_saveManager.Get(), &ChatSaveManager::SaveDataAndSynchronize);
    // The two events work as a pair: the first stops the routines while the old story still
    // stands, the second loads the new one.
    chats.OnBeforeStoryReset.Add(this, &ChatConversation::OnBeforeStoryReset);
    chats.OnStoryReset.Add(this, &ChatConversation::ResetStory);
    Game::ReminderManager()->RemoveAllRemindersForCharacter(_character.Id);
    ReportOpening();
    if (!wasReset) ReadMissedLine();
    // A completed story never reaches the runner, so its parts stay idle under the completion
    // screen.
    if (_chatState == ChatState::Completed) return ProcessStoryCompletion();
    if (!wasReset) return InitAfterStoryResetCheck();
    // The popup may be closed after this chat has gone, so the callback checks its reference
    // before it goes on.
    _screen.ShowChapterResetPopup([self = Ref(this)] {
        if (self) self->InitAfterStoryResetCheck();
    });
}

/// Gives the progress for a line that was still being typed when the player left the chat.
void ChatConversation::ReadMissedLine() {
    if (Game::ChatsManager()->IsLastMessageRead(_character)) return;
    // Marked as read before the progress is given, so that another opening doesn't give it twice.
    _saveManager->SetLastMessageRead(true);
    const auto said = std::views::reverse(_history->ChatHistory());
    // Searches from the newest message back and passes over service messages, such as the offline
    // one that Start may just have added.
    const auto last = std::ranges::find_if(said, &ChatHistoryManager::IsPlayerOrNpcMessage);
    if (last == said.end()) return;
    if (const auto key = last->Metadata.TryGetArgumentForTag(MessageMetadata::FILL_BAR))
        _progressHelper->TryUpdateProgressOnFillBar(*key);
}

void ChatConversation::ReportOpening() const {
    AnalyticsForChatScreen::SendAnalyticsChatStart(_character.Id, CurrentChapterNumber(), _sessionNumber);
    // The reports below belong to the first opening of a chat, the one above to every opening that
    // reads it.
    if (!_history->IsNewChat()) return;
    AnalyticsForChatScreen::SendAnalyticsCharacterStart(_character, CurrentChapterNumber());
    ChatsManager& chats = *Game::ChatsManager();
    if (_character.IsEpic()) chats.RegisterChatAction(ChatActionType::EpicChatStarted, _character.Id);
    if (_character.IsPremium()) chats.RegisterChatAction(ChatActionType::PremiumChatStarted, _character.Id);
    if (_character.IsUltimate()) chats.RegisterChatAction(ChatActionType::UltimateChatStarted, _character.Id);
}

void ChatConversation::InitAfterStoryResetCheck() {
    ChatsManager& chats = *Game::ChatsManager();
    // Comes first, because it may set the chat online, and the lines below choose by the state.
    CheckIfStateRefreshRequired();
    chats.SetNextSessionPaidFlag(_character, _screen.IsNextSessionPaid(), false);
    _runner->SetStoryBlocked(_chatState != ChatState::Online);
    if (_chatState != ChatState::Online) StartCharIsOnlineCheck();
    if (_chatState == ChatState::Inactive) {
        // Takes a copy of the id and not this object, so that the widget may ask for the time even
        // after the chat has gone.
        const auto onlineTime = [id = _character.Id] { return Game::ChatsManager()->GetCharacterOnlineTime(id); };
        _screen.ShowSessionTransitionWidget({}, {}, onlineTime);
    } else {
        _bottomMenu.SetActiveBottomMenuType(ChatBottomMenuType::OptionsButton, _chatState);
    }
    _screen.StartTrackTimePerMinute();
    // The runner is started even when it is blocked. WaitUntilOnline or ContinueStory then merely
    // has to unblock it.
    _runner->Run();
}

/// The wait may have ended, or the story may have grown, since the chat was closed.
void ChatConversation::CheckIfStateRefreshRequired() {
    ChatsManager& chats = *Game::ChatsManager();
    chats.SetRefreshRequired(_character, false);
    if (_chatState != ChatState::Inactive) return;
    const Date onlineTime = chats.GetCharacterOnlineTime(_character);
    // Without an online time, the chat became inactive in the middle of a session.
    if (onlineTime == Date{}) return GoOnline();
    // The flag goes before the date here too, as in SetNotOnlineStatus, so that a wait that has
    // run out doesn't open a paid session. The state is asked for after both are written.
    chats.SetNextSessionPaidFlag(_character, _screen.IsNextSessionPaid(), false);
    chats.SetCharacterOnlineTime(_character, onlineTime);
    if (chats.GetCharacterState(_character) == ChatState::Online) GoOnline();
}

void ChatConversation::ShowGoldenTicket(const std::string& characterId) {
    // The event reports purchases for other characters too, so the id is compared first.
    if (characterId == _character.Id && Game::ChatsManager()->IsGoldenTicketPurchased(_character))
        _bottomMenu.SetGoldenTicketPurchased();
}

void ChatConversation::OnMessageAdded(const ChatMessage& message, ChatMessageSource source) {
    // Messages from another source give no progress and no emojis.
    if (source == ChatMessageSource::Chat) _tagProcessor->ProcessNewMessage(message);
}

// From session to session -----------------------------------------------------------------------------------------

void ChatConversation::GoOnline() {
    ChatsManager& chats = *Game::ChatsManager();
    // Stopped first, so that WaitUntilOnline doesn't greet or unblock a second time. The runner
    // stays as it is: the caller has to unblock it.
    Routines::Stop(_onlineCheck);
    _chatState = ChatState::Online;
    chats.SetNextSessionPaidFlag(_character, false, false);
    chats.SetCharacterOnlineTime(_character, {});
    chats.SetNewChatStatus(_character, ChatState::Online, true);
}

void ChatConversation::StartCharIsOnlineCheck() {
    // Replaces a check that is still running, so there is at most one.
    Routines::Stop(_onlineCheck);
    _onlineCheck = Routines::Start(this, WaitUntilOnline());
}

Routine ChatConversation::WaitUntilOnline() {
    while (Game::ChatsManager()->GetCharacterState(_character) != ChatState::Online)
        co_await Wait::Seconds(SecondsBetweenOnlineChecks);
    // An unblocked runner means that the story goes on already, and there is nothing left to do.
    if (!_runner->IsStoryBlocked()) co_return;
    // Tested before the state is overwritten below. After an inactive wait no such message is
    // added.
    if (_chatState == ChatState::Offline)
        _history->AddMessageToHistory(ChatMessageType::CharacterIsBack, ChatMessageSource::Chat);
    _chatState = ChatState::Online;
    _bottomMenu.SetActiveBottomMenuType(ChatBottomMenuType::OptionsButton, ChatState::Online);
    _runner->SetStoryBlocked(false);
}

void ChatConversation::ContinueStory(SessionTransitionType transitionType, const IChatScreen::Action& callback) {
    // If WaitUntilOnline has been quicker, the state is online by now, and neither the transition
    // nor the callback follows.
    if (_chatState != ChatState::Inactive) return;
    _history->SaveNextOnlineDate({});
    // Stored under the session that has ended, where TakeFinishedWait looks for it. A purchase
    // after session 3 is stored under 3 and makes 4 the achieved session.
    _history->SetSessionTransition(_sessionNumber, transitionType);
    // A new version of the chapter forgets the transition, but not how far the player has come.
    if (transitionType == SessionTransitionType::PaidSessionPurchased)
        _history->SetAchievedSessionId(_sessionNumber + 1);
    // Sets the mark that TakeFinishedWait uses up when a reopened chat meets the end of this
    // session again.
    Game::ChatsManager()->RegisterCharacterAsBecameOnline(_character);
    GoOnline();
    // The answer to a kiss or a payment comes at the end of the list. When the time has run out, the player reads on.
    if (transitionType != SessionTransitionType::BlowKissTimeOut) _scroll.JumpToEnd();
    _history->AddTransitionMarker(_sessionNumber, ChatMessageSource::Chat);
    // Saved before the callback and the story go on, so that a game killed right afterwards keeps
    // the transition.
    _saveManager->SaveData(false);
    Game::Storage()->Save();
    if (callback) callback();
    _bottomMenu.SetActiveBottomMenuType(ChatBottomMenuType::OptionsButton, ChatState::Online);
    // Comes last, when the state, the marker and the menu are ready for the next line.
    _runner->SetStoryBlocked(false);
}

bool ChatConversation::TryLoadNextStoryChapter() {
    // Read before the loader runs, because the history then moves on to the record of the new
    // chapter.
    const Date nextOnlineDate = _history->NextOnlineDate();
    try {
        if (Story().HasFailed()) throw Error("the chapter breaks off");
        auto next = _loader->TryLoadNextChapterIfExists(CurrentChapterNumber() + 1);
        // False means that there is no further chapter. A chapter that fails to load gives true,
        // and the current one is replaced only after a successful load.
        if (!next) return false;
        _chapter = std::move(*next);
    } catch (const std::exception&) {
        _runner->Stop();
        ReportFailedLoad();
        return true;  // the chapter exists, so the story isn't over
    }
    _isStoryCompletelyLoaded = false;
    _bottomMenu.SetActiveBottomMenuType(ChatBottomMenuType::None, _chatState);
    if (_chatState != ChatState::Inactive) {
        // After an end on old ground no wait was set, so the chat is still online and the new
        // chapter begins at once.
        _runner->SetStoryBlocked(_chatState != ChatState::Online);
        return true;
    }
    // The wait goes on in the record of the new chapter.
    _history->SaveNextOnlineDate(nextOnlineDate);
    _screen.ShowSessionTransitionWidget({}, &MessageTagProcessor::ShowSessionEndedInterstitial, {});
    return true;
}

void ChatConversation::ProcessStoryCompletion() {
    // Without this, the check could set the finished chat online and unblock the runner.
    Routines::Stop(_onlineCheck);
    _runner->SetStoryBlocked(true);
    _chatState = ChatState::Completed;
    // The past online time of the last wait would set the chat online again.
    Game::ChatsManager()->SetCharacterOnlineTime(_character, {});
    Game::ChatsManager()->SetNewChatStatus(_character, ChatState::Completed, true);
    _screen.ShowStoryCompletion();
}

// Closing, and beginning again ------------------------------------------------------------------------------------

void ChatConversation::OnCloseScreen() {
    // After a failed load there is nothing to save, and saving would need the story.
    if (!_chapter.CurrentStory) return;
    // A chat that waits or is over wasn't interrupted, so it gets no reminder.
    if (_chatState == ChatState::Online) Game::ReminderManager()->AddChatInterruptedReminder(_character);
    // A chat that was opened to choose a theme keeps its unread message.
    if (_isBeingRead) _saveManager->SaveDataAndSynchronize();
}

void ChatConversation::Stop() {
    // Without a runner the parts were never completely built, and nothing is running.
    if (!_runner) return;
    _runner->Stop();
    Routines::Stop(_onlineCheck);
    // A reaction that is still waiting for its delay holds a message index, which wouldn't fit the
    // list after a reset.
    Routines::StopAllOf(_tagProcessor.Get());
}

void ChatConversation::OnBeforeStoryReset(const std::string& characterId) {
    if (characterId == _character.Id) Stop();
}

void ChatConversation::ResetStory(const std::string& characterId) {
    // A failed load has been reported and the screen told to close, so nothing more is done. The
    // listeners from Start remain, which is why Start isn't called again.
    if (characterId != _character.Id || !TryLoadChatHistory()) return;
    _saveManager->SetLastMessageText("");
    _screen.OnStoryRestarted();
    _bottomMenu.SetActiveBottomMenuType(ChatBottomMenuType::None, ChatState::Online);  // takes the old answers away
    _bottomMenu.SetActiveBottomMenuType(ChatBottomMenuType::OptionsButton, ChatState::Online);
    // The runner is the one from before the reset and may still be blocked or waiting for an
    // answer. Both have to be cleared before it runs.
    _runner->SetStoryBlocked(false);
    _runner->SetWaitForUserChoice(false);
    _runner->Run();
}
