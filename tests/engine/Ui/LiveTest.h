/*
 * Lets a test run frames and move a finger by hand, on a clock that stands still in between.
 * ShowAll fills Root, which Find and Tap search, so it has to come first. The clock and the main
 * pointer outlive a test, and the destructor therefore lets go of both.
 */
#pragma once

#include "engine/Core/Clock.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/FrameSteps.h"
#include "engine/Ui/Pointer.h"
#include "tests/engine/Ui/UiTest.h"

/// A canvas whose frames run by hand, and a finger on it.
class LiveTest : public UiTest {
protected:
    LiveTest() { Clock::Hold(Date::Of(2026, 1, 1)); }
    ~LiveTest() override {
        Pointers::Main().Cancel();
        Clock::Release();
    }

    void ShowAll(const std::string& content) {
        Root = &Show("<Object stretch=\"all\">" + content + "</Object>");
        Pass(0);
    }
    template <class T>
    T& Find(const char* name) {
        Object* object = Root->FindByName(name);
        if (T* found = object ? object->Get<T>() : nullptr) return *found;
        throw Error(std::string("there is no ") + name);
    }
    /// At least one frame.
    static void Pass(double seconds) {
        constexpr double frame = 1.0 / 60;
        // Zero is included, so Pass(0) runs one frame and Pass(0.02) runs two, the second with
        // about 0.003 left.
        for (; seconds >= 0; seconds -= frame) {
            Clock::Step(frame);
            FrameSteps::BeforeDrawing(frame);
            FrameSteps::AfterDrawing();
        }
    }
    void Tap(const char* name) {
        const Vec2 place = Root->FindByName(name)->Place().WorldBox().Centre();
        Pointers::Main().Down(0, place);
        Pass(0);
        Pointers::Main().Up(0, place);
        Pass(0);
    }
    /// The finger stays down.
    static void Drag(Vec2 from, Vec2 by, int frames) {
        Pointers::Main().Down(0, from);
        for (int i = 1; i <= frames; ++i) {
            // Counted from the start each time, so rounding doesn't add up and the last step ends
            // at from + by.
            Pointers::Main().Move(0, from + by * (static_cast<float>(i) / static_cast<float>(frames)));
            Pass(0);
        }
    }
    static void Release() { Pointers::Main().Up(0, Pointers::Main().Position()); }

    Ref<Object> Root;
};
