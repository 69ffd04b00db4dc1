/*
 * Changes a stake through held buttons or typed text, and keeps it at 1 or more. Buttons and
 * finished typing go through SetStake, which either applies the value or, if the player has too
 * few gems, starts an offer that waits for the store screens and then applies what the balance
 * allows. Text still being typed sets the stake directly, without a check of the balance.
 */
#include "game/UIElements/MiniGames/StakeSelector.h"

#include "engine/Core/Ascii.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Store/MinistorePopup.h"
#include "game/Screens/Store/StoreScreen.h"

#include <cmath>

REGISTER_COMPONENT(StakeSelector)

static constexpr float FramesPerSecond = 60;

void StakeSelector::OnStart() {
    FollowHolding(*_minusButton, -1);
    FollowHolding(*_plusButton, 1);
    _stakeField->OnSelected.Add(this, [this] { _stakeBeforeTyping = Stake; });
    // The button shows the stake while it is typed.
    _stakeField->OnChanged.Add(this, [this](const std::string& text) {
        // ApplyStake isn't used here, because it would rewrite the field under the player's
        // cursor. Text that isn't a number falls back to the stake from before typing.
        Stake = std::max(1, Ascii::ReadNumber<int>(text).value_or(_stakeBeforeTyping));
        OnValueChanged();
    });
    _stakeField->OnEnded.Add(this, [this](const std::string&) { ReadField(); });
}

int StakeSelector::MostStake() {
    return std::max(1, Game::Player()->Gems());
}

// The buttons ---------------------------------------------------------------------------------------------------------

void StakeSelector::FollowHolding(HoldableButton& button, int direction) {
    button.OnStartedHolding.Add(this, [this, &button, direction] {
        // Ends the routine of the other button, so that two never change the stake together.
        StopRoutines();
        if (button.IsInteractable()) Run(ChangeWhileHeld(direction));
    });
    button.OnFinishedHolding.Add(this, [this] { StopRoutines(); });
}

/// The steps become faster while the button is held, until one opens the mini store.
Routine StakeSelector::ChangeWhileHeld(int direction) {
    SetStake(Stake + direction, true);
    for (float delay = _initialDelay;; delay *= _delayDecayMultiplier) {
        co_await Wait::Seconds(delay);
        // Once the delay is shorter than a frame, bigger steps make up for it: 0.5 seconds rounds
        // to 0 and is raised to 1, while 0.005 gives 3.33 and so 3.
        const auto change = static_cast<int>(std::nearbyint(1 / FramesPerSecond / delay));
        SetStake(Stake + direction * std::clamp(change, 1, _maxChangePerFrame), true);
    }
}

// The input field -----------------------------------------------------------------------------------------------------

void StakeSelector::ReadField() {
    if (!Game::Player()) return;  // the game is closed while the field is edited
    // Unreadable text keeps the current stake, and applying it also restores the field.
    SetStake(Ascii::ReadNumber<int>(_stakeField->Text()).value_or(Stake), true);
}

void StakeSelector::SetStake(int stake, bool checkIfPlayerHasGems) {
    // A stake of 1 is applied even with no gems, as it is the lowest one possible.
    if (!checkIfPlayerHasGems || stake < 2 || stake <= Game::Player()->Gems()) return ApplyStake(stake);
    _minusButton->ForceRelease();
    _plusButton->ForceRelease();
    // The flag allows one offer at a time, until the waiting task resets it.
    if (!std::exchange(_isOffering, true)) OfferGems(stake).Forget();
}

/// Waits for the mini store, and for the store if the player goes there from it.
Task<> StakeSelector::OfferGems(int stake) {
    // The selector may be destroyed while the task waits, so self is checked before members are
    // used again.
    const Ref<StakeSelector> self = this;
    if (auto* popup = Game::ScreenManager()->CreateScreen<MinistorePopup>()) {
        popup->SetNotEnoughCurrency(CurrencyType::Gems, stake - Game::Player()->Gems(), ministorePurchaseSourceInfo);
        co_await popup->ClosedAsync();
    }
    auto* store = self ? Game::ScreenManager()->TryFindLastScreen<StoreScreen>() : nullptr;
    if (store && store == Game::ScreenManager()->GetTopScreen()) {
        Completion<> isClosed;
        store->OnClose.Add(store, [isClosed]() mutable { isClosed.Complete(); });
        co_await isClosed.GetTask();
    }
    if (!self) co_return;
    _isOffering = false;
    // The balance is read again after the wait. For a stake of 50 with 20 gems, buying nothing
    // gives 20, and buying 100 gives 50.
    ApplyStake(std::min(stake, MostStake()));
}

// What is shown -------------------------------------------------------------------------------------------------------

void StakeSelector::ApplyStake(int stake) {
    const int before = std::exchange(Stake, std::max(1, stake));
    _stakeField->SetText(std::to_string(Stake));
    // The minus button depends on the stake, so its state is worked out again.
    SetContainerFaded(_isFaded);
    if (Stake != before) OnValueChanged();
}

void StakeSelector::SetContainerFaded(bool containerFaded) {
    _isFaded = containerFaded;
    _minusButton->SetInteractable(!containerFaded || Stake > 1);
}
