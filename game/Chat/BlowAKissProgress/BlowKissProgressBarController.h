#pragma once

#include "engine/Core/Ref.h"

#include <string>
#include <vector>

class BlowKissProgressBar;
class CharacterInfo;
class ChatConversation;
struct InkChoiceVO;

/// Calculates the progress of a session from the choices in its story, and saves it with the chat. Each place with
/// choices is one step; any other answer adds a tenth of the way to the next one.
class BlowKissProgressBarController : public Referable {
public:
    static constexpr int CompleteProgressBarPercents = 100;

    BlowKissProgressBarController(const CharacterInfo& character, ChatConversation& chat, BlowKissProgressBar& bar);

    void SetPercentageToZero() { InitCurrentSessionInfo(true); }

private:
    void InitCurrentSessionInfo(bool isResetedToZero);
    std::vector<std::string> GetSessionChoiceData() const;
    void IncreasePercentageIfNeed(const InkChoiceVO& choice);
    void SetPercentageComplete() { SetNewProgressCount(CompleteProgressBarPercents); }
    void SetNewProgressCount(float reached);

    const CharacterInfo& _character;
    ChatConversation& _chat;
    BlowKissProgressBar& _blowKissProgressBar;

    std::vector<std::string> _inkChoiceGroupPaths;  ///< in the order of the story
    float _amountBetweenControlPoints = 0;
    float _reachedControlPoint = 0;
    float _nextControlPoint = 0;
    int _currentInkGroupIndex = 0;  ///< earlier places had been passed when the chat was opened
};
