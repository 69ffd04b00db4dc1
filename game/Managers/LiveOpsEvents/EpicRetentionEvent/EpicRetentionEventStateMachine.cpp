/*
 * Runs the retention event as a set of states that decide, day by day, whether the streak grows,
 * is put on hold or wins the character. The state objects have no fields of their own: they act on
 * the machine, which keeps the progress in the saved record, so the event goes on after a restart.
 * Control comes in through the tick, through quest, character and preference events and through
 * purchases, and each change of state goes through `SwitchState`. `Init` must come before the
 * first tick, because it chooses the state that the other calls look up.
 */
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventStateMachine.h"

#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventConfig.h"
#include "game/Managers/LiveOpsEvents/GameEventIds.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Quests/QuestsManager.h"
#include "game/Utils/Tirvo.h"

static Date Now() {
    return Game::TimeManager()->Now();
}

static Date NextMidnight() {
    return Now().Midnight() + TimeSpan::Days(1);
}

// --- What happens in each state --------------------------------------------------------------------------------------

struct EpicRetentionEventStateMachine::States {
    using Event = EpicRetentionEventStateMachine;

    /// One state of the event. Each call may switch the event to another state.
    struct IEpicRetentionState {
        virtual ~IEpicRetentionState() = default;
        /// `previous` is `None` after a start of the game.
        virtual void OnEnter(Event&, StateId /*previous*/) const {}
        virtual void Tick(Event&) const {}
        /// The characters that can be won may have changed.
        virtual void OnPreferenceChanged(Event& event) const { event.ValidateCharacter(); }
        /// A character was matched, or a chat has started; then the id is empty.
        virtual void OnCharacterMet(Event& event, const std::string& /*characterId*/) const {
            OnPreferenceChanged(event);
        }
        // Returns whether the payment was of use. States that keep this default refuse it;
        // `RestoreProgress` then puts the streak back and reports the refusal to its caller.
        virtual bool OnRestorePurchased(Event&) const { return false; }
    };

    struct EpicRetentionEventStoppedState : IEpicRetentionState {
        void OnEnter(Event& event, StateId previous) const override {
            // The wait for the next event is counted from a won one. Entering this state at a
            // start of the game must not renew the date, or each restart would prolong the wait.
            if (previous == StateId::WaitForMatch) event._data.lastEventFinishedTimeStamp = Now();
        }
        void Tick(Event& event) const override { event.TryLaunchNewEvent(); }
        // No character is on offer here, so there is nothing to validate. The next launch chooses
        // by the preferences of that moment.
        void OnPreferenceChanged(Event&) const override {}
    };

    struct EpicRetentionEventRunningState : IEpicRetentionState {
        void OnEnter(Event& event, StateId previous) const override {
            // After a restart the saved day goes on. Setting its start to now would let a player
            // escape a missed day by opening the game again.
            if (previous == StateId::None) return event.ValidateActiveState();
            event._data.runningStartTimeStamp = WithoutZone(Now());
            // Must follow the new date, because quests are counted only when the event's day is
            // today.
            event.CountTodaysQuests();
        }
        void Tick(Event& event) const override { event.JudgeDay(); }
        // Reached when the payment arrives after the hold has run out and the streak has begun
        // again.
        bool OnRestorePurchased(Event& event) const override {
            TakeUpStreak(event);
            event.SwitchState(StateId::Restored);
            return true;
        }
        /// The streak may have been reset and grown again before the payment arrived.
        static void TakeUpStreak(Event& event) {
            EpicRetentionEventData& data = event._data;
            // With 3 days before the reset, 1 day since and today unfinished, the streak becomes
            // 3, and entering `Restored` makes it 4.
            data.streak = std::max(data.streak, data.streakBeforeReset);
            // A goal that was reached today is added now, because the restored day sets the quest
            // count to zero and it would be lost.
            if (data.IsTodayGoalAchieved()) event.IncreaseStreak();
        }
    };

    struct EpicRetentionEventOnHoldState : IEpicRetentionState {
        void OnEnter(Event& event, StateId previous) const override {
            if (previous == StateId::None) return event.ValidateActiveState();
            // Also runs on the return from a pause, so the player then gets the full time again.
            // After a restart the line above returns first and the saved time goes on.
            event._data.holdStartTimeStamp = Now();
        }
        void Tick(Event& event) const override {
            if (event._data.holdStartTimeStamp + event._config.Hours(event._config.holdDurationHours) <= Now())
                event.Reset();
        }
        bool OnRestorePurchased(Event& event) const override {
            event.SwitchState(StateId::Restored);
            return true;
        }
    };

    struct EpicRetentionEventRestoredState : IEpicRetentionState {
        void OnEnter(Event& event, StateId previous) const override {
            if (previous == StateId::None) return event.ValidateActiveState();
            event._data.continueTimeStamp = WithoutZone(NextMidnight());
            // After a pause the day has already been counted, either at the first entry or when
            // the payment arrived during the pause. Counting it again would give two days for one
            // payment.
            if (previous != StateId::Paused) event.CountRestoredDay();
            // The bought day can be the last one: with a target of 5, a streak of 4 has just
            // become 5 and the character is won.
            event.CheckRewardIsReady();
        }
        void Tick(Event& event) const override {
            if (event._data.continueTimeStamp <= Now()) event.SwitchState(StateId::Running);
        }
    };

    struct EpicRetentionEventPausedState : IEpicRetentionState {
        void OnEnter(Event& event, StateId previous) const override {
            // The saved state to return to must survive a restart, so this only looks for a
            // character again and doesn't store `None` over it.
            if (previous == StateId::None) return OnPreferenceChanged(event);
            event._data.stateToReturnFromPause = previous;
        }
        void OnPreferenceChanged(Event& event) const override {
            // Without a suitable character the event stays paused until the next change of
            // preferences, matches or characters.
            if (!event.TryFindNewCharacterForEvent()) return;
            const StateId next = event._data.stateToReturnFromPause;
            // `Running` and all unexpected saved values lead to `Running`. Its entry begins a new
            // day, so the days spent in the pause aren't judged as missed.
            event.SwitchState(next == StateId::OnHold || next == StateId::Restored || next == StateId::WaitForMatch
                                  ? next
                                  : StateId::Running);
        }
        bool OnRestorePurchased(Event& event) const override {
            EpicRetentionEventData& data = event._data;
            // A pause from `Running` is treated like `Running` itself: the reset streak is taken
            // up first. A pause from `OnHold` needs only the restored day.
            if (data.stateToReturnFromPause == StateId::Running)
                EpicRetentionEventRunningState::TakeUpStreak(event);
            else if (data.stateToReturnFromPause != StateId::OnHold)
                return false;
            // The event stays paused, as there is still no character. The day is counted here at
            // once, and `Restored` skips it when it is entered from the pause.
            data.stateToReturnFromPause = StateId::Restored;
            event.CountRestoredDay();
            return true;
        }
    };

    /// The match with the prize ends the event, also when the player has paid for that character.
    struct EpicRetentionEventWaitForMatchState : IEpicRetentionState {
        void OnCharacterMet(Event& event, const std::string& characterId) const override {
            // A match with another character is ignored here, while the base class would validate
            // the prize after it.
            if (characterId == event._data.characterId) event.SwitchState(StateId::Stopped);
        }
    };

    // One shared object for each state is enough, because they have no fields. The result is null
    // for `None`, `Reset` and unknown numbers; `Init` replaces these, so the other callers use the
    // result without a check.
    static const IEpicRetentionState* Find(StateId id) {
        static const EpicRetentionEventStoppedState stopped;
        static const EpicRetentionEventRunningState running;
        static const EpicRetentionEventPausedState paused;
        static const EpicRetentionEventOnHoldState onHold;
        static const EpicRetentionEventRestoredState restored;
        static const EpicRetentionEventWaitForMatchState waitForMatch;
        switch (id) {
            case StateId::Stopped:
                return &stopped;
            case StateId::Running:
                return &running;
            case StateId::Paused:
                return &paused;
            case StateId::OnHold:
                return &onHold;
            case StateId::Restored:
                return &restored;
            case StateId::WaitForMatch:
                return &waitForMatch;
            default:
                return nullptr;
        }
    }
};

// --- From one state to the next --------------------------------------------------------------------------------------

EpicRetentionEventStateMachine::EpicRetentionEventStateMachine(const EpicRetentionEventConfig& config,
                                                               EpicRetentionEventData& data, QuestsManager& quests)
    : _config(config), _data(data), _quests(quests) {}

void EpicRetentionEventStateMachine::Init() {
    // Dates in the future mean that the clock was set back.
    const Date latest = NextMidnight() + TimeSpan::Days(1);
    // On a Monday at 10:00 the limit is Wednesday 00:00, so a regular `continueTimeStamp` of
    // Tuesday 00:00 isn't touched. Without the limit, a finish date far ahead would hold back the
    // next event until the clock reached it.
    for (Date* date : {&_data.lastEventFinishedTimeStamp, &_data.holdStartTimeStamp, &_data.continueTimeStamp})
        *date = std::min(*date, latest);
    _data.runningStartTimeStamp = std::min(_data.runningStartTimeStamp, WithoutZone(latest));

    // This state has no object any more, so an old save goes on as `Running` with a day that
    // begins now.
    if (_data.stateId == StateId::Reset) {
        _data.stateId = StateId::Running;
        _data.runningStartTimeStamp = WithoutZone(Now());
    }
    const bool isNew = _data.stateId == StateId::None;
    if (!isNew && !States::Find(_data.stateId))
        Tirvo::LogError(fmt::format("Unknown epic retention state id = {}", static_cast<int>(_data.stateId)),
                        "EpicRetentionEvent");
    // Done before the subscriptions below, so that their handlers find a valid state. An unknown
    // saved state is replaced by `Stopped`.
    SwitchState(States::Find(_data.stateId) ? _data.stateId : StateId::Stopped);

    // Takes any arguments, so that one handler serves events with different signatures. The state
    // is looked up at the time of the call, not now.
    const auto validate = [this](const auto&...) { States::Find(_state)->OnPreferenceChanged(*this); };
    Game::Player()->OnPreferredGenderChanged.Add(this, validate);
    Game::Player()->OnLgbtStatusChanged.Add(this, validate);
    Game::GameBalance()->Characters()->OnCharactersListChanged.Add(this, validate);
    Game::SwipesManager()->OnAnyCharacterMatched.Add(
        this, [this](const ISwipeableObject& match) { States::Find(_state)->OnCharacterMet(*this, match.Id); });
    Game::ChatsManager()->OnChatStarted.Add(this, [this] { States::Find(_state)->OnCharacterMet(*this, ""); });
    // If the store was silent at the start, an order may become known only when its character is already the prize.
    Game::EpicCharactersManager()->OnEpicCharacterStatusChanged.Add(this, [this](const auto& change) {
        // Before the win this isn't needed, because `CheckRewardIsReady` looks for a pending order
        // itself when the streak is complete.
        if (_state == StateId::WaitForMatch && change.IsPending() && change.CharacterId == _data.characterId)
            ChooseCharacter();
    });
    _quests.OnQuestsActualized.Add(this, [this] {
        // The quest counts aren't used until the quests manager has reported once in this session.
        _areQuestsDealt = true;
        CountTodaysQuests();
    });
    _quests.OnDailyCompleted.Add(this, [this] {
        // A quest completed in another state isn't counted at that moment. If `Running` begins
        // later on the same day, `CountTodaysQuests` catches up on it.
        if (_state != StateId::Running) return;
        IncreaseProgress();
        CheckRewardIsReady();
    });
}

void EpicRetentionEventStateMachine::Tick() {
    States::Find(_state)->Tick(*this);
}

void EpicRetentionEventStateMachine::SwitchState(StateId id) {
    const StateId previous = std::exchange(_state, id);
    // Saved before `OnEnter`, which may switch again. In the other order the outer call would
    // overwrite the id of the newer state.
    _data.stateId = id;
    States::Find(id)->OnEnter(*this, previous);
    if (_state != id) return;  // the new state has already switched on
    OnStateChanged(id);
    // A listener may have switched the state as well, so it is compared again. Ticking at once
    // lets an overdue state move on without waiting for the next second, for example from an
    // unfinished yesterday to `OnHold`.
    if (_state == id) Tick();
}

bool EpicRetentionEventStateMachine::RestoreProgress(int orderedStreak) {
    const int streak = _data.streak;
    // Capped one below the target, because the payment itself adds a day: with a target of 5, an
    // ordered streak of 6 counts as 4 and the restored day makes it 5. A larger saved streak is
    // kept. This must precede the call below, which builds on the new value.
    _data.streak = std::max(streak, std::min(orderedStreak, _config.streakTargetCount - 1));
    const bool isOfUse = States::Find(_state)->OnRestorePurchased(*this);
    if (!isOfUse) _data.streak = streak;
    return isOfUse;
}

void EpicRetentionEventStateMachine::Reset() {
    // Remembered before it is cleared, for a payment that arrives after the reset.
    _data.streakBeforeReset = _data.streak;
    // When the configuration keeps the streak, a failed day costs no earlier days, and just the
    // missed day has to be done again.
    if (_config.resetStreakOnFail) _data.streak = 0;
    // The count and the target must be renewed before the switch, because entering `Running`
    // already counts today's quests against them.
    _data.questCompleteCount = 0;
    _data.questTargetCountCached = _config.questTargetCount;
    SwitchState(StateId::Running);
}

// --- The character ---------------------------------------------------------------------------------------------------

void EpicRetentionEventStateMachine::TryLaunchNewEvent() {
    // This runs with each tick while the event is stopped, so the simple checks come before the
    // search for a character.
    if (Game::Player()->GetTimeSinceInstall() < _config.Hours(_config.delayAfterInstallHours)) return;
    if (Now() - _data.lastEventFinishedTimeStamp < _config.Hours(24 * _config.eventTimeoutDays)) return;
    if (!Game::SolvencyCohortManager()->IsGameEventAvailable(GameEventIds::EpicRetentionEvent, true)) return;
    // The choice goes through all characters, so it is made only once a minute.
    const Date minute = Trim(Now(), TimeSpan::Minutes(1));
    // The exchange returns the minute of the last search. After a search at 10:00:05 the same
    // minute comes back until 10:01:00, and no search is made.
    const CharacterInfo* character = std::exchange(_lastLook, minute) != minute ? SelectCharacterForEvent() : nullptr;
    if (!character) return;
    _data.questCompleteCount = _data.streak = 0;
    _data.questTargetCountCached = _config.questTargetCount;
    _data.characterId = character->Id;
    SwitchState(StateId::Running);
}

static bool CanBeWon(const CharacterInfo& character) {
    const Player& player = *Game::Player();
    return character.IsPlayable() && character.IsEpic() &&
           character.MatchesPlayerPreference(player.PreferredGender(), player.IsLgbtPreferred());
}

CharacterInfo* EpicRetentionEventStateMachine::SelectCharacterForEvent() const {
    std::vector<CharacterInfo*> characters;
    Game::EpicCharactersManager()->SelectCanBeMatchedCharacters(characters, "", &CanBeWon, true, false, true);
    return characters.empty() ? nullptr : characters.front();
}

/// Whether the streak is complete and its character can still be given. Then the character doesn't change any more,
/// even if the configuration asks for more days.
bool EpicRetentionEventStateMachine::IsPrizeSafe() const {
    // During a pause the state before it tells whether the character was already won.
    const StateId state = _state == StateId::Paused ? _data.stateToReturnFromPause : _state;
    // With a won streak of 5 and a target raised to 7, `WaitForMatch` still passes. An unfinished
    // streak doesn't, so its character may be replaced at each validation.
    if (state != StateId::WaitForMatch && _data.streak < _config.streakTargetCount) return false;
    const EpicCharactersManager& epic = *Game::EpicCharactersManager();
    const CharacterInfo* character = epic.TryFindCharacterInfo(_data.characterId);
    return character && CanBeWon(*character) && epic.IsCharacterSuitedToStoreWidget(*character) &&
           !epic.ContainsInPurchasedCharacters(_data.characterId);
}

bool EpicRetentionEventStateMachine::TryFindNewCharacterForEvent() {
    return IsPrizeSafe() || ChooseCharacter();
}

bool EpicRetentionEventStateMachine::ChooseCharacter() {
    const CharacterInfo* character = SelectCharacterForEvent();
    if (!character) return false;
    // The saved id stays as it is when nobody suits, and listeners are told only when the id
    // really changes.
    if (std::exchange(_data.characterId, character->Id) != character->Id) OnCharacterChanged();
    return true;
}

void EpicRetentionEventStateMachine::ValidateCharacter() {
    if (!TryFindNewCharacterForEvent()) SwitchState(StateId::Paused);
}

void EpicRetentionEventStateMachine::ValidateActiveState() {
    if (!TryFindNewCharacterForEvent()) return SwitchState(StateId::Paused);
    // The configuration may have changed while the game was closed. With a streak of 5 and a
    // target lowered from 7 to 5, the character is won right at the start.
    CheckRewardIsReady();
}

// --- The days --------------------------------------------------------------------------------------------------------

/// Days on which the game wasn't opened don't count. The date can also be earlier than the saved one, after a move to a
/// time zone further west.
void EpicRetentionEventStateMachine::JudgeDay() {
    if (_data.runningStartTimeStamp.Midnight() >= Now().Midnight()) return;
    if (!_data.IsTodayGoalAchieved()) return SwitchState(StateId::OnHold);
    // Must be cleared before the reward check, which adds a day for a reached goal. With a target
    // of 5 and a streak of 3, the finished day makes 4; with the old count left in place it would
    // be counted twice and give 5.
    _data.questCompleteCount = 0;
    _data.runningStartTimeStamp = WithoutZone(Now());
    // One day is added however long the game was closed: a goal reached on Monday and judged on
    // Thursday makes a streak of 3 into 4.
    IncreaseStreak();
    if (!CheckRewardIsReady()) CountTodaysQuests();
}

/// Counts the quests that were completed today before the event's day began, because they can't be completed again.
/// Lowers the target when the day has fewer quests than it asks for.
void EpicRetentionEventStateMachine::CountTodaysQuests() {
    const bool isToday = _data.runningStartTimeStamp.Midnight() >= Now().Midnight();
    // After midnight the list may still be yesterday's until new quests are dealt. The expiry
    // check keeps its completed quests out of the new day.
    if (_state != StateId::Running || !isToday || !_areQuestsDealt || _quests.ExpirationTimeForDaily() <= Now()) return;
    const QuestsManager::QuestsCount today = _quests.GetQuestsCount();
    // With a target of 7, a day with 5 quests asks for 5. A day with none still asks for 1,
    // because a target of zero would count as reached without a quest.
    _data.questTargetCountCached = std::min(_data.questTargetCountCached, std::max(1, today.total));
    // Raised one by one, so that listeners see each step and the manager notices the moment when
    // the target is reached.
    while (_data.questCompleteCount < today.completed)
        IncreaseProgress();
    CheckRewardIsReady();
}

void EpicRetentionEventStateMachine::IncreaseProgress() {
    ++_data.questCompleteCount;
    OnDailyProgressIncreased();
}

void EpicRetentionEventStateMachine::IncreaseStreak() {
    ++_data.streak;
    // The finished day may have had a lowered target, so the next one starts from the configured
    // number.
    _data.questTargetCountCached = _config.questTargetCount;
    OnStreakIncreased();
}

void EpicRetentionEventStateMachine::CountRestoredDay() {
    // Cleared so that the bought day alone is added. A count left from before could pass as a
    // reached goal and win the character a day early.
    _data.questCompleteCount = 0;
    OnProgressRestored();
    IncreaseStreak();
}

bool EpicRetentionEventStateMachine::IsRewardReady() const {
    // The reached goal of today counts as one more day: with a target of 5 and a streak of 4, the
    // character is won with the last quest and not at midnight.
    return _data.streak + _data.IsTodayGoalAchieved() >= _config.streakTargetCount;
}

bool EpicRetentionEventStateMachine::CheckRewardIsReady() {
    if (!IsRewardReady()) return false;
    // An ordered character would end the event without a prize when the payment arrives.
    if (Game::EpicCharactersManager()->IsCharacterPending(_data.characterId)) ChooseCharacter();
    // Includes today's goal, so a streak of 4 is saved as 5. From here on the saved streak stands
    // for the reached target, even if the configuration changes.
    _data.streak = _config.streakTargetCount;
    SwitchState(StateId::WaitForMatch);
    return true;
}
