#pragma once

#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/Layout.h"

#include <filesystem>
#include <fstream>
#include <gmock/gmock.h>

/// A scene with a canvas, and the looks of the `Style.xml` beside this file. An error that is logged and not taken out
/// of `Errors` fails the test.
class UiTest : public testing::Test {
protected:
    UiTest() {
        static const bool isRead = [] {
            const std::string file = SOURCE_DIR "/tests/engine/Ui/Style.xml";
            Style::Read(Files::Read(file).value(), file);
            return true;
        }();
        EXPECT_TRUE(isRead);
        Scene::LoadNow([this] { Page = &Object::Create("Canvas", nullptr).Add<Canvas>(); });
    }
    ~UiTest() override {
        Scene::LoadNow([] {});
        Log::Remove(_listener);
        EXPECT_EQ(Errors, "");
    }

    /// A template on the canvas, arranged.
    Object& Show(std::string_view xml) {
        Object& object = Template::CreateFrom(xml, "test", &Page->GetObject());
        Scene::Current().RunStarts();
        Layout::Run();
        return object;
    }

    /// One frame as a picture, as large as the canvas; with a name it is also saved in the build folder.
    Pixels Paint(const std::string& name = "") {
        Scene::Current().RunStarts();
        Layout::Run();
        Brush->Begin(Page->ScreenSize(), Page->ScreenSize() * Page->PixelsPerUnit(), Style::FindColor("Ground"));
        Page->Draw(*Brush);
        Brush->End();
        Pixels pixels = Brush->Screenshot();
        if (name.empty()) return pixels;
        const std::filesystem::path folder = BINARY_DIR "/shots/ui";
        std::filesystem::create_directories(folder);
        const auto png = pixels.EncodePng();
        std::ofstream(folder / (name + ".png"), std::ios::binary)
            .write(reinterpret_cast<const char*>(png.data()), static_cast<std::streamsize>(png.size()));
        return pixels;
    }

    /// Created before any picture is read: without a renderer, textures have only a size.
    static inline Renderer* const Brush = new Renderer(nullptr);
    Canvas* Page = nullptr;
    std::string Errors;

private:
    int _listener = Log::Listen([this](const LogLine& line) {
        if (line.Level != LogLevel::Info) Errors += line.Text + "\n";
    });
};
