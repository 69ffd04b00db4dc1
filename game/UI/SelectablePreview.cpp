#include "game/UI/SelectablePreview.h"

#include "engine/Scene/Style.h"

REGISTER_COMPONENT(SelectablePreview)

void SelectablePreview::SetSelected(bool isSelected, bool isInstant) {
    const Vec2 size = isSelected ? _selectedSize : _defaultSize;
    _ring->SetActive(isSelected);
    Tweens::KillOf(*_resized);
    if (isInstant) return _resized->Place().SetSizeDelta(size);
    Tweens::Resize(*_resized, size, Style::FindNumber("FadeTime"))->SetEase(Ease::Out);
}
