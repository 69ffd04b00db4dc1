/*
 * Measures how long text layout and drawing take, in three benchmarks that share the samples and
 * the font set below. One lays out a single paragraph per language, one lays out 300 short
 * messages with freshly added fonts, and one draws a finished layout without making it again.
 * Fonts are global state, so a benchmark has to add them before it makes its first layout.
 */
#include "engine/Draw/Text.h"

#include <array>
#include <benchmark/benchmark.h>

namespace {

struct Sample {
    const char* Language;
    const char* Text;
};

constexpr std::array Samples{
    Sample{"en",
           "Guess what my radio picked up last night: a pirate station, somewhere between two lighthouses, playing "
           "waltzes for nobody. I stayed up until three, wrote down every title, and now I can't decide which one "
           "we should dance to first."},
    Sample{"ru",
           "Угадай, что поймало моё радио прошлой ночью: пиратская станция, где-то между двумя маяками, играла "
           "вальсы ни для кого. Я не спала до трёх, записала все названия и теперь не могу решить, под какой из "
           "них мы будем танцевать первым."},
    Sample{"el",
           "Μάντεψε τι έπιασε το ραδιόφωνό μου χθες βράδυ: έναν πειρατικό σταθμό, κάπου ανάμεσα σε δύο φάρους, "
           "που έπαιζε βαλς για κανέναν. Έμεινα ξύπνια ως τις τρεις και έγραψα κάθε τίτλο."},
    Sample{"ja",
           "ゆうべ私のラジオが何を拾ったと思う？二つの灯台のあいだのどこかにある海賊放送局が、誰のためでもなくワルツを"
           "流していたの。三時まで起きていて、曲名を全部書きとめたんだけど、最初にどれで踊るか、まだ決められないよ。"},
    Sample{"zh",
           "猜猜我的收音机昨晚收到了什么：两座灯塔之间某处的一个海盗电台，正为无人播放着华尔兹。我一直熬到三点，"
           "记下了每一首曲名，现在却决定不了我们该先伴着哪一首跳舞。"},
};

void AddFonts() {
    const std::string folder = "/usr/share/fonts/";
    // Without this a second call would add to the fonts of the call before; FirstChat calls
    // AddFonts in its timed loop and relies on starting over.
    Fonts::Clear();
    Fonts::Add("Manrope", 500, folder + "truetype/manrope/Manrope-Medium.ttf");
    Fonts::Add("Emoji", 400, folder + "truetype/noto/NotoColorEmoji.ttf", true);
    Fonts::Add("East Asian", 400, folder + "opentype/noto/NotoSansCJK-Regular.ttc", true);
}

void Paragraph(benchmark::State& state) {
    const Sample& sample = Samples[static_cast<std::size_t>(state.range(0))];
    AddFonts();
    Fonts::SetLanguage(sample.Language);
    state.SetLabel(sample.Language);
    for (auto _ : state)
        benchmark::DoNotOptimize(TextLayout(sample.Text, {}, {.Width = 784}).Size());
}
// DenseRange includes both ends, so the last index is the size minus one; Paragraph uses the
// number unchecked as an index into Samples.
BENCHMARK(Paragraph)->DenseRange(0, Samples.size() - 1)->Unit(benchmark::kMicrosecond);

/// A long chat is opened: no word has been seen before, and the fonts are still closed.
void FirstChat(benchmark::State& state) {
    std::vector<std::string> messages;
    for (int i = 0; i < 300; ++i) {
        const std::string text = Samples[i % 2].Text;
        // Positions count bytes, yet cutting at blanks never splits a UTF-8 letter. For i = 0 the
        // piece runs from the blank at byte 5, after "Guess", to the first blank from byte 65 on.
        const std::size_t first = text.find(' ', static_cast<std::size_t>(i) % 100);
        messages.push_back(std::to_string(i) + text.substr(first, text.find(' ', first + 60 + i % 40) - first) + " 😊");
    }
    for (auto _ : state) {
        AddFonts();
        for (const std::string& message : messages) {
            benchmark::DoNotOptimize(TextLayout(message, {}, {.Width = 784}).Size());
        }
    }
}
BENCHMARK(FirstChat)->Unit(benchmark::kMillisecond);

/// A screen full of text is drawn again with another colour.
void DrawAgain(benchmark::State& state) {
    AddFonts();
    Renderer renderer(nullptr);
    const TextLayout layout(Samples[0].Text, {}, {.Width = 1000});
    for (auto _ : state) {
        // Begin and End stay outside the clock, so the time is that of the eight Draw calls
        // between them.
        state.PauseTiming();
        renderer.Begin({1080, 2340}, {108, 234}, Color::White);
        state.ResumeTiming();
        for (int i = 0; i < 8; ++i)
            layout.Draw(renderer, {40, 2300.f - 280.f * static_cast<float>(i)}, {0, 0, 0, 1});
        state.PauseTiming();
        renderer.End();
        state.ResumeTiming();
    }
}
BENCHMARK(DrawAgain)->Unit(benchmark::kMicrosecond);

}  // namespace
