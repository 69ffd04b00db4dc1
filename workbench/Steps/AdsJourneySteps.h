#pragma once

class Journey;

/// | step | does |
/// |---|---|
/// | ad watched · closed · fails · none | sets the result of all further adverts |
/// | offerwall earn 120 | the offerwall pays for a completed offer |
/// | told nothing · analytics · crashes … | checks that no service has received anything, or exactly these |
void AddAdsJourneySteps(Journey& journey);
