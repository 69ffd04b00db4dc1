#pragma once

#include <string>
#include <string_view>

/// SHA-256 as lower-case hexadecimal text.
std::string Sha256(std::string_view bytes);
