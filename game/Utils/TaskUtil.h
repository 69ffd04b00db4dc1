#pragma once

#include "engine/Core/Task.h"

#include <vector>

namespace TaskUtil {

/// True as soon as one task returns true, false when all have returned false. An error before that is raised.
Task<bool> WhenAnyHasSuccess(std::vector<Task<bool>> tasks);

/// Ends once the condition is true, or with its host. It is checked in each frame, but doesn't request frames.
Task<> WaitUntil(const Referable& host, std::function<bool()> isMet);

/// Cancels the work of the old token and returns a new one.
CancellationToken RefreshToken(CancellationSource& source);

}  // namespace TaskUtil
