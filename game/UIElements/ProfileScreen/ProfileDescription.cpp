/*
 * Switches between two texts while the preferred height and the turn of the button follow one
 * value, `_unfolded`, from 0 (folded) to 1 (unfolded). Each step of the animation stores that
 * value, so a tap in the middle reverses from the height now shown.
 */
#include "game/UIElements/ProfileScreen/ProfileDescription.h"

#include "engine/Ui/LayoutElement.h"

REGISTER_COMPONENT(ProfileDescription)

void ProfileDescription::OnCreate() {
    _expandButton->OnClick.Add(this, [this] { SetLongDescriptionActive(!_isLong); });
}

void ProfileDescription::SetTexts(std::string_view shortText, std::string_view longText) {
    _descriptionShortText->SetText(shortText);
    _descriptionLongText->SetText(longText);
    _expandButton->GetObject().SetActive(!longText.empty());
    // Keeps the present state but applies it at once, because the new texts may need other
    // heights.
    SetLongDescriptionActive(_isLong, true);
}

void ProfileDescription::SetLongDescriptionActive(bool isActive, bool isInstant) {
    _isLong = isActive;
    _descriptionLongText->GetObject().SetActive(isActive);
    _descriptionShortText->GetObject().SetActive(!isActive);
    if (_unfolding) _unfolding->Kill();
    const float to = isActive ? 1 : 0;
    if (isInstant) return Unfold(to);
    _unfolding = Tweens::Value<float>(_unfolded, to, _descriptionAnimationDuration, [this](float now) { Unfold(now); });
    _unfolding->SetEase(Ease::Out)->BindTo(*this);
}

float ProfileDescription::HeightOf(const Label& text) const {
    return text.PreferredHeight(text.Place().Size().X) + _padding;
}

void ProfileDescription::Unfold(float part) {
    _unfolded = part;
    // The limit includes the padding: a text of 100 with a padding of 60 takes 160, while one of
    // 200 is held at a `_shortHeight` of 210.
    const float folded = std::min(HeightOf(*_descriptionShortText), _shortHeight);
    GetObject().GetOrAdd<LayoutElement>().SetPreferred({-1, Mix(folded, HeightOf(*_descriptionLongText), part)});
    _expandButton->Place().SetRotation(180 * part);
}
