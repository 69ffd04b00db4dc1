#pragma once

#include "engine/Scene/Anchor.h"
#include "engine/Ui/Layout.h"

#include <array>

/// Places its children, and needs as much room as they do. Children that are switched off take no room; those that
/// stretch over the whole group (a plate behind it) stay as they are.
class LayoutGroup : public Component, public LayoutWish, public LayoutWorker {
    COMPONENT(LayoutGroup, Component, _padding, _align)

public:
    /// Left, bottom, right, top.
    Vec4 Padding() const { return _padding; }
    void SetPadding(Vec4 padding) { Change(_padding, padding); }
    /// Where the children stand when there is more room than they need.
    Anchor Align() const { return _align; }
    void SetAlign(Anchor align) { Change(_align, align); }

    Wish GetWish(float width) const final;
    void ForgetWish() final { _known = {}; }
    void Arrange() final;
    bool Places(const Object& child) const override;

protected:
    /// A group answers two questions, without its padding: what the children need, and where each goes.
    virtual Wish WishFor(const std::vector<Object*>& children, float width) const = 0;
    virtual void PlaceAll(const std::vector<Object*>& children, const Box& room) = 0;

    template <class T>
    void Change(T& field, T value) {
        if (field == value) return;
        field = value;
        Layout::Mark(GetObject());
    }

    void OnEnable() override { Layout::Mark(GetObject()); }
    void OnSizeChanged() override;
    void OnChildrenChanged() override { Layout::Mark(GetObject()); }
    void OnChildResized() override { Layout::Mark(GetObject()); }

private:
    /// The last answers, by the width in the question: nested groups ask the same questions repeatedly.
    struct Answer {
        bool IsKnown = false;
        float Width = 0;
        Wish Said;
    };

    std::vector<Object*> PlacedChildren() const;

    Vec4 _padding;
    Anchor _align{{0, 1}};
    mutable std::array<Answer, 3> _known;
    mutable std::size_t _nextAnswer = 0;
    Vec2 _arrangedSize{-1, -1};
};
