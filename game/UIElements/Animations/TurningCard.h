#pragma once

#include "engine/Assets/Sounds.h"
#include "engine/Motion/Tween.h"
#include "engine/Scene/Object.h"

#include <functional>

/// A card or a tile with two sides, which turns about its upright axis. Only the side that can be seen is switched on.
/// The card itself keeps its size, so that others may move and scale it meanwhile.
///
///     <TurningCard size="230 230" cover="#Cover" content="#Content" sound="Sounds/CardTurn">
///       <Object name="Cover" stretch="all"> … </Object>
///       <Object name="Content" stretch="all"> … </Object>
///     </TurningCard>
class TurningCard : public Component {
    COMPONENT(TurningCard, Component, _cover, _content, _flipDuration, _lift, _sound)

public:
    static constexpr float FaceUp = 180;

    /// To its content, or back to its cover, from wherever it is. Calls `ended` once: when it lies there, or when
    /// another turn takes over; at once when there is nothing to turn.
    void Turn(bool isFaceUp, std::function<void()> ended = {});
    bool IsTurning() const { return _turn && !_turn->IsOver(); }
    /// Where it lies, or will when it has turned.
    bool IsFaceUp() const { return _isFaceUp; }

    /// From 0, the cover, to 180, the content; it lies still there.
    void SetAngle(float angle);
    float Angle() const { return _angle; }

protected:
    void OnStart() override;

private:
    void Show();
    void Stop();

    Ref<Object> _cover;
    Ref<Object> _content;
    double _flipDuration = 0.35;
    float _lift = 0.08f;  ///< by how much it is larger in the middle of a turn
    ClipPtr _sound;

    float _angle = 0;
    bool _isFaceUp = false;
    TweenRef _turn;
    std::function<void()> _ended;
};
