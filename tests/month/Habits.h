#pragma once

#include <string_view>
#include <vector>

/// The habits of one kind of player. Fractions are the probability that the player takes an offer; they are guesses.
struct Habits {
    std::string_view Name;
    std::vector<int> Hours;  ///< hours at which the game is opened; the first day begins at 19 or later
    int EveryNthDay = 1;
    float Likes = 0.75f;  ///< share of the preferred gender; all cards while few stories are left
    float BoldAnswers = 0.35f;
    float Media = 0.5f;
    float Kisses = 0.1f;        ///< for gems; tickets are always used
    bool WatchesFilms = false;  ///< also without a quest that asks for it
    bool IsVip = false;
    bool Pays = false;  ///< buys gems when there are too few, and rare characters
};

inline const Habits AllHabits[] = {
    {.Name = "evenings", .Hours = {20}},
    {.Name = "eager", .Hours = {8, 13, 19, 22}, .BoldAnswers = 1, .Media = 1, .WatchesFilms = true},
    {.Name = "third-day", .Hours = {20}, .EveryNthDay = 3},
    {.Name = "vip", .Hours = {8, 20}, .BoldAnswers = 0.7f, .Media = 1, .IsVip = true},
    {.Name = "payer",
     .Hours = {8, 13, 19, 22},
     .BoldAnswers = 1,
     .Media = 1,
     .Kisses = 0.5f,
     .IsVip = true,
     .Pays = true},
};
