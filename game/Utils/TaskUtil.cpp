/*
 * Small helpers for waiting on tasks and conditions and for replacing a cancellation token.
 */
#include "game/Utils/TaskUtil.h"

#include "engine/Scene/Routine.h"

Task<bool> TaskUtil::WhenAnyHasSuccess(std::vector<Task<bool>> tasks) {
    while (!tasks.empty()) {
        const std::size_t finished = co_await Tasks::WhenAny(tasks);
        if (tasks[finished].Get()) co_return true;
        // A finished task must leave the list, or WhenAny would report it again at once. An empty
        // list gives false.
        tasks.erase(tasks.begin() + static_cast<std::ptrdiff_t>(finished));
    }
    co_return false;
}

static Routine CompleteOnce(std::function<bool()> isMet, Completion<> completion) {
    co_await Wait::Until(std::move(isMet));
    completion.Complete();
}

Task<> TaskUtil::WaitUntil(const Referable& host, std::function<bool()> isMet) {
    Completion<> completion;
    // The routine belongs to the host and completes the task that is returned here.
    Routines::Start(&host, CompleteOnce(std::move(isMet), completion));
    return completion.GetTask();
}

CancellationToken TaskUtil::RefreshToken(CancellationSource& source) {
    // Cancel comes first, since the assignment drops the old source.
    source.Cancel();
    source = CancellationSource();
    return source.Token();
}
