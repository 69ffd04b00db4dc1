/*
 * Explains special cards the first few times they come to the top. OnRoomForHint leads to
 * TryExplain, which finds the card's kind and passes the matching texts to
 * CharacterChooserTabOnboarding. Player counts the showings of each character kind, while
 * SwipeableMechanicsManager keeps the record for cards that aren't characters.
 */
#include "game/Tabs/CharacterChooserTab/Onboarding/SpecialCharactersOnboarding.h"

#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipeableMechanicsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Player/Player.h"
#include "game/Tabs/CharacterChooserTab/CharacterChooserTab.h"
#include "game/Tabs/CharacterChooserTab/Onboarding/CharacterChooserTabOnboarding.h"

REGISTER_COMPONENT(SpecialCharactersOnboarding)

using namespace ISwipeableObjectExtension;

void SpecialCharactersOnboarding::OnCreate() {
    _onboarding = Get<CharacterChooserTabOnboarding>();
    _onboarding->OnRoomForHint.Add(this, &SpecialCharactersOnboarding::TryExplain);
}

void SpecialCharactersOnboarding::TryExplain() {
    const CardSwiper* top = _onboarding->Tab().CurrentCard();
    // Closing an explanation raises OnRoomForHint again, and without this check the same card
    // would be explained once more.
    if (_explained == top) return;
    // OnRoomForHint is raised only while a loaded card is on top, so `top` isn't null.
    const ISwipeableObject* card = &top->Card();
    Player& player = *Game::Player();
    const auto explain = [&](int count, void (Player::*setCount)(std::int32_t), const char* header, const char* text) {
        // With a limit of 2, the counts 0 and 1 still show the hint, and 2 ends it.
        if (count >= _shownLimit) return;
        (player.*setCount)(count + 1);
        _explained = top;
        _onboarding->Explain(header, text);
    };
    // The first matching kind decides. Once its limit is reached nothing is shown, even if the
    // card also fits a later kind.
    if (IsEpic(card)) {
        explain(player.ShownEpicCardOnboardingCount(), &Player::SetShownEpicCardOnboardingCount, "card_hint_epic_title",
                "card_hint_epic");
    } else if (IsPremium(card)) {
        explain(player.ShownPremiumCardOnboardingCount(), &Player::SetShownPremiumCardOnboardingCount,
                "card_hint_premium_title", "card_hint_premium");
    } else if (IsUltimate(card)) {
        explain(player.ShownUltimateCardOnboardingCount(), &Player::SetShownUltimateCardOnboardingCount,
                "card_hint_ultimate_title", "card_hint_ultimate");
    } else if (Game::SwipesManager()->IsBlindDateByCharId(card->Id)) {
        explain(player.ShownBlindDateOnboardingCount(), &Player::SetShownBlindDateOnboardingCount,
                "card_hint_blind_title", "card_hint_blind");
    } else if (IsNotCharacter(card)) {
        SwipeableMechanicsManager& mechanics = *Game::SwipeableMechanicsManager();
        // An unknown id is turned away before its info is requested.
        if (!mechanics.HasId(card->Id) || mechanics.HasSeenOnboarding(card->Id)) return;
        const MechanicInfo& info = mechanics.GetMechanicInfo(card->Id);
        _onboarding->Explain(info.tutorialHeaderKey, info.tutorialDescriptionKey);
        mechanics.AddSeenOnboardingTimes(card->Id);
    }
}
