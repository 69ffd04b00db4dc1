#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Ui/Graphic.h"

/// Where particles begin within their object's rectangle.
enum class ParticleSource { Middle, Area, Edge };
DESCRIBE_ENUM(ParticleSource, Middle, Area, Edge)

/// Small pictures or pills that fly and fade: confetti, hearts, sparks. Pairs of numbers are the lowest and the highest
/// of the random values.
///
///     <Particles style="Confetti" stretch="all"/>
class Particles : public Graphic {
    COMPONENT(Particles, Graphic, _sprite, _colors, _colorsOverLife, _size, _zoom, _zoomOverLife, _source, _rate,
              _burst, _duration, _life, _direction, _speed, _pull, _drag, _turn, _staysBehind, _space, _waits)

public:
    Particles() { _catchesTouches = false; }

    /// Starts again; existing particles fly on.
    void Play();
    /// Makes no new ones; existing particles fly on.
    void Stop() { _isPlaying = false; }
    void Clear() { _flying.clear(); }
    bool IsPlaying() const { return _isPlaying; }
    std::size_t Count() const { return _flying.size(); }

    void SetSpeed(Vec2 speed) { _speed = speed; }

    /// Existing particles stay where they are when the emitter moves, and move with `space`.
    void SetSpace(Object& space) { _staysBehind = true, _space = &space; }

    void Draw(Renderer& renderer) override;
    Box Painted() const override;

protected:
    void OnEnable() override;
    void OnUpdate() override;

private:
    struct Particle {
        Vec2 Place;
        Vec2 Speed;
        float Angle;
        float Turn;
        float Zoom;
        float Age;
        float Life;
        Color Tint;
    };
    void Emit();
    Vec2 SourcePlace() const;
    /// From its own space to the one in which the particles fly.
    Affine ToSpace() const;

    SpriteRef _sprite;           ///< null: pills
    std::vector<Color> _colors;  ///< each particle has one of them
    GradientRef _colorsOverLife;
    Vec2 _size{20, 20};
    Vec2 _zoom{1, 1};
    Vec2 _zoomOverLife{1, 1};  ///< at its beginning, at its end
    ParticleSource _source = ParticleSource::Middle;
    float _rate = 0;      ///< new ones each second
    int _burst = 0;       ///< so many at once at the start
    float _duration = 0;  ///< seconds until it stops by itself; 0: never
    Vec2 _life{1, 1};
    Vec2 _direction{0, 360};  ///< degrees, clockwise from upward
    Vec2 _speed{100, 100};
    Vec2 _pull;                 ///< the change of its speed in a second
    float _drag = 0;            ///< the part of its speed that it loses in a second
    Vec2 _turn;                 ///< degrees a second
    bool _staysBehind = false;  ///< when the emitter moves
    Ref<Object> _space;         ///< the space in which they fly; null: the whole canvas
    bool _waits = false;        ///< starts only with `Play`

    std::vector<Particle> _flying;
    float _playedFor = 0;
    float _due = 0;
    bool _isPlaying = false;
};
