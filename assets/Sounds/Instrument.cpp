/*
 * Turns notes into sound by adding sine waves and filtered noise to a stereo buffer that the
 * caller has sized beforehand. Find looks an instrument up in a table built on the first call;
 * Play then splits a note into its overtones, which go to Sing, and its noise, which goes to Blow.
 * Both write through a Pen of their own, which adds to what is there, so overlapping notes mix.
 */
#include "assets/Sounds/Instrument.h"

#include <algorithm>
#include <cmath>
#include <complex>
#include <fmt/format.h>
#include <map>
#include <numbers>
#include <random>
#include <stdexcept>

using std::numbers::pi;

namespace {

/// Writes samples one after the other; past the end of a loop it goes on at the beginning.
class Pen {
public:
    Pen(Stereo& music, double start, bool isLoop)
        : _music(music), _next(static_cast<size_t>(start * SampleRate)), _isLoop(isLoop) {}

    // Outside a loop, what falls past the end is dropped. In a loop the position wraps round, so
    // the buffer must not be empty there, and Right must be as long as Left.
    void Add(double left, double right) {
        if (_next >= _music.Left.size()) {
            if (!_isLoop) return;
            _next %= _music.Left.size();
        }
        _music.Left[_next] += static_cast<float>(left);
        _music.Right[_next++] += static_cast<float>(right);
    }

private:
    Stereo& _music;
    size_t _next;
    bool _isLoop;
};

/// From 0 to 1 without a corner.
double Rise(double part) {
    return part >= 1 ? 1 : part <= 0 ? 0 : 0.5 - 0.5 * std::cos(pi * part);
}

}  // namespace

const Instrument& Instrument::Find(const std::string& name) {
    static const std::map<std::string, Instrument> orchestra = [] {
        std::map<std::string, Instrument> all;

        Instrument& kalimba = all["kalimba"];
        kalimba.Overtones = {{1, 1, 1.3}, {2, 0.10, 0.7}, {5.4, 0.07, 0.16}};
        kalimba.Breath = {0.10, 1.5, 1.5, 0.001, 0.02};

        Instrument& marimba = all["marimba"];
        marimba.Overtones = {{1, 1, 0.7}, {3.93, 0.16, 0.18}, {9.5, 0.02, 0.05}};
        marimba.Breath = {0.14, 1, 1, 0.001, 0.02};

        // Every key has two strings, which beat slowly against each other, and a hammer in thick felt.
        Instrument& felt = all["felt"];
        for (int i = 1; i <= 7; i++) {
            // The overtones lie a little above whole multiples, as on a stiff string, and the high
            // ones are softer and shorter: the seventh has ratio 7.07, level 0.025 and rings 0.82
            // seconds.
            felt.Overtones.push_back({i * std::sqrt(1 + 0.0004 * i * i), std::pow(i, -1.9), 3.2 / std::pow(i, 0.7)});
        }
        felt.Attack = 0.007;
        felt.Release = 0.45;
        felt.Detune = 1.6;
        felt.Breath = {0.12, 0.8, 0.8, 0.003, 0.05};

        Instrument& glass = all["glass"];
        glass.Overtones = {{1, 1, 1.6}, {2, 0.06, 0.9}, {4, 0.10, 0.45}};
        glass.Attack = 0.004;
        glass.Detune = 2;

        Instrument& pad = all["pad"];
        // A Ring of 0 keeps the level steady, so the length comes from the note and Release;
        // without a Release above 0, Sing would write nothing here.
        pad.Overtones = {{1, 1, 0}, {2, 0.28, 0}, {3, 0.12, 0}, {4, 0.04, 0}};
        pad.Attack = 0.6;
        pad.Release = 0.9;
        pad.Detune = 7;

        // The second and third overtone carry the note where a phone's loudspeaker gives up.
        Instrument& bass = all["bass"];
        bass.Overtones = {{1, 1, 2.2}, {2, 0.45, 1.4}, {3, 0.2, 0.9}, {4, 0.06, 0.5}};
        bass.Attack = 0.009;
        bass.Release = 0.12;

        Instrument& bubble = all["bubble"];
        bubble.Overtones = {{1, 1, 0.16}, {2, 0.08, 0.08}};
        bubble.Attack = 0.006;
        bubble.GlideFrom = 0.55;
        bubble.GlideTime = 0.03;

        Instrument& tap = all["tap"];
        tap.Overtones = {{1, 1, 0.2}};
        tap.Attack = 0.004;
        tap.GlideFrom = 1.7;
        tap.GlideTime = 0.02;
        tap.OwnPitch = 92;

        Instrument& brush = all["brush"];
        brush.Breath = {1, 1, 0.9, 0.018, 0.16};
        brush.OwnPitch = 3400;

        Instrument& shaker = all["shaker"];
        shaker.Breath = {1, 1, 1.4, 0.014, 0.06};
        shaker.OwnPitch = 6200;

        Instrument& air = all["air"];
        air.Breath = {1, 1, 1.2, 0.12, 0.5};
        air.GlideFrom = 0.5;
        air.GlideTime = 0.2;

        Instrument& paper = all["paper"];
        paper.Breath = {1, 1, 0.8, 0.004, 0.07};
        paper.GlideFrom = 1.5;
        paper.GlideTime = 0.03;
        paper.OwnPitch = 2200;
        return all;
    }();
    const auto found = orchestra.find(name);
    if (found == orchestra.end()) throw std::runtime_error(fmt::format("nobody plays \"{}\"", name));
    return found->second;
}

void Instrument::Play(const Note& note, Stereo& music, bool isLoop) const {
    const double pitch = note.Pitch > 0 ? note.Pitch : OwnPitch;
    for (const Overtone& overtone : Overtones) {
        if (pitch * overtone.Ratio > 12000) continue;
        Sing(overtone, note, pitch, {1, 1}, music, isLoop);
        // Detune is in cents, 1200 to the octave: 7 cents turn 440 Hz into 438.2 on the left and
        // 441.8 on the right. Overtones above 3.5 stay single.
        if (Detune == 0 || overtone.Ratio > 3.5) continue;
        // The strings beside the middle one are soft, so that nothing cancels out on a single loudspeaker.
        Sing(overtone, note, pitch * std::exp2(-Detune / 1200), {0.35, 0}, music, isLoop);
        Sing(overtone, note, pitch * std::exp2(Detune / 1200), {0, 0.35}, music, isLoop);
    }
    if (Breath.Level > 0) Blow(note, pitch, music, isLoop);
}

void Instrument::Sing(const Overtone& overtone, const Note& note, double pitch, std::pair<double, double> sides,
                      Stereo& music, bool isLoop) const {
    // High notes are short, and soft ones are dull.
    const double ring = overtone.Ring * std::sqrt(440 / pitch);
    // At Loudness 0.5 the fundamental is halved, while the overtone at ratio 2 falls further, to
    // 0.5 * 0.5^0.4 = 0.38 of its level.
    const double level = overtone.Level * note.Loudness * std::pow(note.Loudness, 0.4 * (overtone.Ratio - 1));
    const double seconds = Release > 0 ? note.Length + Release : ring;
    // The factor for one sample, chosen so that the wave is down to a thousandth after `ring`
    // seconds. Without a Release the tone also stops there, whatever the note's length.
    const double fade = ring > 0 ? std::pow(0.001, 1 / (ring * SampleRate)) : 1;
    const double turn = 2 * pi * pitch * overtone.Ratio / SampleRate;

    Pen pen(music, note.Start, isLoop);
    // The wave is a pointer turning in the complex plane: each multiplication by step moves it on
    // by one sample and fades it. Its imaginary part is a sine that starts at 0.
    std::complex<double> wave = level;
    std::complex<double> step = std::polar(fade, turn);
    const auto count = static_cast<int>(seconds * SampleRate);
    for (int i = 0; i < count; i++) {
        const double time = static_cast<double>(i) / SampleRate;
        // After eight glide times under 0.04 % of the bend is left, so the last step is kept and
        // the costly polar is spared.
        if (GlideFrom != 1 && time < GlideTime * 8) {
            step = std::polar(fade, turn * (1 + (GlideFrom - 1) * std::exp(-time / GlideTime)));
        }
        double envelope = time < Attack ? Rise(time / Attack) : 1;
        if (Release > 0 && time > note.Length) envelope *= Rise((seconds - time) / Release);
        const double value = wave.imag() * envelope;
        pen.Add(value * sides.first, value * sides.second);
        wave *= step;
    }
}

/// Noise through a band that sits at the pitch.
void Instrument::Blow(const Note& note, double pitch, Stereo& music, bool isLoop) const {
    // Seeded from the start time, so each rendering gives a note the same noise.
    std::minstd_rand dice(static_cast<unsigned>(1 + note.Start * 1000));
    Pen pen(music, note.Start, isLoop);
    double low[2] = {}, band[2] = {};
    const auto count = static_cast<int>((Breath.Attack + Breath.Ring) * SampleRate);
    for (int i = 0; i < count; i++) {
        const double time = static_cast<double>(i) / SampleRate;
        const double glide = 1 + (GlideFrom - 1) * std::exp(-time / GlideTime);
        const double middle = std::min(pitch * Breath.Ratio * glide, 9000.);
        const double tune = 2 * std::sin(pi * middle / SampleRate);
        for (int side = 0; side < 2; side++) {
            const double noise = dice() / double{std::minstd_rand::max()} * 2 - 1;
            // low must be moved first, since band uses its new value; a larger Narrow damps band
            // less and leaves a narrower band.
            low[side] += tune * band[side];
            band[side] += tune * (noise - low[side] - band[side] / Breath.Narrow);
        }
        // Stays 1 during the attack, then falls towards 0 at the last sample; cubed, it is already
        // down to 0.125 halfway.
        const double faded = 1 - std::max(0., time - Breath.Attack) / Breath.Ring;
        const double envelope = Breath.Level * note.Loudness * Rise(time / Breath.Attack) * faded * faded * faded;
        pen.Add(band[0] * envelope, band[1] * envelope);
    }
}
