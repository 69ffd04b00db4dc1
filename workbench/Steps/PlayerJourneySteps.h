#pragma once

class App;
class Journey;

/// Steps that give the player something, or look into the save: see `tests/README.md`.
void AddPlayerJourneySteps(Journey& journey, App& app);
