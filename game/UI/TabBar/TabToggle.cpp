/*
 * Turns the changes of a toggle into the effects of a tab: sound, a pop of the icon, calls to
 * listeners, and the state of the target and the colours. `Init` stores the data and subscribes to
 * the toggle and to changes of the language. A change that is notified arrives through
 * `OnToggleValueChanged`, while a silent one goes straight to `ProccessToggleValueChange`, where
 * both kinds meet.
 */
#include "game/UI/TabBar/TabToggle.h"

#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(TabToggle)

static constexpr double FadeSeconds = 0.16;
static constexpr double PopSeconds = 0.18;
// The icon jumps to 80 percent of its size and springs back to full size.
static constexpr float PopFrom = 0.8f;

void TabToggle::OnCreate() {
    if (!_toggle) _toggle = &GetObject().GetOrAdd<::Toggle>();
}

void TabToggle::Init(const TabToggleData& data, ToggleGroup* toggleGroup) {
    // A second call would subscribe the same handlers again, so it is refused and the first data
    // stays.
    if (_isInitialized) return Tirvo::LogError("Tab toggle is already initialized!", LogChannel);
    _data = data;
    _isInitialized = true;
    GetObject().SetName(!_data.name.empty() ? _data.name
                        : _data.target      ? "TabToggleOf" + _data.target->Name()
                                            : "TabToggle");
    _toggle->SetGroup(toggleGroup);
    _toggle->OnChanged.Add(this, &TabToggle::OnToggleValueChanged);
    LocalizationManager::OnLocalized.Add(this, &TabToggle::Refresh);
    Refresh();
}

void TabToggle::Refresh() {
    if (_iconImage) {
        _iconImage->SetSprite(_data.icon);
        _iconImage->GetObject().SetActive(_data.icon != nullptr);
    }
    if (_label) {
        _label->GetObject().SetActive(!_data.localizationKey.empty());
        if (!_data.localizationKey.empty()) _label->SetText(Localize(_data.localizationKey));
    }
    RefreshUiState(_toggle->IsOn());
}

void TabToggle::SetActiveState(bool isStateActive, bool isNotify) {
    RefreshUiState(isStateActive);
    if (isNotify) return _toggle->SetOn(isStateActive);
    // Only the sound and the pop are left out here: the direct call below still runs the listeners
    // of a tab that becomes active, and still switches the target.
    _toggle->SetOnSilently(isStateActive);
    ProccessToggleValueChange(isStateActive);
}

int TabToggle::AddOnToggleBecameActiveListener(std::function<void()> callback) {
    // An empty callback isn't registered and gives 0. `Init` replaces `_data`, so listeners are to
    // be added after it.
    return callback ? _data.OnToggleBecameActive->Add(this, std::move(callback)) : 0;
}

void TabToggle::PlaySound() {
    if (_soundPlayer) _soundPlayer->PlaySound();
}

void TabToggle::OnToggleValueChanged(bool isOn) {
    if (isOn) {
        PlaySound();
        if (_iconImage && IsWorking()) {
            _iconImage->Place().SetScale(PopFrom);
            Tweens::Scale(_iconImage->GetObject(), 1, PopSeconds)->SetEase(Ease::Spring);
        }
    }
    ProccessToggleValueChange(isOn);
}

void TabToggle::ProccessToggleValueChange(bool isOn) {
    // A listener may destroy this toggle. The reference is then null, and the check below returns
    // before any member is used.
    const Ref<TabToggle> self = this;
    if (isOn) (*_data.OnToggleBecameActive)();
    // A listener may have switched the toggle back, which has updated everything.
    if (!self || _toggle->IsOn() != isOn) return;
    if (_data.target) _data.target->SetActive(isOn);
    RefreshUiState(isOn);
}

void TabToggle::RefreshUiState(bool isActive) {
    SetActiveIcon(isActive);
    if (!_label) return;
    // A label colour with an alpha above 0 wins over the data's colour; the default is clear, so
    // it falls back to the data.
    const Color active = _activeLabelColor.A > 0 ? _activeLabelColor : _data.activeColor;
    FadeTo(*_label, isActive ? active : _data.inactiveColor);
}

void TabToggle::SetActiveIcon(bool isActive) {
    if (!_iconImage) return;
    if (_data.NeedToShowColorProperty()) FadeTo(*_iconImage, isActive ? _data.activeColor : _data.inactiveColor);
    // `Refresh` has just set the active icon, and this line corrects it for a tab that is off.
    if (_data.NeedToShowIconProperty()) _iconImage->SetSprite(isActive ? _data.icon : _data.inactiveIcon);
}

void TabToggle::FadeTo(Graphic& graphic, Color color) {
    // A fade that is still running would go on writing its own colours over the new one.
    Tweens::KillOf(graphic);
    if (!IsWorking()) return graphic.SetColor(color);
    // The target lets `KillOf` find this tween at the next fade. The lambdas hold the graphic by
    // reference, so the tween is bound to it and must not outlive it.
    Tweens::To<Color>([&graphic] { return graphic.GetColor(); }, [&graphic](Color mixed) { graphic.SetColor(mixed); },
                      color, FadeSeconds)
        ->SetTarget(graphic)
        ->BindTo(graphic);
}
