/*
 * Writes a banner's two lines and its count of completed goals, and sets the bar, arrow and
 * colours to match.
 */
#include "game/UIElements/Goals/GoalsBanner.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/Plate.h"

#include <fmt/format.h>

REGISTER_COMPONENT(GoalsBanner)

void GoalsBanner::ShowWords(const std::string& title, const std::string& text) {
    _title->SetText(title);
    _text->SetText(text);
}

void GoalsBanner::ShowProgress(int completed, int total, bool isOver) {
    _completedQuestsCount->SetText(fmt::format("{}/<color=#FFFFFFB3>{}</color>", completed, total));
    // 3 of 4 gives 0.75. With a total of 0 the bar is full, and the arrow below is hidden, since 0
    // < 0 is false.
    _progressBarSlider->SetValue(total > 0 ? static_cast<float>(completed) / static_cast<float>(total) : 1);
    _arrowAnimation->SetActive(completed < total);
    // Fading the banner would make its white texts unreadable, so the gradient changes.
    Get<Plate>()->SetGradient(Style::FindGradient(isOver ? "HeartAtRest" : "HeartUnderWords"));
}
