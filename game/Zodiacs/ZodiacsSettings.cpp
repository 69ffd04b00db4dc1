/*
 * Loads the signs once from packaged JSON and finds them by enum value with a linear search.
 */
#include "game/Zodiacs/ZodiacsSettings.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"

const ZodiacsSettings& ZodiacsSettings::Instance() {
    static const ZodiacsSettings settings(ReadJson<std::vector<ZodiacConfig>>(Resources::ReadText(LocalPath)));
    return settings;
}

ZodiacsSettings::ZodiacsSettings(std::vector<ZodiacConfig> items) : _zodiacConfigItems(std::move(items)) {}

const ZodiacConfig* ZodiacsSettings::GetConfig(Zodiacs zodiac) const {
    const auto found = std::ranges::find(_zodiacConfigItems, zodiac, &ZodiacConfig::Id);
    // Points into the settings' own list, so it is valid only as long as they are. If a sign is
    // listed twice, the first entry wins.
    return found == _zodiacConfigItems.end() ? nullptr : &*found;
}
