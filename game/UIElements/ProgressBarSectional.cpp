/*
 * Builds one section per level and marks each as completed, current or ahead. `Init` creates all
 * sections anew, and `SelectNextSection` then moves the mark by one without rebuilding. The
 * setters of a section each set all three of its parts, so no earlier mark remains.
 */
#include "game/UIElements/ProgressBarSectional.h"

#include "engine/Scene/Template.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ProgressBarSection)
REGISTER_COMPONENT(ProgressBarSectional)

void ProgressBarSection::SetSectionActive(bool isActive) {
    _select->SetActive(isActive);
    _highlightSection->SetActive(false);
    _normalSection->SetActive(true);
}

void ProgressBarSection::SetHighlightActive(bool isActive) {
    _select->SetActive(false);
    _highlightSection->SetActive(isActive);
    _normalSection->SetActive(!isActive);
}

void ProgressBarSectional::Init(const std::vector<int>& levels, int progress) {
    _currentProgressIndex = progress;
    for (const auto& old : std::exchange(_sections, {}))
        old->GetObject().Destroy();
    for (const int count : levels) {
        for (int level = 1; level <= count; ++level) {
            // Groups of 3 and 2 levels give five sections, of which the third and the fifth are
            // long.
            auto& section =
                Template::Create<ProgressBarSection>(level == count ? _longSection : _section, _container.Get());
            _sections.emplace_back(&section);
            const int number = static_cast<int>(_sections.size());
            // Numbers start at 1 and run on across groups. With a progress of 3, sections 1 and 2
            // are highlighted, 3 is selected and the rest are plain.
            number < progress ? section.SetHighlightActive(true) : section.SetSectionActive(number == progress);
        }
    }
    _totalLevelsText->SetText(fmt::format("/{}", _sections.size()));
    _currentLevelText->SetText(std::to_string(progress));
}

void ProgressBarSectional::SelectNextSection() {
    // The number of the current level is also the zero-based index of the next one. On the last
    // level there is no next section, so nothing moves.
    const auto current = static_cast<std::size_t>(std::max(_currentProgressIndex, 0));
    if (current < _sections.size()) {
        _sections[current]->SetSectionActive(true);
        if (current > 0) _sections[current - 1]->SetHighlightActive(true);
        ++_currentProgressIndex;
    }
    _currentLevelText->SetText(std::to_string(_currentProgressIndex));
}
