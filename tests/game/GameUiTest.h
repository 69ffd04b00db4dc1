#pragma once

#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Core/Clock.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Pointer.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Utils/Tirvo.h"
#include "services/Services.h"
#include "tests/TempFolder.h"
#include "tests/engine/Ui/UiTest.h"

/// A canvas whose frames the test runs, for all parts of the game's screens.
class GameUiTest : public UiTest {
protected:
    GameUiTest() {
        Package(SOURCE_DIR "/assets");
        Package(BINARY_DIR "/assets");
        static const bool isRead = [] {
            Style::Read(Resources::ReadText("Style.xml"), "Style.xml");
            return true;
        }();
        EXPECT_TRUE(isRead);
        Pointers::Main().SetMultiTouch(true);
        Services::UseLocal(Temp.Path(), "1.2.3");
        AppPlayerPrefs::DeleteAll();
    }
    ~GameUiTest() override {
        Pointers::Main().Cancel();
        Clock::Release();
    }

    /// Another test may have deleted the folder.
    static void Package(const std::string& folder) {
        if (std::ranges::find(Resources::Folders(), folder) == Resources::Folders().end()) Resources::AddFolder(folder);
    }
    void Pass(double seconds) { _app.Pass(seconds); }
    /// An object of the page, or a component of it.
    template <class T>
    T& Find(std::string_view name) {
        Object* object = Page->GetObject().FindByName(name);
        if (T* found = object ? object->Get<T>() : nullptr) return *found;
        throw Error("there is no " + std::string(name));
    }
    /// Drags from the middle of an object; the finger stays down.
    void Drag(std::string_view name, Vec2 by, double seconds) {
        while (Arrival::IsUnderWay())
            Pass(0.1);
        const Vec2 from = Page->GetObject().FindByName(name)->Place().WorldBox().Centre();
        const int frames = std::max(1, static_cast<int>(seconds * 60));
        Pointers::Main().Down(0, from);
        for (int i = 1; i <= frames; ++i) {
            Pointers::Main().Move(0, from + by * (static_cast<float>(i) / static_cast<float>(frames)));
            Pass(1. / 60);
        }
    }
    static void Release() { Pointers::Main().Up(0, Pointers::Main().Position()); }
    void Tap(std::string_view name) {
        Drag(name, {}, 0);
        Release();
    }
    /// Managers for pages that need some. The game isn't started.
    void ShowWithGame(const std::string& content) {
        Show("<Object Game.enabled=\"false\" stretch=\"all\">" + content + "</Object>");
        TakeErrors();  // every game logs an error when it checks for the test lab
    }
    /// Returns the logged errors and clears the list, because they were expected.
    std::string TakeErrors() { return std::exchange(Errors, ""); }

    const TempFolder Temp;

private:
    App _app{{.IsHeadless = true}};
};
