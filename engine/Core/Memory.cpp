#include "engine/Core/Memory.h"

#include <cstdint>
#include <cstdlib>

#ifdef __GLIBC__
#include <malloc.h>
#include <sys/mman.h>

static constexpr std::size_t MostHeap = 256 << 20;
static constexpr std::size_t LargePage = 2 << 20;

/// For software drawing: lets the heap grow in pages 512 times as large as the ordinary ones. With ordinary ones a
/// photo would cost more time for its memory than for its pixels. Unused room takes no memory.
static void GrowInLargePages() {
    mallopt(M_MMAP_MAX, 0);  // forces the block into the heap
    void* const room = std::malloc(MostHeap);
    mallopt(M_MMAP_MAX, 65536);
    const auto first = (reinterpret_cast<std::uintptr_t>(room) + LargePage - 1) / LargePage * LargePage;
    if (room) madvise(reinterpret_cast<void*>(first), MostHeap - LargePage, MADV_HUGEPAGE);
    std::free(room);
}
#endif

void KeepMemory() {
#ifdef __GLIBC__
    mallopt(M_MMAP_THRESHOLD, 16 << 20);
    mallopt(M_TRIM_THRESHOLD, MostHeap + (64 << 20));
    // Pictures are decoded on one thread and freed on another: with a heap for each, each would keep spare memory.
    mallopt(M_ARENA_MAX, 1);
    GrowInLargePages();
#endif
}

void GiveMemoryBack() {
#ifdef __GLIBC__
    malloc_trim(0);
    GrowInLargePages();
#endif
}
