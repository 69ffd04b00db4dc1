#pragma once

#include "game/UIElements/ButtonSelectorElement.h"
#include "game/UIElements/TextLocalizer.h"
#include "game/Zodiacs/ZodiacsSettings.h"

/// One sign in the list from which the player chooses.
class ZodiacSelectorElement : public ButtonSelectorElement {
    COMPONENT(ZodiacSelectorElement, ButtonSelectorElement, _textLocalizer, _text, _selectedColor, _deSelectedColor)

public:
    Event<Zodiacs> OnSelected;

    void Init(const ZodiacConfig& zodiacConfig);
    /// Shows the mark when this is the player's sign.
    void UpdateSelection();

protected:
    void OnCreate() override;

private:
    void DispatchEvents() { OnSelected(_zodiacs); }

    Ref<TextLocalizer> _textLocalizer;
    Ref<Label> _text;
    Color _selectedColor;
    Color _deSelectedColor;
    Zodiacs _zodiacs = Zodiacs::Aquarius;
};
