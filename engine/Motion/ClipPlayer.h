#pragma once

#include "engine/Motion/Tween.h"

/// Plays little timelines by name: "Show", "Hide", "Appear". They stand in a packaged file:
///
///     <Clips>
///       <Clip name="Show" seconds="0.4" next="Idle">
///         <Track target="Card/Photo" property="scale" keys="0:0 0.4:1" ease="OutBack 2"/>
///         <Call at="0.3" name="Shown"/>
///       </Clip>
///       <Clip name="Idle" seconds="2.4" loop="true"> … </Clip>
///     </Clips>
///
/// Properties are x, y, scale, rotation, and those that others add with `AddProperty`, like alpha.
class ClipPlayer : public Component {
    COMPONENT(ClipPlayer, Component, _clips, _first, _speed)

public:
    using Setter = void (*)(Object& object, float value);
    static void AddProperty(std::string name, Setter set);

    /// Plays the clip from the next frame on; a trigger that is reset before that does nothing.
    void SetTrigger(std::string_view name);
    void ResetTrigger(std::string_view name);
    void SetSpeed(float speed) { _speed = speed; }
    const std::string& Current() const { return _current; }
    /// Done once this clip has been entered and has run through once.
    Task<> HasPlayed(std::string name);

    Event<const std::string&> OnCall;
    Event<const std::string&> OnEntered;

protected:
    void OnCreate() override;
    void OnUpdate() override;

private:
    struct Track {
        Ref<Object> Target;
        Setter Set;
        Ease Curve;
        std::vector<Vec2> Keys;  ///< time and value
        float At(float time) const;
    };
    struct Clip {
        std::string Name;
        std::string Next;
        float Seconds = 0;
        bool IsLoop = false;
        std::vector<Track> Tracks;
        std::vector<std::pair<float, std::string>> Calls;
    };

    void Read();
    const Clip* Find(std::string_view name) const;
    void Enter(const std::string& name);
    void MoveTo(float time);
    void Finish();

    std::string _clips;
    std::string _first;
    float _speed = 1;

    std::vector<Clip> _known;
    std::string _current;
    std::string _trigger;
    float _time = 0;
    double _last = 0;
    bool _hasPlayed = false;
    std::vector<std::pair<std::string, Completion<>>> _waiting;
};
