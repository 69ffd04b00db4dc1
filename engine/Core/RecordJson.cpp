#include "engine/Core/RecordJson.h"

#include <cmath>
#include <fmt/format.h>

Json ParseJson(std::string_view text) {
    try {
        return Json::parse(text);
    } catch (const Json::parse_error& error) {
        throw Error(fmt::format("no JSON at byte {}", error.byte));
    }
}

void JsonHelp::Expected(const char* what, const Json& json) {
    std::string found = json.dump(-1, ' ', true, Json::error_handler_t::replace);
    if (found.size() > 40) found = found.substr(0, 40) + "...";
    throw Error(fmt::format("expected {}, found {}", what, found));
}

static bool IsSameWithoutCase(std::string_view a, std::string_view b) {
    return std::equal(a.begin(), a.end(), b.begin(), b.end(), [](char x, char y) {
        return (x >= 'A' && x <= 'Z' ? x + 32 : x) == (y >= 'A' && y <= 'Z' ? y + 32 : y);
    });
}

const Json* JsonHelp::FindMember(const Json& object, const char* name) {
    if (const auto found = object.find(name); found != object.end()) return &*found;
    for (const auto& [key, value] : object.get_ref<const Json::object_t&>())
        if (IsSameWithoutCase(key, name)) return &value;
    return nullptr;
}

std::int64_t JsonHelp::ReadInteger(const Json& json) {
    if (json.is_number_integer() && !(json.is_number_unsigned() && json.get<std::uint64_t>() > INT64_MAX))
        return json.get<std::int64_t>();
    if (json.is_number_float()) {
        const double number = json.get<double>();
        if (number == std::floor(number) && std::abs(number) < 9e15) return static_cast<std::int64_t>(number);
    }
    if (json.is_string()) {
        const auto& text = json.get_ref<const std::string&>();
        std::int64_t number = 0;
        const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
        if (error == std::errc() && end == text.data() + text.size() && !text.empty()) return number;
    }
    Expected("a whole number", json);
}

double JsonHelp::ReadNumber(const Json& json) {
    if (json.is_number()) return json.get<double>();
    if (json.is_string()) {
        const auto& text = json.get_ref<const std::string&>();
        double number = 0;
        const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
        if (error == std::errc() && end == text.data() + text.size() && !text.empty()) return number;
    }
    Expected("a number", json);
}

double JsonHelp::Shortest(float number) {
    if (!std::isfinite(number)) return number;
    char text[32];
    const auto end = std::to_chars(text, text + sizeof(text), number).ptr;
    double exact = 0;
    std::from_chars(text, end, exact);
    return exact;
}
