#include "game/Purchases/DepositConfig.h"

#include "game/Currencies/Amounts.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<DepositConfig> depositRecord(DepositConfig::Key, "Settings/BalanceConfig", "DepositConfig");

int DepositElementConfig::GetPayout(int gems) const {
    // In single precision and in this order: with more digits 1000 at 0.35 would bring 1349.
    const float interest = percent * static_cast<float>(gems);
    return static_cast<int>(std::clamp(static_cast<float>(gems) + interest, 0.f, 2e9f));
}

std::string DepositElementConfig::GetPercentText() const {
    return Amounts::WritePercent(percent * 100);
}
