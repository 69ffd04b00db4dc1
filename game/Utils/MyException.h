#pragma once

#include "engine/Core/Error.h"

#include <utility>

/// An error that was logged before, with the stack of that moment.
class MyException : public Error {
public:
    MyException(const std::string& message, std::string oldStackTrace)
        : Error(message), _oldStackTrace(std::move(oldStackTrace)) {}

    const std::string& StackTrace() const { return _oldStackTrace; }

private:
    std::string _oldStackTrace;
};

/// The calls that led here: one line for each, with module and address.
std::string CurrentStack();
