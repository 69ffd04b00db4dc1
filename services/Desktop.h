#pragma once

#include <string>
#include <vector>

namespace Desktop {

/// Starts a program of this machine and doesn't wait for it. Each word is one argument and isn't parsed by a shell.
/// False when there is no such program.
bool Start(std::vector<std::string> words);

}  // namespace Desktop
