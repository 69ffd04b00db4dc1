#include "engine/Ui/ImageGradient.h"

REGISTER_COMPONENT(ImageGradient)

namespace {

Vertex Between(const Vertex& a, const Vertex& b, float t) {
    return {Mix(a.Position, b.Position, t),
            Mix(a.Uv, b.Uv, t),
            Mix(a.Tint, b.Tint, t),
            {Mix(a.Extra.X, b.Extra.X, t), Mix(a.Extra.Y, b.Extra.Y, t), Mix(a.Extra.Z, b.Extra.Z, t),
             Mix(a.Extra.W, b.Extra.W, t)}};
}

/// Cuts all triangles that cross a line. Colours change evenly within a triangle, so none may lie on both sides of a
/// stop. `distance` is negative on one side and positive on the other.
template <class Distance>
void CutAlong(Mesh& mesh, Distance distance) {
    const std::vector<std::uint32_t> old = std::exchange(mesh.Indices, {});
    const auto add = [&](std::uint32_t a, std::uint32_t b, std::uint32_t c) {
        mesh.Indices.insert(mesh.Indices.end(), {a, b, c});
    };
    for (std::size_t i = 0; i + 2 < old.size(); i += 3) {
        std::array<std::uint32_t, 3> corners{old[i], old[i + 1], old[i + 2]};
        const auto side = [&](std::uint32_t corner) { return distance(mesh.Vertices[corner]) > 0; };
        // The corner that is alone on its side is moved to the front.
        for (int turn = 0; turn < 2 && (side(corners[0]) == side(corners[1]) || side(corners[0]) == side(corners[2]));
             ++turn)
            std::rotate(corners.begin(), corners.begin() + 1, corners.end());
        const auto [alone, left, right] = corners;
        if (side(alone) == side(left)) {
            add(alone, left, right);
            continue;
        }
        const auto cut = [&](std::uint32_t other) {
            const float from = distance(mesh.Vertices[alone]);
            const float to = distance(mesh.Vertices[other]);
            mesh.Vertices.push_back(Between(mesh.Vertices[alone], mesh.Vertices[other], from / (from - to)));
            return static_cast<std::uint32_t>(mesh.Vertices.size() - 1);
        };
        const std::uint32_t onLeft = cut(left);
        const std::uint32_t onRight = cut(right);
        add(alone, onLeft, onRight);
        add(onLeft, left, right);
        add(onLeft, right, onRight);
    }
}

}  // namespace

void ImageGradient::ChangeMesh(Mesh& mesh, const Image& image) {
    if (!_gradient) return;
    const Box box = image.Place().Local();
    const auto partAt = [&](const Vertex& vertex) { return _gradient->PartAt(vertex.Position - box.Min, box.Size()); };
    for (const Gradient::Stop& stop : _gradient->Stops)
        CutAlong(mesh, [&](const Vertex& vertex) { return partAt(vertex) - stop.At; });
    for (Vertex& vertex : mesh.Vertices)
        vertex.Tint = vertex.Tint * _gradient->At(partAt(vertex));
}
