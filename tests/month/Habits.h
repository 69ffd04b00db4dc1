#pragma once

#include <string_view>
#include <vector>

/// How one kind of player lives with the game. Fractions say how often something on offer is wanted; they are guesses.
struct Habits {
    std::string_view Name;
    std::vector<int> Hours;  ///< at which the game is opened; the first day begins at 19 or later
    int EveryNthDay = 1;
    float Likes = 0.75f;  ///< of the gender asked for; all of them while there is little left to read
    float BoldAnswers = 0.35f;
    float Media = 0.5f;
    float Kisses = 0.1f;        ///< for gems; tickets are always used
    bool WatchesFilms = false;  ///< of their own accord; everybody watches one that a quest asks for
    bool IsVip = false;
    bool Pays = false;  ///< for gems whenever they are short, and for rare people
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
