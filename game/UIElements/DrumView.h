#pragma once

#include "engine/Assets/Sounds.h"
#include "engine/Assets/Sprites.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/Graphic.h"

/// Pictures around a drum that rolls down behind its window. They follow each other for ever, however many fit around
/// it. The window and its ground are the template's.
///
///     <Plate style="DrumWindow" size="280 1000" Mask.radius="48">
///       <DrumView stretch="all" pictures="Art/spot-tea Art/spot-dinner" pictureSize="232 300"
///       click="Sounds/WheelTick"/>
///     </Plate>
class DrumView : public Graphic {
    COMPONENT(DrumView, Graphic, _pictures, _pictureSize, _step, _radius, _curve, _click, _angle)

public:
    Event<> OnSpinEnded;

    DrumView() { _catchesTouches = false; }

    void SetPictures(std::vector<SpriteRef> pictures) { _pictures = std::move(pictures); }

    /// Picture 0 is in front at 0 degrees, the next one a step further. It clicks whenever it gets further than ever.
    float GetAngle() const { return _angle; }
    virtual void SetAngle(float angle);
    /// Forward from wherever it is: so many times past all pictures, then on to this one.
    void Spin(int target, int fullRotations, double seconds);
    bool IsSpinning() const { return _spin && !_spin->IsOver(); }

    void Draw(Renderer& renderer) override;

protected:
    float Step() const { return _step; }
    float Radius() const { return _radius; }

private:
    void AddPicture(Mesh& mesh, const Sprite& sprite, float middle) const;

    std::vector<SpriteRef> _pictures;
    Vec2 _pictureSize{200, 200};  ///< of each where it is in front; they keep their shape
    float _step = 45;             ///< degrees from one picture to the next
    float _radius = 484;
    Ease _curve{Vec4{0.3f, 0.1f, 0.3f, 1.05f}};
    ClipPtr _click;

    float _angle = 0;
    float _maxReachedAngle = 0;
    TweenRef _spin;
};
