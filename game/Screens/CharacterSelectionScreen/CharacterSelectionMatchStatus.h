#pragma once

#include "engine/Ui/Label.h"

/// Says what is being done right now.
class CharacterSelectionMatchStatus : public Component {
    COMPONENT(CharacterSelectionMatchStatus, Component, _targetLabel)

public:
    /// The next of its lines; after the last one the first.
    void UpdateLabelText();
    void ApplyLocalizationKey(std::string_view localizationKey);

private:
    Ref<Label> _targetLabel;
    std::size_t _currentIndex = 0;
};
