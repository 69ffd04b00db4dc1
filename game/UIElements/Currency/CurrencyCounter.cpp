/*
 * Shows the value of one currency and offers a click action on either side. While joined to the
 * manager of its currency, the counter listens to the manager's events and is registered with it;
 * Part undoes both. UpdateDisplay reads _manager unchecked, so it may run only while joined.
 */
#include "game/UIElements/Currency/CurrencyCounter.h"

#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Currencies/CurrencyCounterManager.h"
#include "game/Game.h"
#include "game/Screens/BaseScreen.h"
#include "game/UIElements/Animations/ScaleAnimation.h"
#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(CurrencyCounter)

void CurrencyCounter::OnCreate() {
    _leftClickArea->OnClick.Add(this, [this] { Click(true); });
    _rightClickArea->OnClick.Add(this, [this] { Click(false); });
}

void CurrencyCounter::OnEnable() {
    Join();
}

void CurrencyCounter::OnStart() {
    // Tries again when there was no manager yet at OnEnable.
    if (!_manager) Join();
}

void CurrencyCounter::OnDisable() {
    Part();
}

void CurrencyCounter::SetCurrencyType(CurrencyType currencyType) {
    // Leaves the old manager first, because Join overwrites _manager and the old subscriptions
    // would stay behind. A disabled counter joins later, in OnEnable.
    Part();
    _currencyType = currencyType;
    if (IsWorking()) Join();
}

void CurrencyCounter::Join() {
    if (CurrenciesSettings::Has(_currencyType))
        _currencyIcon->SetSprite(Sprites::Find(CurrenciesSettings::Get(_currencyType).defaultSprite));
    if (!Game::CountersManager()->HasCounterManager(_currencyType)) return;
    _manager = &Game::CountersManager()->GetCounterManager(_currencyType);
    _manager->OnDisplayValueChanged.Add(this, &CurrencyCounter::UpdateDisplay);
    _manager->OnInteractivityChanged.Add(this, &CurrencyCounter::UpdateCounterElements);
    _manager->CurrencyCounterSelfRegister(*this);
    UpdateDisplay();
    UpdateCounterElements();
}

void CurrencyCounter::Part() {
    // Cleared at once, so that a second call, or one on a counter that never joined, does nothing.
    const auto manager = std::exchange(_manager, nullptr);
    if (!manager) return;
    manager->OnDisplayValueChanged.RemoveAllOf(this);
    manager->OnInteractivityChanged.RemoveAllOf(this);
    manager->CurrencyCounterSelfUnregister(*this);
}

void CurrencyCounter::UpdateDisplay() {
    const bool isInfinite = _manager->DisplayValueIsInfinity();
    _infinitySign->SetActive(isInfinite);
    _displayText->GetObject().SetActive(!isInfinite);
    _displayText->SetText(_manager->DisplayValue());
}

const BaseScreen* CurrencyCounter::Screen() const {
    return FindAbove<BaseScreen>();
}

bool CurrencyCounter::IsVisible() const {
    // A counter that is still fading, say at alpha 0.5, counts as hidden.
    return Group().GetAlpha() > 0.999f;
}

void CurrencyCounter::Show(bool isShown) {
    // Hides by alpha and not by deactivating, which would part the counter from its manager. The
    // event comes last, since CountersLayout answers it by reading the alpha through IsVisible.
    Group().SetAlpha(isShown ? 1.f : 0.f);
    Group().SetCatchesTouches(isShown);
    OnCounterVisibilityChanged();
}

void CurrencyCounter::PlaySound() {
    if (auto* sound = Get<SoundPlayer>()) sound->PlaySound();
}

void CurrencyCounter::Bump() {
    if (auto* pulse = _currencyIcon->Get<ScaleAnimation>()) pulse->Animate();
}

void CurrencyCounter::Click(bool isLeft) {
    const bool canLeft = LeftActionIsAvailable();
    const bool canRight = RightActionIsAvailable();
    if (!canLeft && !canRight) return;
    SoundPlayer::Play(SoundEffectEnum::ButtonClick);
    // With one action available, either side triggers it; with both, the side decides.
    if (canLeft && (isLeft || !canRight)) return LeftSideClickAction();
    RightSideClickAction();
}
