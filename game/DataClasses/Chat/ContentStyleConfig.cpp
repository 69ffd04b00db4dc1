/*
 * Defines the config record of the content style switches under the key the struct declares.
 */
#include "game/DataClasses/Chat/ContentStyleConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<ContentStyleConfig> contentStyleRecord(ContentStyleConfig::Key, "Settings/BalanceConfig",
                                                                 "ContentStyleConfig");
