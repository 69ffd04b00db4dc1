#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// The general numbers of the game. Prices are in gems.
struct BalanceGeneralVars : ConfigBase, IInitializable {
    int NumberOfPlayerInterests = 5;
    int AmountStartScreensToShow = 14;  ///< at most, in one start
    int HoursTillMatchReset = 0;        ///< 0: a pending match never ends by time
    int BlindDateCost = 150;
    int ProfilesForPurchase = 7;  ///< cards in a pack
    int PurchaseProfilesCost = 200;
    int PurchaseOneProfileCost = 30;
    int WelcomeBonusGems = 300;
    int DialogRewardGems = 10;  ///< for a relationship's next level
    int PushFreeMinsAfterLogOff = 60;
    int DaysForPushPlanning = 7;
    int MaxChattableCharactersInMatchView = 4;
    float GemsTrailFlyDurationSecs = 0.75F;
    float WalletPlateAnimDurationSecs = 0.75F;
    int SwipesToGemsConversionCoeff = 5;  ///< gems for a swipe that an unlimited player wins

    /// Taps wait until an animation is over, which one of a length that is no number never is.
    void Initialize() override {
        for (float* seconds : {&GemsTrailFlyDurationSecs, &WalletPlateAnimDurationSecs})
            if (!(*seconds > 0)) *seconds = 0;
    }

    RECORD_OF(BalanceGeneralVars, ConfigBase, NumberOfPlayerInterests, AmountStartScreensToShow, HoursTillMatchReset,
              BlindDateCost, ProfilesForPurchase, PurchaseProfilesCost, PurchaseOneProfileCost, WelcomeBonusGems,
              DialogRewardGems, PushFreeMinsAfterLogOff, DaysForPushPlanning, MaxChattableCharactersInMatchView,
              GemsTrailFlyDurationSecs, WalletPlateAnimDurationSecs, SwipesToGemsConversionCoeff)
};
