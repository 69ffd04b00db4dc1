/*
 * Empties all references to a dying object, then releases its share of the `Life` they read.
 */
#include "engine/Core/Ref.h"

#include "engine/Core/Log.h"

Referable::~Referable() {
    if (_keepers > 0) Log::Error("Engine", "an object without an owner went while a task of its own was still running");
    Leave();
    _life->Drop();
}
