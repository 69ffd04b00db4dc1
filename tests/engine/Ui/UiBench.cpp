/*
 * Measures what it costs to build, lay out, draw and search a long list. List replaces the current
 * scene with a canvas, a masked window and a column of rows, then runs the starts and the layout
 * once, so a benchmark begins with a finished page. Where the list is made outside the measured
 * loop, only the step inside counts; where it is made inside, building and tearing down count too.
 * Two lists can't be used side by side, since each takes over the current scene.
 */
#include "engine/Assets/Resources.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Layout.h"

#include <benchmark/benchmark.h>
#include <chrono>

namespace {

constexpr const char* Row = R"(
    <Row height="184" spacing="32" align="left">
      <Plate size="136" color="Petal" radius="Pill"><Image sprite="Icons/heart" color="Rose" size="88"/></Plate>
      <Column LayoutElement.flexible="1 0">
        <Label style="Title3" text="Rafael"/>
        <Label style="Preview" text="Row seven is ours."/>
      </Column>
      <Column align="right"><Label style="Caption" text="21:12"/><Plate color="Rose" radius="Pill" size="48"/></Column>
    </Row>)";

/// A list with this many rows in a window.
class List {
public:
    explicit List(std::int64_t rows) {
        // The initialiser of a static runs once, so only the first list of the process pays for
        // reading the style.
        static const bool isRead = [] {
            Resources::AddFolder(SOURCE_DIR "/assets");
            Resources::AddFolder(BINARY_DIR "/assets");
            Style::Read(Resources::ReadText("Style.xml"), "Style.xml");
            return true;
        }();
        benchmark::DoNotOptimize(isRead);
        Scene::LoadNow([&] {
            Page = &Object::Create("Canvas", nullptr).Add<Canvas>();
            Object& window = Template::CreateFrom(
                R"(<Object stretch="all" Mask.radius="0"><Column name="list" anchor="top" width="984"/></Object>)",
                "list", &Page->GetObject());
            Rows = window.FindChild("list");
            for (std::int64_t i = 0; i < rows; ++i)
                Template::CreateFrom(Row, "row", Rows);
        });
        Scene::Current().RunStarts();
        Layout::Run();
    }
    ~List() {
        // The empty scene takes the page away; Page and Rows point into it and end with it.
        Scene::LoadNow([] {});
    }

    void Paint() {
        Brush->Begin(Page->ScreenSize(), Page->ScreenSize(), Color::White);
        Page->Draw(*Brush);
    }

    static inline Renderer* const Brush = new Renderer(nullptr);
    Canvas* Page = nullptr;
    Object* Rows = nullptr;
};

void MakeList(benchmark::State& state) {
    for (auto _ : state)
        List list(state.range(0));
}
BENCHMARK(MakeList)->Arg(10)->Arg(1000)->Unit(benchmark::kMillisecond);

/// Bubbles with different texts, most of them over several lines.
void MakeChat(benchmark::State& state) {
    static constexpr const char* bubble = R"(
        <Row spacing="16" align="bottomLeft">
          <Image sprite="Icons/heart" color="Rose" size="72"/>
          <Plate style="Bubble"><Label style="Body"/></Plate>
        </Row>)";
    const std::string words = "I mend old radios in the evening. During the day I count limpets, which do get away.";
    for (auto _ : state) {
        List list(0);
        // The texts are 14 to 84 characters long before the number is added: bubble 1 takes 14 + 7
        // = 21, bubble 10 takes all 84, bubble 11 takes 14 + 77 % 71 = 20. As 7 and 71 share no
        // factor, the lengths repeat only after 71 bubbles.
        for (std::int64_t i = 0; i < state.range(0); ++i)
            Template::CreateFrom(bubble, "bubble", list.Rows)
                .FindBelow<Label>()
                ->SetText(std::to_string(i) + " " + words.substr(0, 14 + static_cast<std::size_t>(i * 7 % 71)));
        // The list was started and laid out while it was still empty, so the bubbles need both
        // steps again.
        Scene::Current().RunStarts();
        Layout::Run();
    }
}
BENCHMARK(MakeChat)->Arg(1000)->Unit(benchmark::kMillisecond);

void LayoutOfUnchangedList(benchmark::State& state) {
    const List list(state.range(0));
    for (auto _ : state)
        Layout::Run();
}
BENCHMARK(LayoutOfUnchangedList)->Arg(1000)->Unit(benchmark::kMicrosecond);

void LayoutAfterOneTextChanged(benchmark::State& state) {
    const List list(state.range(0));
    // Child(5) is the sixth row, so the list needs at least that many.
    Label& label = *list.Rows->Child(5).FindBelow<Label>();
    int count = 0;
    for (auto _ : state) {
        // The growing number makes the text differ from the last one in each iteration, so there
        // is a real change to lay out.
        label.SetText(std::to_string(++count));
        Layout::Run();
    }
}
BENCHMARK(LayoutAfterOneTextChanged)->Arg(1000)->Unit(benchmark::kMicrosecond);

/// The program's work for a frame, without that of the device.
void DrawList(benchmark::State& state) {
    List list(state.range(0));
    list.Paint();  // the letters are new to the device
    list.Brush->End();
    for (auto _ : state) {
        const auto start = std::chrono::steady_clock::now();
        list.Paint();
        // The time is taken before End, which therefore stays out of the result.
        state.SetIterationTime(std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count());
        list.Brush->End();
    }
}
// The count is fixed because the library would otherwise repeat until the reported time is long
// enough, while the unreported End makes the run much longer than that.
BENCHMARK(DrawList)->Arg(12)->Arg(1000)->UseManualTime()->Unit(benchmark::kMicrosecond)->Iterations(100);

void FindUnderFinger(benchmark::State& state) {
    const List list(state.range(0));
    for (auto _ : state)
        benchmark::DoNotOptimize(list.Page->FindAt({540, 1170}));
}
BENCHMARK(FindUnderFinger)->Arg(1000)->Unit(benchmark::kMicrosecond);

}  // namespace
