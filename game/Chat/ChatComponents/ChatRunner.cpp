/*
 * Drives the story of a chat as an endless routine. Play takes one line after another, handles it
 * by its kind with the fitting delays, and hands the result to the history and the save manager.
 * It rests while the story is blocked or an answer is awaited; both flags together make up
 * IsPause. The bottom menu gets the choices, and AcceptChoice records the answer and clears the
 * waiting flag, which lets Play go on.
 */
#include "game/Chat/ChatComponents/ChatRunner.h"

#include "engine/Core/Clock.h"
#include "game/Analytics/AnalyticsForChatScreen.h"
#include "game/Chat/ChatComponents/CharacterProgressHelper.h"
#include "game/Chat/ChatComponents/ChatSaveManager.h"
#include "game/Chat/ChatComponents/MessageTagProcessor.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/Extensions/StoryExtensions.h"
#include "game/Chat/InkTags/TagsUtil.h"
#include "game/Chat/MediaMessageHelper.h"
#include "game/Chat/Parsing/BaseChoicesParser.h"
#include "game/Chat/Parsing/ChatLine.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Dice.h"
#include "game/Utils/Tirvo.h"

/// Shorter lines are typed in one go.
static constexpr float LongestTypingWithoutDoubt = 0.5001f;

/// In 16-bit units, in which the delays are measured: most emoji count twice.
static float LengthOf(std::string_view text) {
    // Counts UTF-8 bytes that start a character, and those of four-byte characters twice. An "é"
    // has two bytes and gives 1; "Hi" with a four-byte emoji gives 1 + 1 + 2 = 4.
    int units = 0;
    for (const unsigned char byte : text)
        units += ((byte & 0xC0) != 0x80) + (byte >= 0xF0);
    return static_cast<float>(units);
}

ChatRunner::ChatRunner(const CharacterInfo& character, ChatConversation& chat, IChatScreen& screen,
                       IChatBottomMenu& bottomMenu)
    : _character(character), _chat(chat), _screen(screen), _bottomMenu(bottomMenu) {}

void ChatRunner::ApplyDebugChatParams() {
    // Changes this runner's own copy of the settings. A line of 100 units then takes 0.001 + 0.001
    // * 100 = 0.101 s.
    _settings.CharReadingPerSymbolDelay = _settings.DynamicTypingDelayMultiplier = _settings.DelayBeforePhoto =
        _settings.DelayBeforeAudioMessage = _settings.DelayBetweenTyping = _settings.ConstantTypingDelayPart = 0.001f;
}

void ChatRunner::Run() {
    // Play has no end of its own, so another Run needs a Stop first.
    if (_runRoutine && _runRoutine->IsRunning()) return Tirvo::LogError("Unexpected Run invocation", LogChannel);
    _runRoutine = Routines::Start(this, Play());
}

void ChatRunner::Stop() {
    Routines::Stop(_runRoutine);
    // Play rests at its first check after a new Run until SetStoryBlocked(false) is called. A
    // choice that is still awaited stays so.
    _isStoryBlocked = true;
    _isNewInMessagePreparedButHidden = false;
    SetTyping(false);
}

Routine ChatRunner::Play() {
    ChatHistoryManager& history = _chat.History();
    const ChatLine::Reaction react = [this](const MessageMetadata& tags) {
        _chat.TagProcessor().ProcessLastOutMessageTags(tags, _chat.IsStoryCompletelyLoaded());
    };
    for (;;) {
        if (IsPause()) co_await Wait::Until([this] { return !IsPause(); });

        while (!IsPause() && _chat.Story().CanContinue()) {
            std::optional<ChatLine> line = ChatLine::Take(_chat.Story(), react);
            // Set after Take, because react reads this flag and has to see the value from before
            // this line.
            _chat.SetStoryCompletelyLoaded(true);
            if (!line) break;
            ChatMessage& message = line->Message;

            if (line->What == ChatLine::Kind::Service) {
                _chat.TagProcessor().ProcessServiceMessageTags(message.Metadata);
            } else if (line->What == ChatLine::Kind::Player) {
                // Set before the menu is filled, since AcceptChoice ignores answers while this is
                // false. It also ends the inner loop through IsPause.
                _isWaitForUserChoice = true;
                _bottomMenu.SetUpSingleOptionChoice(message.SelectedChoice, message.Metadata);
            } else if (line->What == ChatLine::Kind::Media) {
                const bool isPhoto = message.SettledType() == ChatMessageType::Photo;
                const float delay = isPhoto ? _settings.DelayBeforePhoto : _settings.DelayBeforeAudioMessage;
                _screen.BlockInputForSeconds(delay);
                co_await Wait::Seconds(delay);
                // Unlike a text line, a photo or voice message is counted after its delay, so
                // leaving during the delay records nothing of it.
                _chat.SaveManager().SetLastMessageText(GetMediaPreview(message.Metadata));
                history.RegisterMessageIfRequired(message);
                history.AddMessageToHistory(std::move(message), ChatMessageSource::Chat);
            } else {
                // The line counts from now on. If the player leaves while it is being typed, it is unread.
                _isNewInMessagePreparedButHidden = true;
                // Must come before the text, because SetLastMessageText passes on the current read
                // flag together with the new text.
                _chat.SaveManager().SetLastMessageRead(false);
                _chat.SaveManager().SetLastMessageText(message.Text);
                history.RegisterMessageIfRequired(message);
                co_await Wait::Seconds(_settings.DelayBetweenTyping * (1 + 0.1 * Dice::Fraction()));
                // The reading time runs on during the pause above, so just the rest is waited for.
                // With 3 s left and a pause of 1 s, that is 2 s more.
                if (CalculateAnswerDelay() > 0) co_await Wait::Seconds(CalculateAnswerDelay());
                if (message.DialogueLine.author == DialogueLineAuthor::Narrator) {
                    // A narrator's line takes as long as the character's, but without the typing dots.
                    co_await Wait::Seconds(GetDelayByText(message.Text));
                } else {
                    // PlanTyping gives one or three steps, so the dots go on, or on, off and on
                    // again. Either way they are on after the last step and are switched off
                    // below.
                    for (const float seconds : PlanTyping(message.Text)) {
                        SetTyping(!_isTyping);
                        co_await Wait::Seconds(seconds);
                    }
                }
                SetTyping(false);
                _chat.SaveManager().SetLastMessageRead(true);
                history.AddMessageToHistory(std::move(message), ChatMessageSource::Chat);
                _isNewInMessagePreparedButHidden = false;
            }
        }
        // A single answer has already filled the menu and must not be replaced.
        if (!_isWaitForUserChoice) OfferChoicesOrMoveOn();
    }
}

void ChatRunner::OfferChoicesOrMoveOn() {
    const Story& story = _chat.Story();
    if (!story.CurrentChoices().empty() && !_isStoryBlocked) {
        _isWaitForUserChoice = true;
        // Single answers set up by Play aren't counted here.
        ++_currentSelectNumber;
        return _bottomMenu.SetupOptionButtons(BaseChoicesParser::Parse(story.CurrentChoices()).choices,
                                              _chat.History().GetPaidChoices());
    }
    // After a successful load of the next chapter nothing is blocked, and Play carries on with its
    // first lines.
    if (!StoryExtensions::HasEnded(story) || _chat.TryLoadNextStoryChapter()) return;
    _isStoryBlocked = true;
    AnalyticsForChatScreen::SendAnalyticsCharacterCompleted(_character, _chat.CurrentChapterNumber());
    const ChatState state = Game::ChatsManager()->GetCharacterState(_character);
    if (state != ChatState::Completed) _bottomMenu.SetActiveBottomMenuType(ChatBottomMenuType::None, state);
}

// Typing ----------------------------------------------------------------------------------------------------------

float ChatRunner::GetDelayByText(std::string_view text) const {
    return _settings.ConstantTypingDelayPart + _settings.DynamicTypingDelayMultiplier * LengthOf(text);
}

std::vector<float> ChatRunner::PlanTyping(std::string_view text) const {
    // A line with doubt takes twice as long: for 4 s the character types 2 s, pauses 2 s and then
    // types the full 4 s.
    const float seconds = GetDelayByText(text);
    if (seconds > LongestTypingWithoutDoubt && Dice::Fraction() < _settings.TypingAndClearingAnimationChance)
        return {seconds / 2, seconds / 2, seconds};
    return {seconds};
}

void ChatRunner::SetTyping(bool isTyping) {
    // Raises the event on a change alone, so callers may switch typing off without checking
    // whether it was on.
    if (std::exchange(_isTyping, isTyping) != isTyping)
        OnTyping(isTyping ? TypingState::Started : TypingState::Finished);
}

void ChatRunner::ModifyEndOfAnswer(double seconds) {
    // Delays add up, but a past end doesn't count. At second 10, adding 3 s to an end at 12 gives
    // 15, and to an end at 8 gives 13.
    _endOfAnswerDelay = std::max(_endOfAnswerDelay, Clock::Awake()) + seconds;
}

double ChatRunner::CalculateAnswerDelay() const {
    return std::max(0., _endOfAnswerDelay - Clock::Awake());
}

const char* ChatRunner::GetMediaPreview(const MessageMetadata& metadata) const {
    const std::string id = TagsUtil::GetIdFromMetadata(metadata);
    // Without the image tag the message is taken for a voice message; an id that isn't found gets
    // the ordinary preview.
    if (metadata.ContainsTag(MessageMetadata::IMAGE))
        return std::ranges::count(_character.HotPhotos, id) ? MediaMessageHelper::HotPhotoMessage
                                                            : MediaMessageHelper::PhotoMessage;
    const bool isHot = std::ranges::any_of(_character.audioMessages, [&](const AudioMessageVO& message) {
        return message.id == id && message.type == AudioMessageType::Hot;
    });
    return isHot ? MediaMessageHelper::HotAudioMessage : MediaMessageHelper::AudioMessage;
}

// Answers ---------------------------------------------------------------------------------------------------------

void ChatRunner::AcceptChoice(const InkChoiceVO& choice) {
    if (!_isWaitForUserChoice) return;
    if (choice.isRealInkChoice) {
        // If the story refuses the choice, the runner keeps waiting and another one can be taken.
        if (!_chat.Story().Choose(choice.choiceIndex)) return;
        _chat.History().SaveUserChoiceToHistory(choice.id);
    }
    _chat.ProgressHelper().SetLastChoiceId(choice.id);
    AcceptChoice(choice, {});
}

void ChatRunner::AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata) {
    // Clears the flag at once, so a second tap on the same answer has no effect.
    if (!std::exchange(_isWaitForUserChoice, false)) return;
    ChatHistoryManager& history = _chat.History();
    const ChatMessage answer = ChatMessage::OfAnswer(choice, metadata);
    // Listeners may save the game, so the history is complete before an event is raised.
    const bool isBoughtNow = choice.IsPremium() && !history.IsChoiceAlreadyPurchased(choice.id);
    if (isBoughtNow) history.AddPaidChoiceId(choice.id);
    history.RegisterMessageIfRequired(answer);
    _chat.SaveManager().SetLastMessageText(answer.Text);
    // The reaction to this answer is a new one, also when the chat was opened at this choice.
    _chat.SetStoryCompletelyLoaded(true);
    // Play waits for what is left of this reading time before the next text line.
    ModifyEndOfAnswer(_settings.CharReadingPerSymbolDelay * LengthOf(answer.Text));

    history.AddMessageToHistory(answer, ChatMessageSource::Chat);
    if (!answer.SelectedChoice.IsPremium()) Game::ChatsManager()->RegisterChatAction(ChatActionType::FreeMessageSent);
    _chat.TagProcessor().ProcessLastOutMessageTags(answer.Metadata, true);
    if (isBoughtNow) {
        _chat.ProgressHelper().TryUpdateProgressOnPremiumOption();
        Game::ChatsManager()->RegisterChatAction(ChatActionType::PremiumMessageSent);
    }
    OnChoiceAccepted(answer.SelectedChoice);
    // Comes last, so that the saved state includes the history, the progress and whatever the
    // listeners changed.
    _chat.SaveManager().SaveData(false);
    Game::Storage()->Save();
}
