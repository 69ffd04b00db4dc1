/*
 * Builds one element per configured sign and passes a choice on to the player, analytics and the
 * tab, then closes the page.
 */
#include "game/Tabs/ProfileTab/ProfileZodiacSelector.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Player/Player.h"
#include "game/Tabs/ProfileTab/ProfileTab.h"

REGISTER_COMPONENT(ProfileZodiacSelector)

void ProfileZodiacSelector::Init() {
    for (const ZodiacConfig& sign : ZodiacsSettings::Instance().ZodiacConfigItems()) {
        _elements.emplace_back(&Template::Create<ZodiacSelectorElement>(_element, _container.Get()));
        _elements.back()->Init(sign);
        _elements.back()->OnSelected.Add(this, &ProfileZodiacSelector::Select);
    }
}

void ProfileZodiacSelector::OnEnable() {
    Super::OnEnable();
    // The elements outlive a closing of the page, so their marks are renewed at each opening.
    for (const auto& element : _elements)
        element->UpdateSelection();
}

void ProfileZodiacSelector::Select(Zodiacs zodiac) {
    // RefreshZodiac takes no sign, so the player must hold the new one first.
    Game::Player()->SetZodiacs(zodiac);
    Game::AnalyticsController()->SendEvent("zodiac_choose", {{"zodiac", zodiac}});
    Tab().RefreshZodiac();
    Close();
}
