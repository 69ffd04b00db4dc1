#pragma once

class Journey;

/// | step | does |
/// |---|---|
/// | ad watched · closed · fails · none | how adverts go from now on |
/// | offerwall earn 120 | the player has done a job elsewhere |
/// | told nothing · analytics · crashes … | no service has noted anything, or that one has |
void AddAdsJourneySteps(Journey& journey);
