#pragma once

#include "engine/Core/Event.h"

#include <string>

class CharacterInfo;
class ChatHistoryManager;
struct CharEmojiData;

enum class CutsceneFinishResult;

/// Adds relationship progress for what happens in an open chat.
class CharacterProgressHelper : public Referable {
public:
    CharacterProgressHelper(CharacterInfo& character, const ChatHistoryManager& history)
        : _character(character), _history(history) {}

    void UpdateProgressForOpenPhoto();
    void UpdateProgressOnAudioMessagePurchase();
    void UpdateProgressOnEmojiAccepted(float progressValue) { UpdateProgress(progressValue); }
    void TryUpdateProgressOnPremiumOption();
    void UpdateProgressOnCutsceneEnd(CutsceneFinishResult result, int points);
    /// These two give progress once, not again after a restart of the story.
    void TryAddProgressForCharEmoji(const CharEmojiData& emoji);
    void TryUpdateProgressOnFillBar(std::string_view key);

    /// The answer that analytics names when the next level is reached.
    void SetLastChoiceId(std::string lastChoiceId) { _lastChoiceId = std::move(lastChoiceId); }

    Event<> OnUpdateProgress;

private:
    void UpdateProgressByKey(std::string_view key);
    void UpdateProgress(float fillValue);

    CharacterInfo& _character;
    const ChatHistoryManager& _history;
    std::string _lastChoiceId;
};
