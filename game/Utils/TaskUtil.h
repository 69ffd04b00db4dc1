#pragma once

#include "engine/Core/Task.h"

#include <vector>

namespace TaskUtil {

/// True as soon as one of them says so, false when all have said no. An error of one that ends before that is raised.
Task<bool> WhenAnyHasSuccess(std::vector<Task<bool>> tasks);

/// Calls off the work that began with the old token, and gives the one for new work.
CancellationToken RefreshToken(CancellationSource& source);

}  // namespace TaskUtil
