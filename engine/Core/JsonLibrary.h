#ifndef ENGINE_CORE_JSON_LIBRARY_H
#define ENGINE_CORE_JSON_LIBRARY_H

#include <nlohmann/json_fwd.hpp>

/// The library's unordered value isn't used here, yet its literals would make every file compile a whole parser for it,
/// a second each time. This much keeps them content.
template <>
class nlohmann::basic_json<> {
public:
    struct json_pointer {
        explicit json_pointer(const std::string&);
    };
    static basic_json parse(const char* begin, const char* end);
};

#include <nlohmann/json.hpp>

#endif
