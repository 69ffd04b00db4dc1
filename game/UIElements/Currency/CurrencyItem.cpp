/*
 * Fills one item with a currency's icon and amount, and can count the number up. `SetReward` and
 * `AddReward` store the reward, while `SetCurrency` only displays one. `Write` is the one place
 * that puts a number into the label, and it records that number in `_shownAmount`, from which the
 * next count starts.
 */
#include "game/UIElements/Currency/CurrencyItem.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/UIElements/Animations/ScaleAnimation.h"

REGISTER_COMPONENT(CurrencyItem)

static constexpr float PaleAlpha = 0.45f;

void CurrencyItem::SetReward(Reward reward, bool isActiveIcon, bool isAnimate, BoosterUnits boosterUnits) {
    // A count still running would keep writing the previous currency's amounts into the label.
    if (_counting) _counting->Kill();
    _reward = reward;
    _boosterUnits = boosterUnits;
    _shownAmount = 0;
    _currencyValueText->SetText("");
    if (!SwitchFor(reward)) return;
    SetIcon(reward, isActiveIcon);
    ShowAmount(reward, isAnimate);
}

void CurrencyItem::SetReward(Reward reward, SpriteRef customIcon, bool isAnimate, BoosterUnits boosterUnits) {
    SetReward(reward, true, isAnimate, boosterUnits);
    // The other overload sets the currency's own sprite, so the custom one has to follow it.
    _currencyImage->SetSprite(std::move(customIcon));
}

void CurrencyItem::AddReward(Reward reward, bool isAnimate) {
    if (reward.currency != _reward.currency) return;
    // The sum is made in 64 bits, so two large amounts can't overflow before the clamp.
    _reward.amount = Amounts::Clamp(std::int64_t{_reward.amount} + reward.amount);
    // An inactive item needs the full path, which switches it on and sets its icon. An active one
    // continues from the number on display: 10 plus 5 counts from 10 to 15.
    if (!GetObject().IsActive()) return SetReward(_reward, true, isAnimate, _boosterUnits);
    ShowAmount(_reward, isAnimate);
}

void CurrencyItem::SetCurrency(CurrencyType currency, int amount, bool isActiveIcon) {
    if (!SwitchFor({currency, amount})) return;
    SetIcon({currency, amount}, isActiveIcon);
    ShowAmount({currency, amount}, false);
}

bool CurrencyItem::SwitchFor(Reward reward) {
    GetObject().SetActive(reward.amount > 0 && CurrenciesSettings::Has(reward.currency));
    return GetObject().IsActive();
}

void CurrencyItem::SetIcon(Reward reward, bool isActiveIcon) {
    const CurrencySettings& settings = CurrenciesSettings::Get(reward.currency);
    _currencyImage->SetSprite(Sprites::Find(isActiveIcon ? settings.defaultSprite : settings.calendarGrayscaleSprite));
    _currencyImage->SetAlpha(isActiveIcon ? 1 : PaleAlpha);
    if (_currencyNameText) _currencyNameText->SetText(Amounts::NameOf(reward));
}

void CurrencyItem::ShowAmount(Reward reward, bool isAnimate) {
    if (_counting) _counting->Kill();
    if (!isAnimate || !_rewardScaleAnimation) return Write(reward);
    _rewardScaleAnimation->Animate();
    const auto write = [this, currency = reward.currency](int amount) { Write({currency, amount}); };
    _counting = Tweens::Value<int>(_shownAmount, reward.amount, _duration, write)->BindTo(*this);
}

void CurrencyItem::Write(Reward reward) {
    _shownAmount = reward.amount;
    _currencyValueText->SetText(reward.GetFormattedReward(_boosterUnits));
}
