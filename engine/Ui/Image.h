#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Ui/Graphic.h"
#include "engine/Ui/Layout.h"

/// How a picture fills its frame.
enum class ImageFit {
    Stretch,
    Inside,  ///< keeps its shape, whole
    Cover,   ///< keeps its shape and leaves nothing free
    Sliced,  ///< its border stays as it is
    Tiled,
};
DESCRIBE_ENUM(ImageFit, Stretch, Inside, Cover, Sliced, Tiled)

enum class ImageFill { None, FromLeft, FromRight, FromBottom, FromTop, Clockwise, CounterClockwise };
DESCRIBE_ENUM(ImageFill, None, FromLeft, FromRight, FromBottom, FromTop, Clockwise, CounterClockwise)

class Image;

/// A component beside an image that changes its corners before they are drawn: texture places, colours, and what the
/// effect is told.
struct MeshHook {
    virtual ~MeshHook() = default;
    virtual void ChangeMesh(Mesh& mesh, const Image& image) = 0;
};

/// A packaged picture, tinted. Without a size of its own it is as large as the picture, or keeps its shape when one
/// length is given.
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

    /// Shows only a part, 0 to 1, from where `_fill` begins.
    float Amount() const { return _amount; }
    void SetAmount(float amount) { _amount = amount; }
    void SetFill(ImageFill fill) { _fill = fill; }

    /// The part of the picture that is shown, left, top, width and height from 0 to 1. Beyond it the texture goes on as
    /// it was made to: clamped, repeated or mirrored.
    Vec4 Part() const { return _part; }
    void SetPart(Vec4 part) { _part = part; }

    /// Where the whole picture lies; it may be larger than the image itself, which cuts it then.
    Box Frame() const;
    /// Its own way to the screen; nobody else shares it.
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
