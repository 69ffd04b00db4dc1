#pragma once

#include "engine/Core/Json.h"
#include "services/Services.h"

/// Converts the keys and values for services to JSON and back.
namespace DictionaryExtension {

template <class Dictionary>
Json ToObject(const Dictionary& dictionary) {
    Json json = Json::object();
    for (const auto& [key, value] : dictionary)
        std::visit(
            [&json, &key](const auto& known) {
                if constexpr (std::same_as<decltype(known), const std::monostate&>) {
                    json[key] = nullptr;
                } else {
                    json[key] = known;
                }
            },
            AnalyticsService::Value(value));
    return json;
}

/// Compact; invalid UTF-8 is replaced.
std::string ToJson(const Json& dictionary);
/// Values that are neither numbers nor texts are kept as their JSON. Throws when the text isn't an object.
InstallAttribution::Parameters FromJson(const std::string& text);

}  // namespace DictionaryExtension
