#pragma once

#include "engine/Ui/Caption.h"

class CharacterInfo;

/// A chip with the zodiac sign of a character. It is hidden when the sign is missing or unknown.
///
///     <Caption name="Sign" style="ChipGems" CharacterZodiacView.enabled="true"/>
class CharacterZodiacView : public Component {
    COMPONENT(CharacterZodiacView, Component)

public:
    void Show(const CharacterInfo& character);
};
