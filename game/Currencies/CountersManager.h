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

/// What the counters show, which of them can be seen, and the rewards that fly into them. Each currency has a global
/// counter in the upper right corner that a screen may ask for; or the screen brings one of its own:
///
///     <Include path="Prefabs/UIElements/CurrencyCounter" currencyType="Gems"/>
///
/// A balance and its counter are two things: after a grant or a purchase, fly a trail or update the value.
class CountersManager : public Referable {
public:
    CountersManager();
    ~CountersManager() override;

    /// Until then, and for a currency that doesn't exist, everything here does nothing.
    void Init(ScreenManager& screenManager, CountersLayout& countersRoot);
    /// The booster's counter begins to tick.
    void InitCounters();

    bool HasCounterManager(CurrencyType type) const { return _managers.contains(type); }
    CurrencyCounterManager& GetCounterManager(CurrencyType type) const;

    /// Until the screen takes it back, or goes.
    void RequestGlobalCounter(CurrencyType type, const BaseScreen& screen, bool enabled);
    void RequestInteractivity(CurrencyType type, const BaseScreen& screen, CounterInteractivity interactivity);
    void RequestInteractivityForAllCurrencies(const BaseScreen& screen, CounterInteractivity interactivity);

    void UpdateDisplayValue(CurrencyType type, bool animateCounterValue = false);
    void UpdateDisplayValues();

    /// Flies what has been granted into its counter, from a place on the canvas or from its middle. It takes about two
    /// and a half seconds, and darkened it takes the player's taps: that long with an `onComplete`, else until the
    /// first has landed. False when there is nothing to fly: then `onComplete` is never called. The caller may be gone
    /// by the time it is.
    bool AnimateTrail(CurrencyType type, int amount, std::function<void()> onComplete = {},
                      BoosterUnits boosterUnits = BoosterUnits::Minutes, std::optional<Vec2> startWorldPosition = {},
                      bool darken = true);
    bool AnimateTrail(Reward reward, std::function<void()> onComplete = {},
                      BoosterUnits boosterUnits = BoosterUnits::Minutes);
    /// The global counter comes to the front for a moment, and counts down.
    void AnimateSpend(CurrencyType type);

    /// Shows more or less than there is, until the same link takes it back or goes: a negative amount hides what is
    /// already granted but not yet revealed.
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
