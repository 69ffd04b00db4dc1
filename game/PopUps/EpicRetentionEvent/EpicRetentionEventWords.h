#pragma once

#include <string>

/// What the retention event says at this moment, in its popup and on the wall.
struct EpicRetentionEventWords {
    std::string Name;  ///< whom it is about
    std::string Title;
    std::string Text;
    std::string Clock;      ///< how long something still lasts, or that it is over
    std::string HoldClock;  ///< how long a missed day can still be bought back
    std::string Progress;   ///< all of it in a line
    std::string End;        ///< while the event runs: how long it does

    static EpicRetentionEventWords Write();
};
