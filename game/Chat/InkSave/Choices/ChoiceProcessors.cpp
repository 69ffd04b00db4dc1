/*
 * Matches saved answer ids with the choices a replay offers, and writes the corrected list back to
 * the chapter's record. The replay asks once for each set of choices and then calls Finish; until
 * then the record is unchanged. One processor stops at the first answer that doesn't fit, the
 * other always picks something.
 */
#include "game/Chat/InkSave/Choices/ChoiceProcessors.h"

#include "game/Chat/InkSave/ChatChapterHistoryData.h"

#include <algorithm>

static std::optional<std::size_t> PlaceOf(const std::string& id, const std::vector<InkChoiceVO>& choices) {
    const auto found = std::ranges::find(choices, id, &InkChoiceVO::id);
    return found == choices.end() ? std::nullopt : std::optional<std::size_t>(found - choices.begin());
}

std::optional<std::size_t> CurrentChapterChoiceProcessor::TrySelectChoice(const std::vector<InkChoiceVO>& choices) {
    if (_used == _historyData.userChoiceIndexes.size()) return std::nullopt;
    const auto place = PlaceOf(_historyData.userChoiceIndexes[_used], choices);
    // Moves on only after a match. With a, b, c saved and b gone, it stays at 1 and Finish keeps
    // just a.
    if (place) ++_used;
    return place;
}

bool CurrentChapterChoiceProcessor::HasMore() const {
    return _used < _historyData.userChoiceIndexes.size();
}

void CurrentChapterChoiceProcessor::Finish() {
    _historyData.userChoiceIndexes.resize(_used);
}

CompletedChapterChoiceProcessor::CompletedChapterChoiceProcessor(ChatChapterHistoryData& historyData)
    : _historyData(historyData), _userChoices(historyData.userChoiceIndexes) {}

std::optional<std::size_t> CompletedChapterChoiceProcessor::TrySelectChoice(const std::vector<InkChoiceVO>& choices) {
    std::optional<std::size_t> place;
    for (auto saved = _userChoices.begin(); saved != _userChoices.end(); ++saved) {
        place = PlaceOf(*saved, choices);
        if (!place) continue;
        // Each saved answer serves once. With x, b, c saved and choices a, b, the result is 1 and
        // x, c remain.
        _userChoices.erase(saved);
        break;
    }
    if (!place) {
        const auto free = std::ranges::find_if_not(choices, &InkChoiceVO::IsPremium);
        // Without a free choice the first one is taken, so the choices must not be empty.
        place = free == choices.end() ? 0 : free - choices.begin();
    }
    _correctedChoices.push_back(choices[*place].id);
    return place;
}

void CompletedChapterChoiceProcessor::Finish() {
    _historyData.userChoiceIndexes = _correctedChoices;
}
