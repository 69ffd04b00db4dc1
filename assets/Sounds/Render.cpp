/*
 * Renders a score to a file of raw stereo floats. Perform plays one part after another into a
 * scratch buffer and mixes it into the music and into the feed of a Room; the Room and a Warmth
 * for each side then run over the mix. Both remember what they have heard, so samples must reach
 * them in order. Finish comes last, as its volume depends on the loudest sample of all.
 */
#include "assets/Sounds/Instrument.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdio>
#include <exception>
#include <fstream>
#include <numbers>
#include <tuple>

namespace {

/// A small wooden room: eight echoes that feed each other and lose their heights on the way.
class Room {
public:
    explicit Room(double ring) {
        for (size_t i = 0; i < Count; i++) {
            _echoes[i].resize(Lengths[i]);
            // Chosen so that by this factor alone an echo is down to a thousandth after `ring`
            // seconds: with ring 1.4 the shortest line keeps 0.863 on each trip, and longer ones
            // keep less because they make fewer trips.
            _fades[i] = std::pow(0.001, Lengths[i] / (ring * SampleRate));
        }
    }

    std::pair<double, double> Answer(double left, double right) {
        std::array<double, Count> heard;
        double sum = 0;
        for (size_t i = 0; i < Count; i++) {
            _dull[i] += 0.45 * (_echoes[i][_at % Lengths[i]] - _dull[i]);
            heard[i] = _dull[i] * _fades[i];
            sum += heard[i];
        }
        for (size_t i = 0; i < Count; i++) {
            // Taking away a quarter of the sum mixes the eight echoes without adding energy, so
            // the fading above decides how fast the room dies. It needs all eight read first,
            // hence two loops.
            _echoes[i][_at % Lengths[i]] = heard[i] - sum * 2 / Count + (i % 2 ? right : left);
        }
        _at++;
        return {Level * (heard[0] + heard[1] - heard[2] - heard[3] + heard[4] + heard[5] - heard[6] - heard[7]),
                Level * (heard[0] - heard[1] + heard[2] - heard[3] + heard[4] - heard[5] + heard[6] - heard[7])};
    }

private:
    static constexpr size_t Count = 8;
    static constexpr double Level = 0.35;
    // In samples, about 30 to 58 ms. No two share a factor, so the echoes rarely fall together.
    static constexpr std::array<size_t, Count> Lengths = {1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797};

    std::array<std::vector<double>, Count> _echoes;
    std::array<double, Count> _fades{}, _dull{};
    size_t _at = 0;
};

/// Takes away what only costs loudness below, and what is sharp above.
class Warmth {
public:
    double Pass(double sample) {
        // _floor follows what is slower than about 45 Hz and is taken away; two gentle low-passes
        // at 8500 Hz come after it.
        _floor += Share(45) * (sample - _floor);
        _first += Share(8500) * (sample - _floor - _first);
        _second += Share(8500) * (_first - _second);
        return _second;
    }

private:
    double _floor = 0, _first = 0, _second = 0;

    static double Share(double frequency) { return 1 - std::exp(-2 * std::numbers::pi * frequency / SampleRate); }
};

Stereo Silence(size_t length) {
    return {std::vector<float>(length), std::vector<float>(length)};
}

Stereo Perform(const Score& score) {
    const auto length = static_cast<size_t>(std::lround(score.Seconds * SampleRate));
    Stereo music = Silence(length), toRoom = Silence(length);
    Stereo played = Silence(length);
    for (const Part& part : score.Parts) {
        const Instrument& instrument = Instrument::Find(part.Instrument);
        for (const Note& note : part.Notes)
            instrument.Play(note, played, score.IsLoop);

        // Pan runs from -1 to 1 along a quarter circle, which keeps the power even: 0 gives both
        // sides 1, and 1 gives the left 0 and the right 1.41.
        const double turn = (part.Pan + 1) * std::numbers::pi / 4;
        const auto left = static_cast<float>(part.Volume * std::cos(turn) * std::numbers::sqrt2);
        const auto right = static_cast<float>(part.Volume * std::sin(turn) * std::numbers::sqrt2);
        const auto space = static_cast<float>(part.Space);
        for (size_t i = 0; i < length; i++) {
            music.Left[i] += played.Left[i] * left;
            music.Right[i] += played.Right[i] * right;
            toRoom.Left[i] += played.Left[i] * left * space;
            toRoom.Right[i] += played.Right[i] * right * space;
            played.Left[i] = played.Right[i] = 0;
        }
    }

    // The end of a loop is heard first, so that its beginning has those echoes.
    Room room(score.Room);
    Warmth warmLeft, warmRight;
    const auto hear = [&](size_t i) {
        const auto [left, right] = room.Answer(toRoom.Left[i], toRoom.Right[i]);
        return std::pair(static_cast<float>(warmLeft.Pass(music.Left[i] + left)),
                         static_cast<float>(warmRight.Pass(music.Right[i] + right)));
    };
    // Twice the ring time, or the whole loop if that is shorter. This first run throws its samples
    // away and leaves music untouched, so the second run still reads the dry mix.
    const size_t echoes = score.IsLoop ? std::min(length, static_cast<size_t>(2 * score.Room * SampleRate)) : 0;
    for (size_t i = length - echoes; i < length; i++)
        hear(i);
    for (size_t i = 0; i < length; i++)
        std::tie(music.Left[i], music.Right[i]) = hear(i);
    return music;
}

void Finish(const Score& score, Stereo& music) {
    const size_t length = music.Left.size();
    // Not 0, so that silence doesn't divide by zero.
    float peak = 1e-9f;
    for (std::vector<float>* side : {&music.Left, &music.Right}) {
        const size_t fade = score.IsLoop ? 0 : length / 3;
        for (size_t i = 0; i < fade; i++) {
            const double part = static_cast<double>(i) / static_cast<double>(fade);
            (*side)[length - 1 - i] *= static_cast<float>(0.5 - 0.5 * std::cos(std::numbers::pi * part));
        }
        for (const float sample : *side)
            peak = std::max(peak, std::abs(sample));
    }
    // One volume for both sides keeps the balance: a Peak of -6 is 0.501, so a loudest sample of 2
    // gives 0.25.
    const auto volume = static_cast<float>(std::pow(10, score.Peak / 20) / peak);
    for (std::vector<float>* side : {&music.Left, &music.Right}) {
        for (float& sample : *side)
            sample *= volume;
    }
}

}  // namespace

/// Plays a score into a file of raw samples: `render-sound Match.score Match.f32`.
int main(int count, char** words) {
    if (count != 3) {
        std::fputs("usage: render-sound SCORE SAMPLES\n", stderr);
        return 2;
    }
    try {
        const Score score = Score::Read(words[1]);
        Stereo music = Perform(score);
        Finish(score, music);

        std::ofstream file(words[2], std::ios::binary);
        for (size_t i = 0; i < music.Left.size(); i++) {
            const float frame[] = {music.Left[i], music.Right[i]};
            file.write(reinterpret_cast<const char*>(frame), sizeof frame);
        }
        // A stream remembers a failed open or write, so one check after the last flush covers them
        // all.
        if (!file.flush()) throw std::runtime_error(std::string("can't write ") + words[2]);
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
