#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <algorithm>

/// General numbers of the game's balance. Prices are in gems.
struct BalanceGeneralVars : ConfigBase, IInitializable {
    int NumberOfPlayerInterests = 5;
    int AmountStartScreensToShow = 14;  ///< the limit for one start
    int HoursTillMatchReset = 0;        ///< 0: pending matches don't expire
    int BlindDateCost = 150;
    int ProfilesForPurchase = 7;  ///< cards in a pack
    int PurchaseProfilesCost = 200;
    int PurchaseOneProfileCost = 30;
    int WelcomeBonusGems = 300;
    int DialogRewardGems = 10;  ///< for reaching the next relationship level
    int PushFreeMinsAfterLogOff = 60;
    int DaysForPushPlanning = 7;
    int MaxChattableCharactersInMatchView = 4;
    float GemsTrailFlyDurationSecs = 0.75F;
    float WalletPlateAnimDurationSecs = 0.75F;
    int SwipesToGemsConversionCoeff = 5;  ///< gems for each swipe that a player with unlimited swipes wins

    /// Taps wait for the end of an animation, so a length that isn't a number would block them for ever, and one in
    /// milliseconds for minutes.
    void Initialize() override {
        for (float* seconds : {&GemsTrailFlyDurationSecs, &WalletPlateAnimDurationSecs})
            *seconds = *seconds > 0 ? std::min(*seconds, 5.F) : 0;
    }

    RECORD_OF(BalanceGeneralVars, ConfigBase, NumberOfPlayerInterests, AmountStartScreensToShow, HoursTillMatchReset,
              BlindDateCost, ProfilesForPurchase, PurchaseProfilesCost, PurchaseOneProfileCost, WelcomeBonusGems,
              DialogRewardGems, PushFreeMinsAfterLogOff, DaysForPushPlanning, MaxChattableCharactersInMatchView,
              GemsTrailFlyDurationSecs, WalletPlateAnimDurationSecs, SwipesToGemsConversionCoeff)
};
