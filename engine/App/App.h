#pragma once

#include "engine/Core/Event.h"
#include "engine/Draw/Renderer.h"

#include <functional>
#include <memory>
#include <string>

struct AppOptions {
    std::string Title;
    Vec2 Phone{1080, 2340};  ///< pixels of the simulated phone
    bool HasNotch = false;
    bool TakesPictures = false;  ///< also without a window
    bool IsHeadless = false;     ///< no window; time is stepped by hand
    Color Background = Color::White;
    std::shared_ptr<const Gradient> Surround;  ///< beside the canvas, in a window that is wider than a phone
};

/// The window and the frame loop. One frame does, in this order: fingers, starts, updates, timed calls and routines,
/// resumed tasks, tweens, starts of what is new, late updates, layout, drawing, ends of frames, destructions.
/// A picture that is the same as the last one isn't drawn, and while nothing is under way the loop sleeps until a
/// touch, an answer from outside or the `Alarm`.
class App : public Referable {
public:
    /// Throws an ordinary error with advice when there is no display.
    explicit App(AppOptions options);
    ~App() override;
    static App& Current();

    /// Builds the first scene, then runs until `Quit` is called. Returns the program's exit code.
    int Run(const std::function<void()>& buildScene);
    void Quit(int result = 0);
    bool IsOver() const { return _isOver; }

    /// One frame; the clock has moved on by this much.
    void Frame(double seconds);
    /// For headless runs: steps the clock in frames, and gives answers from outside the time to arrive.
    void Pass(double seconds, double step = 1 / 60.);
    /// What is visible now, in the phone's own size.
    Pixels Screenshot();

    /// Whether the player uses the game, or has put it away.
    void SetFocus(bool hasFocus);
    bool HasFocus() const { return _hasFocus; }
    Event<bool> OnFocusChanged;
    /// Whether the game is invisible. Nothing is drawn then, and the time that passes is sleep (see `Clock::Awake`).
    void SetHidden(bool isHidden);
    bool IsHidden() const { return _isHidden; }
    /// For headless runs: continues on another phone.
    void SetPhone(Vec2 pixels, bool hasNotch);

    const AppOptions& Options() const { return _options; }
    bool IsHeadless() const { return _options.IsHeadless; }
    /// Time that the frame's own work took, without waiting for the screen, in seconds.
    double LastFrameWork() const { return _lastWork; }
    /// Hands the picture to the device as a frame with a window does, and returns how long that took.
    double DrawingWork();

private:
    void OpenWindow();
    void ReportKeyboard();
    void ReadInput();
    void WaitOutside();
    void FitCanvas();
    void Draw();
    void Show();
    double Rest(double since);
    void Sleep(double seconds);
    void Press(int id, Vec2 at, bool isPrimary);
    Vec2 ToCanvas(float x, float y) const;

    AppOptions _options;
    struct Window;
    std::unique_ptr<Window> _window;
    std::unique_ptr<Renderer> _renderer;
    Vec2 _pixels;
    bool _hasFocus = true;
    bool _isHidden = false;
    bool _isWindowOld = true;  ///< its content was lost
    int _stillFrames = 0;      ///< in a row, without a change, a touch or a sleep
    int _afterFrames = 0;      ///< still to come before a sleep, in case the last movement only pauses
    bool _isOver = false;
    int _result = 0;
    double _lastWork = 0;
    double _waitedOutside = 0;
};
