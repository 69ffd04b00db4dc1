#pragma once

#include "engine/Core/Json.h"

#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

/// The fields of a request, in their order.
struct Form {
    struct Part {
        std::string Name;
        std::string Text;
    };
    std::vector<Part> Parts;

    const std::string* Find(std::string_view name) const;
    /// The field must exist, have a value, and be no longer than this.
    const std::string& Need(std::string_view name, std::size_t longest = 200) const;
    std::int64_t NeedNumber(std::string_view name) const;
    Json NeedJson(std::string_view name) const;
    bool IsTrue(std::string_view name) const;
};

/// The request is refused. The code is for the game, the sentence for the log.
class Refusal : public std::runtime_error {
public:
    Refusal(int status, std::string code, const std::string& reason)
        : std::runtime_error(reason), Status(status), Code(std::move(code)) {}

    int Status;
    std::string Code;
};

/// For requests that the game never sends.
inline Refusal BadRequest(const std::string& reason) {
    return {400, "BAD_REQUEST", reason};
}
