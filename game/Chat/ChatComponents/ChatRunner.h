#pragma once

#include "engine/Core/Event.h"
#include "engine/Scene/Routine.h"
#include "game/Chat/InkSave/ChatMessage.h"
#include "game/DataClasses/Chat/ChatSettings.h"

class CharacterInfo;
class ChatConversation;
class IChatBottomMenu;
class IChatScreen;

/// Plays a chapter in real time: the character reads, types and sends line after line, until the player has to answer.
class ChatRunner : public Referable {
public:
    enum class TypingState { Started = 0, Finished = 1 };
    static constexpr const char* LogChannel = "ChatRunner";

    ChatRunner(const CharacterInfo& character, ChatConversation& chat, IChatScreen& screen,
               IChatBottomMenu& bottomMenu);

    void Run();
    /// Also in the middle of a line. The story is blocked afterwards.
    void Stop();
    /// For the debug tools: removes the delays.
    void ApplyDebugChatParams();

    /// Takes one of the story's choices, which has been paid for. Ignored while no choice is offered.
    void AcceptChoice(const InkChoiceVO& choice);
    /// Takes the answer to a single line, with that line's tags.
    void AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata);

    /// True between two sessions, and while a date is offered.
    bool IsStoryBlocked() const { return _isStoryBlocked; }
    void SetStoryBlocked(bool isBlocked) { _isStoryBlocked = isBlocked; }
    bool IsWaitForUserChoice() const { return _isWaitForUserChoice; }
    void SetWaitForUserChoice(bool isWaiting) { _isWaitForUserChoice = isWaiting; }
    bool IsPause() const { return _isStoryBlocked || _isWaitForUserChoice; }
    /// True while a line is counted but not yet shown.
    bool IsNewInMessagePreparedButHidden() const { return _isNewInMessagePreparedButHidden; }
    bool IsEmulateTyping() const { return _isNewInMessagePreparedButHidden; }
    /// How often choices were offered.
    int CurrentSelectNumber() const { return _currentSelectNumber; }
    void InitCurrentSelectNumber(int number) { _currentSelectNumber = number; }

    /// Delays the character's next typing or reaction by this time.
    void ModifyEndOfAnswer(double seconds);
    /// The seconds left of that delay.
    double CalculateAnswerDelay() const;
    /// The seconds that the character needs to type this text.
    float GetDelayByText(std::string_view text) const;

    Event<TypingState> OnTyping;
    Event<const InkChoiceVO&> OnChoiceAccepted;

private:
    Routine Play();
    void OfferChoicesOrMoveOn();
    /// The seconds of typing and of pauses, in turn.
    std::vector<float> PlanTyping(std::string_view text) const;
    void SetTyping(bool isTyping);
    const char* GetMediaPreview(const MessageMetadata& metadata) const;

    const CharacterInfo& _character;
    ChatConversation& _chat;
    IChatScreen& _screen;
    IChatBottomMenu& _bottomMenu;
    ChatSettings _settings = ChatSettings::Current();

    RoutineRef _runRoutine;
    double _endOfAnswerDelay = 0;  ///< by the clock that stops while the phone sleeps
    int _currentSelectNumber = 0;
    bool _isStoryBlocked = false;
    bool _isWaitForUserChoice = false;
    bool _isNewInMessagePreparedButHidden = false;
    bool _isTyping = false;
};
