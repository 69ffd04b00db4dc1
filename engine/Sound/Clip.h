#pragma once

#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

class Clip;
using ClipPtr = std::shared_ptr<const Clip>;

/// A sound in memory (WAV or OGG, mono or stereo), shared by all sources that play it.
class Clip {
public:
    enum class Kind {
        Decoded,   ///< its samples can be read; for effects and voices
        Streamed,  ///< stays packed and is decoded while it plays; for music
    };

    /// A file that can't be read is logged once and becomes a second of silence. The clip is named like the file,
    /// without folder and ending.
    static ClipPtr Load(const std::string& path, Kind kind = Kind::Decoded);
    static ClipPtr FromBytes(std::string name, std::string bytes, Kind kind = Kind::Decoded);

    const std::string& Name() const { return _name; }
    double Seconds() const { return static_cast<double>(_length) / _rate; }
    /// In samples of one channel; positions are counted in the same way.
    int64_t Length() const { return _length; }
    int Rate() const { return _rate; }
    int Channels() const { return _channels; }
    /// Between -1 and 1, with the channels interleaved. Empty for a streamed clip.
    std::span<const float> Samples() const { return _samples; }
    bool IsStandIn() const { return _isStandIn; }

    /// The packed file of a streamed clip; empty for a decoded one.
    const std::string& Packed() const { return _packed; }

private:
    std::string _name;
    int64_t _length = 0;
    int _rate = 48000;
    int _channels = 1;
    std::vector<float> _samples;
    std::string _packed;
    bool _isStandIn = false;

    static ClipPtr Silence(std::string name, std::string_view reason);
    void ReadWave(const std::string& bytes);
    void ReadVorbis(std::string bytes, Kind kind);
};
