/*
 * Declares the Android side of the device service, which holds no state.
 */
#pragma once

#include "services/SystemTools.h"

class KVODDeviceAndroid : public KVODDevice {
public:
    void OpenSystemSettings() override;
};
