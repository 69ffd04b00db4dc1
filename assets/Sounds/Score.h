#pragma once

#include <string>
#include <vector>

struct Note {
    double Start = 0;  ///< in seconds, as all times here
    double Length = 0;
    double Loudness = 1;
    double Pitch = 0;  ///< in Hertz; 0 for the instrument's own
};

struct Part {
    std::string Instrument;
    double Volume = 1;
    double Pan = 0;
    double Space = 0.2;  ///< how much of it goes into the room
    double Roll = 0;     ///< between two notes of a chord
    std::vector<Note> Notes;
};

/// A sound or a piece of music as it stands in a `.score` file. The README beside it explains the notation.
struct Score {
    double Seconds = 0;
    bool IsLoop = false;
    double Room = 1.4;  ///< how long the room rings
    double Peak = -6;   ///< in decibels
    std::vector<Part> Parts;

    /// Throws `std::runtime_error` that names the file and the line.
    static Score Read(const std::string& path);
};
