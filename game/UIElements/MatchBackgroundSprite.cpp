/*
 * Rewrites an image's texture coordinates so that each vertex samples the background at the place
 * it covers, and can fade the image out along a direction. MatchGameBackground connects this to
 * the game's common background when it is enabled.
 */
#include "game/UIElements/MatchBackgroundSprite.h"

#include "game/Game.h"

REGISTER_COMPONENT(MatchBackgroundSprite)
REGISTER_COMPONENT(MatchGameBackground)

void MatchBackgroundSprite::ChangeMesh(Mesh& mesh, const Image& image) {
    if (!_background || !_background->GetSprite()) return;
    if (_addAlphaGradient) AddAlphaGradient(mesh);
    const Box frame = _background->Frame();
    if (frame.IsEmpty()) return;
    // Goes from the image's space through world space into the background's, so the two may have
    // different parents, scales or rotations.
    const Affine toBackground = _background->Place().ToWorld().Inverse() * image.Place().ToWorld();
    const Box uv = _background->GetSprite()->Uv();
    for (Vertex& vertex : mesh.Vertices) {
        const Vec2 place = toBackground * vertex.Position - frame.Min;
        // V runs against Y: the point (50, 25) in a 200 by 100 frame becomes (0.25, 0.75).
        const Vec2 part{place.X / frame.Width(), 1 - place.Y / frame.Height()};
        vertex.Uv = uv.Min + part * uv.Size();
    }
}

void MatchBackgroundSprite::AddAlphaGradient(Mesh& mesh) const {
    const auto along = [this](const Vertex& vertex) {
        return vertex.Position.X * _alphaGradientDirection.X + vertex.Position.Y * _alphaGradientDirection.Y;
    };
    const auto [least, most] = std::ranges::minmax(mesh.Vertices, {}, along);
    const float from = along(least);
    const float to = along(most);
    // With direction (0, -1) and Y from 0 to 100, alpha is kept at 100, multiplied by 0.25 at 25,
    // and 0 at the bottom.
    for (Vertex& vertex : mesh.Vertices)
        vertex.Tint.A *= to > from ? Clamp01((to - along(vertex)) / (to - from)) : 0;
}

void MatchGameBackground::OnEnable() {
    Image* background = Game::Background();
    if (!background) return;
    if (!_matchBackgroundSprite) _matchBackgroundSprite = Get<MatchBackgroundSprite>();
    if (!_image) _image = Get<Image>();
    _matchBackgroundSprite->SetBackground(background);
    // The coordinates refer to the background's sprite, so this image must draw the same one.
    _image->SetSprite(background->GetSprite());
}
