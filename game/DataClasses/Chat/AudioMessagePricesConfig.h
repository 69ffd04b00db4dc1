#pragma once

#include "game/Content/Model/AudioMessages/AudioMessageManifest.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

struct AudioMessagePrice {
    int gems = 0;
    int tickets = 0;
    friend bool operator==(AudioMessagePrice, AudioMessagePrice) = default;
    RECORD(AudioMessagePrice, gems, tickets)
};

/// The price of a voice message, which depends on its length.
struct AudioMessagePricesConfig : ConfigBase {
    static constexpr const char* LogChannel = "AudioMessagePricesConfig";

    struct PriceByClipLength {
        int lenghtThreshold = 0;  ///< the greatest length in seconds
        AudioMessagePrice prices;
        RECORD(PriceByClipLength, lenghtThreshold, prices)
    };

    std::vector<PriceByClipLength> priceValueForLengthThreshold;  ///< in any order
    /// For messages above all thresholds.
    int defaultPrice = 300;
    int defaultTicketsPrice = 20;
    float hotCoeff = 2.5f;
    float hotTicketsCoeff = 1;

    static AudioMessagePricesConfig CreateDefault();
    AudioMessagePrice GetPrice(AudioMessageType type, int seconds) const;

    RECORD_OF(AudioMessagePricesConfig, ConfigBase, priceValueForLengthThreshold, defaultPrice, defaultTicketsPrice,
              hotCoeff, hotTicketsCoeff)
};
