/*
 * Keeps objects just for the rows in view and reuses them as the content moves. Measure asks the
 * source for the size of each row and stores where it starts; Fill compares the visible range with
 * _cells, gives back what has left and has the source make what is missing. During MakeCell the
 * source calls TakeCell, which prefers a cell from _free to a new one. Scrolling, jumps and
 * snapping just move the content, and Fill in OnLateUpdate catches up.
 */
#include "engine/Ui/RecyclingList.h"

#include "engine/Scene/Template.h"

#include <algorithm>
#include <cmath>

REGISTER_COMPONENT(RecyclingList)

void RecyclingList::OnCreate() {
    ScrollView::OnCreate();
    if (!HasContent()) SetContent(Object::Create("Content", &Viewport()));
    Placement& place = Content().Place();
    // Pinned to the start edge and stretched across the other direction, so that position 0 is the
    // start of the list and Offset can be read straight from the position.
    if (IsSideways()) {
        place.SetAnchors({0, 0}, {0, 1});
        place.SetPivot({0, 0.5f});
    } else {
        place.SetAnchors({0, 1}, {1, 1});
        place.SetPivot({0.5f, 1});
    }
    place.SetPosition({});
    place.SetSizeDelta({});
    if (_source) Reload();
}

void RecyclingList::SetSource(ListSource* source) {
    _source = source;
    Reload();
}

void RecyclingList::SetPadding(Vec4 padding) {
    if (_padding == padding) return;
    _padding = padding;
    if (!HasContent()) return;
    const float offset = Offset();
    Measure();
    SetOffset(offset);
    Fill();
}

float RecyclingList::Length() const {
    const Vec2 size = Content().Place().Size();
    return IsSideways() ? size.X : size.Y;
}

float RecyclingList::ViewLength() const {
    const Vec2 size = ViewBox().Size();
    return IsSideways() ? size.X : size.Y;
}

float RecyclingList::Offset() const {
    const Vec2 position = Content().Place().Position();
    // Scrolling on moves sideways content to the left, which is negative, but vertical content up,
    // which is positive.
    return IsSideways() ? -position.X : position.Y;
}

void RecyclingList::SetOffset(float offset) {
    // Content shorter than the view has an upper limit of 0 and so stays at the start.
    offset = std::clamp(offset, 0.f, std::max(Length() - ViewLength(), 0.f));
    const Vec2 position = Content().Place().Position();
    SetContentPosition(IsSideways() ? Vec2{-offset, position.Y} : Vec2{position.X, offset});
}

float RecyclingList::StartOf(int index) const {
    return _starts[static_cast<std::size_t>(index)];
}

/// The row at a place of the content, or the nearest one.
int RecyclingList::FindAt(float place) const {
    // Finds the first start beyond the place and steps back one. With starts 0, 100 and 200, place
    // 150 finds the third and returns row 1; a place before the first row gives 0.
    const auto after = std::upper_bound(_starts.begin(), _starts.end(), place);
    return std::max(static_cast<int>(after - _starts.begin()) - 1, 0);
}

int RecyclingList::FirstVisible() const {
    if (_starts.empty()) return -1;
    const int index = FindAt(Offset());
    // The offset can lie in the spacing behind a row. If row 0 ends at 90 and row 1 starts at 100,
    // offset 95 counts as row 1.
    const bool isPast = StartOf(index) + _sizes[static_cast<std::size_t>(index)] <= Offset();
    return isPast && index + 1 < CellCount() ? index + 1 : index;
}

int RecyclingList::LastVisible() const {
    // Just short of the end of the view, so that a row starting exactly there doesn't count as
    // visible.
    return _starts.empty() ? -1 : FindAt(std::nextafter(Offset() + ViewLength(), 0.f));
}

void RecyclingList::Reload(Keep keep) {
    if (!HasContent()) return;  // the list is filled when it is created
    if (_jump) _jump->Kill();
    const float hidden = Length() - ViewLength();
    // The position is kept as a part of the hidden length, because the rows may have changed: 300
    // of 600 becomes 500 of 1000.
    const float part = keep == Keep::Position && hidden > 0 ? Offset() / hidden : 0;
    // The member is emptied first, so listeners of OnCellGivenBack no longer find these cells
    // through FindCell or IndexOf.
    for (Cell& cell : std::exchange(_cells, {}))
        GiveBack(std::move(cell));
    Measure();
    if (keep == Keep::Nothing) Stop();
    SetOffset(part * std::max(Length() - ViewLength(), 0.f));
    Fill();
}

void RecyclingList::Measure() {
    const int count = _source ? _source->CellCount() : 0;
    // W is the top and Y the bottom. With 10 at the top, spacing 5 and rows of 100 and 50, the
    // starts are 10 and 115 and the content ends at 165 plus the bottom padding.
    float place = IsSideways() ? _padding.X : _padding.W;
    _starts.clear();
    _sizes.clear();
    for (int i = 0; i < count; ++i) {
        if (i > 0) place += _spacing;
        _starts.push_back(place);
        _sizes.push_back(_source->CellSize(i));
        place += _sizes.back();
    }
    place += IsSideways() ? _padding.Z : _padding.Y;
    Content().Place().SetSizeDelta(IsSideways() ? Vec2{place, 0} : Vec2{0, place});
}

Object* RecyclingList::FindCell(int index) const {
    for (const Cell& cell : _cells)
        if (cell.Index == index) return cell.Shown.Get();
    return nullptr;
}

int RecyclingList::IndexOf(const Object& object) const {
    for (const Cell& cell : _cells)
        if (cell.Shown == &object) return cell.Index;
    return -1;
}

/// Removes the cells that have left the view, and fills the gaps.
void RecyclingList::Fill() {
    // Both are -1 for an empty list: then every cell goes, and the loop that makes cells doesn't
    // run.
    const int first = FirstVisible();
    const int last = LastVisible();
    std::vector<Cell> gone;
    // Backwards, so that erasing doesn't shift the entries still to be checked. Cells whose object
    // no longer exists go too.
    for (std::size_t i = _cells.size(); i-- > 0;) {
        const int index = _cells[i].Index;
        if (_cells[i].Shown && index >= first && index <= last) continue;
        gone.push_back(std::move(_cells[i]));
        _cells.erase(_cells.begin() + static_cast<std::ptrdiff_t>(i));
    }
    // Before new cells are made, so that they can be reused in this same pass, and after the loop
    // above, because listeners run here.
    for (Cell& cell : gone)
        GiveBack(std::move(cell));
    for (int index = first; index >= 0 && index <= last && index < CellCount(); ++index) {
        if (FindCell(index)) continue;
        // TakeCell sets this during MakeCell. Cleared first, so that an object the source got
        // elsewhere doesn't inherit the kind of the previous row.
        _takenKind.clear();
        Object& object = _source->MakeCell(*this, index);
        _cells.push_back({index, _takenKind, &object});
        Put(object, index);
    }
}

void RecyclingList::Put(Object& cell, int index) {
    Placement& place = cell.Place();
    const float start = StartOf(index);
    const float size = _sizes[static_cast<std::size_t>(index)];
    if (IsSideways()) {
        place.SetAnchors({0, 0}, {0, 1});
        place.SetOffsets({start, _padding.Y}, {start + size, -_padding.W});
    } else {
        place.SetAnchors({0, 1}, {1, 1});
        // Y grows upwards while rows run down: start 115 and size 50 give -165 to -115.
        place.SetOffsets({_padding.X, -start - size}, {-_padding.Z, -start});
    }
}

Object& RecyclingList::TakeCell(std::string_view templatePath) {
    // Fill stores this with the cell, and a later search in _free matches by it.
    _takenKind = templatePath;
    // The cell that was unused for longest, so that a row often gets its own cell back when the list is reloaded.
    std::erase_if(_free, [](const Cell& cell) { return !cell.Shown; });
    const auto found =
        std::find_if(_free.begin(), _free.end(), [&](const Cell& cell) { return cell.Kind == templatePath; });
    if (found != _free.end()) {
        Object& cell = *found->Shown;
        _free.erase(found);
        cell.SetActive(true);
        return cell;
    }
    Object& made = Template::Create(templatePath, &Content());
    OnNewCell(made);
    return made;
}

void RecyclingList::GiveBack(Cell cell) {
    if (!cell.Shown) return;
    cell.Shown->SetActive(false);
    OnCellGivenBack(*cell.Shown);
    // Checked again, as a listener may have destroyed the object.
    if (cell.Shown) _free.push_back(std::move(cell));
}

void RecyclingList::JumpTo(int index, Jump jump) {
    if (_starts.empty()) return;
    index = std::clamp(index, 0, CellCount() - 1);
    const float space = jump.WithSpacing ? _spacing : 0;
    // For start 500, size 100, spacing 10 and a CellOffset of 0.5 this is 500 - 5 + 55 = 550, the
    // middle of the row. A ViewOffset of 0.5 in a view of 400 then scrolls to 350.
    const float place = StartOf(index) - space / 2 * (jump.CellOffset > 0 ? 1 : 0) +
                        (_sizes[static_cast<std::size_t>(index)] + space) * jump.CellOffset;
    // At the start of the view the padding stays visible: row 0 behind a padding of 20 leads to
    // offset 0.
    const float margin = jump.ViewOffset > 0 ? 0 : IsSideways() ? _padding.X : _padding.W;
    const float to = place - margin - ViewLength() * jump.ViewOffset;
    if (_jump) _jump->Kill();
    Stop();
    if (jump.Seconds <= 0) {
        SetOffset(to);
        // Filled before OnDone, so that the callback can already find the cell of the row.
        Fill();
        if (jump.OnDone) jump.OnDone();
        return;
    }
    // Clamped beforehand, so that the easing ends at the edge instead of being cut off there by
    // SetOffset.
    const float end = std::clamp(to, 0.f, std::max(Length() - ViewLength(), 0.f));
    _jump = Tweens::Value<float>(Offset(), end, jump.Seconds, [this](float offset) { SetOffset(offset); });
    _jump->SetEase(jump.Curve)->BindTo(*this)->SetTarget(*this);
    if (jump.OnDone) _jump->OnComplete(std::move(jump.OnDone));
}

void RecyclingList::OnBeginDrag(PointerEvent& event) {
    // Needed here too, because the base returns early when it hands the drag to another view, and
    // the jump would go on.
    if (_jump) _jump->Kill();
    ScrollView::OnBeginDrag(event);
}

void RecyclingList::OnEndDrag(PointerEvent& event) {
    // Read first, since the base clears it. Snap comes after the base, which measures the final
    // speed.
    const bool wasDragging = IsDragging();
    ScrollView::OnEndDrag(event);
    if (_snaps && wasDragging && event.IsPrimary) Snap();
}

/// Moves to the row that is nearest to where the flick would end, but at most one view further.
void RecyclingList::Snap() {
    if (_starts.empty()) return;
    const float speed = IsSideways() ? -Velocity().X : Velocity().Y;
    // A quarter of a second at the present speed: 800 per second goes 200 further.
    const float way = std::clamp(speed * 0.25f, -ViewLength(), ViewLength());
    const float end = Offset() + way + (IsSideways() ? _padding.X : _padding.W);
    int index = FindAt(end);
    // FindAt gives the row before the place, but the next start may be closer: for 170 between 100
    // and 200 it is the second.
    if (index + 1 < CellCount() && StartOf(index + 1) - end < end - StartOf(index)) ++index;
    Jump jump;
    jump.Seconds = _snapSeconds;
    jump.Curve = Ease::Out;
    jump.OnDone = [this, index] { OnSnapped(index); };
    JumpTo(index, std::move(jump));
}

void RecyclingList::OnLateUpdate() {
    // The base moves the content first, so that Fill sees the position of this frame and no gap
    // appears.
    ScrollView::OnLateUpdate();
    Fill();
}

void RecyclingList::OnSizeChanged() {
    if (_source) Fill();
}
