/*
 * Keeps the deck's queue and the state of each character in step, across saves and changes of the
 * catalogue. InitOnStart loads the record, indexes the catalogue and mends the queue before a card
 * can be dealt; FirstTimeLoad then fills the first deck. The states live in the saved charStates,
 * while _people is a rebuilt index that points into them and links the characters of one story.
 * Adding a card to the queue also sets its state to InQueue, but removing one leaves the state to
 * the caller.
 */
#include "game/Managers/Deck/SwipesManager.h"

#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Managers/Deck/CharactersStoreData.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/Deck/SwipesConfig.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

// The queue and the characters' states. Dealing, matches and the timer are in the other SwipesManager files.

using namespace ISwipeableObjectExtension;
using enum CharacterState;

// A pending match counts as a match, so it already closes the story to the other characters in it.
static bool HasMatch(CharacterState state) {
    return state == PendingMatch || state == Matched;
}

SwipesManager::SwipesManager(IDeckSurroundings& surroundings, IStorage& storage, SwipeableMechanicsManager& mechanics)
    : _surroundings(surroundings), _storage(storage), _mechanics(mechanics), _config(surroundings.Config()) {}

SwipesManager::~SwipesManager() = default;

void SwipesManager::InitOnStart() {
    if (_data) return Tirvo::LogError("Trying to initialize Chat Manager more than once!", LogChannel);
    _data = _storage.GetOrNew<CharactersStoreData>();
    _data->StartSwipeSessionDate = _surroundings.Now();
    _data->lastSwipeAddDate = _data->lastSwipeAddDate.ToUtc();
    // A saved date later than now, as after the clock was set back, is pulled back to now.
    _data->lastBlindDateTime = std::min(_data->lastBlindDateTime, _data->StartSwipeSessionDate);
    // Must be read before RebuildStates, which gives every character of the catalogue a state.
    _isFirstLaunch = _data->charStates.empty();
    if (_isFirstLaunch) _data->PremiumCharacterDropChanceStep = _data->LegendaryCharacterDropChanceStep = -1;

    // The index comes first, because MendQueue walks _people and looks states up through it.
    RebuildStates();
    MendQueue();
    // The callback belongs to the class CharacterInfo and can outlive the deck, so it tests its
    // reference first and answers false without a deck.
    CharacterInfo::IsPassiveTwin = [deck = Ref<SwipesManager>(this)](const std::string& id) {
        const Person* person = deck ? deck->Find(id) : nullptr;
        return person && person->IsPassiveTwin;
    };
    _stubsToNextPlayableCount = _config.StubsFor(MatchedCharactersCount());
    _swipeableManagers = _mechanics.GetManagers();
    // Highest priority first; features with equal priority keep the order in which they were
    // passed in.
    std::ranges::stable_sort(_swipeableManagers, std::greater(), [&](const ISwipesCardManager* manager) {
        return _mechanics.GetPriority(manager->GetSwipesCardManagerId());
    });

    CheckNewDay();
    // An empty addSwipeDate compares as less than any date. So when no free card is due later, the
    // booster isn't asked, and its one true answer isn't used up.
    if (_data->addSwipeDate > _surroundings.Now() && _surroundings.TakeBoosterEndedOffline()) OnBoosterEnds();
    // All queued cards may have left the catalogue since the last start.
    if (_data->dailyCharReceivingDate != Date()) TryShowNextCharacter();
}

void SwipesManager::FirstTimeLoad() {
    _data->addedFreeSwipesTodayCounter = 0;
    _data->lastSwipeAddDate = _surroundings.UtcNow();
    _data->dailyCharReceivingDate = _surroundings.Now();
    _data->lastBlindDateTime = _surroundings.Now() - TimeSpan::Days(1);

    const Gender gender = _surroundings.PreferredGender();
    const StartCharactersDeck& decks = _surroundings.StartDeck();
    const auto& ids = gender == Gender::Everyone ? decks.EveryoneStartDeck
                      : gender == Gender::Male   ? decks.MenStartDeck
                                                 : decks.WomenStartDeck;
    if (!ids)
        Tirvo::LogError(
            fmt::format("Something went wrong, the start list does not exist for gender:{}", NameOf(gender)),
            LogChannel);
    // A missing list acts as an empty one here. Ids that aren't in the catalogue or are already
    // matched are skipped.
    for (const std::string& id : ids.value_or(std::vector<std::string>())) {
        CharacterInfo* character = GetInfoById(id);
        if (!character || HasMatch(StateOf(id))) continue;
        AddCharacterToQueue(character);
        // The start cards count as free cards of the day, which have a default limit of 7.
        ++_data->addedFreeSwipesTodayCounter;
    }
    // Falls back to the pool when there is no list, or when the list put nothing into the queue.
    if (!ids || !IsAnyCharsInQueue()) AddCharacterToPool();
    TryShowNextCharacter();
}

/// Gives new characters a state, and indexes all of them, so that dealing a card needs no search.
void SwipesManager::RebuildStates() {
    std::unordered_map<std::string, std::size_t> indexes;
    for (std::size_t i = 0; i < _data->charStates.size(); ++i)
        indexes.emplace(_data->charStates.at(i).first, i);
    _people.clear();
    for (CharacterInfo* info : _surroundings.AllCharInfos()) {
        // A known id keeps its saved position. A new one gets the current size, which is the
        // position that the next line fills: with 40 saved states, it gets 40.
        const auto [place, isNew] = indexes.emplace(info->Id, _data->charStates.size());
        if (isNew) _data->charStates.emplace_back(info->Id, InPool);
        _people.push_back({info, place->second, {}, false});
    }
    // Sorting must come before the pointers below are taken, as it moves the persons around. It
    // also makes their order follow the saved states instead of the catalogue.
    std::ranges::sort(_people, {}, &Person::StateIndex);

    _peopleById.clear();
    std::unordered_map<std::string_view, std::vector<Person*>> stories;
    for (Person& person : _people) {
        _peopleById.emplace(person.Info->Id, &person);
        if (!person.Info->HasGroupId()) continue;
        auto& mates = stories[person.Info->GroupId];
        // Each person takes all earlier mates and is added to each of them. For A, B and C: B
        // takes A, then C takes A and B, and in the end each has the other two and not itself.
        person.Mates = mates;
        for (Person* mate : mates)
            mate->Mates.push_back(&person);
        mates.push_back(&person);
    }
    // The twin flags aren't saved. The new entries start without them, so they are derived again
    // from the recorded matches.
    for (const CharacterMatchVO& match : _data->firstMatchesData)
        AddPassiveTwins(match.id);
}

/// Dealing relies on each card being queued only once, and on its state being `InQueue`. A pending match without an
/// entry would never be shown nor dealt again.
void SwipesManager::MendQueue() {
    // The queue is emptied first and refilled entry by entry, so FindEntry sees just the entries
    // already kept, and the first of two duplicates wins.
    for (const CharQueue& entry : std::exchange(_data->charQueue, {})) {
        if (entry.Id.empty() || FindEntry(entry.Id) || HasMatch(StateOf(entry.Id))) continue;
        _data->charQueue.push_back(entry);
        SetState(entry.Id, InQueue);
    }
    // Removed while out of the catalogue. A special character's card may be missing because a payment is pending.
    for (const Person& person : _people)
        if (StateOf(person) == InQueue && person.Info->IsCommon() && !FindEntry(person.Info->Id))
            StateOf(person) = InPool;
    // Saves from the first versions kept the pending matches under another name.
    for (const Person& person : _people)
        if (StateOf(person) == CharacterState::PendingMatch && !FindPendingMatch(person.Info->Id))
            AddPendingMatch(*person.Info);
}

/// A purchase can make a second match in one story. Then both characters keep their chats.
void SwipesManager::AddPassiveTwins(const std::string& id) {
    Person* person = Find(id);
    if (!person) return;
    if (StateOf(*person) == Matched) person->IsPassiveTwin = false;
    // The story stays with whoever is matched. When A of A, B and C is matched, B and C become
    // passive; if B is then matched too, its own flag is cleared, A stays active and C stays
    // passive.
    for (Person* mate : person->Mates)
        mate->IsPassiveTwin = StateOf(*mate) != Matched;
}

void SwipesManager::OnCharactersListChanged() {
    // Remembered before cards are removed. A deck that loses its last card to the update gets a
    // next one, but a player who had already run out gets no extra deal from it.
    const bool hadCards = IsAnyCharsInQueue();
    RebuildStates();
    const auto hasLeft = [&](const std::string& id) { return !Find(id) && !_mechanics.HasId(id); };
    // Loops over a copy, since removing changes the queue. The state of a removed character stays
    // InQueue, and by that the loop further down finds it and queues it again when it returns to
    // the catalogue.
    for (const CharQueue& entry : std::vector(_data->charQueue))
        if (hasLeft(entry.Id)) RemoveCharacterFromQueue(entry.Id);
    if (_swipeBackInfo && hasLeft(_swipeBackInfo->Id)) {
        SetSwipeBackInfo(nullptr);
        _swipeBackCharQueue = {};
    }
    for (const Person& person : _people)
        if (StateOf(person) == InQueue && !FindEntry(person.Info->Id)) AddCharacterToQueue(person.Info);
    if (hadCards) TryShowNextCharacter();
    OnCharacterQueueChanged();
}

// The result points into _people, so it must not be kept beyond the next RebuildStates.
SwipesManager::Person* SwipesManager::Find(const std::string& id) const {
    const auto found = _peopleById.find(id);
    return found == _peopleById.end() ? nullptr : found->second;
}

CharacterInfo* SwipesManager::GetInfoById(const std::string& id) const {
    const Person* person = Find(id);
    return person ? person->Info : nullptr;
}

ISwipeableObject* SwipesManager::GetSwipeableInfoById(const std::string& id) const {
    if (CharacterInfo* character = GetInfoById(id)) return character;
    return _mechanics.GetSwipeableObject(id);
}

// Indexes directly instead of searching. This works because entries are never removed and new ones
// go to the end, so a position doesn't shift.
CharacterState& SwipesManager::StateOf(const Person& person) const {
    return _data->charStates.data()[person.StateIndex].second;
}

// Characters outside the catalogue still have their saved state. An unknown id reads as InPool,
// and no entry is made for it.
CharacterState SwipesManager::StateOf(const std::string& id) const {
    if (const Person* person = Find(id)) return StateOf(*person);
    const CharacterState* state = _data->charStates.Find(id);
    return state ? *state : InPool;
}

// An id without a person, such as that of a feature's card, gets an entry in charStates as well.
void SwipesManager::SetState(const std::string& id, CharacterState state) {
    const Person* person = Find(id);
    (person ? StateOf(*person) : _data->charStates[id]) = state;
}

// Walks the catalogue and not charStates, which also holds feature cards and characters that have
// left.
std::vector<std::pair<std::string, CharacterState>> SwipesManager::GetCharactersStates() const {
    std::vector<std::pair<std::string, CharacterState>> states;
    for (const Person& person : _people)
        states.emplace_back(person.Info->Id, StateOf(person));
    return states;
}

std::optional<CharacterState> SwipesManager::TryGetCharacterState(const std::string& characterId) const {
    const Person* person = Find(characterId);
    return person ? std::optional(StateOf(*person)) : std::nullopt;
}

int SwipesManager::MatchedCharactersCount() const {
    return static_cast<int>(std::ranges::count_if(_people, [&](const Person& one) { return HasMatch(StateOf(one)); }));
}

bool SwipesManager::IsDummy(const Person& person) const {
    return person.IsPassiveTwin || !person.Info->HasGroupId();
}

bool SwipesManager::GetCharacterIsDummy(const ISwipeableObject& character) const {
    const Person* person = Find(character.Id);
    return person ? IsDummy(*person) : character.GroupId.empty();
}

// A premium character whose story went to a mate isn't shown at all, while other passive twins can
// still appear as stubs.
bool SwipesManager::IsHidden(const Person& person) const {
    return person.IsPassiveTwin && person.Info->IsPremium();
}

bool SwipesManager::ShouldCharacterBeHidden(const ISwipeableObject& card) const {
    const Person* person = Find(card.Id);
    return person && IsHidden(*person);
}

// A mate who is matched, pending or queued as a blind date rules this person out. A mate queued as
// an ordinary card doesn't, so two characters of one story can be in the deck together.
bool SwipesManager::CanBeMatched(const Person& person) const {
    if (IsDummy(person) || HasMatch(StateOf(person))) return false;
    return std::ranges::none_of(person.Mates, [&](const Person* mate) {
        const CharQueue* entry = StateOf(*mate) == InQueue ? FindEntry(mate->Info->Id) : nullptr;
        return HasMatch(StateOf(*mate)) || (entry && entry->IsBlindDate);
    });
}

bool SwipesManager::IsCharCanBeMatched(const ISwipeableObject& card) const {
    const Person* person = Find(card.Id);
    return person && CanBeMatched(*person);
}

bool SwipesManager::IsAnyMatchableCharacterAvailable() const {
    return std::ranges::any_of(_people, [&](const Person& person) { return CanBeMatched(person); });
}

// The pointer leads into the queue's vector, so it is invalid once a card is added, removed or
// moved.
SwipesManager::CharQueue* SwipesManager::FindEntry(const std::string& id) const {
    const auto found = std::ranges::find(_data->charQueue, id, &CharQueue::Id);
    return found == _data->charQueue.end() ? nullptr : &*found;
}

// Entries whose card can't be found are left out, so the result can be shorter than the queue.
std::vector<ISwipeableObject*> SwipesManager::GetCharsInQueue() const {
    std::vector<ISwipeableObject*> cards;
    for (const CharQueue& entry : _data->charQueue)
        if (ISwipeableObject* card = GetSwipeableInfoById(entry.Id)) cards.push_back(card);
    return cards;
}

int SwipesManager::GetCommonCharactersInQueueCount() const {
    return static_cast<int>(std::ranges::count_if(_data->charQueue, [&](const CharQueue& entry) {
        return !entry.IsBlindDate && IsCommon(GetInfoById(entry.Id));
    }));
}

std::string SwipesManager::GetCurrentCharacter() const {
    const auto cards = GetCharsInQueue();
    return cards.empty() ? "" : cards.front()->Id;
}

// Looks where the card may be now: among the pending matches, in the queue, then in the entry kept
// for taking a card back. So a card stays a blind date after it has left the queue.
bool SwipesManager::IsBlindDateByCharId(const std::string& id) const {
    if (!_surroundings.AreBlindDatesOn()) return false;
    if (const PendingMatchData* match = FindPendingMatch(id)) return match->IsBlindDate;
    if (const CharQueue* entry = FindEntry(id)) return entry->IsBlindDate;
    return _swipeBackCharQueue.Id == id && _swipeBackCharQueue.IsBlindDate;
}

bool SwipesManager::RefuseHidden(const ISwipeableObject& card) const {
    if (!ShouldCharacterBeHidden(card)) return false;
    Tirvo::LogError("Character " + card.Id + " should be hidden", LogChannel);
    return true;
}

void SwipesManager::AddCharacterToQueue(ISwipeableObject* card, bool isBlindDate) {
    if (!card) return Tirvo::LogError("AddCharacterToQueue: Character is null", LogChannel);
    if (RefuseHidden(*card)) return;
    // A card is never queued twice; the call asks for one more card instead.
    if (IsCharacterInQueue(*card)) return GetOneMoreCard();
    CheckNewDay();
    _data->charQueue.push_back({card->Id, isBlindDate});
    SetState(card->Id, InQueue);
    OnCharacterAddedToQueue();
}

void SwipesManager::AddCharacterToTopQueue(ISwipeableObject& card, bool isSaveBlindDate) {
    if (RefuseHidden(card)) return;
    auto& queue = _data->charQueue;
    // Worked out before the insertion: afterwards, the lookup would find the new entry instead of
    // the one kept for taking the card back.
    const bool staysBlind = isSaveBlindDate && IsBlindDateByCharId(card.Id);
    const auto entry = std::ranges::find(queue, card.Id, &CharQueue::Id);
    if (entry == queue.end()) {
        queue.insert(queue.begin(), {card.Id, staysBlind});
        SetState(card.Id, InQueue);
        return OnCharacterAddedToQueue();
    }
    // A blind card on top goes on, because its flag may still have to be cleared.
    if (entry == queue.begin() && !entry->IsBlindDate) return;
    // The flag is set before the rotation, after which this iterator refers to another card. The
    // rotation turns A, B, C, D into C, A, B, D when C is moved, so the others keep their order.
    entry->IsBlindDate = entry->IsBlindDate && staysBlind;
    std::rotate(queue.begin(), entry, entry + 1);
    OnCharacterQueueChanged();
}

bool SwipesManager::RemoveCharacterFromQueue(const std::string& id) {
    return std::erase_if(_data->charQueue, [&](const CharQueue& entry) { return entry.Id == id; }) > 0;
}

/// Removes a card that wasn't swiped.
void SwipesManager::Dismiss(const std::string& id) {
    if (!RemoveCharacterFromQueue(id)) return;
    // Runs before the event, so that listeners see the deck with its next card.
    TryShowNextCharacter();
    OnCharacterQueueChanged();
}
