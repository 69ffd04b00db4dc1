/*
 * Decides which counter of one currency is seen, on which layer and whether it can be tapped, and
 * runs the animations for gained and spent amounts. Changes of the screen stack, of the registered
 * counters and of the animations lead to `UpdateCountersVisibility`, which works out the result
 * from the whole state instead of adjusting the last one. A running animation overrides what the
 * screens ask for. Interactivity is worked out last, because it depends on the chosen layer. The
 * shown number comes from the derived class through `ShowAmount`.
 */
#include "game/Currencies/CurrencyCounterManager.h"

#include "engine/Motion/Tween.h"
#include "engine/Scene/Template.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/UI/UILayers.h"
#include "game/UIElements/Currency/CurrencyCounter.h"
#include "game/UIElements/Currency/FlyingTrail.h"
#include "game/UIElements/Currency/RewardBackdrop.h"
#include "game/UIElements/LoyaltySystem/LoyaltyCounterAnimation.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

static constexpr float StartRadius = 96;
/// How long the counter stays in front after it has counted down.
static constexpr double SpendRestSeconds = 1;

/// The entry of `owner` in a list of pairs.
static auto FindEntry(auto& entries, const auto& owner) {
    // Compares addresses, so an entry whose link has become null can't match a living `owner`.
    return std::ranges::find_if(entries, [&](const auto& entry) { return entry.first.Get() == &owner; });
}

CurrencyCounterManager::CurrencyCounterManager(CurrencyCounter& mainCounter, ScreenManager& screenManager,
                                               const ClassInfo& trailType, RewardBackdrop& backdrop)
    : _mainCounter(&mainCounter),
      _screenManager(&screenManager),
      _backdrop(&backdrop),
      _trailType(trailType),
      _currencyType(mainCounter.GetCurrencyType()) {
    // Matches the initial `_isMainCounterVisible == false`. `ApplyMainCounterVisibility` acts only
    // on a change, so a counter that started visible would not be hidden by it.
    mainCounter.ManagerHide();
    screenManager.OnScreensStackChanged.Add(this, &CurrencyCounterManager::UpdateCountersVisibility);
}

// What is shown -------------------------------------------------------------------------------------------------------

float CurrencyCounterManager::DisplayValueAnimationDuration() {
    // Without a loaded balance the defaults of `BalanceGeneralVars` give the duration.
    const auto* settings = Game::GameBalance() ? Game::GameBalance()->GeneralSettings() : nullptr;
    return (settings ? *settings : BalanceGeneralVars()).WalletPlateAnimDurationSecs;
}

void CurrencyCounterManager::UpdateDisplayValue(bool animateCounterValue, std::function<void()> onCompleted) {
    ShowAmount(animateCounterValue, std::move(onCompleted));
}

void CurrencyCounterManager::SetDisplayValue(std::string text) {
    _displayValue = std::move(text);
    OnDisplayValueChanged();
}

// Summed in 64 bits, since several `int` amounts together may exceed an `int`. Entries whose link
// is gone are skipped, so they stop counting even before they are erased.
std::int64_t CurrencyCounterManager::SumOfModifications() const {
    std::int64_t sum = 0;
    for (const auto& [link, amount] : _displayValueModifications)
        if (link) sum += amount;
    return sum;
}

// Amounts under the same link add up: -30 followed by +10 leaves -20, and another +20 gives 0 and
// removes the entry. Entries of destroyed links are dropped on the way.
void CurrencyCounterManager::ModifyDisplayValue(int amount, const Referable& modifierLink, bool updateDisplayValue) {
    std::erase_if(_displayValueModifications, [](const auto& entry) { return !entry.first; });
    const auto entry = FindEntry(_displayValueModifications, modifierLink);
    if (entry == _displayValueModifications.end()) {
        _displayValueModifications.emplace_back(&modifierLink, amount);
    } else {
        // Widened before adding, so the sum can't overflow before `Clamp` gets it.
        entry->second = Amounts::Clamp(std::int64_t{entry->second} + amount);
        if (entry->second == 0) _displayValueModifications.erase(entry);
    }
    if (updateDisplayValue) UpdateDisplayValue();
}

// Also drops entries whose link is gone, and refreshes the number if just those were removed.
void CurrencyCounterManager::ResetModifiedDisplayValue(const Referable& modifierLink, bool updateDisplayValue) {
    const auto isGone = [&](const auto& entry) { return !entry.first || entry.first.Get() == &modifierLink; };
    if (std::erase_if(_displayValueModifications, isGone) > 0 && updateDisplayValue) UpdateDisplayValue();
}

// Animations ----------------------------------------------------------------------------------------------------------

void CurrencyCounterManager::AnimateTrail(int amount, Vec2 startPoint, bool darken, std::function<void()> onComplete) {
    // Raised before the update, because `IsRequestedForAnimation` reads it to bring the counter to
    // the front. `FinishTrail` takes it back; with two overlapping trails the first end leaves 1,
    // and the counter stays in front.
    ++_flyingTrails;
    UpdateCountersVisibility();
    _backdrop->Hold(darken);

    // Taps are allowed from the first landing on, so that several rewards can be claimed quickly. Only an `onComplete`,
    // which may change the screen, keeps them blocked to the end.
    const bool isFollowed = static_cast<bool>(onComplete);
    // The trail ends when both the number and the flyers are done.
    const auto endPart = [this, darken, parts = std::make_shared<int>(2), onComplete = std::move(onComplete)] {
        // The first part to end lowers the count from 2 to 1 and returns; the second reaches 0 and
        // goes on. The count is shared because both callbacks hold their own copy of this lambda.
        if (--*parts > 0) return;
        if (darken && onComplete) _backdrop->LetTapsThrough();
        EndTrail(onComplete);
    };
    auto& trail = static_cast<FlyingTrail&>(_mainCounter->GetObject().Add(_trailType));
    trail.Init(_mainCounter->GetObject(), amount);
    trail.SetupPath(startPoint, _mainCounter->RewardAnimationTarget(), StartRadius);
    trail.OnFirstFlyerDone = [this, endPart, letsGo = darken && !isFollowed] {
        if (letsGo) _backdrop->LetTapsThrough();
        _mainCounter->PlaySound();
        _mainCounter->Bump();
        UpdateDisplayValue(true);
        // Timed on its own instead of being passed to `UpdateDisplayValue`: a later change of the
        // number can cancel the counting, and then the trail would not end, leaving the counter in
        // front and the backdrop held.
        Tweens::After(DisplayValueAnimationDuration(), endPart)->BindTo(*this);
    };
    trail.OnComplete = endPart;
    trail.Fly();
}

/// After a purchase the loyalty animation plays first. Its end pays the loyalty bonus.
void CurrencyCounterManager::EndTrail(std::function<void()> onComplete) {
    const auto loyalty = Game::LoyaltySystemManager();
    // With a loyalty animation, `FinishTrail` waits for its end. Until then `_flyingTrails` still
    // counts this trail, so the counter stays in front.
    if (!loyalty || !loyalty->IsNeedLoyaltyAnimation(_currencyType)) return FinishTrail(onComplete);
    loyalty->SetLoyaltyAnimationStarted();
    auto& hug = Template::Create<LoyaltyCounterAnimation>("Prefabs/UIElements/LoyaltyCounterAnimation",
                                                          Game::UILayers()->Animation());
    hug.Animate(_mainCounter->GetObject(), [this, onComplete = std::move(onComplete)] {
        FinishTrail(onComplete);
        // Looked up again instead of captured, because the manager may be gone by the time the
        // animation ends.
        if (Game::LoyaltySystemManager()) Game::LoyaltySystemManager()->SetLoyaltyAnimationFinished();
    });
}

void CurrencyCounterManager::FinishTrail(const std::function<void()>& onComplete) {
    // Lowered before the update, so that the last trail lets the counter return to what the
    // screens ask for.
    --_flyingTrails;
    UpdateCountersVisibility();
    _backdrop->Release();
    OnAddCurrencyAnimationCompleted();
    // Comes last, when the trail no longer counts and the backdrop is released, since the callback
    // may change the screen or start another trail.
    if (onComplete) onComplete();
}

void CurrencyCounterManager::AnimateSpend() {
    _isSpending = true;
    // Set before the update, which ends the spending at once if this screen is null, hidden or no
    // longer on the stack.
    _spendAnimationScreen = _screenManager->GetTopScreen();
    UpdateCountersVisibility();
    UpdateDisplayValue(true);
    // Timed separately: a new change of the number cancels the counting tween, and the counter would stay in front.
    Tweens::After(DisplayValueAnimationDuration() + SpendRestSeconds, [this, number = ++_spendNumber] {
        EndSpendAnimation(number);
    })->BindTo(*this);
}

// A timer ends only the spending that started it. If spending 2 begins while timer 1 still runs,
// timer 1 finds `_spendNumber` at 2 and does nothing. The exchange skips the update when the
// spending has already ended because its screen went away.
void CurrencyCounterManager::EndSpendAnimation(int number) {
    if (number == _spendNumber && std::exchange(_isSpending, false)) UpdateCountersVisibility();
}

// Which counter can be seen -------------------------------------------------------------------------------------------

void CurrencyCounterManager::CurrencyCounterSelfRegister(CurrencyCounter& counter) {
    // The main counter is handled apart from the list. Listed as a local one, it would be shown
    // and hidden by two rules at once.
    if (_mainCounter == &counter) return;
    if (std::ranges::find(_localCounters, Ref(&counter)) == _localCounters.end()) _localCounters.emplace_back(&counter);
    UpdateCountersVisibility();
}

void CurrencyCounterManager::CurrencyCounterSelfUnregister(CurrencyCounter& counter) {
    if (std::erase_if(_localCounters, [&](const auto& one) { return !one || one == &counter; }) > 0)
        UpdateCountersVisibility();
}

void CurrencyCounterManager::RequestGlobalCounter(const BaseScreen& screen, bool enabled) {
    const auto found = std::ranges::find(_screensWithGlobalCounter, Ref(&screen));
    // Requests are not counted: after two enabling calls from a screen, one disabling call
    // withdraws the request.
    if (enabled == (found != _screensWithGlobalCounter.end())) return;
    if (enabled) {
        _screensWithGlobalCounter.emplace_back(&screen);
    } else {
        _screensWithGlobalCounter.erase(found);
    }
    UpdateCountersVisibility();
}

// Must run after a change to the state that it reads. Requests of destroyed screens are dropped
// first.
void CurrencyCounterManager::UpdateCountersVisibility() {
    // These are null while the scene is being destroyed.
    if (!_mainCounter || !_screenManager || !Game::UILayers()) return;
    std::erase_if(_screensWithGlobalCounter, [](const auto& screen) { return !screen; });
    const BaseScreen* spender = _spendAnimationScreen.Get();
    // Spending keeps the counter in front only while the screen it started on is on the stack and
    // visible.
    if (!spender || !_screenManager->HasScreen(*spender) || !spender->IsVisible()) _isSpending = false;

    if (IsRequestedForAnimation()) {
        // The main counter is set before the local ones, because `ShowLocalCountersOf` reads
        // `_isMainCounterVisible` to decide which of them give way.
        SetMainCounterVisibilityAndLayer(true, true);
        ShowLocalCountersOf(nullptr);
    } else {
        ShowWhatTheStackAsksFor();
    }
    UpdateCountersInteractivity();
}

// Walks down from the top screen; the first one with a wish wins, and its own counter goes before
// its request for the global one. With a popup that has no wish and isn't opaque over a page that
// requested the global counter, the page is found at `i == 1` and the counter is shown on the
// default layer. Had the popup on top requested it, the counter would be in front.
void CurrencyCounterManager::ShowWhatTheStackAsksFor() {
    bool isPagePassed = false;
    for (int i = 0; const BaseScreen* screen = _screenManager->GetScreenByIndexFromTop(i); ++i) {
        const bool isPopup = ScreenManager::IsScreenPopup(screen);
        if (HasLocalCounter(*screen)) {
            SetMainCounterVisibilityAndLayer(false, false);
            return ShowLocalCountersOf(screen);
        }
        if (std::ranges::find(_screensWithGlobalCounter, Ref(screen)) != _screensWithGlobalCounter.end()) {
            // Below a screen that isn't a popup, a request for the global counter ends the search
            // with nothing shown. A local counter found there would still be accepted.
            if (isPagePassed) break;
            SetMainCounterVisibilityAndLayer(true, isPopup && i == 0);
            return ShowLocalCountersOf(nullptr);
        }
        // Checked after the wishes of the screen itself, so an opaque screen can show its own
        // counter but hides the wishes of those beneath it.
        if (screen->IsFullscreenOpaque()) break;
        isPagePassed |= !isPopup;
    }
    SetMainCounterVisibilityAndLayer(false, false);
    ShowLocalCountersOf(nullptr);
}

bool CurrencyCounterManager::HasLocalCounter(const BaseScreen& screen) const {
    return std::ranges::any_of(_localCounters, [&](const auto& one) { return one && one->Screen() == &screen; });
}

void CurrencyCounterManager::ShowLocalCountersOf(const BaseScreen* screen) {
    // `_isAnyMainCounterVisible` is set from outside, so a local counter may give way even while
    // this manager's main counter is hidden.
    const bool isAnyGlobalVisible = _isMainCounterVisible || _isAnyMainCounterVisible;
    // Runs over a copy, so the loop stays valid if showing or hiding a counter changes the list.
    for (const auto& counter : std::vector(_localCounters)) {
        if (!counter) continue;
        const bool yields = isAnyGlobalVisible && counter->HideWhenAnyGlobalCounterIsVisible();
        // A null `screen` hides all local counters. The explicit test keeps a counter without a
        // screen from matching it.
        if (screen && counter->Screen() == screen && !yields) {
            counter->ManagerShow();
        } else {
            counter->ManagerHide();
        }
    }
}

void CurrencyCounterManager::SetMainCounterVisibilityAndLayer(bool visible, bool isFrontLayer) {
    // Taken before the fields change. A visible counter that moves from the default layer to the
    // front raises only the front layer event, as its visibility stays the same.
    const bool wasInFront = IsMainCounterVisibleOnFrontLayer();
    _requestedMainCounterVisibility = visible;
    _isOnFrontLayer = isFrontLayer;
    Object* layer =
        isFrontLayer ? Game::UILayers()->CurrencyCountersFront() : Game::UILayers()->CurrencyCountersDefault();
    if (_mainCounter->GetObject().Parent() != layer) _mainCounter->GetObject().SetParent(layer);
    ApplyMainCounterVisibility();
    if (wasInFront != IsMainCounterVisibleOnFrontLayer()) OnMainCounterOnFrontLayerVisibilityChanged();
}

void CurrencyCounterManager::ApplyMainCounterVisibility() {
    // The wish to hide applies to the default layer only, so a counter brought to the front for an
    // animation or a popup is still seen.
    const bool isShown = _requestedMainCounterVisibility && (_isOnFrontLayer || !_hideMainCountersOnDefaultLayer);
    if (std::exchange(_isMainCounterVisible, isShown) == isShown) return;
    if (isShown) {
        _mainCounter->ManagerShow();
    } else {
        _mainCounter->ManagerHide();
    }
    OnMainCounterVisibilityChanged();
}

void CurrencyCounterManager::SetHideMainCountersOnDefaultLayer(bool hide) {
    _hideMainCountersOnDefaultLayer = hide;
    // The remembered request is enough here: once hiding is lifted, the counter returns without
    // another walk through the screens.
    ApplyMainCounterVisibility();
}

void CurrencyCounterManager::SetAnyMainCountersVisible(bool isAnyVisible) {
    if (std::exchange(_isAnyMainCounterVisible, isAnyVisible) == isAnyVisible) return;
    // If this main counter is visible, the local ones already give way to it, so a flag that turns
    // true changes nothing for them.
    if (!_isMainCounterVisible || !isAnyVisible) UpdateCountersVisibility();
}

// What a tap may do ---------------------------------------------------------------------------------------------------

void CurrencyCounterManager::RequestInteractivity(const BaseScreen& screen, CounterInteractivity interactivity) {
    using enum CounterInteractivity;
    if (HasFlag(interactivity, Inherit) && interactivity != Inherit) {
        Tirvo::LogError(fmt::format("Inherit in combination with other flags is not supported. Other flags will be "
                                    "ignored. Passed flags: {}",
                                    static_cast<int>(interactivity)),
                        LogChannel());
        interactivity = Inherit;
    }
    if (GetRequestedInteractivity(screen) == interactivity) return;
    // The old entry goes first, so a screen has at most one. `Interactable` isn't stored, since a
    // missing entry means the same.
    std::erase_if(_screensWithNonInteractableCounter,
                  [&](const auto& entry) { return !entry.first || entry.first == &screen; });
    if (interactivity != Interactable) _screensWithNonInteractableCounter.emplace_back(&screen, interactivity);
    UpdateCountersInteractivity();
}

CounterInteractivity CurrencyCounterManager::GetRequestedInteractivity(const BaseScreen& screen) const {
    const auto entry = FindEntry(_screensWithNonInteractableCounter, screen);
    return entry == _screensWithNonInteractableCounter.end() ? CounterInteractivity::Interactable : entry->second;
}

void CurrencyCounterManager::UpdateCountersInteractivity() {
    // On the default layer an active popup blocks the main counter; on the front layer it stays
    // usable.
    _mainCounter->SetInteractable(_isOnFrontLayer || !_screenManager->HasActivePopups());
    const CounterInteractivity flags = FindInteractivity();
    if (std::exchange(_interactivity, flags) != flags) OnInteractivityChanged();
}

// Takes the flags of the topmost screen that doesn't inherit. A popup with `Inherit` over a page
// with `BlockAll` gives `BlockAll`. A screen that requested nothing counts as `Interactable` and
// ends the search, so a popup has to ask for `Inherit` to pass on the flags from below.
CounterInteractivity CurrencyCounterManager::FindInteractivity() const {
    if (IsRequestedForAnimation()) return CounterInteractivity::BlockAll;
    for (int i = 0; const BaseScreen* screen = _screenManager->GetScreenByIndexFromTop(i); ++i)
        if (const auto flags = GetRequestedInteractivity(*screen); flags != CounterInteractivity::Inherit) return flags;
    return CounterInteractivity::Interactable;
}
