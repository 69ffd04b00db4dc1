/*
 * Reads a score's text and turns it into notes with times in seconds. Reader works in two passes:
 * the first collects settings and bars as written, the second lets Play, TimeOf and Strike place
 * the notes once tempo, beats and length are known, so a setting counts for the whole piece
 * wherever it stands. Both passes keep _line up to date, and Score::Read puts it into the message
 * of an error. A Reader serves for one score, which it hands over at the end.
 */
#include "assets/Sounds/Score.h"

#include <cmath>
#include <fmt/format.h>
#include <fstream>
#include <map>
#include <random>
#include <sstream>
#include <stdexcept>

namespace {

struct Bar {
    std::vector<std::string> Words;
    int Line = 0;
};

struct WrittenPart {
    Part Head;
    std::vector<Bar> Bars;
    double FirstBar = 0;  ///< counted from 1; 0 for a part that goes through the whole piece

    // `from 5` leaves 4 bars empty; 0 and 1 both begin at once, but Play repeats the part only for
    // 0.
    size_t BarsBefore() const { return FirstBar > 1 ? static_cast<size_t>(FirstBar) - 1 : 0; }
};

/// "Bb4" is 466.16.
double PitchOf(const std::string& name) {
    static const std::map<char, int> steps = {{'C', 0}, {'D', 2}, {'E', 4}, {'F', 5}, {'G', 7}, {'A', 9}, {'B', 11}};
    const auto step = name.empty() ? steps.end() : steps.find(name[0]);
    const bool isFlat = name.size() > 2 && name[1] == 'b';
    const std::string octave = name.size() > 1 ? name.substr(isFlat ? 2 : 1) : "";
    if (step == steps.end() || octave.size() != 1 || !std::isdigit(octave[0])) {
        throw std::runtime_error(fmt::format("\"{}\" is no note", name));
    }
    // Counted in semitones from A4, with octaves beginning at C: C4 is 9 below, 440 * 2^(-9/12) =
    // 261.63.
    return 440 * std::exp2((step->second - isFlat - 9) / 12. + (octave[0] - '4'));
}

class Reader {
public:
    Score Read(std::istream& text) {
        for (std::string line; std::getline(text, line);) {
            _line++;
            line = line.substr(0, line.find('#'));
            if (line.find_first_not_of(" \t") == std::string::npos) continue;
            std::istringstream words(line);
            // A leading space marks a line of notes; a line that begins with a tab is taken for a
            // setting.
            if (line[0] == ' ') {
                ReadBars(words);
            } else {
                ReadSetting(words);
            }
        }
        auto bars = static_cast<size_t>(_leastBars);
        for (const WrittenPart& part : _parts)
            bars = std::max(bars, part.BarsBefore() + part.Bars.size());
        if (bars == 0) throw std::runtime_error("it has no notes");
        // A loop takes its length from its bars even when `length` is given, so that the seam
        // falls on a bar line: 8 bars of 4 beats at tempo 120 last 16 seconds.
        if (_score.IsLoop || _score.Seconds == 0) _score.Seconds = TimeOf(static_cast<double>(bars) * _beats);
        for (const WrittenPart& part : _parts)
            Play(part, bars);
        return std::move(_score);
    }

    int Line() const { return _line; }

private:
    Score _score;
    std::vector<WrittenPart> _parts;
    int _line = 0;
    double _tempo = 120;
    int _beats = 4;
    double _leastBars = 0;
    double _swing = 0.5;
    std::minstd_rand _hand{7};

    void ReadSetting(std::istringstream& words) {
        std::string name;
        words >> name;
        if (name == "loop") {
            _score.IsLoop = true;
            return;
        }
        double value = 0;
        const std::map<std::string, double*> settings = {{"tempo", &_tempo},     {"swing", &_swing},
                                                         {"bars", &_leastBars},  {"length", &_score.Seconds},
                                                         {"room", &_score.Room}, {"peak", &_score.Peak}};
        const auto setting = settings.find(name);
        // `beats` is a whole number and can't stand in the map of doubles; the branch below keeps
        // the end iterator from being followed.
        if (setting != settings.end() || name == "beats") {
            if (!(words >> value)) throw std::runtime_error(fmt::format("{} needs a number", name));
            if (name == "beats") {
                _beats = static_cast<int>(value);
            } else {
                *setting->second = value;
            }
            return;
        }
        // Any other word begins a part; whether such an instrument exists is not asked here. The
        // pointers in knobs hold because _parts doesn't grow again before this method returns.
        WrittenPart& part = _parts.emplace_back();
        part.Head.Instrument = name;
        const std::map<std::string, double*> knobs = {{"volume", &part.Head.Volume},
                                                      {"from", &part.FirstBar},
                                                      {"pan", &part.Head.Pan},
                                                      {"space", &part.Head.Space},
                                                      {"roll", &part.Head.Roll}};
        for (std::string knob; words >> knob;) {
            if (!knobs.contains(knob) || !(words >> *knobs.at(knob))) {
                throw std::runtime_error(fmt::format("a part has no \"{}\", or its number is missing", knob));
            }
        }
    }

    void ReadBars(std::istringstream& words) {
        if (_parts.empty()) throw std::runtime_error("notes need a part above them");
        std::vector<Bar>& bars = _parts.back().Bars;
        std::vector<std::string> bar;
        const auto close = [&] {
            if (bar.size() == 1 && bar[0] == "%") {
                if (bars.empty()) throw std::runtime_error("there is no bar to repeat");
                bar = bars.back().Words;
            }
            // Nothing between two strokes makes no bar, so a silent bar has to be written with a
            // `.`.
            if (!bar.empty()) bars.push_back({std::move(bar), _line});
            bar.clear();
        };
        for (std::string word; words >> word;) {
            if (word == "|") {
                close();
            } else {
                bar.push_back(word);
            }
        }
        close();
    }

    /// With swing the first half of every beat takes more of it than the second.
    double TimeOf(double beat) const {
        const double whole = std::floor(beat), part = beat - whole;
        // With swing 0.6, beat 1.5 falls at 1.6, which at tempo 120 is 0.8 seconds instead of
        // 0.75.
        const double swung = part < 0.5 ? part * 2 * _swing : _swing + (part - 0.5) * 2 * (1 - _swing);
        return (whole + swung) * 60 / _tempo;
    }

    /// A hand is never quite exact, but every build must sound the same.
    double Waver(double size) { return _score.IsLoop ? size * (_hand() / double{std::minstd_rand::max()} * 2 - 1) : 0; }

    void Play(const WrittenPart& written, size_t bars) {
        if (written.Bars.empty()) {
            throw std::runtime_error(fmt::format("the part of the {} has no notes", written.Head.Instrument));
        }
        Part& part = _score.Parts.emplace_back(written.Head);
        size_t held = 0;  // how many notes a "-" makes longer
        // A part with `from` is played once; the others start over until the piece is full, so 2
        // bars go four times into 8.
        if (written.FirstBar > 0) bars = written.Bars.size();
        for (size_t number = 0; number < bars; number++) {
            const std::vector<std::string>& bar = written.Bars[number % written.Bars.size()].Words;
            _line = written.Bars[number % written.Bars.size()].Line;
            for (size_t i = 0; i < bar.size(); i++) {
                // The words of a bar share its beats evenly: 8 words in 4 beats get half a beat
                // each.
                const double beats = static_cast<double>(_beats) / static_cast<double>(bar.size());
                const double beat =
                    static_cast<double>(written.BarsBefore() + number) * _beats + static_cast<double>(i) * beats;
                const double start = TimeOf(beat), length = TimeOf(beat + beats) - start;
                if (bar[i] == "-") {
                    // held outlives the bar, so a `-` can stretch a chord over the bar line. After
                    // a `.` it is 0, and the `-` is silence too.
                    for (size_t k = part.Notes.size() - held; k < part.Notes.size(); k++)
                        part.Notes[k].Length += length;
                    continue;
                }
                held = bar[i] == "." ? 0 : Strike(part, bar[i], start, length);
            }
        }
    }

    size_t Strike(Part& part, std::string chord, double start, double length) {
        double loudness = 0.8 + Waver(0.06);
        if (chord.back() == '!') loudness *= 1.3;
        if (chord.back() == '?') loudness *= 0.6;
        if (chord.back() == '!' || chord.back() == '?') chord.pop_back();

        // Wavering could put the first note before 0, which can't become a sample index.
        start = std::max(0., start + Waver(0.006));
        std::istringstream names(chord);
        size_t count = 0;
        for (std::string name; std::getline(names, name, '+'); count++) {
            const double pitch = name == "x" ? 0 : PitchOf(name);
            // Roll spreads a chord: at 0.02 three notes start 0, 0.02 and 0.04 seconds late.
            part.Notes.push_back({start + static_cast<double>(count) * part.Roll, length, loudness, pitch});
        }
        return count;
    }
};

}  // namespace

Score Score::Read(const std::string& path) {
    std::ifstream file(path);
    if (!file) throw std::runtime_error(fmt::format("{}: there is no such file", path));
    // Outside the try block, so that the handler can still ask for the line.
    Reader reader;
    try {
        return reader.Read(file);
    } catch (const std::exception& error) {
        throw std::runtime_error(fmt::format("{}:{}: {}", path, reader.Line(), error.what()));
    }
}
