#pragma once

#include <string>

/// The social networks of this machine get their access tokens from the studio at this address, which then knows them.
void SignInAtStudio(const std::string& studio);
