#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// For how long the server recognises an upload that comes again.
struct IdempotenceTimeData : ConfigBase, IValidation {
    float timeMinutes = 175;

    /// With no time at all nothing would be sent, and the server would be asked about it without a pause.
    bool IsValid() const override { return timeMinutes > 0; }

    RECORD_OF(IdempotenceTimeData, ConfigBase, timeMinutes)
};
