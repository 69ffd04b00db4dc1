#pragma once

class App;
class Journey;

/// Steps that open a chat directly and check its messages: see `tests/README.md`.
void AddChatJourneySteps(Journey& journey, App& app);
