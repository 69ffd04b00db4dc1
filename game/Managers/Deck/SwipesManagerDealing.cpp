/*
 * Deals cards into the queue by falling through several sources until one yields a card.
 * AddCharacters and TakeAnotherCards call AddCharacterToPool in a loop; it settles whether the
 * card has a playable story and which gender it shows, then tries special characters, features or
 * a blind date, and finally common characters. A source that succeeds queues the card itself and
 * returns it, while null passes the turn on. Counters for stubs, drop chances and blind dates live
 * in the shared `_data`, so even a failed attempt can change what the next deal gives.
 */
#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Managers/Deck/CharactersStoreData.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/Deck/SwipesConfig.h"
#include "game/Utils/Dice.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>
#include <limits>

// Chooses the next card: some stubs, then a character with a story, who is sometimes a special one. Halfway through the
// stubs there is a place for the card of a feature or a blind date.

using enum CharacterState;

/// For `Gender::Everyone` each call draws one of the two.
static bool IsOfGender(const CharacterInfo& character, Gender gender) {
    // The dice are thrown for Everyone alone, so a list filtered with that value differs from call
    // to call.
    const bool isMale = gender == Gender::Male || (gender == Gender::Everyone && Dice::Fraction() >= 0.5f);
    return character.SexTag == std::string_view(isMale ? "male" : "female");
}

static Gender SwitchGender(Gender gender) {
    return gender == Gender::Male ? Gender::Female : Gender::Male;
}

// Both states can be dealt. SecondaryPool holds declined characters that were let back in, and
// they are drawn with the smallest weight.
static bool IsWaiting(CharacterState state) {
    return state == InPool || state == SecondaryPool;
}

template <class Question>
SwipesManager::People SwipesManager::Select(Question isWanted) const {
    People people;
    for (const Person& person : _people)
        if (isWanted(person)) people.push_back(&person);
    return people;
}

ISwipeableObject* SwipesManager::AddCharacterToPool() {
    // This call moves the stub counter, so it must run once per deal and before IsMiddleStubNow
    // reads that counter.
    const bool isPlayable = IsNextCharacterPlayable();
    const Gender gender = GetNextGender(isPlayable);
    // Epic is tried before premium. A failed roll for epic still advances its chance table, and
    // then premium gets its own roll.
    if (isPlayable && !IsLastCardSpecial())
        for (const CharacterType kind : {CharacterType::Epic, CharacterType::Premium})
            if (ISwipeableObject* card = TryAddSpecialCharacter(gender, kind)) return card;
    if (IsMiddleStubNow())
        if (ISwipeableObject* card = TryAddAdvancedCard()) return card;
    return AddCommonCharacter(isPlayable, gender);
}

bool SwipesManager::IsLastCardSpecial() const {
    // Looks at the card dealt last, not the top one. An empty queue or the card of a feature
    // counts as not special.
    const CharacterInfo* last = _data->charQueue.empty() ? nullptr : GetInfoById(_data->charQueue.back().Id);
    return last && last->IsSpecial();
}

bool SwipesManager::IsNextCharacterPlayable() {
    // A special character has a price, so a free story follows.
    if (IsLastCardSpecial()) return true;
    // With a count of 4, four stubs raise StubsReceived from 0 to 4 and the fifth deal is
    // playable. While no character can be matched, stubs go on and the counter keeps growing.
    if (_data->StubsReceived >= _stubsToNextPlayableCount && IsAnyMatchableCharacterAvailable()) {
        _data->StubsReceived = 0;
        // The next run of stubs depends on how many matches the player has by now.
        _stubsToNextPlayableCount = _config.StubsFor(MatchedCharactersCount());
        return true;
    }
    ++_data->StubsReceived;
    return false;
}

bool SwipesManager::IsMiddleStubNow() const {
    // Integer division: for a count of 4 or 5 this holds at the second stub. The counter already
    // includes the current card, so a feature's card takes the place of that stub.
    return _data->StubsReceived == _stubsToNextPlayableCount / 2;
}

float SwipesManager::GetGenderChance(bool isPlayable, Gender gender) const {
    if (gender == Gender::Male) return isPlayable ? _config.MenPlayableChance : _config.MenDummyChance;
    return isPlayable ? _config.WomenPlayableyChance : _config.WomenDummyChance;
}

Gender SwipesManager::GetNextGender(bool isPlayable) const {
    const Gender preferred = _surroundings.PreferredGender();
    const float draw = Dice::Fraction();
    if (preferred != Gender::Female && preferred != Gender::Male) return draw < 0.5f ? Gender::Male : Gender::Female;
    // With a chance of 0.7 for the preferred gender, a draw of 0.6 keeps it and 0.8 switches to
    // the other one.
    return draw <= GetGenderChance(isPlayable, preferred) ? preferred : SwitchGender(preferred);
}

ISwipeableObject* SwipesManager::TryAddSpecialCharacter(Gender gender, CharacterType kind) {
    const bool isAnyGender = _surroundings.PreferredGender() == Gender::Everyone;
    const bool isLgbtPreferred = _surroundings.IsLgbtPreferred();
    const auto isCandidate = [&](const Person& one) {
        return one.Info->CharacterType == kind && IsWaiting(StateOf(one)) && CanBeMatched(one) &&
               (isLgbtPreferred || !one.Info->IsLgbt) && (isAnyGender || IsOfGender(*one.Info, gender));
    };
    People candidates = Select(isCandidate);
    // Declined characters of this kind come back only when nobody else is left. They stay in the
    // secondary pool even if the roll below fails.
    if (candidates.empty()) {
        ReturnDislikedCharactersToPool(kind);
        candidates = Select(isCandidate);
    }
    // Leaving before the roll matters: without candidates the attempt isn't counted and the chance
    // table doesn't advance.
    if (candidates.empty()) return nullptr;

    const float draw = Dice::Fraction();
    if (draw > GetSpecialCharacterProbability(kind)) return nullptr;
    (kind == CharacterType::Epic ? _data->LegendaryCharacterDropChanceStep : _data->PremiumCharacterDropChanceStep) = 0;
    CharacterInfo* chosen = SelectCharacterByWeight(candidates);
    AddCharacterToQueue(chosen);
    return chosen;
}

/// Each call counts as an attempt: the next one gets the next chance of the table.
float SwipesManager::GetSpecialCharacterProbability(CharacterType kind) {
    const bool isEpic = kind == CharacterType::Epic;
    int& step = isEpic ? _data->LegendaryCharacterDropChanceStep : _data->PremiumCharacterDropChanceStep;
    // A negative step marks the very first attempt, which has a chance of its own. The table then
    // starts from its first entry.
    if (step < 0) {
        step = 0;
        return isEpic ? _config.EpicCharacterFirstLaunchDropChance : _config.PremiumCharacterFirstLaunchDropChance;
    }
    const std::vector<float>& chances = !isEpic                         ? _config.PremiumCharacterDropChances
                                        : _surroundings.IsEpicSaleNow() ? _config.LiveOpsEpicCharacterDropChances
                                                                        : _config.EpicCharacterDropChances;
    if (chances.empty()) return 0;
    // Past its end the table starts again: with three chances the steps run 0, 1, 2, 0. The check
    // also covers a switch to a shorter table, as the epic sale shares its step with the usual
    // one.
    if (step >= std::ssize(chances)) step = 0;
    return chances[static_cast<std::size_t>(step++)];
}

ISwipeableObject* SwipesManager::TryAddAdvancedCard() {
    // One place per feature plus the last one for the blind date. With two features the turns go
    // 0, 1, 2, 0, and the index is kept between calls so that the next deal goes on from there.
    const int places = static_cast<int>(_swipeableManagers.size()) + 1;
    for (int tries = 0; tries < places; ++tries) {
        _swipeableMechanicsIndex = (_swipeableMechanicsIndex + 1) % places;
        if (_swipeableMechanicsIndex == places - 1) {
            if (ISwipeableObject* card = IsBlindDateNow() ? TryAddBlindDate() : nullptr) return card;
            continue;
        }
        ISwipesCardManager& manager = *_swipeableManagers[static_cast<std::size_t>(_swipeableMechanicsIndex)];
        if (!manager.NeedToAddSwipeableCard()) continue;
        ISwipeableObject* card = _mechanics.GetSwipeableObject(manager.GetSwipesCardManagerId());
        // A card that is already queued is returned without being added, which ends the deal with
        // the queue no longer than before. A null card lets the caller deal a common character
        // instead.
        if (card && !IsCharacterInQueue(*card)) {
            AddCharacterToQueue(card);
            manager.SwipeableCardAdded();
        }
        return card;
    }
    return nullptr;
}

bool SwipesManager::IsBlindDateNow() {
    // The daily count must be reset before it is compared below, or yesterday's blind dates would
    // use up today's limit.
    if (_surroundings.Now().Midnight() != _data->lastBlindDateTime.Midnight()) _data->BlindDateTodayQuantity = 0;
    // TryAddBlindDate stamps the time of a dealt blind date, so a second one has to wait for a new
    // session.
    const bool isFirstOfSession = _data->lastBlindDateTime < _data->StartSwipeSessionDate;
    return isFirstOfSession && _data->BlindDateTodayQuantity < _config.BlindDateDailyLimit &&
           Dice::Fraction() < _config.BlindDateDropChance;
}

/// Deals a character who was declined before, without showing who it is.
ISwipeableObject* SwipesManager::TryAddBlindDate() {
    const Gender gender = _surroundings.PreferredGender();
    const People candidates = Select([&](const Person& one) {
        // Characters declined on a blind date have a state of their own and aren't offered as one
        // again from here.
        return (StateOf(one) == Disliked || StateOf(one) == SecondaryPool) && one.Info->IsCommon() &&
               CanBeMatched(one) && IsOfGender(*one.Info, gender);
    });
    if (candidates.empty()) return nullptr;
    const Person& chosen = *candidates[static_cast<std::size_t>(Dice::Below(static_cast<int>(candidates.size())))];
    const auto isQueued = [&](const Person* mate) { return !IsDummy(*mate) && FindEntry(mate->Info->Id); };
    // Avoids having two characters of one story in the queue where both could be matched. No other
    // candidate is tried, and the session's blind date isn't used up.
    if (std::ranges::any_of(chosen.Mates, isQueued)) return nullptr;

    _data->lastBlindDateTime = _surroundings.Now();
    ++_data->BlindDateTodayQuantity;
    AddCharacterToQueue(chosen.Info, true);
    return chosen.Info;
}

/// Drops the conditions one by one until a character fits.
ISwipeableObject* SwipesManager::AddCommonCharacter(bool isPlayable, Gender gender) {
    People people = GetFilteredCharacters(isPlayable, gender);
    const auto append = [&](const People& more) { people.insert(people.end(), more.begin(), more.end()); };
    // One candidate is too few for a real choice, so declined characters are let back in. Those
    // declined on a blind date join only if the list is still this short.
    if (people.size() <= 1) {
        ReturnDislikedCharactersToPool(CharacterType::Common);
        append(GetFilteredCharacters(isPlayable, gender));
        if (people.size() <= 1) append(GetFilteredCharacters(isPlayable, gender, true));
    }
    // A gender chance below 1 means the player may also see the other gender, so that is tried
    // with the same kind of card. At 1 the gender is kept and the kind is switched instead.
    if (people.empty())
        people = GetGenderChance(isPlayable, gender) < 1 ? GetFilteredCharacters(isPlayable, SwitchGender(gender))
                                                         : GetFilteredCharacters(!isPlayable, gender);
    // The last resort ignores gender, kind and preferences, and outside the first launch it may
    // even give a special character.
    if (people.empty()) people = Select([&](const Person& one) { return IsAvailableToAdd(one) && !IsHidden(one); });

    CharacterInfo* chosen = SelectCharacterByWeight(people);
    AddCharacterToQueue(chosen);
    return chosen;
}

bool SwipesManager::IsAvailableToAdd(const Person& person, bool withBlindDateDislikes) const {
    const CharacterState state = StateOf(person);
    // During the first launch special characters are held back, whatever their state.
    return (IsWaiting(state) || (withBlindDateDislikes && state == BlindDateDisliked)) &&
           (!_isFirstLaunch || person.Info->IsCommon());
}

SwipesManager::People SwipesManager::GetFilteredCharacters(bool isPlayable, Gender gender,
                                                           bool withBlindDateDislikes) const {
    const bool isLgbtPreferred = _surroundings.IsLgbtPreferred();
    return Select([&](const Person& one) {
        // Playable means that the character can be matched right now, so a passive twin is dealt
        // as a stub.
        return IsAvailableToAdd(one, withBlindDateDislikes) && one.Info->IsCommon() && IsOfGender(*one.Info, gender) &&
               (isLgbtPreferred || !one.Info->IsLgbt) && CanBeMatched(one) == isPlayable;
    });
}

std::vector<CharacterInfo*> SwipesManager::GetDislikedCharacters(bool isPlayable, Gender gender) const {
    std::vector<CharacterInfo*> disliked;
    // Characters already returned to the secondary pool no longer count as declined here.
    for (const Person& one : _people)
        if ((StateOf(one) == Disliked || StateOf(one) == BlindDateDisliked) && one.Info->IsCommon() &&
            CanBeMatched(one) == isPlayable && IsOfGender(*one.Info, gender))
            disliked.push_back(one.Info);
    return disliked;
}

void SwipesManager::ReturnDislikedCharactersToPool(CharacterType kind) {
    // Characters declined on a blind date keep their state. `_people` itself isn't changed, so
    // pointers from an earlier Select stay valid.
    for (const Person& person : _people)
        if (person.Info->CharacterType == kind && StateOf(person) == Disliked) StateOf(person) = SecondaryPool;
}

/// Characters that have been dealt before get the smallest weight, and keep it.
CharacterInfo* SwipesManager::SelectCharacterByWeight(const People& people) const {
    if (people.empty()) return nullptr;
    // Caps each weight so that the sum stays at least one below the largest int; otherwise `total`
    // or the `total + 1` below could overflow.
    const int heaviest = (std::numeric_limits<int>::max() - 1) / static_cast<int>(people.size());
    int total = 0;
    for (const Person* person : people) {
        CharacterInfo& info = *person->Info;
        if (info.ProbabilityWeight < 1 || StateOf(*person) != InPool) info.ProbabilityWeight = 1;
        info.ProbabilityRangeFrom = total;
        // Neighbouring ranges share an end, and the earlier character wins it. Weights 3 and 1
        // give 0 to 3 and 3 to 4, so draws 0 to 3 pick the first and 4 picks the second.
        info.ProbabilityRangeTo = total += std::min(info.ProbabilityWeight, heaviest);
    }
    const int draw = Dice::Below(total + 1);
    const auto chosen = std::ranges::find_if(people, [&](const Person* person) {
        return draw >= person->Info->ProbabilityRangeFrom && draw <= person->Info->ProbabilityRangeTo;
    });
    // AddCommonCharacter may list its first character twice, and the second range then overwrites
    // the first. A draw in the lost range finds nobody and falls back to the front, which is that
    // same character.
    return (chosen == people.end() ? people.front() : *chosen)->Info;
}

bool SwipesManager::IsNumbersOfCharactersAvailable(int number) const {
    return std::ranges::count_if(_people, [&](const Person& one) { return IsAvailableToAdd(one); }) >= number;
}

bool SwipesManager::CanDealCommonCards(int number) const {
    const auto canCome = [&](const Person& one) {
        // AddCommonCharacter lets declined characters of exactly this type back in, so they count
        // as available here. Those declined on a blind date don't.
        const bool comesAgain = StateOf(one) == Disliked && one.Info->CharacterType == CharacterType::Common;
        return comesAgain || (IsWaiting(StateOf(one)) && one.Info->IsCommon());
    };
    return std::ranges::count_if(_people, canCome) >= number;
}

/// Deals until the queue has `target` common cards. Other cards that are dealt meanwhile stay, but don't count.
void SwipesManager::AddCharacters(int target) {
    // A feature may offer a card that is already queued, again and again.
    std::size_t triesInVain = 0;
    // The target is the size to reach, not the number to add: with two common cards queued and a
    // target of 3, one more is dealt.
    while (GetCommonCharactersInQueueCount() < target && CanDealCommonCards(1) &&
           triesInVain < _swipeableManagers.size() + 2) {
        const std::size_t before = _data->charQueue.size();
        if (!AddCharacterToPool()) return;
        triesInVain = _data->charQueue.size() > before ? 0 : triesInVain + 1;
    }
}

void SwipesManager::TakeAnotherCards() {
    if (!IsAnyCharsInQueue()) return;
    CheckNewDay();
    // Must be counted before the queue is emptied below, as it is the number of common cards to
    // deal again.
    const int target = GetCommonCharactersInQueueCount();
    // The queue is emptied first, so the old cards no longer count as queued. They weren't swiped,
    // so they return to the main pool, keep their weight and may be dealt again.
    for (const CharQueue& entry : std::exchange(_data->charQueue, {}))
        SetState(entry.Id, InPool);
    AddCharacters(target);
    if (const int count = GetCommonCharactersInQueueCount(); count < target)
        Tirvo::LogError(fmt::format("TakeAnotherCards failed, AddCharacterToPool has added nothing, currentCount = {}, "
                                    "targetCount = {}",
                                    count, target),
                        LogChannel);
    TryShowNextCharacter();
    OnCharacterQueueChanged();
}
