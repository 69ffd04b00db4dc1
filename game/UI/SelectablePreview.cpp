/*
 * Resizes, fades and shifts one preview by its signed distance from the selected photo, at once or
 * with tweens.
 */
#include "game/UI/SelectablePreview.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/CanvasGroup.h"

REGISTER_COMPONENT(SelectablePreview)

void SelectablePreview::SetDistance(int fromSelected, bool isInstant) {
    constexpr float StepAside = 36;
    const bool isSelected = fromSelected == 0;
    const Vec2 size = isSelected ? _selectedSize : _defaultSize;
    // The clamp keeps only the side: a distance of 3 gives x = 36, and -2 gives -36.
    const Vec2 position{StepAside * static_cast<float>(std::clamp(fromSelected, -1, 1)), 0};
    _ring->SetActive(isSelected);
    _resized->GetOrAdd<CanvasGroup>().SetAlpha(isSelected ? 1 : _defaultAlpha);
    // Tweens left from an earlier call would keep pulling the size and position towards their old
    // targets.
    Tweens::KillOf(*_resized);
    if (isInstant) {
        _resized->Place().SetSizeDelta(size);
        return _resized->Place().SetPosition(position);
    }
    const double seconds = Style::FindNumber("FadeTime");
    Tweens::Resize(*_resized, size, seconds)->SetEase(Ease::Out);
    Tweens::Move(*_resized, position, seconds)->SetEase(Ease::Out);
}
