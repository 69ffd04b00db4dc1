/*
 * Works out the scale anew on enabling and on a change of size, and keeps no result in between.
 */
#pragma once

#include "engine/Ui/Particles.h"

/// Scales particles with the width of an object.
class ParticleEffectScaler : public Component {
    COMPONENT(ParticleEffectScaler, Component, _referenceTransform, _particles, _defaultScale, _sizeAtDefaultScale)

public:
    void UpdateScale();

protected:
    void OnEnable() override { UpdateScale(); }
    void OnSizeChanged() override { UpdateScale(); }

private:
    Ref<Object> _referenceTransform;
    Ref<Particles> _particles;
    float _defaultScale = 1;
    // The reference width at which the particles have `_defaultScale`. While it is 0, nothing is
    // scaled.
    float _sizeAtDefaultScale = 0;
};
