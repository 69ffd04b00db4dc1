#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// For how long the server recognises a repeated upload.
struct IdempotenceTimeData : ConfigBase, IValidation {
    float timeMinutes = 175;

    /// With 0 nothing would be uploaded, and the server would be asked for its state without a pause.
    bool IsValid() const override { return timeMinutes > 0; }

    RECORD_OF(IdempotenceTimeData, ConfigBase, timeMinutes)
};
