#pragma once

#include <string>

/// From now on requests, sign-in and remote configuration use the local studio at this address.
void UseStudio(const std::string& studio, const std::string& data);
