#pragma once

#include "engine/Ui/Graphic.h"
#include "engine/Ui/Pointer.h"

#include <span>

class Clip;

/// How loud a voice message is along its way, as a row of bars. They are coloured as far as it has been heard, and a
/// finger on them asks for another place. One that moves up or down is left to the list.
class Waveform : public Graphic, public PressListener, public DragListener {
    COMPONENT(Waveform, Graphic, _blocksNum, _progressColor, _leastHeight)

public:
    /// With the place of the finger: 0 at the left edge, 1 at the right one.
    Event<float> OnStartDragEvent, OnDragEvent;
    Event<> OnStopDragEvent;
    /// The finger only came down here to scroll the list.
    Event<> OnCancelDragEvent;

    /// So many heights, the largest of them 1; all 0 for silence, and for too few samples.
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
