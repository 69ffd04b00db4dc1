/*
 * Keeps an image in step with the preferred gender by listening to the player while enabled. New
 * icons and preference changes both end in the same refresh.
 */
#include "game/Player/GenderImageSwitcher.h"

#include "game/Game.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(GenderImageSwitcher)

void GenderImageSwitcher::OnEnable() {
    Game::Player()->OnPreferredGenderChanged.Add(this, &GenderImageSwitcher::Refresh);
    // Changes made while the component was disabled were not heard, so the icon is brought up to
    // date here.
    Refresh(Game::Player()->PreferredGender());
}

void GenderImageSwitcher::OnDisable() {
    Game::Player()->OnPreferredGenderChanged.Remove(this, &GenderImageSwitcher::Refresh);
}

void GenderImageSwitcher::SetGenderIcons(SpriteRef everyoneIcon, SpriteRef maleIcon, SpriteRef femaleIcon) {
    _everyoneIcon = std::move(everyoneIcon);
    _maleIcon = std::move(maleIcon);
    _femaleIcon = std::move(femaleIcon);
    Refresh(Game::Player()->PreferredGender());
}

void GenderImageSwitcher::Refresh(Gender gender) {
    // None and Everyone both use the everyone icon.
    _image->SetSprite(gender == Gender::Female ? _femaleIcon : gender == Gender::Male ? _maleIcon : _everyoneIcon);
    if (_needSetNativeSize) _image->SetNativeSize();
}
