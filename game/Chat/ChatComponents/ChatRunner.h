#pragma once

#include "engine/Core/Event.h"
#include "engine/Scene/Routine.h"
#include "game/Chat/InkSave/ChatMessage.h"
#include "game/DataClasses/Chat/ChatSettings.h"

class CharacterInfo;
class ChatConversation;
class IChatBottomMenu;
class IChatScreen;

/// Plays a chapter in its own time: she reads, types and sends line after line, until it is the player's turn.
class ChatRunner : public Referable {
public:
    enum class TypingState { Started = 0, Finished = 1 };
    static constexpr const char* LogChannel = "ChatRunner";

    ChatRunner(const CharacterInfo& character, ChatConversation& chat, IChatScreen& screen,
               IChatBottomMenu& bottomMenu);

    void Run();
    /// Also in the middle of a line. The story is blocked afterwards.
    void Stop();
    /// For the debug tools: nothing takes any time.
    void ApplyDebugChatParams();

    /// One of the story's choices, which has been paid for. Ignored while none is on offer.
    void AcceptChoice(const InkChoiceVO& choice);
    /// The answer of a line, with that line's tags.
    void AcceptChoice(const InkChoiceVO& choice, const MessageMetadata& metadata);

    /// The session is over, or a date is in the way.
    bool IsStoryBlocked() const { return _isStoryBlocked; }
    void SetStoryBlocked(bool isBlocked) { _isStoryBlocked = isBlocked; }
    bool IsWaitForUserChoice() const { return _isWaitForUserChoice; }
    void SetWaitForUserChoice(bool isWaiting) { _isWaitForUserChoice = isWaiting; }
    bool IsPause() const { return _isStoryBlocked || _isWaitForUserChoice; }
    /// A line has been counted, and isn't shown yet.
    bool IsNewInMessagePreparedButHidden() const { return _isNewInMessagePreparedButHidden; }
    bool IsEmulateTyping() const { return _isNewInMessagePreparedButHidden; }
    /// How often choices were offered.
    int CurrentSelectNumber() const { return _currentSelectNumber; }
    void InitCurrentSelectNumber(int number) { _currentSelectNumber = number; }

    /// She needs that much longer before she types or reacts.
    void ModifyEndOfAnswer(double seconds);
    /// The seconds that are left of it.
    double CalculateAnswerDelay() const;
    /// How long she types.
    float GetDelayByText(std::string_view text) const;

    Event<TypingState> OnTyping;
    Event<const InkChoiceVO&> OnChoiceAccepted;

private:
    Routine Play();
    void OfferChoicesOrMoveOn();
    /// The seconds of typing and of hesitating, in turn.
    std::vector<float> PlanTyping(std::string_view text) const;
    void SetTyping(bool isTyping);
    const char* GetMediaPreview(const MessageMetadata& metadata) const;

    const CharacterInfo& _character;
    ChatConversation& _chat;
    IChatScreen& _screen;
    IChatBottomMenu& _bottomMenu;
    ChatSettings _settings = ChatSettings::Current();

    RoutineRef _runRoutine;
    double _endOfAnswerDelay = 0;  ///< by the clock that sleeps with the phone
    int _currentSelectNumber = 0;
    bool _isStoryBlocked = false;
    bool _isWaitForUserChoice = false;
    bool _isNewInMessagePreparedButHidden = false;
    bool _isTyping = false;
};
