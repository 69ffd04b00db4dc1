#pragma once

/// Questions about what the player can still do, which decide whether a quest or an achievement is offered.
namespace Prospects {

bool HasBlurredPhoto();
bool HasUnboughtVoiceMessage();
bool CanMatchSomebody();  ///< of the preferred gender
bool CanMatchWantedPremium();
bool CanMatchPremium();
bool CanMatchEpic();
bool CanMatchUltimate();

}  // namespace Prospects
