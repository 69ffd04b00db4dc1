/*
 * Finds the fields of a request by name and turns them into values. Numbers and JSON first pass
 * through `Need`, and whatever is missing or malformed there ends in a `BadRequest`.
 */
#include "studio/Server/Form.h"

#include "engine/Core/Ascii.h"
#include "engine/Core/Error.h"

#include <algorithm>
#include <fmt/format.h>

const std::string* Form::Find(std::string_view name) const {
    // Of several fields with one name the first counts.
    const auto part = std::find_if(Parts.begin(), Parts.end(), [&](const Part& one) { return one.Name == name; });
    return part == Parts.end() ? nullptr : &part->Text;
}

const std::string& Form::Need(std::string_view name, std::size_t longest) const {
    const std::string* text = Find(name);
    if (!text || text->empty()) throw BadRequest(fmt::format("{} is missing", name));
    if (text->size() > longest) throw BadRequest(fmt::format("{} is too long", name));
    return *text;
}

std::int64_t Form::NeedNumber(std::string_view name) const {
    const auto number = Ascii::ReadNumber<std::int64_t>(Need(name));
    if (!number) throw BadRequest(fmt::format("{} is no whole number", name));
    return *number;
}

Json Form::NeedJson(std::string_view name) const {
    try {
        // JSON may have any length. The refusal of `Need` is no `Error`, so it passes the catch
        // unchanged.
        return ParseJson(Need(name, std::string::npos));
    } catch (const Error& error) {
        throw BadRequest(fmt::format("{}: {}", name, error.what()));
    }
}

bool Form::IsTrue(std::string_view name) const {
    const std::string* text = Find(name);
    // Other spellings, such as "TRUE" or "1", count as false.
    return text && (*text == "True" || *text == "true");
}
