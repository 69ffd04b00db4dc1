#pragma once

#include "engine/Core/Task.h"

#include <vector>

namespace TaskUtil {

/// True as soon as one of them says so, false when all have said no. An error of one that ends before that is raised.
Task<bool> WhenAnyHasSuccess(std::vector<Task<bool>> tasks);

/// Done once that is true, which is asked in every frame that comes; it keeps none coming. Ends with its host.
Task<> WaitUntil(const Referable& host, std::function<bool()> isMet);

/// Calls off the work that began with the old token, and gives the one for new work.
CancellationToken RefreshToken(CancellationSource& source);

}  // namespace TaskUtil
