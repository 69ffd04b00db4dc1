#pragma once

#include <string_view>

class App;
class Journey;

/// Steps that give the player something, or look into the save: see `tests/README.md`.
void AddPlayerJourneySteps(Journey& journey, App& app);

bool DismissGreetings(App& app, std::string_view wanted = "");
