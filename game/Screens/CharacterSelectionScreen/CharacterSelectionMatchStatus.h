#pragma once

#include "engine/Ui/Label.h"

/// The line that tells what the animation is doing.
class CharacterSelectionMatchStatus : public Component {
    COMPONENT(CharacterSelectionMatchStatus, Component, _targetLabel)

public:
    /// Shows the next line; after the last one the first again.
    void UpdateLabelText();
    void ApplyLocalizationKey(std::string_view localizationKey);

private:
    Ref<Label> _targetLabel;
    std::size_t _currentIndex = 0;
};
