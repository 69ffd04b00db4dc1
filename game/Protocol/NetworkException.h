#pragma once

#include "engine/Core/Error.h"

#include <utility>

/// A request that got no answer, or a bad one.
class NetworkException : public Error {
public:
    static constexpr const char* NoInternetDescription = "No Internet";

    explicit NetworkException(std::string itsDescription, std::string itsCode = "")
        : Error("NetworkException:\n" + itsDescription),
          code(std::move(itsCode)),
          description(std::move(itsDescription)) {}

    std::string code;  ///< the studio's error code, or an HTTP status; empty without an answer
    std::string description;
};
