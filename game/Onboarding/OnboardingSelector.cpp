/*
 * Chooses the mascot's phrase: Male has its own key, while Female, Everyone and None share the
 * other.
 */
#include "game/Onboarding/OnboardingSelector.h"

#include "game/Game.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(OnboardingSelector)

const std::string& OnboardingSelector::GetPhraseKey() const {
    return Game::Player()->PreferredGender() == Gender::Male ? _localizedPhraseKeyMale : _localizedPhraseKeyFemale;
}
