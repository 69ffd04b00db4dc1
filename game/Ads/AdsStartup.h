#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps of the start that concern adverts, consent and the publisher's services.
namespace AdsStartup {

/// Gives the services of this machine a window for their adverts, jobs and questions. Before they are set up.
void LendWindow();

void StartPublisherServices(Game& game);
Task<> BuildConsent(Game& game);
Task<> BuildCohorts(Game& game);
Task<> StartCohorts(Game& game);
Task<> BuildAdManager(Game& game);

}  // namespace AdsStartup
