#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/ScrollView.h"

#include <string>
#include <string_view>
#include <vector>

class RecyclingList;

/// The rows of a list.
struct ListSource {
    virtual ~ListSource() = default;
    virtual int CellCount() = 0;
    /// Its height, or its width in a horizontal list.
    virtual float CellSize(int index) = 0;
    /// Takes a cell from the list and fills it: `list.TakeCell<ChatRow>("UI/ChatRow").Show(_chats[index])`.
    virtual Object& MakeCell(RecyclingList& list, int index) = 0;
};

/// A scroll view with any number of rows, of which only the visible ones exist as objects. A cell that leaves the view
/// is used again for another row.
class RecyclingList : public ScrollView {
    COMPONENT(RecyclingList, ScrollView, _spacing, _padding, _snaps, _snapSeconds)

public:
    enum class Keep { Nothing, Position };
    struct Jump {
        float ViewOffset = 0;  ///< this part of the view meets `CellOffset`: 0 start, 0.5 middle, 1 end
        float CellOffset = 0;
        bool WithSpacing = true;  ///< half of it belongs to each side of a cell
        double Seconds = 0;
        Ease Curve;
        std::function<void()> OnDone;
    };

    /// A cell was created; listeners can be added to it here.
    Event<Object&> OnNewCell;
    /// A cell has left the view and waits for its next row.
    Event<Object&> OnCellGivenBack;
    /// The list has come to rest on this row. Raised only by a list that snaps.
    Event<int> OnSnapped;

    /// The source has to exist as long as the list, or be replaced by null.
    void SetSource(ListSource* source);
    /// Reads all rows from the source again, and shows the start of the list or its present relative position.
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

    /// An unused cell, or a new one. Only for `ListSource::MakeCell`.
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
    /// How much of the content lies before the start of the view.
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
