#include "engine/Core/Memory.h"

#include <cstdlib>

#ifdef __GLIBC__
#include <malloc.h>
#endif

void KeepMemory() {
#ifdef __GLIBC__
    mallopt(M_MMAP_THRESHOLD, 16 << 20);
    mallopt(M_TRIM_THRESHOLD, 64 << 20);
    // Pictures are decoded on one thread and freed on another: with a heap for each, each would keep its own spare.
    mallopt(M_ARENA_MAX, 1);
#endif
}

void GiveMemoryBack() {
#ifdef __GLIBC__
    malloc_trim(0);
#endif
}
