#pragma once

#include "engine/Core/Record.h"

/// The loading state of an asset or a page.
enum class LoadingState { None = 0, Loading = 1, Ready = 2, Error = 3 };
DESCRIBE_ENUM(LoadingState, None, Loading, Ready, Error)
