/*
 * Sets up the game without a display and lets one kind of player live through the given number of
 * days on a simulated phone. Live wakes the phone at each hour of the habits, hands over to
 * MonthPlayer, and prints the diary when the day's visits are done. The seed fixes the first date,
 * the game's dice and the player's moods. The exit code is 1 if an error was logged or thrown.
 */
#include "engine/Core/Json.h"
#include "engine/Core/Log.h"
#include "engine/Core/Memory.h"
#include "game/Program.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/UIElements/VideoPlayer/StartGameVideoController.h"
#include "game/Utils/Dice.h"
#include "tests/month/MonthPlayer.h"

#include <fmt/format.h>

// Plays one month with the whole game, for `tools/month`, and prints a line of JSON for each day that is played.

static constexpr int FirstHour = 19;

static const Habits& HabitsOf(std::string_view name) {
    const auto* habits = std::ranges::find(AllHabits, name, &Habits::Name);
    if (habits == std::end(AllHabits)) throw Error(fmt::format("there is no kind of player {}", name));
    return *habits;
}

static void SetUpGame(const std::string& data, const std::string& studio) {
    Program program({"--resources", "assets", "--resources", "build/assets", "--data", data, "--studio", studio});
    program.Options.IsHeadless = true;
    program.SetUp();
    AppPlayerPrefs::SetInt(StartGameVideoController::StartGameVideoPlayedCountKey, 1);
}

static void Live(const Habits& habits, unsigned seed, int days, const std::string& studio) {
    std::mt19937 luck(seed);
    const Dice::Loaded dice([&](int count) { return static_cast<int>(luck() % static_cast<unsigned>(count)); });
    // The first day moves with the seed through a whole week: seed 9 gives 1 + 9 % 7 = 3, so 3
    // March.
    const Date firstDay = Date::Of(2026, 3, 1 + static_cast<int>(seed % 7), 0, 0, 0, 0, DateKind::Utc);
    std::optional<Phone> phone;
    Own<MonthPlayer> player;
    for (int day = 0; day < days; day += habits.EveryNthDay) {
        for (const int hour : habits.Hours) {
            // The habits need an hour from 19 on, because EndDay below needs the player that the
            // first visit creates.
            if (day == 0 && hour < FirstHour) continue;
            // The deck's cards must not depend on how many random numbers the chats have used.
            luck.seed(seed * 1000 + static_cast<unsigned>(day * 24 + hour));
            // Day 2 at 13 is 2 * 24 + 13 = 61 hours after the first midnight.
            const Date now = firstDay + TimeSpan::Hours(day * 24 + hour);
            if (phone) {
                phone->SleepUntil(now);
            } else {
                // The phone is created first and, being declared first, is destroyed after the
                // player who uses it.
                player = MakeOwn<MonthPlayer>(phone.emplace(studio, now), habits, seed);
                player->Introduce();
            }
            player->Visit(hour);
        }
        Json line = player->EndDay();
        line["day"] = day + 1;
        fmt::print("{}\n", line.dump());
        std::fflush(stdout);
    }
}

int main(int count, char** words) try {
    if (count != 7) throw Error("month KIND SEED DAYS DATA --studio URL");
    KeepMemory();
    setenv("TZ", "UTC", 1);
    Log::PrintFrom(LogLevel::Error);
    std::atomic<bool> wasAnyError = false;
    // This line is logged as an error at each start, but isn't one.
    Log::Listen([&](const LogLine& line) {
        wasAnyError = wasAnyError || (line.Level == LogLevel::Error && !line.Text.starts_with("[Test lab]"));
    });
    SetUpGame(words[4], words[6]);
    Live(HabitsOf(words[1]), static_cast<unsigned>(std::stoul(words[2])), std::stoi(words[3]), words[6]);
    // A logged error fails the run even when all days were printed.
    return wasAnyError;
} catch (const std::exception&) {
    fmt::print(stderr, "{}\n", Describe(std::current_exception()));
    return 1;
}
