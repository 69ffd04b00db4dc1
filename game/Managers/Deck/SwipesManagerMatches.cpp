/*
 * Turns a swipe on a card into a new state for its character, and carries a match from opened to
 * chat or back to the pool. A like passes through LikeCharacter, which either opens a match with
 * AddPendingMatch or marks the card disliked. CompleteMatch then turns the match into a chat,
 * unless ExpirePendingMatches takes it back first. The character's state and its entry in
 * _data->pendingMatches are separate records, so code that changes one has to change the other
 * too.
 */
#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Deck/CharactersStoreData.h"
#include "game/Purchases/PurchaseSourceInfo.h"

// Likes, dislikes and matches.

using namespace ISwipeableObjectExtension;
using State = CharacterState;

static constexpr const char* DeckSource = "swipes";

bool SwipesManager::TryLikeCurrentCharacter() {
    ISwipeableObject* card = GetSwipeableInfoById(GetCurrentCharacter());
    if (!card) return false;
    SendLikeCharacterEvent(*card);
    LikeCharacter(*card, DeckSource);
    RemoveCharacterFromQueue(card->Id);
    // The card has to leave the queue first: TryShowNextCharacter starts the refill timer only
    // when no card is left there.
    TryShowNextCharacter();
    SpendSwipe(*card);
    OnAnyCharacterSwiped(true);
    return true;
}

void SwipesManager::DislikeCharacter(ISwipeableObject& card) {
    SendSwipeEvents("dislike_character", card, "dislike");
    SetState(card.Id, IsBlindDateByCharId(card.Id) ? State::BlindDateDisliked : State::Disliked);
    // Copied by value while the entry is still in the queue, since the next line removes it.
    // AddPendingMatch later reads IsBlindDate from this copy.
    if (const CharQueue* entry = FindEntry(card.Id)) _swipeBackCharQueue = *entry;
    RemoveCharacterFromQueue(card.Id);
    TryShowNextCharacter();
    _lastShowedCharacter = &card;
    OnAnyCharacterSwiped(false);
    SpendSwipe(card);
}

// There are three outcomes: a card that can be matched gets a pending match, one that is neither
// matched nor completed becomes disliked, and one that already has a match keeps its state.
void SwipesManager::LikeCharacter(ISwipeableObject& card, const std::string& matchSource) {
    if (IsCharCanBeMatched(card)) {
        CharacterInfo& character = *GetInfoById(card.Id);
        AddPendingMatch(character);
        _data->characterMatchSources[card.Id] = matchSource;
        NewMatchOpened(character);
        // Epic and ultimate characters do not wait: their pending match is opened and completed
        // within this one call.
        if (character.IsEpic() || character.IsUltimate()) CompleteMatch(character);
        OnAnyCharacterMatched(card);
    } else if (!IsMatched(card) && !IsMatchCompleted(card)) {
        SetState(card.Id, State::Disliked);
    }
    _lastShowedCharacter = &card;
}

// Reports one swipe as spent, with the character as its source. A card that is not a character
// costs nothing.
void SwipesManager::SpendSwipe(const ISwipeableObject& card) {
    const CharacterInfo* character = TryCastToCharacter(&card);
    if (!character) return;
    PurchaseSourceInfo source(DeckSource);
    source.CopyCharacterInfo(*character);
    OnSwipeSpent(CurrencyType::Swipes, 1, source);
}

// Stores the new card, or null for none, before letting go of the old one. The old card is not
// unloaded if it is the same card or is in the queue, where it is still in use.
void SwipesManager::SetSwipeBackInfo(ISwipeableObject* card) {
    ISwipeableObject* before = std::exchange(_swipeBackInfo, card).Get();
    if (before && before != card && !IsCharacterInQueue(*before)) before->Unload(CharacterUsageReference);
}

// The pointer leads into the vector, so it holds only until a match is added or removed.
SwipesManager::PendingMatchData* SwipesManager::FindPendingMatch(const std::string& id) const {
    const auto found = std::ranges::find(_data->pendingMatches, id, &PendingMatchData::Id);
    return found == _data->pendingMatches.end() ? nullptr : &*found;
}

// Only common characters get a time limit, and only if the setting is at least 1. With 24 hours, a
// match opened on Monday at 10:00 ends on Tuesday at 10:00; with 0 it is saved as unlimited, and
// ExpirePendingMatches passes over it.
void SwipesManager::AddPendingMatch(CharacterInfo& character) {
    const int hours = _surroundings.GeneralSettings().HoursTillMatchReset;
    const bool isLimited = hours >= 1 && character.IsCommon();
    const Date endTime = isLimited ? _surroundings.Now() + TimeSpan::Hours(hours) : Date();
    SetState(character.Id, State::PendingMatch);
    // A character has at most one entry, so matching it again moves the end time instead of adding
    // a second one.
    if (PendingMatchData* match = FindPendingMatch(character.Id)) {
        match->MatchEndTime = endTime;
    } else {
        _data->pendingMatches.push_back({{character.Id, IsBlindDateByCharId(character.Id)}, isLimited, endTime});
    }
    OnPendingMatchesNumChanged();
    OnPendingMatchesListChanged(&character);

    // Taking the card back would undo the match, or charge for a blind date whose story is taken.
    if (!_swipeBackInfo) return;
    const bool isBlindTwin = _swipeBackCharQueue.IsBlindDate && _swipeBackInfo->GroupId == character.GroupId;
    if (isBlindTwin || _swipeBackInfo == &character) SetSwipeBackInfo(nullptr);
}

// Leaves the character's state alone: the caller sets it, to InPool on expiry or to Matched on
// completion.
void SwipesManager::RemovePendingMatch(const std::string& id) {
    std::erase_if(_data->pendingMatches, [&](const PendingMatchData& match) { return match.Id == id; });
    OnPendingMatchesNumChanged();
    OnPendingMatchesListChanged(GetInfoById(id));
}

void SwipesManager::ExpirePendingMatches() {
    // The ids are copied out first, because RemovePendingMatch erases from the vector that this
    // loop walks and still uses the id after erasing.
    std::vector<std::string> expired;
    for (const PendingMatchData& match : _data->pendingMatches)
        if (match.Limited && match.MatchEndTime < _surroundings.Now()) expired.push_back(match.Id);
    for (const std::string& id : expired) {
        SetState(id, State::InPool);
        RemovePendingMatch(id);
    }
}

void SwipesManager::CompleteMatch(CharacterInfo& character) {
    // Adding the chat again would erase its history.
    if (IsMatchCompleted(character)) return;
    // Cleared directly and not through SetSwipeBackInfo, which could unload the character a second
    // time besides the call below.
    if (_swipeBackInfo == &character) _swipeBackInfo = nullptr;
    character.Unload(CharacterUsageReference);
    SetState(character.Id, State::Matched);
    if (IsPendingMatch(character)) RemovePendingMatch(character.Id);
    if (character.HasGroupId()) {
        EnsureMatchesDataExists(character.Id);
        AddPassiveTwins(character.Id);
    }
    Dismiss(character.Id);
    _surroundings.AddNewChat(character);
}

// Only a completed match is undone; a pending one keeps its state and its entry.
void SwipesManager::UnmatchCharacterIfAlreadyMatched(const std::string& id) {
    if (StateOf(id) == State::Matched) SetState(id, State::SecondaryPool);
}

void SwipesManager::OnPremiumCharacterUnlocked(const std::string& characterId, const std::string& matchSource) {
    CharacterInfo* character = GetInfoById(characterId);
    if (!character) return;
    LikeCharacter(*character, matchSource);
    // LikeCharacter records the source only if the character could be matched, so it is written
    // here for the other cases.
    _data->characterMatchSources[characterId] = matchSource;
    CompleteMatch(*character);
    if (character->IsPremium())
        for (const ISwipeableObject* card : GetCharsInQueue())
            if (ShouldCharacterBeHidden(*card)) Dismiss(card->Id);
    SendMatchCharacterEvent(*character, {{"source", matchSource}, {"match_type", "free"}});
}

void SwipesManager::OnEpicCharacterPurchased(const std::string& characterId) {
    CharacterInfo* character = GetInfoById(characterId);
    if (!character || IsMatchCompleted(*character)) return;
    // If the character cannot be matched, this may mark it disliked; CompleteMatch then replaces
    // that state with Matched.
    LikeCharacter(*character, DeckSource);
    // The character is paid for, even if another one of the same story was liked meanwhile.
    CompleteMatch(*character);
}

// Entries whose person is unknown or a dummy are left out, so the result can be shorter than the
// saved list.
std::vector<std::pair<CharacterInfo*, SwipesManager::PendingMatch>> SwipesManager::GetPendingMatches() const {
    std::vector<std::pair<CharacterInfo*, PendingMatch>> matches;
    for (const PendingMatchData& match : _data->pendingMatches)
        if (const Person* person = Find(match.Id); person && !IsDummy(*person))
            matches.emplace_back(person->Info, PendingMatch{match.Limited, match.MatchEndTime});
    return matches;
}

bool SwipesManager::IsAnyActiveMatches() const {
    const auto hasChat = [&](const Person& person) { return StateOf(person) == State::Matched && !IsDummy(person); };
    return GetPendingMatchesNumber() > 0 || std::ranges::any_of(_people, hasChat);
}

const std::vector<CharacterMatchVO>& SwipesManager::GetMatchesData() const {
    return _data->firstMatchesData;
}

bool SwipesManager::HasMatchesData(const std::string& id) const {
    return std::ranges::count(_data->firstMatchesData, id, &CharacterMatchVO::id) > 0;
}

// Keeps at most one record per id, and adds none for an unknown character.
void SwipesManager::EnsureMatchesDataExists(const std::string& id) {
    if (const CharacterInfo* character = GetInfoById(id); character && !HasMatchesData(id))
        _data->firstMatchesData.push_back({id, character->GroupId, character->CharacterType});
}

void SwipesManager::RemoveFirstMatchesData(const std::string& id) {
    // The lambda holds its own copy of the id, so a caller may pass the id of a record that is
    // being erased.
    std::erase_if(_data->firstMatchesData, [id](const CharacterMatchVO& match) { return match.id == id; });
}

void SwipesManager::SendSwipeEvents(const std::string& name, const ISwipeableObject& card, const char* action) {
    _surroundings.SendEvent(name, AnalyticsController::CreateCharacterEventParameters(card));
    if (IsBlindDateByCharId(card.Id)) _surroundings.SendEvent("Blind_date_swipe", {{"action", action}});
}

void SwipesManager::SendLikeCharacterEvent(const ISwipeableObject& card) {
    SendSwipeEvents("like_character", card, "like");
}

void SwipesManager::SendMatchCharacterEvent(const ISwipeableObject& character, const Parameters& extra) {
    _surroundings.SendEvent("match_character", AnalyticsController::CreateCharacterEventParameters(character, extra));
    OnSendMatchCharacterEvent();
}

void SwipesManager::SendMatchCharacterEvent(const std::string& characterId, const Parameters& extra) {
    if (const CharacterInfo* character = GetInfoById(characterId)) SendMatchCharacterEvent(*character, extra);
}
