#pragma once

#include <exception>
#include <stdexcept>
#include <string>
#include <string_view>

/// An ordinary error with a sentence for the log. An error that caused it travels inside: see `std::throw_with_nested`.
class Error : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

/// Its sentence, and those of the errors inside it.
std::string Describe(const std::exception_ptr& error);

/// Logs an error that nothing has caught, and tells the listeners. Called where the loop has to go on.
void ReportEscaped(std::string_view where, const std::exception_ptr& error = std::current_exception());
