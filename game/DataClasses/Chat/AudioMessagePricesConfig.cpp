/*
 * Prices a voice message by its length: the smallest threshold that isn't below the length wins,
 * and the default prices apply above all thresholds. Hot messages then multiply both prices by
 * their own coefficients.
 */
#include "game/DataClasses/Chat/AudioMessagePricesConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<AudioMessagePricesConfig> audioPricesRecord("audio_message_prices_config",
                                                                      "Settings/BalanceConfig",
                                                                      "AudioMessagePricesConfig");

AudioMessagePricesConfig AudioMessagePricesConfig::CreateDefault() {
    AudioMessagePricesConfig config;
    config.priceValueForLengthThreshold = {{20, {100, 20}}, {40, {150, 20}}, {60, {200, 20}}, {90, {250, 20}}};
    return config;
}

// With the default table, 25 seconds fits 40, 60 and 90; 40 is nearest and gives 150 gems and 20
// tickets. A hot message costs 150 * 2.5 = 375 gems and 20 * 1 = 20 tickets. Fractions are cut
// off. A length of 0 returns the default prices without the hot coefficients.
AudioMessagePrice AudioMessagePricesConfig::GetPrice(AudioMessageType type, int seconds) const {
    AudioMessagePrice price{defaultPrice, defaultTicketsPrice};
    if (seconds == 0) {
        Tirvo::LogError("Incorrect audio message seconds length:0", LogChannel);
        return price;
    }
    const PriceByClipLength* nearest = nullptr;
    for (const PriceByClipLength& entry : priceValueForLengthThreshold)
        if (entry.lenghtThreshold >= seconds && (!nearest || entry.lenghtThreshold < nearest->lenghtThreshold))
            nearest = &entry;
    if (nearest) price = nearest->prices;
    if (type != AudioMessageType::Hot) return price;
    return {static_cast<int>(static_cast<float>(price.gems) * hotCoeff),
            static_cast<int>(static_cast<float>(price.tickets) * hotTicketsCoeff)};
}
