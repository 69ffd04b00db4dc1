#pragma once

#include "engine/Scene/Object.h"

/// Whether the upper left or the lower right corner of an object lies in a container. The container's left and lower
/// edges count as inside, the right and upper ones don't.
bool IsContain(const Object& self, const Object& container);
/// Whether both overlap or touch.
bool ContainsAnyPoint(const Object& self, const Object& container);
