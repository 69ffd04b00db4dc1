/*
 * Defines a content style record that names the characters config as its settings.
 */
#include "game/DataClasses/ContentStyleConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<ContentStyleConfig> record(ContentStyleConfig::Key, "Settings/CharactersConfig",
                                                     "ContentStyleConfig");
