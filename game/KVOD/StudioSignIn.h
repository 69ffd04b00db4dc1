#pragma once

#include <string>

/// From now on this machine's social networks get their access tokens from the studio at this address.
void SignInAtStudio(const std::string& studio);
