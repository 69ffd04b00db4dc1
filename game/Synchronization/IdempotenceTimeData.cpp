/*
 * Ties IdempotenceTimeData to the config name "server_idempotence_time" through a static record.
 */
#include "game/Synchronization/IdempotenceTimeData.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<IdempotenceTimeData> idempotenceTimeRecord("server_idempotence_time");
