/*
 * Offers one element per configured zodiac sign and treats a tap as the final answer: the sign is
 * stored, reported and the screen moves on without a separate confirmation.
 */
#include "game/Onboarding/OnboardingZodiacSelector.h"

#include "engine/Scene/Template.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Game.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(OnboardingZodiacSelector)

void OnboardingZodiacSelector::Init() {
    for (const ZodiacConfig& sign : ZodiacsSettings::Instance().ZodiacConfigItems()) {
        auto& element = Template::Create<ZodiacSelectorElement>(_element, Container());
        element.Init(sign);
        element.OnSelected.Add(this, &OnboardingZodiacSelector::Select);
        _elements.emplace_back(&element);
    }
}

void OnboardingZodiacSelector::OnEnable() {
    Super::OnEnable();
    // Init creates the elements only once, so they are told to update their selection whenever the
    // question opens again.
    for (const auto& element : _elements)
        element->UpdateSelection();
}

void OnboardingZodiacSelector::Select(Zodiacs zodiac) {
    Game::Player()->SetZodiacs(zodiac);
    Game::AnalyticsController()->SendEvent("zodiac_choose", {{"zodiac", zodiac}});
    Screen().NextStage();
}

// Picks a random configured sign and sends no "zodiac_choose" event, since the player chose
// nothing.
void OnboardingZodiacSelector::ApplySkipParameters() {
    Game::Player()->SetZodiacs(GetRandomElement(ZodiacsSettings::Instance().ZodiacConfigItems()).Id);
}
