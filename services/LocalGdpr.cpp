#include "services/LocalGdpr.h"

#include "services/LocalFile.h"

LocalGdpr::Agreement LocalGdpr::Read() const {
    return LocalFile::Read<Agreement>(_file);
}

void LocalGdpr::Accept(bool advertising) {
    // If the disk is full, the player is asked again.
    LocalFile::Write(_file, Agreement{KVODGDPRShowReason::None, advertising});
}
