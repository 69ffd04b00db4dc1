#include "game/Utils/TaskUtil.h"

Task<bool> TaskUtil::WhenAnyHasSuccess(std::vector<Task<bool>> tasks) {
    while (!tasks.empty()) {
        const std::size_t finished = co_await Tasks::WhenAny(tasks);
        if (tasks[finished].Get()) co_return true;
        tasks.erase(tasks.begin() + static_cast<std::ptrdiff_t>(finished));
    }
    co_return false;
}

CancellationToken TaskUtil::RefreshToken(CancellationSource& source) {
    source.Cancel();
    source = CancellationSource();
    return source.Token();
}
