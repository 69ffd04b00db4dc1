#pragma once

#include "engine/App/Journey.h"

/// Steps that make trouble at the studio and its bank, and keep its clock beside the game's: see `tests/README.md`.
void AddStudioJourneySteps(Journey& journey, App& app, const std::string& studio);

/// Lets the calendar's events run. The words are those of the step: event NAME [before|after].
double SecondsUntilEvent(App& app, const std::string& studio, const Journey::Words& words);

/// Before the first scene: whatever today is, a journey begins on a Tuesday at ten, for the studio too.
void BeginOnTuesday(App& app, const std::string& studio);
