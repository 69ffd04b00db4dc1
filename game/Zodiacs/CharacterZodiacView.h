#pragma once

#include "engine/Ui/Caption.h"

class CharacterInfo;

/// A chip with somebody's sign of the zodiac. It isn't there when her sign is none that we know.
///
///     <Caption name="Sign" style="ChipGems" CharacterZodiacView.enabled="true"/>
class CharacterZodiacView : public Component {
    COMPONENT(CharacterZodiacView, Component)

public:
    void Show(const CharacterInfo& character);
};
