#pragma once

#include "engine/App/Journey.h"

/// Steps that cause faults in the studio and its bank, and set its clock to the game's: see `tests/README.md`.
void AddStudioJourneySteps(Journey& journey, App& app, const std::string& studio);

/// Lets the calendar's events run. The words are those of the step: event NAME [before|after].
double SecondsUntilEvent(App& app, const std::string& studio, const Journey::Words& words);

/// Called before the first scene. Sets the clocks of the game and the studio to a Tuesday at ten.
void BeginOnTuesday(App& app, const std::string& studio);
