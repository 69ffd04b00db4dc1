#pragma once

#include "engine/Assets/Sounds.h"
#include "engine/Motion/Tween.h"
#include "engine/Scene/Object.h"

#include <functional>

/// A card with two sides that turns about its vertical axis. Only the visible side is active. The card's own size and
/// position don't change, so other animations can move and scale it meanwhile.
///
///     <TurningCard size="230 230" cover="#Cover" content="#Content" sound="Sounds/CardTurn">
///       <Object name="Cover" stretch="all"> … </Object>
///       <Object name="Content" stretch="all"> … </Object>
///     </TurningCard>
class TurningCard : public Component {
    COMPONENT(TurningCard, Component, _cover, _content, _flipDuration, _lift, _sound)

public:
    static constexpr float FaceUp = 180;

    /// Turns to the content or back to the cover, from the current angle. Calls `ended` once: when the turn ends, when
    /// another turn replaces it, or at once when the card already shows that side.
    void Turn(bool isFaceUp, std::function<void()> ended = {});
    bool IsTurning() const { return _turn && !_turn->IsOver(); }
    /// True during the turn, too, when it leads to the content.
    bool IsFaceUp() const { return _isFaceUp; }

    /// From 0 for the cover to 180 for the content.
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
    float _lift = 0.08f;  ///< the growth in the middle of a turn
    ClipPtr _sound;

    float _angle = 0;
    bool _isFaceUp = false;
    TweenRef _turn;
    std::function<void()> _ended;
};
