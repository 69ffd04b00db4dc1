#pragma once

#include "game/UIElements/Currency/FlyingTrail.h"

/// A trail with at most seven flyers, which sparkle and fade out at the counter.
class DefaultFlyingTrail : public FlyingTrail {
    COMPONENT(DefaultFlyingTrail, FlyingTrail)

protected:
    static constexpr const char* BoomGameObjectName = "Boom";

    virtual const char* FlyingElementResourceLocation() const = 0;
    /// The name of the picture in the flyer's template.
    virtual const char* MainObjectTransformName() const = 0;

    std::string FlyerTemplate() const override;
    int MAX_ITEMS() const override { return 7; }
    float FLY_DURATION() const override;
    float MAX_TIME_BETWEEN_ITEMS() const override { return 0.05f; }
    float DELAY_AFTER_FLY_END() const override { return 1.4f; }
    float DISSAPEAR_TIME() const override { return 0.5f; }
    void OnFlyerEnd(Object& flyer) override;
};
