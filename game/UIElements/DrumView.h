#pragma once

#include "engine/Assets/Sounds.h"
#include "engine/Assets/Sprites.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/Graphic.h"

/// A drum with pictures that rolls down behind a window. The pictures repeat without end. The window and its background
/// belong to the template.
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

    /// At 0 degrees picture 0 is in front. Clicks for each new picture when the drum turns further than before.
    float GetAngle() const { return _angle; }
    virtual void SetAngle(float angle);
    /// Rolls forward past all pictures `fullRotations` times, then on to `target`.
    void Spin(int target, int fullRotations, double seconds);
    bool IsSpinning() const { return _spin && !_spin->IsOver(); }

    void Draw(Renderer& renderer) override;

protected:
    float Step() const { return _step; }
    float Radius() const { return _radius; }

private:
    void AddPicture(Mesh& mesh, const Sprite& sprite, float middle) const;

    std::vector<SpriteRef> _pictures;
    Vec2 _pictureSize{200, 200};  ///< the size in front; pictures keep their proportions
    float _step = 45;             ///< degrees from one picture to the next
    float _radius = 484;
    Ease _curve{Vec4{0.3f, 0.1f, 0.3f, 1.05f}};
    ClipPtr _click;

    float _angle = 0;
    float _maxReachedAngle = 0;
    TweenRef _spin;
};
