/*
 * Sizes the background once for all levels and the fill for the current progress, again at each
 * change of this pass.
 */
#include "game/UIElements/DatingPass/DatingPassVerticalProgressIndicator.h"

#include "game/Game.h"

REGISTER_COMPONENT(DatingPassVerticalProgressIndicator)

void DatingPassVerticalProgressIndicator::Init(DatingPassManager::PassType passType) {
    _passType = passType;
    Game::DatingPassManager()->OnPassProgressChanged.Add(this, [this](DatingPassManager::PassType changed) {
        if (changed == _passType) UpdateValue();
    });
    UpdateValue();
}

void DatingPassVerticalProgressIndicator::UpdateValue() {
    const DatingPassManager& passes = *Game::DatingPassManager();
    const auto level = passes.GetCurrentAvailableLevel(_passType);
    const int last = passes.GetRewardsCount(_passType) - 1;
    const float step = _levelIndicatorHeight + _levelsGapHeight;
    // The middle of a level's indicator. With the defaults, index 2 is at 2 * 300 + 40 = 640.
    const auto heightAt = [&](int index) { return static_cast<float>(index) * step + _levelIndicatorHeight / 2; };
    // Progress fills only the gap: 1 of 4 adds 55 of 220. The last level has no gap after it, and
    // a ToNext of 0 must not be divided by.
    const float further = level.Index < last && level.ToNext > 0
                              ? _levelsGapHeight * static_cast<float>(level.Progress) / static_cast<float>(level.ToNext)
                              : 0;
    _background->Place().SetHeight(heightAt(last));
    _fill->Place().SetHeight(heightAt(level.Index) + further);
}
