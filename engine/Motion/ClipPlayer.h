#pragma once

#include "engine/Motion/Tween.h"

/// Plays short animations by name: "Show", "Hide", "Appear". They are defined in a packaged file:
///
///     <Clips>
///       <Clip name="Show" seconds="0.4">
///         <Track target="Card/Photo" property="scale" keys="0:0 0.4:1" ease="OutBack 2"/>
///         <Call at="0.3" name="Shown"/>
///       </Clip>
///       <Clip name="Idle" seconds="2.4" loop="true"> … </Clip>
///     </Clips>
///
/// Properties are x, y, scale and rotation.
class ClipPlayer : public Component {
    COMPONENT(ClipPlayer, Component, _clips, _first, _speed)

public:
    /// Plays the clip from the next frame on.
    void SetTrigger(std::string_view name);
    void SetSpeed(float speed) { _speed = speed; }

    Event<const std::string&> OnCall;

protected:
    void OnCreate() override;
    void OnUpdate() override;

private:
    struct Track {
        Ref<Object> Target;
        void (*Set)(Object& object, float value);
        Ease Curve;
        std::vector<Vec2> Keys;  ///< time and value
        float At(float time) const;
    };
    struct Clip {
        std::string Name;
        float Seconds = 0;
        bool IsLoop = false;
        std::vector<Track> Tracks;
        std::vector<std::pair<float, std::string>> Calls;
    };

    void Read();
    const Clip* Find(std::string_view name) const;
    void Enter(const std::string& name);
    void MoveTo(float time);

    std::string _clips;
    std::string _first;
    float _speed = 1;

    std::vector<Clip> _known;
    std::string _current;
    std::string _trigger;
    float _time = 0;
    bool _hasPlayed = false;
};
