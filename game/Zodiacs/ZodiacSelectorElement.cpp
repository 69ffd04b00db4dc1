/*
 * Shows one sign and reports a click through OnSelected. It doesn't follow changes of the player's
 * sign itself, so UpdateSelection must be called after one.
 */
#include "game/Zodiacs/ZodiacSelectorElement.h"

#include "game/Game.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(ZodiacSelectorElement)

void ZodiacSelectorElement::OnCreate() {
    Button().OnClick.Add(this, &ZodiacSelectorElement::DispatchEvents);
}

void ZodiacSelectorElement::Init(const ZodiacConfig& zodiacConfig) {
    // Must be set before UpdateSelection, which compares it with the player's sign.
    _zodiacs = zodiacConfig.Id;
    Image().SetSprite(zodiacConfig.Icon());
    UpdateSelection();
    _textLocalizer->Localize(zodiacConfig.LocalizationKey);
}

void ZodiacSelectorElement::UpdateSelection() {
    const bool isChosen = _zodiacs == Game::Player()->Zodiacs();
    SelectBadge().GetObject().SetActive(isChosen);
    _text->SetColor(isChosen ? _selectedColor : _deSelectedColor);
}
