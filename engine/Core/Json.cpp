/*
 * Runs Boost.JSON's event parser over a text, either to check it or to build an nlohmann value
 * from it. The parser calls the handler's `on_` methods in the order of the text. `Checker` only
 * refuses numbers that are too large, while `Builder` puts keys and values on stacks and folds the
 * top entries into one value whenever a list or object ends. The handler is a template argument,
 * so `Builder` replaces methods by hiding them, without virtual calls. Both ways share `Read` and
 * `MakeExact`, which keeps their verdicts the same.
 */
#include "engine/Core/Json.h"

#include "engine/Core/Error.h"

#include <boost/json/basic_parser_impl.hpp>
#include <boost/json/src.hpp>
#include <charconv>
#include <cmath>
#include <fmt/format.h>
#include <limits>
#include <span>
#include <unordered_map>

// The JSON library can parse, too, but it takes three times as long, accepts any depth, and its time grows with the
// square of an object's members.

namespace {

using Problem = boost::json::error_code;
using Text = boost::json::string_view;

/// Receives what the parser finds, and keeps nothing. The parser prescribes the names.
struct Checker {
    // The parser demands these four limits. At their maximum they never apply, which leaves the
    // nesting depth as the limit that counts.
    static constexpr std::size_t max_object_size = std::numeric_limits<std::size_t>::max();
    static constexpr std::size_t max_array_size = max_object_size;
    static constexpr std::size_t max_key_size = max_object_size;
    static constexpr std::size_t max_string_size = max_object_size;

    // Returning false from a handler method stops the parser; `problem` must be set before that,
    // as `MakeExact` does.
    bool on_document_begin(Problem&) { return true; }
    bool on_document_end(Problem&) { return true; }
    bool on_object_begin(Problem&) { return true; }
    bool on_object_end(std::size_t, Problem&) { return true; }
    bool on_array_begin(Problem&) { return true; }
    bool on_array_end(std::size_t, Problem&) { return true; }
    bool on_key_part(Text, std::size_t, Problem&) { return true; }
    bool on_key(Text, std::size_t, Problem&) { return true; }
    bool on_string_part(Text, std::size_t, Problem&) { return true; }
    bool on_string(Text, std::size_t, Problem&) { return true; }
    bool on_number_part(Text, Problem&) { return true; }
    bool on_int64(std::int64_t, Text, Problem&) { return true; }
    bool on_uint64(std::uint64_t, Text, Problem&) { return true; }
    bool on_double(double number, Text text, Problem& problem) { return MakeExact(number, text, problem); }
    bool on_bool(bool, Problem&) { return true; }
    bool on_null(Problem&) { return true; }
    bool on_comment_part(Text, Problem&) { return true; }
    bool on_comment(Text, Problem&) { return true; }

    /// The parser's own number may be off in its last digit.
    static bool MakeExact(double& number, Text text, Problem& problem) {
        const bool fits = std::from_chars(text.data(), text.data() + text.size(), number).ec == std::errc();
        // When the number is out of range, `from_chars` leaves `number` as the parser gave it, and
        // that tells the two cases apart: 1e-400 arrives near 0 and is accepted, 1e400 arrives as
        // something huge and is refused.
        if (fits || std::abs(number) < 1) return true;
        problem = boost::json::error::exponent_overflow;
        return false;
    }
};

/// Collects keys and values until their list or object ends.
class Builder : public Checker {
public:
    // Valid once, after a successful `Read`: then the stack holds just the whole document, which
    // is moved out.
    Json TakeResult() { return std::move(_values.back()); }

    // Inner values are already folded when this is called, so the last `count` keys and values
    // belong to this object. For {"a":1,"b":[2,3]} the values 1, 2, 3 first become 1, [2,3] at the
    // end of the list; then the object takes both, with the keys a and b.
    bool on_object_end(std::size_t count, Problem&) {
        Json object = Json::object();
        Fill(object.get_ref<Json::object_t&>(), std::span(_keys).last(count), std::span(_values).last(count));
        // `Fill` has moved the strings out, so only empty shells are dropped here; `Replace` does
        // the same for the values.
        _keys.resize(_keys.size() - count);
        return Replace(count, std::move(object));
    }
    bool on_array_end(std::size_t count, Problem&) {
        const auto items = std::span(_values).last(count);
        return Replace(count, Json::array_t(std::move_iterator(items.begin()), std::move_iterator(items.end())));
    }
    bool on_key_part(Text part, std::size_t, Problem&) { return Collect(part); }
    bool on_key(Text end, std::size_t, Problem&) {
        _keys.push_back(TakeText(end));
        return true;
    }
    bool on_string_part(Text part, std::size_t, Problem&) { return Collect(part); }
    bool on_string(Text end, std::size_t, Problem&) { return Push(TakeText(end)); }
    bool on_int64(std::int64_t number, Text, Problem&) {
        // The parser reports 5 as signed and only numbers beyond the signed range as unsigned.
        // Storing everything from 0 up as unsigned gives such integers one type.
        return number < 0 ? Push(number) : Push(static_cast<std::uint64_t>(number));
    }
    bool on_uint64(std::uint64_t number, Text, Problem&) { return Push(number); }
    bool on_double(double number, Text text, Problem& problem) {
        return MakeExact(number, text, problem) && Push(number);
    }
    bool on_bool(bool value, Problem&) { return Push(value); }
    bool on_null(Problem&) { return Push(nullptr); }

private:
    /// Of two members with the same name the later value counts.
    static void Fill(Json::object_t& object, std::span<std::string> keys, std::span<Json> values) {
        // `find` on an ordered object looks at one member after another. That is fine for a few,
        // but in large objects the time would grow with the square, so those use the hash table
        // `known`.
        constexpr std::size_t mostToSearch = 16;
        object.reserve(keys.size());  // so that the members stay where they are
        std::unordered_map<std::string_view, Json*> known;
        for (std::size_t i = 0; i < keys.size(); ++i) {
            Json* earlier = nullptr;
            if (keys.size() <= mostToSearch) {
                if (const auto found = object.find(keys[i]); found != object.end()) earlier = &found->second;
            } else if (const auto found = known.find(keys[i]); found != known.end()) {
                earlier = found->second;
            }
            // The later value takes the earlier one's place: {"a":1,"b":2,"a":3} becomes a = 3, b
            // = 2, in this order.
            if (earlier) {
                *earlier = std::move(values[i]);
                continue;
            }
            auto& [key, value] = object.emplace_back(std::move(keys[i]), std::move(values[i]));
            // The view must refer to the key inside the object, since `keys[i]` has been moved
            // from. Views and pointers hold only while the object doesn't reallocate.
            if (keys.size() > mostToSearch) known.emplace(key, &value);
        }
    }
    bool Collect(Text part) {
        _text.append(part.data(), part.size());
        return true;
    }
    std::string TakeText(Text end) {
        // `_text` is empty unless parts came before, so a text in one piece is copied once.
        // Otherwise the exchange also empties the buffer for the next text; keys and strings can
        // share it because they never overlap.
        if (_text.empty()) return {end.data(), end.size()};
        Collect(end);
        return std::exchange(_text, {});
    }
    template <class Value>
    bool Push(Value&& value) {
        _values.emplace_back(std::forward<Value>(value));
        return true;
    }
    bool Replace(std::size_t count, Json whole) {
        // An empty list or object has a count of 0: nothing is dropped, and the stack grows by
        // one.
        _values.resize(_values.size() - count);
        return Push(std::move(whole));
    }

    std::vector<std::string> _keys;
    std::vector<Json> _values;
    std::string _text;
};

template <class Listener>
class Parser : public boost::json::basic_parser<Listener> {
public:
    explicit Parser(int deepest) : boost::json::basic_parser<Listener>(Options(deepest)) {}

    /// The number of the byte at which the text becomes invalid; 0 if all of it is valid.
    std::size_t Read(std::string_view text) {
        constexpr std::string_view byteOrderMark = "\xEF\xBB\xBF";
        const std::size_t begin = text.starts_with(byteOrderMark) ? byteOrderMark.size() : 0;
        Problem problem;
        // `false` says that no more text follows, so a text that breaks off is an error instead of
        // a wait for the rest.
        const std::size_t end = begin + this->write_some(false, text.data() + begin, text.size() - begin, problem);
        // Counting from 1 leaves 0 free for "valid". For "[]x" the parser stops after 2 bytes
        // without a problem, but 2 < 3, so the answer is 3, the place of the x. A byte order mark
        // counts, too.
        return problem || end < text.size() ? end + 1 : 0;
    }

private:
    static boost::json::parse_options Options(int deepest) {
        boost::json::parse_options options;
        // The other options keep the library's strict defaults, so comments and trailing commas
        // are refused.
        options.max_depth = deepest;
        return options;
    }
};

}  // namespace

Json ParseJson(std::string_view text, int deepest) {
    Parser<Builder> parser(deepest);
    if (const std::size_t at = parser.Read(text)) throw Error(fmt::format("no JSON at byte {}", at));
    return parser.handler().TakeResult();
}

bool IsJson(std::string_view text, int deepest) {
    return Parser<Checker>(deepest).Read(text) == 0;
}
