#pragma once

#include "engine/Ui/Layout.h"

/// Sets how much room its object needs, instead of its content. Width and height; negative numbers mean no wish.
///
///     <Label text="…" LayoutElement.flexible="1 0" LayoutElement.most="784 -1"/>
class LayoutElement : public Component, public LayoutWish {
    COMPONENT(LayoutElement, Component, _least, _preferred, _flexible, _most, _isIgnored)

public:
    Vec2 Least() const { return _least; }
    void SetLeast(Vec2 least) { Change(_least, least); }
    Vec2 Preferred() const { return _preferred; }
    void SetPreferred(Vec2 preferred) { Change(_preferred, preferred); }
    Vec2 Flexible() const { return _flexible; }
    Vec2 Most() const { return _most; }
    void SetMost(Vec2 most) { Change(_most, most); }
    /// The groups above don't place it.
    bool IsIgnored() const { return _isIgnored; }

    Wish GetWish(float) const override { return {_least, _preferred, _flexible, _most}; }
    int WishPriority() const override { return 2; }

protected:
    void OnEnable() override { Layout::Mark(GetObject()); }

private:
    template <class T>
    void Change(T& field, T value) {
        if (field == value) return;
        // A change may add it to its group, or remove it.
        Layout::Mark(GetObject());
        field = value;
        Layout::Mark(GetObject());
    }

    Vec2 _least{-1, -1};
    Vec2 _preferred{-1, -1};
    Vec2 _flexible{-1, -1};
    Vec2 _most{-1, -1};
    bool _isIgnored = false;
};
