#pragma once

#include <string>

inline constexpr const char* PlayerClass = "com.brakvold.halvoria.Player";
inline constexpr const char* KVODPackage = "com.brakvold.kvod";

/// The full name of a class of the publisher's services.
inline std::string KVODClass(const std::string& name) {
    return std::string(KVODPackage) + "." + name;
}
