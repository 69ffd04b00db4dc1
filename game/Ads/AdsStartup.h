#pragma once

#include "engine/Core/Task.h"

class Game;

/// The steps of the start that concern adverts, consent and the publisher's services.
namespace AdsStartup {

/// Gives the local services the pages for their adverts, offerwall and consent. Call it before they are initialised.
void LendWindow();

void StartPublisherServices(Game& game);
Task<> BuildConsent(Game& game);
Task<> BuildCohorts(Game& game);
Task<> StartCohorts(Game& game);
Task<> BuildAdManager(Game& game);

}  // namespace AdsStartup
