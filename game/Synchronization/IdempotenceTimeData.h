#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// For how long the server recognises an upload that comes again.
struct IdempotenceTimeData : ConfigBase {
    float timeMinutes = 175;
    RECORD_OF(IdempotenceTimeData, ConfigBase, timeMinutes)
};
