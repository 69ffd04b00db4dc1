#pragma once

#include <string>

/// The current texts of the retention event, for its popup and the wall.
struct EpicRetentionEventWords {
    std::string Name;  ///< of the character
    std::string Title;
    std::string Text;
    std::string Clock;      ///< the time left in the current state, or that the event is over
    std::string HoldClock;  ///< the time left to buy back a missed day
    std::string Progress;   ///< a summary in one line
    std::string End;        ///< while the event runs: the time until its end

    static EpicRetentionEventWords Write();
};
