#pragma once

#include "engine/Ui/Graphic.h"
#include "engine/Ui/Pointer.h"

#include <span>

class Clip;

/// The loudness of a voice message over time, as a row of bars. The played part is coloured, and a horizontal drag
/// seeks. Vertical drags go to the list.
class Waveform : public Graphic, public PressListener, public DragListener {
    COMPONENT(Waveform, Graphic, _blocksNum, _progressColor, _leastHeight)

public:
    /// The position of the finger: 0 at the left edge, 1 at the right one.
    Event<float> OnStartDragEvent, OnDragEvent;
    Event<> OnStopDragEvent;
    /// The touch has turned out to be a scroll of the list.
    Event<> OnCancelDragEvent;

    /// `count` heights, the largest of them 1; all 0 for silence, and for too few samples.
    static std::vector<float> CreateBlockHeightMultipliers(std::span<const float> samples, int channels, int count);

    void Draw(const Clip& clip);
    void SetProgress(float value) { _progress = value; }
    void SetDefaultColor(Color color) { SetColor(color); }
    void SetProgressColor(Color color) { _progressColor = color; }
    /// From the lower left corner of the row.
    Box Bar(std::size_t index) const;

    void Draw(Renderer& renderer) override;
    void OnPointerDown(PointerEvent& event) override { OnStartDragEvent(PositionOf(event)); }
    void OnPointerUp(PointerEvent&) override { OnStopDragEvent(); }
    void OnBeginDrag(PointerEvent& event) override;
    void OnDrag(PointerEvent& event) override { OnDragEvent(PositionOf(event)); }
    void OnEndDrag(PointerEvent&) override {}

private:
    float PositionOf(const PointerEvent& event) const;
    void DrawBars(Renderer& renderer, Color color) const;

    int _blocksNum = 20;
    Color _progressColor;
    float _leastHeight = 2;

    std::vector<float> _heights;
    float _progress = 0;
};
