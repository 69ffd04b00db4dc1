/*
 * Shows pictures on the front half of a turning drum. Picture k stands at k * _step degrees on an
 * endless row, and Draw places it by its distance from _angle. Spin computes a final angle and
 * lets a tween call SetAngle, which also clicks, until OnSpinEnded is raised. AddPicture bends a
 * picture into flat strips.
 */
#include "game/UIElements/DrumView.h"

#include "game/UIElements/SoundPlayer.h"

#include <numbers>

REGISTER_COMPONENT(DrumView)

static constexpr float Degree = std::numbers::pi_v<float> / 180;
static constexpr float Edge = 90;      ///< in degrees: pictures beyond are hidden
static constexpr float Strip = 7.5f;   ///< in degrees: each strip is drawn flat
static constexpr float Depth = 0.08f;  ///< by how much a picture at the edge is narrower than in front

void DrumView::SetAngle(float angle) {
    // With a step of 45, going from 44 to 46 degrees clicks. Comparing with the largest angle so
    // far keeps the drum silent when it swings back over the same border.
    if (std::floor(angle / _step) > std::floor(_maxReachedAngle / _step)) SoundPlayer::Play(_click);
    _angle = angle;
    _maxReachedAngle = std::max(_maxReachedAngle, angle);
}

void DrumView::Spin(int target, int fullRotations, double seconds) {
    if (_pictures.empty()) return;
    if (_spin) _spin->Kill();
    const int count = static_cast<int>(_pictures.size());
    const int from = static_cast<int>(std::lround(_angle / _step));
    // The second modulo is needed because % can be negative. With 8 pictures, from 6 to target 1,
    // -5 becomes 3; two full rotations then end at 6 + 16 + 3 = 25, which is picture 1.
    const int further = ((target - from) % count + count) % count;
    const float to = _step * static_cast<float>(from + fullRotations * count + further);
    _spin = Tweens::To<float>([this] { return _angle; }, [this](float angle) { SetAngle(angle); }, to, seconds);
    _spin->SetEase(_curve)->BindTo(*this)->OnComplete([this] { OnSpinEnded(); });
}

void DrumView::Draw(Renderer& renderer) {
    if (_pictures.empty()) return;
    static Mesh mesh;
    const int count = static_cast<int>(_pictures.size());
    // Half a step beyond the edge, since a picture whose middle is hidden can still show a part.
    // With a step of 45 and angle 0, k runs from -2 to 2.
    const float reach = Edge + _step / 2;
    const int last = static_cast<int>(std::floor((_angle + reach) / _step));
    for (int k = static_cast<int>(std::ceil((_angle - reach) / _step)); k <= last; ++k) {
        const SpriteRef& sprite = _pictures[(k % count + count) % count];
        if (!sprite) continue;
        mesh.Clear();
        AddPicture(mesh, *sprite, static_cast<float>(k) * _step - _angle);
        if (!mesh.Indices.empty()) renderer.Draw(mesh, sprite->Picture);
    }
}

/// Draws the picture in flat strips around the drum, from its lower edge to its upper one.
void DrumView::AddPicture(Mesh& mesh, const Sprite& sprite, float middle) const {
    const Vec2 native = sprite.Size();
    if (native.X <= 0 || native.Y <= 0) return;
    const Vec2 size = native * std::min(_pictureSize.X / native.X, _pictureSize.Y / native.Y);
    // Arc length divided by radius gives radians, then degrees: a height of 300 on a radius of 484
    // reaches about 17.8 degrees to each side.
    const float half = size.Y / 2 / _radius / Degree;
    const float bottom = std::max(middle - half, -Edge);
    const float top = std::min(middle + half, Edge);
    if (bottom >= top) return;

    const Vec2 centre = Place().Local().Centre();
    const Box uv = sprite.Uv();
    const int strips = static_cast<int>(std::ceil((top - bottom) / Strip));
    for (int i = 0; i <= strips; ++i) {
        const float at = bottom + (top - bottom) * static_cast<float>(i) / static_cast<float>(strips);
        const float front = std::cos(at * Degree);
        const float halfWidth = size.X / 2 * (1 - Depth * (1 - front));
        const float y = centre.Y + _radius * std::sin(at * Degree);
        // Counted from the uncut lower edge, so a picture at the drum's edge is cropped, not
        // squeezed.
        const float v = uv.Max.Y - uv.Height() * (at - middle + half) / (2 * half);
        Color tint = DrawnColor();
        tint.A *= front * front;
        const auto corner = static_cast<std::uint32_t>(mesh.Vertices.size());
        mesh.Vertices.push_back({{centre.X - halfWidth, y}, {uv.Min.X, v}, tint, {}});
        mesh.Vertices.push_back({{centre.X + halfWidth, y}, {uv.Max.X, v}, tint, {}});
        if (i == 0) continue;
        for (const std::uint32_t next : {0, 2, 3, 0, 3, 1})
            mesh.Indices.push_back(corner - 2 + next);
    }
}
