/*
 * Scales the particles in proportion to the reference width: 1.5 times the base width gives 1.5
 * times `_defaultScale`.
 */
#include "game/UIElements/Animations/ParticleEffectScaler.h"

REGISTER_COMPONENT(ParticleEffectScaler)

void ParticleEffectScaler::UpdateScale() {
    if (!_particles || !_referenceTransform || _sizeAtDefaultScale <= 0) return;
    _particles->Place().SetScale(_defaultScale * _referenceTransform->Place().Size().X / _sizeAtDefaultScale);
}
