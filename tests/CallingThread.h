#pragma once

#include <time.h>

/// The processor's time that the calling thread needs for this work. Waits and other threads don't count.
template <class Work>
double CallingThreadSeconds(Work work) {
    const auto now = [] {
        timespec time{};
        clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
        return static_cast<double>(time.tv_sec) + 1e-9 * static_cast<double>(time.tv_nsec);
    };
    const double start = now();
    work();
    return now() - start;
}
