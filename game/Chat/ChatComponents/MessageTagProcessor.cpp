/*
 * Turns the tags of story lines into changes of the open chat: its state, its record, the runner
 * and the screen. The end of a session goes through SetNotOnlineStatus, which blocks the runner,
 * writes the online date and starts the conversation's online check. A reopened chat can meet the
 * same tags again, so TakeFinishedWait and IsOnNewGround decide whether the end of a session still
 * needs a wait. New messages come from ChatConversation::OnMessageAdded and give progress and
 * emojis.
 */
#include "game/Chat/ChatComponents/MessageTagProcessor.h"

#include "engine/Core/Ascii.h"
#include "game/Ads/AdManager.h"
#include "game/Analytics/AnalyticsForChatScreen.h"
#include "game/Chat/ChatComponents/CharacterProgressHelper.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/InkStoryUtil.h"
#include "game/Chat/InkTags/TagsUtil.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/Chat/StoryTimings.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsContinuationController.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Notifications/NotificationManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Utils/Tirvo.h"

#include <cmath>

/// 0 for a text that isn't a duration.
static double SecondsOf(std::string_view text) {
    const double seconds = Ascii::ReadNumber<double>(text).value_or(0);
    // A negative or infinite number would be no usable pause: "-3" gives 0, "2.5" gives 2.5.
    return std::isfinite(seconds) ? std::max(0., seconds) : 0;
}

MessageTagProcessor::MessageTagProcessor(const CharacterInfo& character, ChatConversation& chat, IChatScreen& screen,
                                         IChatScroll& scroll)
    : _character(character),
      _chat(chat),
      _screen(screen),
      _scroll(scroll),
      _charReactionDelaySec(ChatSettings::Current().CharReactionDelaySec) {}

void MessageTagProcessor::ProcessServiceMessageTags(const MessageMetadata& metadata) {
    // The tags run in the order of the line, so a later one sees the state that an earlier one has
    // set.
    for (const MessageMetadata::Tag& tag : metadata.Tags()) {
        const std::string argument = tag.Argument.value_or("");
        if (tag.Name == MessageMetadata::STATUS_ONLINE) ProcessStatusOnlineTag();
        if (tag.Name == MessageMetadata::STATUS_INACTIVE) ProcessStatusInactiveTag(argument);
        if (tag.Name == MessageMetadata::STATUS_OFFLINE) ProcessStatusOfflineTag();
        // Gets the whole metadata, because the cutscene's id stands in a tag of its own.
        if (tag.Name == MessageMetadata::START_CUTSCENE) ProcessCutsceneTag(metadata);
        if (tag.Name == MessageMetadata::PAUSE) _chat.Runner().ModifyEndOfAnswer(SecondsOf(argument));
    }
}

void MessageTagProcessor::ProcessCutsceneTag(const MessageMetadata& metadata) {
    if (!metadata.ContainsTag(MessageMetadata::CUTSCENE_ID))
        return Tirvo::LogError("Can't find cutscene id! Cutscene can't start.");
    if (_screen.TryOfferCutscene(metadata)) return;
    // When the screen doesn't take the offer, the story is moved past the cutscene and the history
    // closes it, so that the chat can go on without it.
    InkStoryUtil::SkipCutscene(_chat.Story(), metadata);
    _chat.History().HandleCutsceneFinish();
}

// Sessions --------------------------------------------------------------------------------------------------------

void MessageTagProcessor::ProcessStatusOnlineTag() {
    ChatHistoryManager& history = _chat.History();
    _chat.SetChatState(ChatState::Online);
    // The empty date ends the wait in the history's record.
    history.SaveNextOnlineDate({});
    Game::ChatsManager()->RemoveCharacterFromBecameOnlineList(_character);
    const auto session = TagsUtil::TryParseSessionId(_chat.Story());
    // Without a session id in the story, the conversation keeps the number it had.
    if (session) {
        _chat.SetCurrentSessionNumber(*session);
        history.SetAchievedSessionId(*session);
    }
    Game::ChatsManager()->SetNewChatStatus(_character, ChatState::Online, true);
    _screen.StartTrackTimePerMinute();
    // An empty session number equals nothing and is less than every number, so without an id
    // neither of these two messages is added.
    if (session == 1) history.AddMessageToHistory(ChatMessageType::AgeWarning, ChatMessageSource::Chat);
    // The marker bears the number of the session that has ended, as in ContinueStory: the start of
    // session 3 adds marker 2.
    if (session > 1) history.AddTransitionMarker(*session - 1, ChatMessageSource::Chat);
    AnalyticsForChatScreen::SendAnalyticsSessionStart(_character.Id, _chat.CurrentChapterNumber(),
                                                      _chat.CurrentSessionNumber());
    // Raised last, so that listeners find the new state and session number.
    OnStatusOnlineAchieved();
}

/// A reopened chat meets the line that began its wait once more. The wait is over when the chat's record has the
/// became-online mark, or when the history has a transition for this session: the mark is gone if the chat was closed
/// again before the next message.
bool MessageTagProcessor::TakeFinishedWait() {
    // Reading the mark also removes it. The transition below therefore keeps the finished wait in
    // the history, for the next time that this line is met.
    const bool isMarked = Game::ChatsManager()->IsCharacterBecameOnlineProcessAndReset(_character);
    const int session = _chat.CurrentSessionNumber();
    // A transition that ContinueStory has stored, such as a purchase, isn't overwritten.
    if (isMarked && !_chat.History().HasSessionTransition(session))
        _chat.History().SetSessionTransition(session, SessionTransitionType::TimeoutOutOfChat);
    return isMarked || _chat.History().HasSessionTransition(session);
}

/// A session that was reached before the story was restarted begins without a wait.
bool MessageTagProcessor::IsOnNewGround() const {
    // With session 4 achieved, a replay runs through the ends of sessions 1 to 3 without a wait,
    // and session 4 waits again.
    return _chat.CurrentSessionNumber() >= _chat.History().GetAchievedSessionId();
}

void MessageTagProcessor::ProcessStatusInactiveTag(std::string_view argument) {
    // TakeFinishedWait comes first, so the mark is used up on old ground too. Returning here
    // leaves the runner unblocked, and the story reads on into the next session.
    if (TakeFinishedWait() || !IsOnNewGround()) return;
    AnalyticsForChatScreen::SendAnalyticsSessionEnd(_character.Id, _chat.CurrentChapterNumber(),
                                                    _chat.CurrentSessionNumber());
    SetNotOnlineStatus(ChatState::Inactive, argument);
    ShowSessionEndedInterstitial();
    // With a wait of 0 minutes the character is online again already.
    if (_chat.GetChatState() == ChatState::Inactive) _screen.ShowSessionTransitionWidget({}, {}, {});
    _screen.StopTrackTimePerMinute();
    // This event is raised even if a wait of 0 minutes has ended already.
    OnStatusInactiveAchieved();
}

void MessageTagProcessor::ProcessStatusOfflineTag() {
    ChatsManager& chats = *Game::ChatsManager();
    ChatHistoryManager& history = _chat.History();
    // Written before the cases part, so the chapter counts as completed whichever way this method
    // ends.
    history.SaveChapterCompleted(Game::TimeManager()->Now());
    _screen.StopTrackTimePerMinute();
    const bool hasNextChapter = chats.ChatContinuationController().IsNextStoryChapterAvailable(_character);
    // VIP sets a waiting premium character online early, without a finished wait or a kiss.
    const bool hasComeBackEarly = chats.IsCharacterBecameOnline(_character) &&
                                  !history.HasSessionTransition(_chat.CurrentSessionNumber()) &&
                                  _chat.GetChatState() != ChatState::Inactive;
    // A chapter that arrived while the chat was closed may begin with a session that is for sale. The wait, which has
    // ended meanwhile, doesn't open it.
    const bool isForSale = hasNextChapter && IsOnNewGround() && _screen.IsNextSessionPaid();
    // hasComeBackEarly has to be worked out before this call, because TakeFinishedWait removes the
    // mark and may add the very transition that it tests for. A session for sale skips the call,
    // so its mark is kept.
    if (hasNextChapter && !isForSale && TakeFinishedWait()) {
        if (hasComeBackEarly) history.AddMessageToHistory(ChatMessageType::CharacterIsBack, ChatMessageSource::Chat);
        return;
    }

    // With a next chapter, a finished wait has returned above, so a chat that is reopened after
    // the wait doesn't report the same end twice.
    chats.RegisterChatAction(ChatActionType::ChatSessionCompleted);
    AnalyticsForChatScreen::SendAnalyticsSessionEnd(_character.Id, _chat.CurrentChapterNumber(),
                                                    _chat.CurrentSessionNumber());
    if (hasNextChapter) {
        OnStatusOfflineAchieved();
        // Between chapters the character is inactive, not offline, so the wait can be ended by
        // ContinueStory. On old ground no wait is set and the next chapter follows at once.
        if (IsOnNewGround()) SetNotOnlineStatus(ChatState::Inactive, TagsUtil::InactiveTimeTagBetweenChapters);
        return;
    }
    if (_chat.StoryChapterManifest().isLastChapter) return _chat.ProcessStoryCompletion();
    // The argument stays empty, because SelectNextOnlineDate doesn't read it for the offline
    // state.
    SetNotOnlineStatus(ChatState::Offline, "");
    // Nobody waits for the goodbye. The state is complete before it starts.
    SayGoodbye().Forget();
}

Task<> MessageTagProcessor::SayGoodbye() {
    if (Game::NotificationManager()) {
        const Task<> question =
            Game::NotificationManager()->ShowPushNotificationsPopupIfNeed(PushPopupSource::CharacterOffline);
        co_await question;
        // The player may have left while the question was open. Then no message is added here;
        // ChatConversation::Start adds it when the chat is opened again.
        if (HasLeft()) co_return;
    }
    _screen.ShowOfflinePopup();
    _chat.History().AddMessageToHistory(ChatMessageType::CharacterOffline, ChatMessageSource::Chat);
}

void MessageTagProcessor::SetNotOnlineStatus(ChatState state, std::string_view argument) {
    ChatsManager& chats = *Game::ChatsManager();
    const Date onlineTime = SelectNextOnlineDate(state, argument);
    // Blocked before the state changes, so that the story can't run on into the next session.
    _chat.Runner().SetStoryBlocked(true);
    _chat.SetChatState(state);
    _chat.History().SaveNextOnlineDate(onlineTime);
    // The record is complete before the events are raised. The paid flag is set before the date, so that a wait of 0
    // minutes doesn't begin a paid session.
    chats.SetNextSessionPaidFlag(_character, state == ChatState::Inactive && _screen.IsNextSessionPaid(), false);
    chats.SetNewChatStatus(_character, state, false);
    chats.SetCharacterOnlineTime(_character, onlineTime);
    chats.OnChatStatusChanged();
    chats.InvokeChatReachedBlowAKiss(_character.Id, state);
    // Must come after the new status is written. The check asks ChatsManager for the state, and if
    // it still found the old online one, it would unblock the story at once.
    _chat.StartCharIsOnlineCheck();
}

Date MessageTagProcessor::SelectNextOnlineDate(ChatState state, std::string_view argument) const {
    const Date now = Game::TimeManager()->Now();
    // The offline state gets a date whole years ahead, whatever the argument says.
    if (state == ChatState::Offline) return now.AddYears(TagsUtil::OfflineYearsOffset);
    const auto minutes =
        StoryTimings::Current().TryGetCharOfflineTime(_character.GroupId, _chat.CurrentSessionNumber());
    // A time from StoryTimings for this group and session goes before the tag's argument: 90
    // minutes at 10:00 give 11:30.
    return minutes ? now + TimeSpan::Minutes(*minutes) : TagsUtil::ParseNextOnlineTime(argument);
}

void MessageTagProcessor::ShowSessionEndedInterstitial() {
    // Static, because ChatConversation also hands it to the transition widget as a callback, which
    // needs no processor.
    if (Game::AdManager()) Game::AdManager()->ShowInterstitial(AdPlacements::ChatSessionEndedInterstitial);
}

// Messages --------------------------------------------------------------------------------------------------------

void MessageTagProcessor::ProcessLastOutMessageTags(const MessageMetadata& metadata, bool storyCompletelyLoaded) {
    ChatHistoryManager& history = _chat.History();
    // Runs before the emoji is checked, so a reaction is recorded for lines without a valid emoji
    // too.
    const bool isUnseen = history.AddReactionToLastAnswer(metadata);
    const CharEmojiData emoji(metadata.TryGetArgumentForTag(MessageMetadata::CHAR_EMOJI).value_or(""));
    if (!emoji.isValid) return;
    const int answer = history.FindLastAnswer();
    if (answer < 0) return Tirvo::LogError("Previous UserChoice message is not found", LogChannel);
    // In a completely loaded story the reaction is played with its delay and gives progress.
    // Before that, it is put in place at once and gives none.
    if (storyCompletelyLoaded) {
        Routines::Start(this, AddCharEmoji(answer, emoji));
    } else if (isUnseen) {
        _scroll.LoadCharEmoji(answer, emoji.emojiName);
    }
}

Routine MessageTagProcessor::AddCharEmoji(int messageIndex, CharEmojiData emoji) {
    // Progress is given ahead of the delay, so a routine that is stopped while it waits loses just
    // the picture. The emoji is taken by value, because the caller's copy is gone by then.
    _chat.ProgressHelper().TryAddProgressForCharEmoji(emoji);
    co_await Wait::Seconds(_chat.Runner().CalculateAnswerDelay() + _charReactionDelaySec);
    _scroll.AddCharEmoji(messageIndex, emoji);
}

void MessageTagProcessor::ProcessNewMessage(const ChatMessage& message) {
    if (!ChatHistoryManager::IsPlayerOrNpcMessage(message)) return;
    const bool isAnswer = message.Type == ChatMessageType::UserChoice;
    for (const MessageMetadata::Tag& tag : message.Metadata.Tags()) {
        const std::string argument = tag.Argument.value_or("");
        if (tag.Name == MessageMetadata::FILL_BAR) _chat.ProgressHelper().TryUpdateProgressOnFillBar(argument);
        // The index is that of the newest message, so this has to run before another one is added
        // to the history.
        if (tag.Name == MessageMetadata::PLAYER_EMOJI && !isAnswer)
            _scroll.AddPlayerEmoji(_chat.History().MessagesCount() - 1, argument,
                                   ChatHistoryMessageExtensions::GetSaveIdForMessage(message));
    }
    // An answer closes the older offers, after its own tags have run.
    if (isAnswer) RemovePlayerEmojiesFromOldMessages();
}

void MessageTagProcessor::RemovePlayerEmojiesFromOldMessages() {
    ChatHistoryManager& history = _chat.History();
    for (const DynamicEmojiMessageData& offer : history.GetOldPlayerEmojies()) {
        // The record is changed first, and even if no message of the chat matches the offer.
        history.SaveEmoji(offer.id, "");
        // Found by id, because the index in the record counts the steps of one chapter, not the messages of the chat.
        for (int index = history.MessagesCount() - 1; index >= 0; --index) {
            const ChatMessage& message = history.ChatHistory()[index];
            if (!message.Metadata.ContainsTag(MessageMetadata::PLAYER_EMOJI)) continue;
            // The search goes on after a match, so every message with this id loses its emoji.
            if (ChatHistoryMessageExtensions::GetSaveIdForMessage(message) == offer.id) _scroll.RemoveEmoji(index);
        }
    }
}
