#pragma once

#include "engine/Ui/LayoutGroup.h"

/// Places its children like the words of a text: a child without room in a line begins the next one.
class Flow : public LayoutGroup {
    COMPONENT(Flow, LayoutGroup, _spacing)

public:
    Vec2 Spacing() const { return _spacing; }
    void SetSpacing(Vec2 spacing) { Change(_spacing, spacing); }

protected:
    Wish WishFor(const std::vector<Object*>& children, float width) const override;
    void PlaceAll(const std::vector<Object*>& children, const Box& room) override;

private:
    struct Piece {
        Object* What;
        Vec2 Size;
    };
    struct Words {
        std::vector<Piece> Pieces;
        Vec2 Size;
    };
    std::vector<Words> Break(const std::vector<Object*>& children, float width) const;

    Vec2 _spacing;
};
