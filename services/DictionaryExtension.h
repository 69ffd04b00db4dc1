#pragma once

#include "engine/Core/Json.h"
#include "services/Services.h"

/// The keys and values that services are told, as JSON and back.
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

/// Compact; bytes that are no text are replaced.
std::string ToJson(const Json& dictionary);
/// What is neither a number nor a text comes as its JSON. Throws when the text is no object.
InstallAttribution::Parameters FromJson(const std::string& text);

}  // namespace DictionaryExtension
