#pragma once

#include <string>

class App;
class Journey;

/// Steps that make trouble at the studio and its bank, and keep its clock beside the game's: see `tests/README.md`.
void AddStudioJourneySteps(Journey& journey, App& app, const std::string& studio);
