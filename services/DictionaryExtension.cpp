#include "services/DictionaryExtension.h"

std::string DictionaryExtension::ToJson(const Json& dictionary) {
    return dictionary.dump(-1, ' ', false, Json::error_handler_t::replace);
}

InstallAttribution::Parameters DictionaryExtension::FromJson(const std::string& text) {
    const Json json = ParseJson(text);
    if (!json.is_object()) throw Error("that is no JSON object");
    InstallAttribution::Parameters dictionary;
    for (const auto& [key, value] : json.items()) {
        AnalyticsService::Value& known = dictionary[key];
        if (value.is_number_integer()) {
            known = value.get<std::int64_t>();
        } else if (value.is_number()) {
            known = value.get<double>();
        } else if (value.is_string()) {
            known = value.get<std::string>();
        } else if (!value.is_null()) {
            known = ToJson(value);
        }
    }
    return dictionary;
}
