/*
 * Turns the balance of a currency into the number on its counters, either at once or by a linear
 * count. Both ways end in SetIntegerDisplayValue, which keeps the stored number and the text in
 * step.
 */
#include "game/Currencies/IntegerCurrencyCounterManager.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Game.h"

std::string IntegerCurrencyCounterManager::LogChannel() const {
    return std::string("IntegerCurrencyCounterManager_") + NameOf(Currency());
}

void IntegerCurrencyCounterManager::ShowAmount(bool animateCounterValue, std::function<void()> onCompleted) {
    // Until the currencies manager exists, the balance counts as 0. Modifications are added on
    // top: a balance of 100 with a sum of -20 shows 80.
    const int balance = Game::CurrenciesManager() ? Game::CurrenciesManager()->GetAmount(Currency()) : 0;
    const int amount = Amounts::Clamp(balance + SumOfModifications());
    // A number that is counting doesn't jump; it counts on to the new amount.
    if (!animateCounterValue && !DisplayValueAnimationInProgress()) return SetIntegerDisplayValue(amount);
    // Two tweens must not write the same number. The new one starts from the number now shown: a
    // count from 100 to 200 that is stopped at 150 goes on from 150.
    if (_counting) _counting->Kill();
    _counting = Tweens::Value<int>(_integerDisplayValue, amount, DisplayValueAnimationDuration(),
                                   [this](int value) { SetIntegerDisplayValue(value); })
                    ->SetEase(Ease::Curve::Linear)
                    ->BindTo(*this);
    if (onCompleted) _counting->OnComplete(std::move(onCompleted));
}

void IntegerCurrencyCounterManager::SetIntegerDisplayValue(int value) {
    // The number starts at 0, so a first amount of 0 is no change. The test for an empty text
    // still gets "0" written.
    if (std::exchange(_integerDisplayValue, value) != value || DisplayValue().empty())
        SetDisplayValue(std::to_string(value));
}
