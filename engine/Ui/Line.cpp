/*
 * Measures and places children in a horizontal or vertical line; Way lets one summing routine
 * serve both directions. WishFor adds up what the children want, and PlaceAll later divides the
 * real room with Share and fits each child into its box. Share and Gaps serve both stages, so the
 * sizes asked about and the sizes given follow the same rule. A row has to settle widths before it
 * can ask for heights, while a column passes its width straight on to its children.
 */
#include "engine/Ui/Line.h"

#include <algorithm>

REGISTER_COMPONENT(Line)
REGISTER_COMPONENT(Row)
REGISTER_COMPONENT(Column)

namespace {

/// The direction of the line: the coordinate along it comes first.
struct Way {
    float Vec2::* Along;
    float Vec2::* Across;
};
constexpr Way Horizontal{&Vec2::X, &Vec2::Y};
constexpr Way Vertical{&Vec2::Y, &Vec2::X};

std::vector<Wish> WishesOf(const std::vector<Object*>& children, float width = -1) {
    std::vector<Wish> wishes;
    wishes.reserve(children.size());
    for (const Object* child : children)
        wishes.push_back(Layout::WishOf(*child, width));
    return wishes;
}

/// Combines the wishes of all children in a line.
Wish Together(const std::vector<Wish>& wishes, Way way, float gaps) {
    Wish sum{{0, 0}, {0, 0}, {0, 0}, {-1, -1}};
    // Gaps count towards the least length as well as the preferred one, because Share takes them
    // off before it shrinks anything.
    sum.Least.*way.Along = sum.Preferred.*way.Along = gaps;
    for (const Wish& wish : wishes) {
        sum.Least.*way.Along += wish.Least.*way.Along;
        sum.Preferred.*way.Along += wish.Preferred.*way.Along;
        sum.Flexible.*way.Along += wish.Flexible.*way.Along;
        // Across the line the children lie side by side, so the largest wish decides and nothing
        // is added up.
        sum.Least.*way.Across = std::max(sum.Least.*way.Across, wish.Least.*way.Across);
        sum.Preferred.*way.Across = std::max(sum.Preferred.*way.Across, wish.Preferred.*way.Across);
        sum.Flexible.*way.Across = std::max(sum.Flexible.*way.Across, wish.Flexible.*way.Across);
    }
    return sum;
}

}  // namespace

// Two children with least 50 and preferred 100 in a room of 150 get an ease of 0.5, so 75 each. In
// a room of 300 with flexible parts 1 and 0, the 100 left over goes to the first: 200 and 100.
// Below the least total the ease is 0 and the children keep their least lengths, so the line
// overflows.
std::vector<float> Line::Share(const std::vector<Wish>& wishes, float Vec2::* along, float length) const {
    float least = 0, preferred = 0, flexible = 0;
    for (const Wish& wish : wishes) {
        least += wish.Least.*along;
        preferred += wish.Preferred.*along;
        flexible += _expands ? std::max(1.f, wish.Flexible.*along) : wish.Flexible.*along;
    }
    const float room = length - Gaps(wishes.size());
    // Between the least and the preferred length, all children shrink by the same ratio.
    const float ease = preferred > least ? Clamp01((room - least) / (preferred - least)) : 1;
    const float rest = flexible > 0 ? std::max(0.f, room - preferred) / flexible : 0;

    std::vector<float> shares;
    shares.reserve(wishes.size());
    for (const Wish& wish : wishes) {
        const float share = _expands ? std::max(1.f, wish.Flexible.*along) : wish.Flexible.*along;
        // What the cap cuts off isn't offered to the other children, so the shares can add up to
        // less than the room.
        shares.push_back(
            std::min(Mix(wish.Least.*along, wish.Preferred.*along, ease) + rest * share, wish.Most.*along));
    }
    return shares;
}

// In a length of 100, a child that prefers 40 gets 40, and a filling one gets 100. The upper limit
// holds in both cases.
float Line::Across(const Wish& wish, float Vec2::* across, float length) const {
    const bool isFilling = _fills || wish.Flexible.*across > 0;
    return std::min(isFilling ? length : std::min(length, wish.Preferred.*across), wish.Most.*across);
}

Wish Row::WishFor(const std::vector<Object*>& children, float width) const {
    std::vector<Wish> wishes = WishesOf(children);
    // A negative width means that none is given yet, and the first wishes stand. Otherwise each
    // child is asked again at its share of the width, because its height can depend on it.
    if (width >= 0) {
        const std::vector<float> widths = Share(wishes, &Vec2::X, width);
        for (std::size_t i = 0; i < children.size(); ++i) {
            const Wish narrow = Layout::WishOf(*children[i], widths[i]);
            // The second answer may lower the preferred width but not raise it.
            wishes[i].Preferred.X = std::min(wishes[i].Preferred.X, narrow.Preferred.X);
            wishes[i].Least.Y = narrow.Least.Y;
            wishes[i].Preferred.Y = narrow.Preferred.Y;
        }
    }
    Wish wish = Together(wishes, Horizontal, Gaps(children.size()));
    // A plate that fills the row from top to bottom doesn't make the row itself grow.
    wish.Flexible.Y = 0;
    return wish;
}

void Row::PlaceAll(const std::vector<Object*>& children, const Box& room) {
    // Starts from the same wishes without a width as WishFor, so equal widths in lead to equal
    // shares out.
    const std::vector<float> widths = Share(WishesOf(children), &Vec2::X, room.Width());
    float used = Gaps(children.size());
    for (const float width : widths)
        used += width;
    // With 100 to spare and an alignment of 0.5 the row starts 50 in. When the children overflow,
    // nothing is spare and they start at the left edge.
    float x = room.Min.X + std::max(0.f, room.Width() - used) * Align().Point.X;
    for (std::size_t n = 0; n < children.size(); ++n) {
        // Reversing changes only the order of placing; the widths still belong to the child's own
        // index.
        const std::size_t i = _isReversed ? children.size() - 1 - n : n;
        const float height = Across(Layout::WishOf(*children[i], widths[i]), &Vec2::Y, room.Height());
        const float y = room.Min.Y + (room.Height() - height) * Align().Point.Y;
        children[i]->Place().Fit(Box::At({x, y}, {widths[i], height}));
        x += widths[i] + _spacing;
    }
}

Wish Column::WishFor(const std::vector<Object*>& children, float width) const {
    return Together(WishesOf(children, width), Vertical, Gaps(children.size()));
}

void Column::PlaceAll(const std::vector<Object*>& children, const Box& room) {
    // The same question as in WishFor, now with the actual width, so that heights fit the room the
    // children really have.
    const std::vector<Wish> wishes = WishesOf(children, room.Width());
    const std::vector<float> heights = Share(wishes, &Vec2::Y, room.Height());
    float used = Gaps(children.size());
    for (const float height : heights)
        used += height;
    // Y points upward, so the column starts at the top and works down. An alignment of 1 leaves no
    // space above; 0 moves the start down by all the spare room.
    float y = room.Max.Y - std::max(0.f, room.Height() - used) * (1 - Align().Point.Y);
    for (std::size_t n = 0; n < children.size(); ++n) {
        const std::size_t i = _isReversed ? children.size() - 1 - n : n;
        const float width = Across(wishes[i], &Vec2::X, room.Width());
        const float x = room.Min.X + (room.Width() - width) * Align().Point.X;
        // The height comes off first, because the box is given by its lower edge.
        y -= heights[i];
        children[i]->Place().Fit(Box::At({x, y}, {width, heights[i]}));
        y -= _spacing;
    }
}
