#pragma once

#include "engine/Assets/Sprites.h"
#include "game/Zodiacs/Zodiacs.h"

#include <string>
#include <vector>

/// One sign as it is shown.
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

    /// Read when somebody asks for the first time.
    static const ZodiacsSettings& Instance();
    explicit ZodiacsSettings(std::vector<ZodiacConfig> items);

    const std::vector<ZodiacConfig>& ZodiacConfigItems() const { return _zodiacConfigItems; }
    /// Null for a sign that isn't there.
    const ZodiacConfig* GetConfig(Zodiacs zodiac) const;

private:
    std::vector<ZodiacConfig> _zodiacConfigItems;
};
