/*
 * Shows level and progress as one sum, whose whole part is the level and whose fraction fills the
 * ring. The icon's character is passed on to `Init`, and a change of progress shows the real sum
 * at once.
 */
#include "game/UIElements/CharacterProgress/ProgressControl.h"

#include "engine/Motion/Tween.h"
#include "game/Characters/CharacterProgressController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

#include <cmath>

REGISTER_COMPONENT(ProgressControl)

static constexpr double GrowingSeconds = 0.9;

void ProgressControl::OnCreate() {
    if (_icon) _icon->OnInfoSet.Add(this, &ProgressControl::Follow);
}

void ProgressControl::Follow(ISwipeableObject& info) {
    if (auto* character = dynamic_cast<CharacterInfo*>(&info)) Init(*character);
}

void ProgressControl::Init(CharacterInfo& characterInfo) {
    Super::Init(characterInfo);
    Sync();
}

void ProgressControl::Sync() {
    // A forecast that is still growing would overwrite the real values.
    Tweens::KillOf(*this);
    Show(static_cast<float>(Level()) + NextLevelProgress());
}

void ProgressControl::Foretell(float points) {
    const float now = static_cast<float>(Level()) + NextLevelProgress();
    const float gain = CharacterProgressController::WithBooster(points) / CharacterProgressController::LevelUpThreshold;
    // A gain may pass a level: from 1.8 to 2.3 the ring fills up under the number 2, then starts
    // again under 3.
    Tweens::Value<float>(now, now + gain, GrowingSeconds, [this](float levels) { Show(levels); })
        ->SetEase(Ease::Out)
        ->BindTo(*this);
}

void ProgressControl::Show(float levels) {
    // Rounding must not leave the sum just below a new level.
    const float whole = std::floor(levels + 1e-4f);
    // A sum of 2.99995 counts as level 3 and is shown as 4. Its fraction is then slightly negative
    // and is raised to 0.
    _progressBar->SetAmount(std::max(0.f, levels - whole));
    _levelField->SetText(std::to_string(static_cast<int>(whole) + 1));
}
