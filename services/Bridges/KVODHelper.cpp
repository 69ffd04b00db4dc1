/*
 * Converts between C++ values and the Java lists, maps and errors that the bridges exchange, and
 * finds the current activity. The functions keep no state.
 */
#include "services/Bridges/KVODHelper.h"

#include "services/Java/Packages.h"

Java::Object KVODHelper::getCurrentActivity() {
    return Java::As<Java::Object>(Java::GetStatic(PlayerClass, "currentActivity"));
}

KVODError KVODHelper::ToError(const Java::Object& error) {
    // The domain and the text may be null in Java, hence the optionals. An empty domain is
    // replaced in the same way as a null one.
    const auto domain = Java::Call<std::optional<std::string>>(error, "getDomain").value_or("");
    const auto code = Java::Call<std::int32_t>(error, "getErrorCode");
    const auto text = Java::Call<std::optional<std::string>>(error, "getErrorText").value_or("");
    return {code, text, domain.empty() ? KVODPackage : domain};
}

Java::Object KVODHelper::ToList(const std::vector<Java::Object>& items) {
    const Java::Object list = Java::New("java.util.ArrayList");
    for (const Java::Object& item : items)
        Java::Call(list, "add", item);
    return list;
}

std::vector<Java::Value> KVODHelper::FromList(const Java::Object& list) {
    // The size is read once and the vector made to fit, so the list must not shrink while it is
    // copied. An empty list gives an empty vector.
    std::vector<Java::Value> items(static_cast<std::size_t>(Java::Call<std::int32_t>(list, "size")));
    for (std::size_t i = 0; i < items.size(); ++i)
        items[i] = Java::Call<Java::Value>(list, "get", static_cast<std::int32_t>(i));
    return items;
}

Java::Object KVODHelper::ToMap(const std::map<std::string, std::string>& entries) {
    const Java::Object map = Java::New(KVODClass("KVODMap"));
    for (const auto& [key, value] : entries)
        Java::Call(map, "addObject", key, value);
    return map;
}
