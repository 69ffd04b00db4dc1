#pragma once

#include "engine/Core/Geometry.h"
#include "engine/Core/Ref.h"
#include "game/Currencies/CounterInteractivity.h"
#include "game/Currencies/Reward.h"

#include <functional>
#include <map>
#include <optional>

class BaseScreen;
class CountersLayout;
class CurrencyCounterManager;
class RewardBackdrop;
class ScreenManager;

/// Controls the currency counters and the rewards that fly into them. Each currency has a global counter in the upper
/// right corner, which a screen can request; a screen can also have counters of its own:
///
///     <Include path="Prefabs/UIElements/CurrencyCounter" currencyType="Gems"/>
///
/// Granting a currency doesn't change its counter: call `AnimateTrail` or `UpdateDisplayValue` after it.
class CountersManager : public Referable {
public:
    CountersManager();
    ~CountersManager() override;

    /// Before this call, and for an unknown currency, all other operations do nothing.
    void Init(ScreenManager& screenManager, CountersLayout& countersRoot);
    /// Starts the refresh of the booster's counter, once a second.
    void InitCounters();

    bool HasCounterManager(CurrencyType type) const { return _managers.contains(type); }
    CurrencyCounterManager& GetCounterManager(CurrencyType type) const;

    /// The request lasts until the screen withdraws it or is destroyed.
    void RequestGlobalCounter(CurrencyType type, const BaseScreen& screen, bool enabled);
    void RequestInteractivity(CurrencyType type, const BaseScreen& screen, CounterInteractivity interactivity);
    void RequestInteractivityForAllCurrencies(const BaseScreen& screen, CounterInteractivity interactivity);

    void UpdateDisplayValue(CurrencyType type, bool animateCounterValue = false);
    void UpdateDisplayValues();

    /// Flies a granted reward into its counter, from a point on the canvas or from its middle. This takes about two and
    /// a half seconds. A darkened background blocks taps: to the end when there is an `onComplete`, otherwise until the
    /// first flyer arrives. Returns false when nothing flies; then `onComplete` is never called. The caller may already
    /// be destroyed when `onComplete` runs.
    bool AnimateTrail(CurrencyType type, int amount, std::function<void()> onComplete = {},
                      BoosterUnits boosterUnits = BoosterUnits::Minutes, std::optional<Vec2> startWorldPosition = {},
                      bool darken = true);
    bool AnimateTrail(Reward reward, std::function<void()> onComplete = {},
                      BoosterUnits boosterUnits = BoosterUnits::Minutes);
    /// Shows the global counter in front for a moment while it counts down.
    void AnimateSpend(CurrencyType type);

    /// Adds an amount to the shown value until it is reset or `modifierLink` is destroyed. A negative amount hides what
    /// was granted but hasn't been shown yet.
    void ModifyDisplayValue(CurrencyType type, int amount, const Referable& modifierLink,
                            BoosterUnits boosterUnits = BoosterUnits::Minutes, bool updateDisplayValue = true);
    void ResetModifiedDisplayValue(CurrencyType type, const Referable& modifierLink, bool updateDisplayValue = true);
    void ResetModifiedDisplayValues(const Referable& modifierLink, bool updateDisplayValue = true);

private:
    CurrencyCounterManager* Find(CurrencyType type) const;
    template <class Manager, class Trail>
    void AddCounter(CurrencyType type, ScreenManager& screenManager);
    void FollowFrontLayer();
    void FollowVisibility();

    Ref<CountersLayout> _countersRoot;
    Ref<RewardBackdrop> _backdrop;
    std::map<CurrencyType, Own<CurrencyCounterManager>> _managers;
};
