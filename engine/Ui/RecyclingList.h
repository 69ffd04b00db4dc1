#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/ScrollView.h"

#include <string>
#include <string_view>
#include <vector>

class RecyclingList;

/// Knows what a list shows.
struct ListSource {
    virtual ~ListSource() = default;
    virtual int CellCount() = 0;
    /// Its height, or its width in a horizontal list.
    virtual float CellSize(int index) = 0;
    /// Takes a cell from the list and fills it: `list.TakeCell<ChatRow>("UI/ChatRow").Show(_chats[index])`.
    virtual Object& MakeCell(RecyclingList& list, int index) = 0;
};

/// A scroll view over any number of rows, of which only those in sight exist. A cell that leaves the view is given back
/// and shows another row next.
class RecyclingList : public ScrollView {
    COMPONENT(RecyclingList, ScrollView, _spacing, _padding, _snaps, _snapSeconds)

public:
    enum class Keep { Nothing, Position };
    struct Jump {
        float ViewOffset = 0;  ///< which part of the view meets which part of the cell: 0 start, 0.5 middle, 1 end
        float CellOffset = 0;
        bool WithSpacing = true;  ///< the spacing belongs half to each side of a cell
        double Seconds = 0;
        Ease Curve;
        std::function<void()> OnDone;
    };

    /// A cell has just been made; the place to subscribe to it, once.
    Event<Object&> OnNewCell;
    /// A cell is out of sight and waits for its next row.
    Event<Object&> OnCellGivenBack;
    /// The list has come to rest on this row. Only a list that snaps tells it.
    Event<int> OnSnapped;

    /// The source has to live as long as the list, or take itself off.
    void SetSource(ListSource* source);
    /// Asks the source for everything anew: at the start, or where the list stands now, as a part of its length.
    void Reload(Keep keep = Keep::Nothing);
    void JumpTo(int index, Jump jump);
    void JumpTo(int index) { JumpTo(index, Jump()); }

    int CellCount() const { return static_cast<int>(_starts.size()); }
    /// The object that shows this row now, or null.
    Object* FindCell(int index) const;
    /// The row that an object shows, or -1.
    int IndexOf(const Object& cell) const;
    int FirstVisible() const;
    int LastVisible() const;
    /// At the start of the list: left or top, right or bottom at its end.
    Vec4 Padding() const { return _padding; }
    void SetPadding(Vec4 padding);

    /// A cell that isn't needed any more, or a new one. Only for `ListSource::MakeCell`.
    Object& TakeCell(std::string_view templatePath);
    template <class T>
    T& TakeCell(std::string_view templatePath) {
        if (T* cell = TakeCell(templatePath).Get<T>()) return *cell;
        throw Error("\"" + std::string(templatePath) + "\" is no " + std::string(T::Info().Name));
    }

    void OnBeginDrag(PointerEvent& event) override;
    void OnEndDrag(PointerEvent& event) override;

protected:
    void OnCreate() override;
    void OnLateUpdate() override;
    void OnSizeChanged() override;

private:
    struct Cell {
        int Index;
        std::string Kind;
        Ref<Object> Shown;
    };

    bool IsSideways() const { return IsHorizontal() && !IsVertical(); }
    float Length() const;
    float ViewLength() const;
    /// How much of the content lies before the view's start.
    float Offset() const;
    void SetOffset(float offset);
    float StartOf(int index) const;
    int FindAt(float place) const;
    void Measure();
    void Fill();
    void Put(Object& cell, int index);
    void GiveBack(Cell cell);
    void Snap();

    float _spacing = 0;
    Vec4 _padding;
    bool _snaps = false;
    double _snapSeconds = 0.3;

    ListSource* _source = nullptr;
    std::vector<float> _starts;
    std::vector<float> _sizes;
    std::vector<Cell> _cells;
    std::vector<Cell> _free;
    std::string _takenKind;
    TweenRef _jump;
};
