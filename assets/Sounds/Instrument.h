#pragma once

#include "assets/Sounds/Score.h"

#include <string>
#include <utility>
#include <vector>

constexpr int SampleRate = 48000;

struct Stereo {
    std::vector<float> Left, Right;
};

/// How an instrument makes its sound: overtones that ring out each in its time, and some breath or wood.
struct Instrument {
    struct Overtone {
        double Ratio = 1;
        double Level = 1;
        double Ring = 1;  ///< seconds until an A4 has faded; 0 sings as long as the note
    };
    struct Noise {
        double Level = 0;
        double Ratio = 1;  ///< its middle, beside the pitch
        double Narrow = 1;
        double Attack = 0.005;
        double Ring = 0.05;
    };

    std::vector<Overtone> Overtones;
    double Attack = 0.003;
    double Release = 0;  ///< 0 lets it ring after the note
    double Detune = 0;   ///< of the outer strings, in cents
    double GlideFrom = 1;
    double GlideTime = 0.03;
    Noise Breath;
    double OwnPitch = 440;

    /// Throws `std::runtime_error` when there is no such instrument.
    static const Instrument& Find(const std::string& name);

    /// Adds one note. In a loop the end of the music goes on at its beginning.
    void Play(const Note& note, Stereo& music, bool isLoop) const;

private:
    void Sing(const Overtone& overtone, const Note& note, double pitch, std::pair<double, double> sides, Stereo& music,
              bool isLoop) const;
    void Blow(const Note& note, double pitch, Stereo& music, bool isLoop) const;
};
