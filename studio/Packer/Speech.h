#pragma once

#include <string>

/// A voice message before it is recorded.
struct Speech {
    std::string Text;
    std::string Voice;   // of the synthesiser, "en+f3"
    int Pitch = 50;      // 0 to 99
    int Speed = 150;     // words a minute
    double Pause = 0.4;  // seconds between sentences

    /// The recorded and softened message, as OGG.
    std::string Record() const;
};
