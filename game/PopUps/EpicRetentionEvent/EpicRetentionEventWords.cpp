/*
 * Turns the current state of the event into a complete set of texts. `Write` gathers the
 * placeholder values once, chooses the keys by state, and takes the one-line summary from the text
 * or clock that matters in that state. Nothing is cached: the times are those of the moment of the
 * call, so a display that counts down has to call it again.
 */
#include "game/PopUps/EpicRetentionEvent/EpicRetentionEventWords.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"

static std::string WriteTimeUntil(std::string_view key, Date end) {
    // An end that has already passed would give a zero or negative time; at least one second is
    // shown instead.
    const TimeSpan left = std::max(TimeSpan::Seconds(1), end - Game::TimeManager()->Now());
    return Localize(key, {{"time", General::GetLocalizedTimer(left, TimerMode::Short, 2, 2)}});
}

EpicRetentionEventWords EpicRetentionEventWords::Write() {
    using enum EpicRetentionEventStateId;
    const EpicRetentionEventManager& event = *Game::EpicRetentionEventManager();
    const EpicRetentionEventData& data = event.Data();
    const CharacterInfo* character = event.GetCharacter();
    const int days = event.TargetStreak();
    const bool isDone = data.IsTodayGoalAchieved();
    // Without a character the name stays empty, and the texts are still written.
    const std::string name = character ? character->CharNameShort : "";
    // One list serves the titles and the texts. In `left` the condition counts as 1: with 4 days
    // left, 3 are written once today's goal is reached. `day` counts from 1, so a streak of 2
    // gives day 3.
    const std::vector<LocPair> values{
        {"name", name},
        {"days", SubscriptionHelper::GetDaysText(days)},
        {"left", SubscriptionHelper::GetDaysText(event.DaysLeft() - (data.stateId == Running && isDone))},
        {"done", SubscriptionHelper::GetDaysText(data.streak)},
        {"quests", LocalizePlural("goal_quests_1", "goal_quests_2", "goal_quests_5", data.questTargetCountCached)},
        {"day", data.streak + 1},
        {"of", days},
        {"count", data.questCompleteCount},
        {"target", data.questTargetCountCached}};
    // The clock arrives already localized. `HoldClock`, `Progress` and `End` stay empty here and
    // are set by the code that needs them.
    const auto write = [&](const char* title, const char* text, std::string clock) {
        return EpicRetentionEventWords{name, Localize(title, values), Localize(text, values), std::move(clock)};
    };

    EpicRetentionEventWords words;
    // The three special states come before `isDone`, so a reached goal decides the texts only
    // outside them.
    if (data.stateId == WaitForMatch) {
        words = write("epic_retention_title3", "epic_retention_won", Localize("epic_retention_congrats"));
        words.Progress = words.Text;
    } else if (data.stateId == OnHold) {
        // The last day takes precedence over an empty streak, in the title and in the text.
        words = write(event.IsLastDay() ? "epic_retention_almost" : "epic_retention_lost",
                      event.IsLastDay()  ? "epic_retention_almost_text"
                      : data.streak == 0 ? "epic_retention_lost_first"
                                         : "epic_retention_lost_text",
                      Localize("epic_retention_notime"));
        // `Clock` holds a fixed text in this state, so the summary uses the hold time, which still
        // runs.
        words.HoldClock = WriteTimeUntil("epic_retention_lose_in", event.GetOnHoldStateFinishTimeStamp());
        words.Progress = words.HoldClock;
    } else if (data.stateId == Restored) {
        words = write("epic_retention_restored", "epic_retention_restored_text",
                      WriteTimeUntil("epic_retention_continue", data.continueTimeStamp));
        words.Progress = words.Clock;
    } else if (isDone) {
        words = write("epic_retention_title2", "epic_retention_done",
                      WriteTimeUntil("epic_retention_continue", event.GetDayFinishTimeStamp()));
        words.Progress = words.Clock;
    } else {
        // Until the first quest is completed, the clock counts to the end of the event; after
        // that, to the end of the day. A new player gets the first title even on the last day,
        // while the text follows the last day alone.
        const bool isNew = data.streak == 0 && data.questCompleteCount == 0;
        words = write(isNew               ? "epic_retention_title1"
                      : event.IsLastDay() ? "epic_retention_1day"
                                          : "epic_retention_title2",
                      event.IsLastDay() ? "epic_retention_1day_text" : "epic_retention_text",
                      isNew ? WriteTimeUntil("epic_retention_ends", event.GetEventFinishTimeStamp())
                            : WriteTimeUntil("epic_retention_today", event.GetDayFinishTimeStamp()));
        words.Progress = Localize("epic_retention_banner_subtitle", values);
    }
    // Set after the branches, because each of them replaces the whole struct and would erase it.
    if (data.stateId == Running) words.End = WriteTimeUntil("epic_retention_ends", event.GetEventFinishTimeStamp());
    return words;
}
