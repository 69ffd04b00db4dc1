#pragma once

class App;
class Journey;

/// Shortcuts into a chat, and looks at what it holds: see `tests/README.md`.
void AddChatJourneySteps(Journey& journey, App& app);
