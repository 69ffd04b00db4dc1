#pragma once

#include "engine/Core/Json.h"

#include <mutex>
#include <string>
#include <string_view>
#include <vector>

/// The errors and delays that a person or a test has switched on.
class Troubles {
public:
    enum class Kind { Down, Slow, Fail, Drop, Garble, Cut, Limit };
    struct Trouble {
        Kind What = Kind::Down;
        std::string At;      // a service ("cdn"), a method ("sync/install") or a path below them; empty for everything
        int Times = 0;       // how many requests it affects; 0 for all until `End`
        double Seconds = 0;  // slow: the delay of the answer
        int Status = 500;    // fail
        std::string Code;    // fail
        int BytesPerSecond = 0;  // limit
        bool IsOver = false;
    };

    void Begin(Trouble trouble);
    /// Ends the troubles at this place, or all of them.
    void End(const std::string& at);
    /// The troubles of this request, which counts as one of their `Times`.
    std::vector<Trouble> Meet(std::string_view path);

private:
    std::mutex _mutex;
    std::vector<Trouble> _troubles;
};
