#pragma once

#include "services/Authentication.h"
#include "services/Java/Java.h"

/// What all bridges need.
namespace KVODHelper {

Java::Object getCurrentActivity();
/// Without a domain it is the publisher's own.
KVODError ToError(const Java::Object& error);
Java::Object ToList(const std::vector<Java::Object>& items);
std::vector<Java::Value> FromList(const Java::Object& list);
Java::Object ToMap(const std::map<std::string, std::string>& entries);

}  // namespace KVODHelper
