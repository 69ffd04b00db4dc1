/*
 * Captures the current call stack as text through glibc's backtrace, cut off after 64 calls.
 */
#include "game/Utils/MyException.h"

#include <cstdlib>
#include <execinfo.h>
#include <fmt/format.h>

std::string CurrentStack() {
    constexpr int mostCalls = 64;
    void* calls[mostCalls];
    const int count = backtrace(calls, mostCalls);
    char** const names = backtrace_symbols(calls, count);
    std::string stack;
    for (int i = 0; names && i < count; ++i)
        stack += fmt::format("{}\n", names[i]);
    // The names lie in the same block as the array, so one free releases everything; null is
    // allowed.
    std::free(names);
    return stack;
}
