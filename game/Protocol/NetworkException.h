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

    std::string code;  ///< the studio's word for what is wrong, or an HTTP status; empty when nobody answered
    std::string description;
};
