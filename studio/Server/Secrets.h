#pragma once

#include <string>

/// A random text that can't be guessed: 32 hexadecimal digits.
std::string RandomText();
