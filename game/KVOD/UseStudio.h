#pragma once

#include <string>

/// From now on the wire, the sign-in and the remote configuration go to the local studio at this address.
void UseStudio(const std::string& studio, const std::string& data);
