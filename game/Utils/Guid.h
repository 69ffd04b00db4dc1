#pragma once

#include <string>

/// A new random id of 36 lower-case characters, like "0f8fad5b-d9cb-469f-a165-70867728950e".
std::string NewGuid();
