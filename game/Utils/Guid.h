#pragma once

#include <string>

/// 36 characters, lower case: "0f8fad5b-d9cb-469f-a165-70867728950e".
std::string NewGuid();
