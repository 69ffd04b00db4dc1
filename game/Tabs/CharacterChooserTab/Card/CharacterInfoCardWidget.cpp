/*
 * Fills the plate with the character's data and unfolds its long description. One number, _part,
 * describes how far it is open: Toggle animates it, and Unfold derives the height, both alphas,
 * scrolling and the indicator from it. New texts or a new size call Unfold again with the same
 * number, because the heights depend on them.
 */
#include "game/Tabs/CharacterChooserTab/Card/CharacterInfoCardWidget.h"

#include "engine/Core/Ascii.h"
#include "engine/Ui/Plate.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Tabs/CharacterChooserTab/CardSwiper.h"
#include "game/Zodiacs/ZodiacsSettings.h"

REGISTER_COMPONENT(CharacterInfoCardWidget)

static void Paint(Caption& chip, Color fill, Color ink) {
    chip.Get<Plate>()->SetColor(fill);
    chip.SetInk(ink);
}

void CharacterInfoCardWidget::OnCreate() {
    Super::OnCreate();
    if (_cardSwiper) _cardSwiper->OnClick.Add(this, &CharacterInfoCardWidget::Toggle);
    _nameText->SetColor(_nameInk);
    _description->SetColor(_textInk);
    _longDescription->SetColor(_textInk);
    _openIndicator->SetColor(_textInk);
    Paint(*_zodiac, _signFill, _signInk);
    Paint(*_lgbt, _chipFill, _nameInk);
    for (const Ref<Caption>& tag : _tags)
        Paint(*tag, _chipFill, _nameInk);
}

void CharacterInfoCardWidget::OnInfoUpdated(CharacterInfo& info) {
    _nameText->SetText(info.CharName);
    _description->SetText(info.DescShort);
    // Without a long description the short one is repeated, so that unfolding still ends with a
    // text.
    _longDescription->SetText(info.DescLong.empty() ? info.DescShort : info.DescLong);
    ShowZodiac(info);
    _lgbt->GetObject().SetActive(info.IsLgbt);
    // The number of captions is fixed: with 3 captions, 2 tags hide the last one, and of 5 tags
    // the first 3 are shown.
    for (std::size_t i = 0; i < _tags.size(); ++i) {
        _tags[i]->GetObject().SetActive(i < info.Tags.size());
        if (i < info.Tags.size()) _tags[i]->SetText(info.Tags[i]);
    }
    Unfold(_part);
}

void CharacterInfoCardWidget::ShowZodiac(const CharacterInfo& info) {
    const auto& signs = ZodiacsSettings::Instance().ZodiacConfigItems();
    // An unknown sign hides its caption instead of keeping that of an earlier update.
    const auto sign = std::ranges::find_if(
        signs, [&](const ZodiacConfig& one) { return Ascii::IsSameWithoutCase(NameOf(one.Id), info.Zodiac); });
    _zodiac->GetObject().SetActive(sign != signs.end());
    if (sign == signs.end()) return;
    _zodiac->SetIcon(sign->Icon());
    _zodiac->SetText(Localize(sign->LocalizationKey));
}

void CharacterInfoCardWidget::Toggle() {
    // Taps during the animation are dropped, so _isOpen can't turn round while a tween is running.
    if (!_info || !_info->IsLoaded() || _inProgress) return;
    _isOpen = !_isOpen;
    _inProgress = true;
    _texts->SetNormalizedPosition({0, 1});
    Tweens::Value<float>(_part, _isOpen ? 1 : 0, _openCardTime, [this](float part) { Unfold(part); })
        ->BindTo(*this)
        ->OnComplete([this] { _inProgress = false; });
    if (_isOpen)
        Game::AnalyticsController()->SendEvent("character_info",
                                               AnalyticsController::CreateCharacterEventParameters(*_info));
}

float CharacterInfoCardWidget::HeightOf(const Label& text) const {
    const Vec4 padding = Get<Column>()->Padding();
    return text.PreferredHeight(Place().Size().X - padding.X - padding.Z);
}

/// The short text fades out in the first half of the way, the long one fades in in the second.
void CharacterInfoCardWidget::Unfold(float part) {
    _part = part;
    const float folded = HeightOf(*_description);
    // At 0 the long text has no influence on the height, so it isn't measured.
    const float whole = part > 0 ? HeightOf(*_longDescription) : 0;
    // With a short text of 100 and a long one of 900, the open height is the default limit of 720
    // and the text scrolls. A long text of 80 would still leave the height at 100.
    _texts->Place().SetHeight(Mix(folded, std::max(std::min(whole, _maxHeight), folded), part));
    _texts->SetEnabled(part == 1 && whole > _maxHeight);
    // At 0.25 the short text has alpha 0.5 and the long one 0; at 0.5 both are invisible, so they
    // never overlap.
    _description->SetAlpha(Clamp01(1 - 2 * part));
    _longDescription->SetAlpha(Clamp01(2 * part - 1));
    _longDescription->GetObject().SetActive(part > 0);
    // Opening turns from 180 to 360 degrees and closing from 0 to 180. As 360 and 0 look the same,
    // the indicator doesn't jump when the direction changes.
    _openIndicator->Place().SetRotation(180 + 180 * (_isOpen ? part : -part));
}
