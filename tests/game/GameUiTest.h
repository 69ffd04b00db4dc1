#pragma once

#include "engine/App/App.h"
#include "engine/Core/Clock.h"
#include "game/Utils/Tirvo.h"
#include "tests/engine/Ui/UiTest.h"

/// A canvas on which whole frames run by hand, and everything of the game can be shown.
class GameUiTest : public UiTest {
protected:
    GameUiTest() {
        Package(SOURCE_DIR "/assets");
        Package(BINARY_DIR "/assets");
    }
    ~GameUiTest() override { Clock::Release(); }

    /// Another test may have taken the folder away.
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
    /// What was complained about until now, which is fine then.
    std::string TakeErrors() { return std::exchange(Errors, ""); }

private:
    App _app{{.IsHeadless = true}};
};
