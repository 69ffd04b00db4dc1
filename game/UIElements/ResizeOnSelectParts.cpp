/*
 * Lets parts of a card follow its morph phase: the base part finds the card and listens, and each
 * derived part turns the phase into a size.
 */
#include "game/UIElements/ResizeOnSelectParts.h"

REGISTER_COMPONENT(ResizeOnSelectPart)
REGISTER_COMPONENT(ResizeOnSelectLayoutElement)
REGISTER_COMPONENT(ResizeOnSelectText)

void ResizeOnSelectPart::OnStart() {
    if (!_resizableParent) _resizableParent = FindAbove<ResizeOnSelectBase>();
    if (!_resizableParent) return;
    _resizableParent->OnMorphChanged.Add(this, &ResizeOnSelectPart::Follow);
    // The card may have set its phase before this part listened, so the current one is applied
    // now.
    Follow(_resizableParent->MorphPhase());
}

void ResizeOnSelectLayoutElement::Resize(float phase) {
    const Vec2 size = Mix(_deselectedSize, _selectedSize, phase);
    LayoutElement& element = GetObject().GetOrAdd<LayoutElement>();
    if (_resizeMin) element.SetLeast(size);
    if (_resizePrefered) element.SetPreferred(size);
}

void ResizeOnSelectText::Resize(float phase) {
    if (Label* label = Get<Label>()) label->SetFontSize(Mix(_deselectedSize, _selectedSize, phase));
}
