/*
 * Keeps the state that decides how the counters of one currency look and react, and leaves the
 * number itself to a derived class. Screens and counters register their wishes, animations
 * override them for a while, and the events tell when the outcome has changed. Links to screens,
 * counters and modifiers are `Ref`s that are tested for null, so an owner that disappears without
 * withdrawing its wish doesn't block the others.
 */
#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Geometry.h"
#include "game/Currencies/CounterInteractivity.h"
#include "game/Currencies/CurrencyType.h"

#include <string>

class BaseScreen;
class ClassInfo;
class CurrencyCounter;
class RewardBackdrop;
class ScreenManager;

/// Controls the counters of one currency. The stack of screens decides whether the global counter or a screen's own
/// counter is shown, and what a tap on it may do. While a reward flies, the global counter is in front of everything.
class CurrencyCounterManager : public Referable {
public:
    CurrencyCounterManager(CurrencyCounter& mainCounter, ScreenManager& screenManager, const ClassInfo& trailType,
                           RewardBackdrop& backdrop);

    const std::string& DisplayValue() const { return _displayValue; }
    virtual bool DisplayValueIsInfinity() const { return false; }
    /// `onCompleted` is called when a number that counts has reached its new value.
    void UpdateDisplayValue(bool animateCounterValue = false, std::function<void()> onCompleted = {});
    // Shifts the number under the name of `modifierLink` until it is reset, balanced to 0 or the
    // link is destroyed.
    void ModifyDisplayValue(int amount, const Referable& modifierLink, bool updateDisplayValue = true);
    void ResetModifiedDisplayValue(const Referable& modifierLink, bool updateDisplayValue = true);

    // `onComplete` runs after the flyers, the counting and a possible loyalty animation.
    void AnimateTrail(int amount, Vec2 startPoint, bool darken = true, std::function<void()> onComplete = {});
    void AnimateSpend();

    void CurrencyCounterSelfRegister(CurrencyCounter& counter);
    void CurrencyCounterSelfUnregister(CurrencyCounter& counter);
    void RequestGlobalCounter(const BaseScreen& screen, bool enabled);

    CounterInteractivity Interactivity() const { return _interactivity; }
    void RequestInteractivity(const BaseScreen& screen, CounterInteractivity interactivity);
    CounterInteractivity GetRequestedInteractivity(const BaseScreen& screen) const;

    /// For `CountersManager`, which coordinates the managers of all currencies.
    bool IsMainCounterVisible() const { return _isMainCounterVisible; }
    bool IsMainCounterVisibleOnFrontLayer() const { return _isMainCounterVisible && _isOnFrontLayer; }
    void SetHideMainCountersOnDefaultLayer(bool hide);
    // Affects just the local counters that hide when any global counter is visible.
    void SetAnyMainCountersVisible(bool isAnyVisible);

    Event<> OnDisplayValueChanged;
    Event<> OnInteractivityChanged;
    Event<> OnAddCurrencyAnimationCompleted;
    Event<> OnMainCounterVisibilityChanged;
    Event<> OnMainCounterOnFrontLayerVisibilityChanged;

protected:
    virtual std::string LogChannel() const = 0;
    // `_displayValue` is private, so an override publishes its text through `SetDisplayValue`,
    // which also raises the event.
    virtual void ShowAmount(bool animateCounterValue, std::function<void()> onCompleted) = 0;

    CurrencyType Currency() const { return _currencyType; }
    static float DisplayValueAnimationDuration();
    void SetDisplayValue(std::string text);
    std::int64_t SumOfModifications() const;

private:
    bool IsRequestedForAnimation() const { return _flyingTrails > 0 || _isSpending; }
    void EndTrail(std::function<void()> onComplete);
    void FinishTrail(const std::function<void()>& onComplete);
    void EndSpendAnimation(int number);

    void UpdateCountersVisibility();
    void ShowWhatTheStackAsksFor();
    bool HasLocalCounter(const BaseScreen& screen) const;
    void ShowLocalCountersOf(const BaseScreen* screen);
    void SetMainCounterVisibilityAndLayer(bool visible, bool isFrontLayer);
    void ApplyMainCounterVisibility();
    void UpdateCountersInteractivity();
    CounterInteractivity FindInteractivity() const;

    Ref<CurrencyCounter> _mainCounter;
    Ref<ScreenManager> _screenManager;
    Ref<RewardBackdrop> _backdrop;
    const ClassInfo& _trailType;
    CurrencyType _currencyType;

    std::string _displayValue;
    // One entry for each link; the amounts are kept apart so that one owner can reset its own.
    std::vector<std::pair<Ref<const Referable>, int>> _displayValueModifications;

    std::vector<Ref<CurrencyCounter>> _localCounters;
    std::vector<Ref<const BaseScreen>> _screensWithGlobalCounter;
    // A screen without an entry is `Interactable`.
    std::vector<std::pair<Ref<const BaseScreen>, CounterInteractivity>> _screensWithNonInteractableCounter;
    CounterInteractivity _interactivity = CounterInteractivity::Interactable;

    // What the stack or an animation asked for; `_isMainCounterVisible` is the outcome after
    // `_hideMainCountersOnDefaultLayer` is applied.
    bool _requestedMainCounterVisibility = false;
    bool _isMainCounterVisible = false;
    bool _isOnFrontLayer = false;
    bool _hideMainCountersOnDefaultLayer = false;
    bool _isAnyMainCounterVisible = false;

    // A count, because trails may overlap. Spending needs just a flag, since a new one replaces
    // the last.
    int _flyingTrails = 0;
    bool _isSpending = false;
    // Number of the latest spending; timers of earlier ones compare it and do nothing.
    int _spendNumber = 0;
    Ref<const BaseScreen> _spendAnimationScreen;
};
