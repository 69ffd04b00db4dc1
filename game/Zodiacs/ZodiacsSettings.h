#pragma once

#include "engine/Assets/Sprites.h"
#include "game/Zodiacs/Zodiacs.h"

#include <string>
#include <vector>

/// The icon and the name of one sign.
struct ZodiacConfig {
    Zodiacs Id = Zodiacs::Aquarius;
    std::string Picture;
    std::string LocalizationKey;
    RECORD(ZodiacConfig, Id, Picture, LocalizationKey)

    SpriteRef Icon() const { return Sprites::Find(Picture); }
};

/// The packaged signs, in the order in which they are shown.
class ZodiacsSettings {
public:
    static constexpr const char* LocalPath = "Settings/ZodiacsSettings";

    /// Reads the file at the first call.
    static const ZodiacsSettings& Instance();
    explicit ZodiacsSettings(std::vector<ZodiacConfig> items);

    const std::vector<ZodiacConfig>& ZodiacConfigItems() const { return _zodiacConfigItems; }
    /// Null for an unknown sign.
    const ZodiacConfig* GetConfig(Zodiacs zodiac) const;

private:
    std::vector<ZodiacConfig> _zodiacConfigItems;
};
