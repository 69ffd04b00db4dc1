#pragma once

class Journey;

/// | step | does |
/// |---|---|
/// | notification see "text" | a delivered one has this in its title or its words |
/// | notification tap "text" | taps it |
/// | permission granted · denied | the player's answer to the phone |
void AddNotificationJourneySteps(Journey& journey);
