#pragma once

#include "engine/Core/Error.h"

/// Neither the studio nor the phone's disk has the bundle.
class MissingContentException : public Error {
public:
    using Error::Error;
};

/// The phone has no room for content.
class NoDiskSpaceException : public Error {
public:
    using Error::Error;
};
