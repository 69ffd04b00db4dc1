/*
 * Runs the steps of a frame around drawing. Arrivals are counted down first, so one that begins
 * during the later steps keeps its full time until the next frame.
 */
#include "engine/Ui/FrameSteps.h"

#include "engine/Core/Clock.h"
#include "engine/Core/Task.h"
#include "engine/Motion/Tween.h"
#include "engine/Scene/Scene.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Layout.h"

void FrameSteps::BeforeDrawing(double seconds) {
    Scene& scene = Scene::Current();
    Clock::SetFrameSeconds(seconds);
    Arrival::Run(seconds);
    scene.RunStarts();
    scene.RunUpdates();
    scene.RunTimedCalls();
    Tasks::Run();
    Tweens::Run(seconds);
    scene.RunStarts();
    scene.RunLateUpdates();
    scene.RunStarts();  // rows that have just scrolled into view
    scene.TellSizes();
    // Comes last, to place what the steps above have changed.
    Layout::Run();
}

void FrameSteps::AfterDrawing() {
    Routines::Run(true);
    Scene::Current().RunDestructions();
}
