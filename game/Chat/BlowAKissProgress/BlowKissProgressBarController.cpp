/*
 * Turns the answers given in a session into a percentage, with evenly spaced control points for
 * the places with choices. InitCurrentSessionInfo collects those places and resumes the saved
 * value; accepted choices then move it on, and the chat's status events set it to full or back to
 * zero. Each change goes through SetNewProgressCount, which keeps field, saved value and bar
 * equal. The controller holds references, so character, chat and bar must outlive it.
 */
#include "game/Chat/BlowAKissProgress/BlowKissProgressBarController.h"

#include "engine/Story/Story.h"
#include "game/Chat/BlowAKissProgress/BlowKissProgressBar.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatComponents/MessageTagProcessor.h"
#include "game/Chat/ChatConversation.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"

#include <algorithm>

static bool IsPathForSubchoice(const std::string& path) {
    // Depth is told by the dots: a path like "S1.0.3.c" has three and is a main choice, one more
    // makes it nested.
    return std::ranges::count(path, '.') >= 4;
}

/// The choices of one place differ only in the last part of their paths.
static std::string GetInkSourcePathGroup(const std::string& path) {
    return path.substr(0, path.rfind('.'));
}

BlowKissProgressBarController::BlowKissProgressBarController(const CharacterInfo& character, ChatConversation& chat,
                                                             BlowKissProgressBar& bar)
    : _character(character), _chat(chat), _blowKissProgressBar(bar) {
    InitCurrentSessionInfo(false);
    chat.Runner().OnChoiceAccepted.Add(this, &BlowKissProgressBarController::IncreasePercentageIfNeed);
    chat.TagProcessor().OnStatusInactiveAchieved.Add(this, &BlowKissProgressBarController::SetPercentageComplete);
    chat.TagProcessor().OnStatusOfflineAchieved.Add(this, &BlowKissProgressBarController::SetPercentageComplete);
    chat.TagProcessor().OnStatusOnlineAchieved.Add(this, &BlowKissProgressBarController::SetPercentageToZero);
}

std::vector<std::string> BlowKissProgressBarController::GetSessionChoiceData() const {
    // The closing dot keeps session 1 from also taking the paths of session 10.
    const std::string session = "S" + std::to_string(_chat.CurrentSessionNumber()) + ".";
    std::vector<std::string> groups;
    for (const std::string& path : _chat.Story().ChoicePaths()) {
        if (!path.starts_with(session) || IsPathForSubchoice(path)) continue;
        std::string group = GetInkSourcePathGroup(path);
        if (std::ranges::find(groups, group) == groups.end()) groups.push_back(std::move(group));
    }
    return groups;
}

void BlowKissProgressBarController::InitCurrentSessionInfo(bool isResetedToZero) {
    _inkChoiceGroupPaths = GetSessionChoiceData();
    // The extra point leaves the last stretch to the end of the session: four groups make steps of
    // 20, so the last choice reaches 80. The minimum of 1 prevents a division by zero below when
    // there are 100 groups or more.
    const int controlPoints = static_cast<int>(_inkChoiceGroupPaths.size()) + 1;
    _amountBetweenControlPoints = static_cast<float>(std::max(1, CompleteProgressBarPercents / controlPoints));

    float reached = Game::ChatsManager()->GetBlowAKissProgressCount(_character);
    const bool isOnline = Game::ChatsManager()->GetCharacterState(_character) == ChatState::Online;
    // A full bar in an online chat is left from a finished session, so this one starts at zero.
    if (isResetedToZero || (isOnline && reached == CompleteProgressBarPercents)) reached = 0;
    _nextControlPoint = reached + _amountBetweenControlPoints;
    // With steps of 20, a saved 42 gives index 2: places 0 and 1 are already passed.
    _currentInkGroupIndex = static_cast<int>(reached / _amountBetweenControlPoints);
    SetNewProgressCount(reached);
}

void BlowKissProgressBarController::IncreasePercentageIfNeed(const InkChoiceVO& choice) {
    // Each small answer takes a tenth of what is left: on the way to 40, 20 becomes 22 and then
    // 23.8.
    if (!choice.isRealInkChoice || IsPathForSubchoice(choice.sourcePath))
        return SetNewProgressCount(_reachedControlPoint + (_nextControlPoint - _reachedControlPoint) * 0.1f);
    const auto group = std::ranges::find(_inkChoiceGroupPaths, GetInkSourcePathGroup(choice.sourcePath));
    const auto position = static_cast<int>(group - _inkChoiceGroupPaths.begin());
    if (group == _inkChoiceGroupPaths.end() || position < _currentInkGroupIndex) return;
    const float reached = _amountBetweenControlPoints * static_cast<float>(position + 1);
    _nextControlPoint = reached + _amountBetweenControlPoints;
    SetNewProgressCount(reached);
}

void BlowKissProgressBarController::SetNewProgressCount(float reached) {
    _reachedControlPoint = std::min<float>(reached, CompleteProgressBarPercents);
    Game::ChatsManager()->SetBlowAKissProgressPercentage(_character, _reachedControlPoint);
    _blowKissProgressBar.UpdateProgressBar(_reachedControlPoint);
}
