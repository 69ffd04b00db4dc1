#pragma once

/// What still lies ahead of the player. Nobody is given a goal that can't be reached.
namespace Prospects {

bool HasBlurredPhoto();
bool HasUnboughtVoiceMessage();
bool HasWaitingDate();
/// A card of today that becomes a match when it is liked.
bool HasMatchInDeck();
/// These two count only those whom the player wants to meet.
bool CanMatchSomebody();  ///< without paying
bool CanMatchWantedPremium();
bool CanGoOnBlindDate();
bool CanMatchPremium();
bool CanMatchEpic();
bool CanMatchUltimate();

}  // namespace Prospects
