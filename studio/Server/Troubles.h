#pragma once

#include "engine/Core/Json.h"

#include <mutex>
#include <string>
#include <string_view>
#include <vector>

/// What is wrong with the studio at the moment, by the choice of a person or a test.
class Troubles {
public:
    enum class Kind { Down, Slow, Fail, Drop, Garble, Cut, Limit };
    struct Trouble {
        Kind What = Kind::Down;
        std::string At;      // a service ("cdn"), a method ("sync/install") or a path below them; empty for everything
        int Times = 0;       // how many requests it meets; 0 for all until `End`
        double Seconds = 0;  // slow: what the answer waits
        int Status = 500;    // fail
        std::string Code;    // fail
        int BytesPerSecond = 0;  // limit
        bool IsOver = false;
    };

    void Begin(Trouble trouble);
    /// Ends those at this place, or all of them.
    void End(const std::string& at);
    /// What happens to this request, which counts.
    std::vector<Trouble> Meet(std::string_view path);

private:
    std::mutex _mutex;
    std::vector<Trouble> _troubles;
};
