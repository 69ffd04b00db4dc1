/*
 * Opens the window, runs the frame loop and decides how long to rest between frames. Run
 * alternates Frame, which reads input, steps the scene and the sound and draws, with Rest, which
 * sleeps longer the less is going on. The two share _stillFrames and _afterFrames: input and
 * changed pictures set them, and Rest counts them on. Without a window, Pass moves the clock on in
 * steps instead, and pictures are drawn on request. There is one App at a time, which Current
 * finds.
 */
#include "engine/App/App.h"

#include "engine/App/Stage.h"
#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Log.h"
#include "engine/Core/Memory.h"
#include "engine/Core/Task.h"
#include "engine/Motion/Tween.h"
#include "engine/Scene/Scene.h"
#include "engine/Sound/Mixer.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/FrameSteps.h"
#include "engine/Ui/Keyboard.h"
#include "engine/Ui/Pointer.h"
#include "engine/Ui/TextInput.h"

#include <SDL.h>
#include <chrono>
#include <thread>

static constexpr int FramesUntilStill = 30;
static constexpr double FrameSeconds = 1 / 60.;
static constexpr double StillFrameSeconds = 1 / 15.;
static constexpr double HiddenFrameSeconds = 0.5;
static constexpr double LongestRest = 1;  // updates without an alarm run at least this often, in seconds
static constexpr double LongestHiddenRest = 10;
// A slow frame moves the game on by at most this, so that nothing jumps.
static constexpr double LongestFrame = 0.1;
// Must stay above LongestRest, or an ordinary rest would count as sleep and its time be lost to
// the game.
static constexpr double ShortestSleep = 2;  // a longer gap between two frames is sleep, not work
/// Of the screen. SDL reports only whether the keyboard is shown, not its height.
static constexpr float KeyboardPart = 0.4f;

static App* current = nullptr;

struct App::Window {
    SDL_Window* Handle = nullptr;
    SDL_GLContext Context = nullptr;

    // The context goes before its window, and either may be missing when OpenWindow has thrown
    // halfway.
    ~Window() {
        if (Context) SDL_GL_DeleteContext(Context);
        if (Handle) SDL_DestroyWindow(Handle);
    }
};

App::App(AppOptions options) : _options(std::move(options)), _pixels(_options.Phone) {
    if (current) throw Error("there is a window already");
    if (_options.IsHeadless) {
        Clock::Hold(Clock::UtcNow());
        // Pictures that are read before there is a renderer can't be drawn later.
        if (_options.TakesPictures) _renderer = std::make_unique<Renderer>(nullptr);
    } else {
        OpenWindow();
    }
    // Set last, so that a constructor that throws leaves no App behind it.
    current = this;
}

App::~App() {
    // The scene goes first, while Current, the renderer and the window still work for whatever it
    // calls on its way out; the renderer goes before the window whose context it draws with.
    Scene::LoadNow([] {});
    Tweens::KillAll();
    Mixer::SetPaused(false);
    _renderer.reset();
    _window.reset();
    current = nullptr;
}

App& App::Current() {
    if (!current) throw Error("there is no window");
    return *current;
}

void App::OpenWindow() {
    // The driver's name is null when video didn't start, so it is asked for only on success.
    const bool hasVideo = SDL_InitSubSystem(SDL_INIT_VIDEO) == 0;
    // Without a display, SDL would open the window on an invisible one.
    const std::string_view driver = hasVideo ? SDL_GetCurrentVideoDriver() : "";
    if (!hasVideo || driver == "offscreen" || driver == "dummy")
        throw Error("there is no display here: play with --headless");
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 0);  // otherwise the buffer would be as large as the picture

    SDL_Rect desk{0, 0, static_cast<int>(_options.Phone.X), static_cast<int>(_options.Phone.Y)};
    SDL_GetDisplayUsableBounds(0, &desk);
    const float room = 0.94f;
    // Shrinks but doesn't enlarge: a phone of 1080 by 2400 on a wide desktop 1040 high gets scale
    // 0.407 and a window of about 440 by 977.
    const float scale = std::min({1.f, room * static_cast<float>(desk.h) / _options.Phone.Y,
                                  room * static_cast<float>(desk.w) / _options.Phone.X});

    _window = std::make_unique<Window>();
    _window->Handle =
        SDL_CreateWindow(_options.Title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                         static_cast<int>(_options.Phone.X * scale), static_cast<int>(_options.Phone.Y * scale),
                         SDL_WINDOW_OPENGL | SDL_WINDOW_ALLOW_HIGHDPI | SDL_WINDOW_RESIZABLE);
    if (_window->Handle) _window->Context = SDL_GL_CreateContext(_window->Handle);
    if (!_window->Context)
        throw Error(std::string("no window could be opened (") + SDL_GetError() + "): play with --headless");
    SDL_GL_SetSwapInterval(1);
    SDL_DisableScreenSaver();
    _renderer = std::make_unique<Renderer>(_window->Handle);
}

void App::FitCanvas() {
    if (_window) {
        int width = 0, height = 0;
        // In pixels, which can be more than the window's own units on a dense display. Asked each
        // frame, so resizing needs no handling of its own.
        SDL_GL_GetDrawableSize(_window->Handle, &width, &height);
        _pixels = {static_cast<float>(width), static_cast<float>(height)};
    }
    if (Canvas* canvas = Canvas::Main()) Stage(_pixels, _options.HasNotch).Fit(*canvas);
}

void App::SetPhone(Vec2 pixels, bool hasNotch) {
    _options.Phone = _pixels = pixels;
    _options.HasNotch = hasNotch;
}

Vec2 App::ToCanvas(float x, float y) const {
    int width = 1, height = 1;
    SDL_GetWindowSize(_window->Handle, &width, &height);
    // Mouse positions come in window units, not pixels, so they go on as fractions: 195 in a
    // window 390 wide is 0.5.
    return Stage(_pixels, _options.HasNotch).ToCanvas({x / static_cast<float>(width), y / static_cast<float>(height)});
}

/// Pages that have slid away lie beside the canvas; touches there are ignored.
void App::Press(int id, Vec2 at, bool isPrimary) {
    // Just the press is tested; moves and releases pass from anywhere, so a finger that slides off
    // can still be lifted.
    if (Stage(_pixels, _options.HasNotch).Contains(at)) Pointers::Main().Down(id, at, isPrimary);
}

static void PressKey(SDL_Keycode key, int modifiers) {
    TextInput* field = TextInput::Current();
    if (!field) return;
    const bool isSelecting = (modifiers & KMOD_SHIFT) != 0;
    if (modifiers & KMOD_CTRL) {
        if (key == SDLK_a) field->Key(EditKey::SelectAll);
        if (key == SDLK_v) field->Type(std::unique_ptr<char, void (*)(void*)>(SDL_GetClipboardText(), SDL_free).get());
        return;
    }
    static constexpr std::pair<SDL_Keycode, EditKey> keys[] = {
        {SDLK_BACKSPACE, EditKey::Backspace}, {SDLK_DELETE, EditKey::Delete}, {SDLK_LEFT, EditKey::Left},
        {SDLK_RIGHT, EditKey::Right},         {SDLK_HOME, EditKey::Home},     {SDLK_END, EditKey::End},
        {SDLK_RETURN, EditKey::Enter},        {SDLK_ESCAPE, EditKey::Escape}};
    for (const auto& [code, meaning] : keys)
        if (code == key) field->Key(meaning, isSelecting);
}

/// A computer has no keyboard on its screen, and reports none.
void App::ReportKeyboard() {
    if (!_window || !SDL_HasScreenKeyboardSupport()) return;
    const bool isVisible = SDL_IsScreenKeyboardShown(_window->Handle);
    const Canvas* canvas = Canvas::Main();
    Keyboard::Report(isVisible, isVisible && canvas ? canvas->ScreenSize().Y * KeyboardPart : 0);
}

void App::ReadInput() {
    Pointers& pointers = Pointers::Main();
    if (Keyboard::IsWanted() != static_cast<bool>(SDL_IsTextInputActive()))
        Keyboard::IsWanted() ? SDL_StartTextInput() : SDL_StopTextInput();
    ReportKeyboard();
    SDL_Event event;
    while (SDL_PollEvent(&event)) {
        // It has done its work by waking Sleep; counted as input, it would keep the loop awake for
        // 30 frames.
        if (event.type == SDL_USEREVENT) continue;  // the alarm's bell
        _stillFrames = 0;
        _afterFrames = FramesUntilStill;
        switch (event.type) {
            case SDL_QUIT:
                Quit();
                break;
            case SDL_WINDOWEVENT:
                if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) SetFocus(false);
                if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) SetFocus(true);
                SetHidden(SDL_GetWindowFlags(_window->Handle) & (SDL_WINDOW_HIDDEN | SDL_WINDOW_MINIMIZED));
                _isWindowOld = true;
                break;
            case SDL_MOUSEBUTTONDOWN:
            case SDL_MOUSEBUTTONUP: {
                // SDL also reports touches as mouse events; without this a finger would press
                // twice.
                if (event.button.which == SDL_TOUCH_MOUSEID) break;
                const Vec2 at = ToCanvas(static_cast<float>(event.button.x), static_cast<float>(event.button.y));
                // SDL counts buttons from 1, so the left one becomes 0, the id that motion uses.
                const int id = event.button.button - 1;
                event.type == SDL_MOUSEBUTTONDOWN ? Press(id, at, id == 0) : pointers.Up(id, at);
                break;
            }
            case SDL_MOUSEMOTION:
                if (event.motion.which != SDL_TOUCH_MOUSEID)
                    pointers.Move(0, ToCanvas(static_cast<float>(event.motion.x), static_cast<float>(event.motion.y)));
                break;
            case SDL_MOUSEWHEEL:
                pointers.Wheel(pointers.Position(), {event.wheel.preciseX, event.wheel.preciseY});
                break;
            case SDL_FINGERDOWN:
            case SDL_FINGERMOTION:
            case SDL_FINGERUP: {
                int width = 1, height = 1;
                SDL_GetWindowSize(_window->Handle, &width, &height);
                const Vec2 at =
                    ToCanvas(event.tfinger.x * static_cast<float>(width), event.tfinger.y * static_cast<float>(height));
                // Starts at 10 to keep fingers apart from the usual mouse buttons: finger 1234567
                // becomes 577.
                const auto id = static_cast<int>(event.tfinger.fingerId % 1000) + 10;
                if (event.type == SDL_FINGERDOWN) Press(id, at, true);
                if (event.type == SDL_FINGERMOTION) pointers.Move(id, at);
                if (event.type == SDL_FINGERUP) pointers.Up(id, at);
                break;
            }
            case SDL_TEXTINPUT:
                if (TextInput* field = TextInput::Current()) field->Type(event.text.text);
                break;
            case SDL_TEXTEDITING:
                if (TextInput* field = TextInput::Current()) field->Compose(event.edit.text);
                break;
            case SDL_KEYDOWN:
                PressKey(event.key.keysym.sym, event.key.keysym.mod);
                break;
            default:
                break;
        }
    }
}

void App::SetFocus(bool hasFocus) {
    if (_hasFocus == hasFocus) return;
    _hasFocus = hasFocus;
    // A release outside the window may not arrive, so open presses are ended here.
    if (!hasFocus) Pointers::Main().Cancel();
    OnFocusChanged(hasFocus);
}

void App::SetHidden(bool isHidden) {
    _isHidden = isHidden;
    Mixer::SetPaused(isHidden);
    if (!isHidden) return;
    SetFocus(false);
    // When memory is short, a phone ends the largest of the apps in the background.
    Texture::ReleaseUnseen();
    GiveMemoryBack();
}

void App::Quit(int result) {
    // The frame under way is finished first; Run and Pass look at this between frames.
    _isOver = true;
    _result = result;
}

void App::Draw() {
    Stage(_pixels, _options.HasNotch).Draw(*_renderer, Canvas::Main(), _options.Background, _options.Surround.get());
}

void App::Show() {
    if (std::exchange(_isWindowOld, false)) return _renderer->End();
    // Rest takes one from _afterFrames each frame, so the 2 added here leave 1: ten changed frames
    // in a row buy about ten more.
    if (!_renderer->EndIfChanged()) return;
    _stillFrames = 0;
    // The longer something has moved, the longer the loop stays awake: a step of a countdown earns one frame.
    _afterFrames = std::min(_afterFrames + 2, FramesUntilStill);
}

void App::Frame(double seconds) {
    const auto began = std::chrono::steady_clock::now();
    // Before anything else runs, so that Rest sees the alarms this frame asks for and none from
    // the last.
    Alarm::Clear();
    if (_window) ReadInput();
    FitCanvas();
    FrameSteps::BeforeDrawing(seconds);
    Mixer::Update(seconds);
    const bool isSeen = _window && !_isHidden;
    if (isSeen) Draw();
    // Taken before Show, which may wait for the display and would hide how long the work took.
    _lastWork = std::chrono::duration<double>(std::chrono::steady_clock::now() - began).count();
    if (isSeen) Show();
    FrameSteps::AfterDrawing();
}

/// Gives pending answers from outside some real time, until it is clear that none will come soon.
void App::WaitOutside() {
    constexpr double Patience = 2;
    auto lastAnswer = std::chrono::steady_clock::now();
    // Once patience has run out, _waitedOutside stays above the limit and later calls don't wait,
    // until no outside work is left and it returns to 0.
    while (Tasks::OutsideWork::IsAny() && _waitedOutside < Patience) {
        std::this_thread::sleep_for(std::chrono::microseconds(200));
        if (Tasks::HasReady()) {
            Frame(0);
            lastAnswer = std::chrono::steady_clock::now();
        }
        const double waited = std::chrono::duration<double>(std::chrono::steady_clock::now() - lastAnswer).count();
        if (waited > Patience) _waitedOutside = waited;
    }
    if (!Tasks::OutsideWork::IsAny()) _waitedOutside = 0;
}

void App::Pass(double seconds, double step) {
    for (double passed = 0; passed < seconds && !_isOver;) {
        WaitOutside();
        // The last step is cut to fit: 0.1 seconds in steps of 0.03 make three of 0.03 and one of
        // 0.01.
        const double length = std::min(step, seconds - passed);
        Clock::Step(length);
        if (_isHidden) Clock::CountAsSleep(length);
        Frame(_isHidden ? 0 : length);
        passed += length;
    }
}

double App::DrawingWork() {
    const auto began = std::chrono::steady_clock::now();
    Draw();
    const auto done = std::chrono::steady_clock::now();
    _renderer->End();
    return std::chrono::duration<double>(done - began).count();
}

Pixels App::Screenshot() {
    if (!_renderer) throw Error("this run was begun without pictures");
    Draw();
    _renderer->End();
    return _renderer->Screenshot();
}

/// Waits until the next frame is due. Returns how much longer than a frame that was.
double App::Rest(double since) {
    _stillFrames = std::min(_stillFrames + 1, FramesUntilStill);
    _afterFrames = std::max(_afterFrames - 1, 0);
    const bool isUnderWay =
        _afterFrames > 0 || Alarm::StaysAwake() || Tasks::OutsideWork::IsAny() || !Pointers::Main().Pressed().empty();
    const double began = Clock::SinceStart();
    // One millisecond is held back, as sleeping tends to overrun: after 5 ms of work 10.7 ms are
    // left. A negative rest returns at once.
    const double restOfFrame = FrameSeconds - (began - since) - 0.001;
    // The full rate is kept without a window, with a task ready, or while something is under way,
    // visible and changed within the last 30 frames. The same activity behind a still picture
    // drops to 15 frames a second.
    if (!_window || Tasks::HasReady() || (isUnderWay && !_isHidden && _stillFrames < FramesUntilStill)) {
        std::this_thread::sleep_for(std::chrono::duration<double>(restOfFrame));
        return 0;
    }
    // Gives whatever begins next its full 30 frames before it can be slowed.
    if (!isUnderWay) _stillFrames = 0;
    Mixer::PrepareForRest();
    if (_isHidden) {
        Sleep(isUnderWay ? HiddenFrameSeconds : LongestHiddenRest);
    } else {
        const double longest = isUnderWay ? StillFrameSeconds : LongestRest;
        // The next alarm can shorten the rest, but not below the current frame, so that an overdue
        // one doesn't make the loop spin.
        Sleep(std::max(std::min(Alarm::SecondsLeft(), longest), restOfFrame));
    }
    // A rest of 0.5 seconds returns 0.483, which Run then plays as a step of its own.
    return std::max(0., Clock::SinceStart() - began - FrameSeconds);
}

/// A touch or an answer from another thread ends it at once.
void App::Sleep(double seconds) {
    // Set before HasReady is asked: an answer that arrives between the question and the wait then
    // leaves an event that ends the wait. The other way round it could be slept through.
    Alarm::SetBell([] {
        SDL_Event bell{.type = SDL_USEREVENT};
        SDL_PushEvent(&bell);
    });
    // The null leaves the event in the queue for ReadInput; rounding up keeps a tiny rest from
    // becoming 0 milliseconds.
    if (seconds > 0 && !Tasks::HasReady()) SDL_WaitEventTimeout(nullptr, static_cast<int>(std::ceil(seconds * 1000)));
    Alarm::SetBell(nullptr);
}

int App::Run(const std::function<void()>& buildScene) {
    Scene::LoadNow(buildScene);
    double last = Clock::SinceStart();
    double rested = 0;
    while (!_isOver) {
        const double now = Clock::SinceStart();
        const double passed = now - std::exchange(last, now);
        // A hidden or long-stopped game gets no time, so that nothing catches up at one stroke.
        const bool hasSlept = _isHidden || passed > ShortestSleep;
        if (hasSlept) Clock::CountAsSleep(passed);
        if (rested > 0 && !hasSlept) {
            // The time of a rest belongs to what existed before it. What begins with the next touch starts at 0.
            FrameSteps::BeforeDrawing(rested);
            Mixer::Update(rested);
            FrameSteps::AfterDrawing();
        }
        // rested has been played already: of 0.5 seconds with 0.483 rested, the frame gets 0.017.
        Frame(hasSlept ? 0 : std::min(passed - rested, LongestFrame));
        rested = Rest(now);
    }
    SetFocus(false);  // closing the window saves like putting the game away
    Scene::LoadNow([] {});
    return _result;
}
