/*
 * Supplies the template, the flight time and the arrival effect that the currency trails share.
 */
#include "game/UIElements/Currency/DefaultFlyingTrail.h"

#include "engine/Assets/Resources.h"
#include "engine/Motion/Tween.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/GameBalance.h"

REGISTER_COMPONENT(DefaultFlyingTrail)

std::string DefaultFlyingTrail::FlyerTemplate() const {
    // An empty name makes `Fly` skip the flyers but still run its hooks, so a missing template
    // doesn't hold up the reward.
    return Resources::Has(FlyingElementResourceLocation()) ? FlyingElementResourceLocation() : "";
}

float DefaultFlyingTrail::FLY_DURATION() const {
    const auto* settings = Game::GameBalance() ? Game::GameBalance()->GeneralSettings() : nullptr;
    // Without loaded settings, the value of a default-constructed `BalanceGeneralVars` applies.
    return (settings ? *settings : BalanceGeneralVars()).GemsTrailFlyDurationSecs;
}

void DefaultFlyingTrail::OnFlyerEnd(Object& flyer) {
    if (Object* boom = flyer.FindChild(BoomGameObjectName)) boom->SetActive(true);
    // The picture shrinks for as long as the base class waits before it destroys a visible flyer.
    if (Object* picture = flyer.FindChild(MainObjectTransformName())) Tweens::Scale(*picture, 0, DISSAPEAR_TIME());
    Super::OnFlyerEnd(flyer);
}
