#pragma once

#include "services/Authentication.h"
#include "services/Java/Java.h"

/// Functions that all bridges need.
namespace KVODHelper {

Java::Object getCurrentActivity();
/// An error without a domain gets the publisher's own.
KVODError ToError(const Java::Object& error);
Java::Object ToList(const std::vector<Java::Object>& items);
std::vector<Java::Value> FromList(const Java::Object& list);
Java::Object ToMap(const std::map<std::string, std::string>& entries);

}  // namespace KVODHelper
