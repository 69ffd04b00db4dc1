#pragma once

#include "engine/Core/Record.h"

/// How far something is that a screen waits for.
enum class LoadingState { None = 0, Loading = 1, Ready = 2, Error = 3 };
DESCRIBE_ENUM(LoadingState, None, Loading, Ready, Error)
