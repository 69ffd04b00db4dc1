#pragma once

#include <stdlib.h>

/// While it exists, new temporary folders lie in memory, for many small files that needn't survive a power cut.
struct FastFolder {
    FastFolder() { setenv("TMPDIR", "/dev/shm", 1); }
    ~FastFolder() { unsetenv("TMPDIR"); }
};
