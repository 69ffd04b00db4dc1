#pragma once

#include <string>
#include <string_view>

/// SHA-256 as lower-case hexadecimal text.
std::string Digest(std::string_view bytes);
/// A text that nobody can guess: 32 hexadecimal digits.
std::string RandomText();
