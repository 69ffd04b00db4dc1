/*
 * Turns the samples of a clip into bar heights and draws them as a row, then draws the played part
 * again in another colour through a mask. Draw with a clip has to come first; without heights no
 * bar is drawn. Touches are passed on as positions from 0 to 1.
 */
#include "game/Chat/ChatObjects/Waveform.h"

#include "engine/Sound/Clip.h"
#include "engine/Ui/ScrollView.h"

#include <algorithm>
#include <cmath>

REGISTER_COMPONENT(Waveform)

/// About how many samples are read for each bar.
static constexpr std::size_t SamplesPerBlock = 50;

std::vector<float> Waveform::CreateBlockHeightMultipliers(std::span<const float> samples, int channels, int count) {
    std::vector<float> heights(static_cast<std::size_t>(std::max(count, 0)));
    if (samples.empty() || heights.empty()) return heights;
    // With 44,101 samples in two channels and 20 bars, a block is 2,205 samples, the step 44 and
    // the stride 45, so 49 samples are read for each bar.
    const double block = static_cast<double>(samples.size() - 1) / count;
    const auto length = static_cast<std::size_t>(block);
    const std::size_t step = std::max<std::size_t>(length / SamplesPerBlock, 1);
    // The stride is never a multiple of the channels, so that both of them are read.
    const std::size_t stride = step + 1 - step % static_cast<std::size_t>(channels);
    for (std::size_t i = 0; i < heights.size(); ++i) {
        const auto start = static_cast<std::size_t>(block * static_cast<double>(i));
        float seen = 0;
        // A block of fewer than two samples reads nothing and its bar stays 0; the divisor of at
        // least 1 keeps it from becoming NaN.
        for (std::size_t at = start; at + 1 < start + length; at += stride, ++seen)
            heights[i] += std::abs(samples[at]);
        heights[i] /= std::max(seen, 1.f);
    }
    if (const float largest = std::ranges::max(heights); largest > 0)
        for (float& height : heights)
            height /= largest;
    return heights;
}

void Waveform::Draw(const Clip& clip) {
    _heights = CreateBlockHeightMultipliers(clip.Samples(), clip.Channels(), _blocksNum);
}

Box Waveform::Bar(std::size_t index) const {
    const Vec2 size = Place().Size();
    // A row 200 wide with 20 bars has slots of 10: bar 1 starts at 12 and is 5 wide.
    const float slot = size.X / static_cast<float>(_heights.size());
    const float height = std::max(_heights[index] * size.Y, _leastHeight);
    return Box::At({std::floor(slot / 4 + slot * static_cast<float>(index)), std::floor((size.Y - height) / 2)},
                   {std::floor(slot / 2), std::floor(height)});
}

void Waveform::Draw(Renderer& renderer) {
    DrawBars(renderer, DrawnColor());
    if (_progress <= 0) return;
    const Box row = Place().Local();
    renderer.PushMask(Box::At(row.Min, {std::nearbyint(row.Width() * _progress), row.Height()}));
    DrawBars(renderer, _progressColor);
    renderer.Pop();
}

void Waveform::DrawBars(Renderer& renderer, Color color) const {
    const Vec2 corner = Place().Local().Min;
    for (std::size_t i = 0; i < _heights.size(); ++i) {
        const Box bar = Bar(i);
        const float round = std::min(bar.Width(), bar.Height()) / 2;
        renderer.Draw(Shape{
            .Place = Box::At(corner + bar.Min, bar.Size()), .Radii = {round, round, round, round}, .Fill = color});
    }
}

void Waveform::OnBeginDrag(PointerEvent& event) {
    const Vec2 way = event.Position - event.Pressed;
    // A drag equally far both ways stays here. The press has already raised OnStartDragEvent, so
    // the cancel takes it back before the list gets the finger.
    if (std::abs(way.Y) <= std::abs(way.X)) return;
    auto* list = FindAbove<ScrollView>();
    if (!list) return;
    OnCancelDragEvent();
    event.HandOver(list->GetObject());
}

float Waveform::PositionOf(const PointerEvent& event) const {
    const Box row = Place().Local();
    return std::clamp((Place().WorldToLocal(event.Position).X - row.Min.X) / row.Width(), 0.f, 1.f);
}
