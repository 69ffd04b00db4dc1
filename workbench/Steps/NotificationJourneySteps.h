#pragma once

class Journey;

/// | step | does |
/// |---|---|
/// | notification see "text" | a delivered notification has this in its title or text |
/// | notification tap "text" | taps this notification |
/// | permission granted · denied | the answer to the phone's question |
void AddNotificationJourneySteps(Journey& journey);
