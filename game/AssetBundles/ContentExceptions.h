#pragma once

#include "engine/Core/Error.h"

/// The studio has no such bundle, and the phone hasn't either.
class MissingContentException : public Error {
public:
    using Error::Error;
};

/// The phone has no room for content.
class NoDiskSpaceException : public Error {
public:
    using Error::Error;
};
