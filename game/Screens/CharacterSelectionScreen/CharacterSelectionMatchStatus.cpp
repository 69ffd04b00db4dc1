/*
 * Steps through three localised progress texts and writes the current one to a label.
 */
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionMatchStatus.h"

#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(CharacterSelectionMatchStatus)

static constexpr std::array ProgressTexts{"matcing_progress1", "matcing_progress2", "matcing_progress3"};

void CharacterSelectionMatchStatus::UpdateLabelText() {
    // The index only grows, and the remainder picks the text: a fourth call has index 3, and 3 % 3
    // is 0, the first text again.
    ApplyLocalizationKey(ProgressTexts[_currentIndex++ % ProgressTexts.size()]);
}

void CharacterSelectionMatchStatus::ApplyLocalizationKey(std::string_view localizationKey) {
    _targetLabel->SetText(Localize(localizationKey));
}
