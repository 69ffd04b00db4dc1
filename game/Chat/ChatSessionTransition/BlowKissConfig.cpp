/*
 * Reads the current kiss settings from the game balance and turns a waiting time into a price in
 * gems and tickets.
 */
#include "game/Chat/ChatSessionTransition/BlowKissConfig.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>
#include <cmath>

static const ConfigRecord<BlowKissConfig> record(BlowKissConfig::Key, "Settings/BalanceConfig", "BlowKissConfig");

const BlowKissConfig& BlowKissConfig::Current() {
    return *Game::GameBalance()->GetConfig<BlowKissConfig>(Key);
}

BlowKissPrice BlowKissConfig::PriceFor(float secondsLeft) const {
    // An endless wait is a thousand years long, so the price is clamped.
    const auto cost = [seconds = std::max(secondsLeft, 1.f)](float perSecond) {
        // Rounding up keeps a positive rate from giving 0: at the default rates, 60 seconds cost 2
        // gems (1.998) and 1 ticket (0.258).
        return static_cast<int>(std::clamp(std::ceil(perSecond * seconds), 0.f, 1e9f));
    };
    return {cost(blowKissGemsCostPerSecond), cost(blowKissTicketsCostPerSecond)};
}
