/*
 * Turns parsed JSON into plain values and plain values into compact JSON, as the base for the
 * templates that handle whole types. The readers try the native JSON type first and then looser
 * spellings such as a number in quotes; when nothing fits they end in `Expected`, which throws and
 * leaves the target as it was. The append functions build text from left to right, with a comma
 * after every member, until `Close` ends the list or object.
 */
#include "engine/Core/RecordJson.h"

#include "engine/Core/Ascii.h"

#include <cmath>
#include <fmt/format.h>

void JsonHelp::Expected(const char* what, const Json& json) {
    // Escaping everything outside ASCII lets the cut below fall anywhere without splitting a
    // character, and `replace` keeps broken UTF-8 from raising an error of its own.
    std::string found = json.dump(-1, ' ', true, Json::error_handler_t::replace);
    if (found.size() > 40) found = found.substr(0, 40) + "...";
    throw Error(fmt::format("expected {}, found {}", what, found));
}

const Json* JsonHelp::FindMember(const Json& object, const char* name) {
    const auto& members = object.get_ref<const Json::object_t&>();
    const std::string_view wanted = name;
    // The exact pass comes first, so an object with both `Name` and `name` gives the member that
    // was asked for.
    for (const auto& [key, value] : members)
        if (key == wanted) return &value;
    for (const auto& [key, value] : members)
        if (Ascii::IsSameWithoutCase(key, wanted)) return &value;
    return nullptr;
}

std::int64_t JsonHelp::ReadInteger(const Json& json) {
    // Unsigned goes first because `is_number_integer` is true for it too, and 2^63 read as signed
    // would turn negative.
    if (json.is_number_unsigned()) return std::min<std::uint64_t>(json.get<std::uint64_t>(), INT64_MAX);
    if (json.is_number_integer()) return json.get<std::int64_t>();
    if (json.is_number_float()) {
        const double number = json.get<double>();
        // Casting a double outside the range is undefined, so it is cut off first. Below, 3.0
        // gives 3, while 2.5 and NaN fail both tests and end in the error.
        if (std::abs(number) >= 0x1p63) return number < 0 ? INT64_MIN : INT64_MAX;
        if (number == std::floor(number)) return static_cast<std::int64_t>(number);
    }
    if (json.is_string()) {
        const auto& text = json.get_ref<const std::string&>();
        // `from_chars` leaves this value when the number in the text doesn't fit.
        std::int64_t number = text.starts_with('-') ? INT64_MIN : INT64_MAX;
        const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
        // Overflow passes with the limit set above; `12a` fails because parsing stops before its
        // end.
        if (error != std::errc::invalid_argument && end == text.data() + text.size()) return number;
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
    // The float 0.1 widened directly would print as 0.10000000149011612. Its shortest text is
    // `0.1`, and the double parsed from that prints as 0.1 again.
    const auto end = std::to_chars(text, text + sizeof(text), number).ptr;
    double exact = 0;
    std::from_chars(text, end, exact);
    return exact;
}

std::string WriteJson(const Json& json) {
    return json.dump(-1, ' ', false, Json::error_handler_t::replace);
}

void JsonHelp::ReadBool(const Json& json, bool& value) {
    if (json.is_boolean()) {
        value = json.get<bool>();
    } else if (json.is_number_integer()) {
        value = json.get<std::int64_t>() != 0;
    } else if (json.is_string() && (json == "true" || json == "True" || json == "false" || json == "False")) {
        value = json == "true" || json == "True";
    } else {
        Expected("true or false", json);
    }
}

void JsonHelp::ReadText(const Json& json, std::string& value) {
    if (json.is_string()) {
        value = json.get<std::string>();
    } else if (json.is_null()) {
        // Null counts as primitive, so without this case it would become the text `null`.
        value.clear();
    } else if (json.is_primitive()) {
        value = json.dump();
    } else {
        Expected("a text", json);
    }
}

Json JsonForm<std::string>::Write(const std::string& value) {
    return value;
}

Json JsonForm<Date>::Write(const Date& value) {
    return value.ToText();
}

void JsonForm<Date>::Read(const Json& json, Date& value) {
    const auto date = json.is_string() ? Date::Parse(json.get_ref<const std::string&>()) : std::nullopt;
    if (!date) JsonHelp::Expected("a date", json);
    value = *date;
}

Json JsonForm<Json>::Write(const Json& value) {
    return value;
}

void JsonForm<Json>::Read(const Json& json, Json& value) {
    value = json;
}

Json JsonHelp::NewList() {
    return Json::array();
}

Json JsonHelp::NewObject() {
    return Json::object();
}

void JsonHelp::AddItem(Json& list, Json item) {
    list.push_back(std::move(item));
}

void JsonHelp::AddMember(Json& object, std::string_view name, Json value) {
    object.get_ref<Json::object_t&>().emplace_back(name, std::move(value));
}

void JsonHelp::AppendValue(std::string& text, const Json& value) {
    text += WriteJson(value);
}

/// Whether the text can stand between quotes without escapes. False in case of doubt.
static bool IsPlain(std::string_view words) {
    int following = 0;
    for (const unsigned char byte : words) {
        if (following > 0) {
            if ((byte & 0xC0) != 0x80) return false;
            --following;
        } else if (byte < 0x80) {
            if (byte < ' ' || byte == '"' || byte == '\\') return false;
        } else if (byte >= 0xC2 && byte <= 0xEC && byte != 0xE0) {
            // `é` is C3 A9 and owes one more byte, `€` is E2 82 AC and owes two. Lead bytes E0, ED
            // and above take the slower path, as some need a stricter check of the second byte.
            following = byte < 0xE0 ? 1 : 2;
        } else {
            return false;
        }
    }
    return following == 0;
}

void JsonHelp::AppendText(std::string& text, std::string_view words) {
    if (!IsPlain(words)) return AppendValue(text, words);
    text += '"';
    text += words;
    text += '"';
}

void JsonHelp::AppendName(std::string& text, std::string_view name) {
    AppendText(text, name);
    text += ':';
}

void JsonHelp::Close(std::string& text, char bracket) {
    // `[1,2,` becomes `[1,2]`, and an empty list, still `[`, loses nothing. A text ending in a
    // comma has its closing quote behind it, so it isn't mistaken for a separator.
    if (text.back() == ',') text.pop_back();
    text += bracket;
}
