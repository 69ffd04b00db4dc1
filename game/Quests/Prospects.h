#pragma once

/// Whether the player can still do certain things. Decides whether a quest or an achievement is offered.
namespace Prospects {

bool HasBlurredPhoto();
bool HasUnboughtVoiceMessage();
bool CanMatchSomebody();  ///< with the preferred gender
bool CanMatchWanted();    ///< whom the deck deals: also by the choice about LGBT people
bool CanMatchWantedPremium();
bool CanMatchPremium();
bool CanMatchEpic();
bool CanMatchUltimate();

}  // namespace Prospects
