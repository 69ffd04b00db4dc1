#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Ui/Graphic.h"
#include "engine/Ui/Layout.h"

/// How a picture fills its frame.
enum class ImageFit {
    Stretch,
    Inside,  ///< keeps its shape, fully visible
    Cover,   ///< keeps its shape and fills the whole frame
    Sliced,  ///< its border stays as it is
    Tiled,
};
DESCRIBE_ENUM(ImageFit, Stretch, Inside, Cover, Sliced, Tiled)

enum class ImageFill { None, FromLeft, FromRight, FromBottom, FromTop, Clockwise, CounterClockwise };
DESCRIBE_ENUM(ImageFill, None, FromLeft, FromRight, FromBottom, FromTop, Clockwise, CounterClockwise)

class Image;

/// A component beside an image that changes the image's corners before they are drawn: texture places, colours, and the
/// values of an effect.
struct MeshHook {
    virtual ~MeshHook() = default;
    virtual void ChangeMesh(Mesh& mesh, const Image& image) = 0;
};

/// A packaged picture, tinted. Without a size of its own it has the size of the picture; with only one length it keeps
/// the picture's shape.
///
///     <Image sprite="Icons/gem" color="Ink" size="44"/>
///     <Image sprite="People/maren" fit="Cover" radius="68"/>
class Image : public Graphic, public LayoutWish {
    COMPONENT(Image, Graphic, _sprite, _fit, _radius, _fill, _amount, _part)

public:
    void Draw(Renderer& renderer) override;
    Wish GetWish(float width) const override;

    const SpriteRef& GetSprite() const { return _sprite; }
    void SetSprite(SpriteRef sprite);
    void SetNativeSize();
    void SetFit(ImageFit fit) { _fit = fit; }
    void SetRadius(float radius) { _radius = radius; }

    /// Shows only this part, 0 to 1, from the side that `_fill` names.
    float Amount() const { return _amount; }
    void SetAmount(float amount) { _amount = amount; }
    void SetFill(ImageFill fill) { _fill = fill; }

    /// The part of the picture that is shown: left, top, width and height from 0 to 1. Outside the picture the texture
    /// is clamped, repeated or mirrored, as it was created.
    Vec4 Part() const { return _part; }
    void SetPart(Vec4 part) { _part = part; }

    /// Where the whole picture lies; the image cuts it when it is larger.
    Box Frame() const;
    /// Belongs to this image alone.
    Material& GetMaterial() { return _material; }

protected:
    void OnEnable() override { Layout::Mark(GetObject()); }

private:
    SpriteRef _sprite;
    ImageFit _fit = ImageFit::Stretch;
    float _radius = 0;
    ImageFill _fill = ImageFill::None;
    float _amount = 1;
    Vec4 _part{0, 0, 1, 1};
    Material _material;
};
