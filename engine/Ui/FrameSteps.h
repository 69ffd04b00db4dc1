#pragma once

/// A frame without its window: the steps before and after drawing, in the order that engine/README.md gives.
namespace FrameSteps {

/// The clock has moved on by this much. Afterwards everything is ready to be drawn.
void BeforeDrawing(double seconds);
void AfterDrawing();

}  // namespace FrameSteps
