/*
 * Tells the iPhone from everything else: any other platform name counts as 11.
 */
#include "game/KVOD/Bank/PlatformCode.h"

#include "game/Protocol/ProtocolUtils.h"

int RunningPlatformCode() {
    return ProtocolUtils::RunningPlatform == "iPhone" ? 8 : 11;
}
