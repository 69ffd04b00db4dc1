/*
 * Switches between the prompt texts and shows an arrow only while the carousel is away from the
 * end it leads to. Each move of the scroll view updates both arrows.
 */
#include "game/UIElements/AdCarouselUIElements/AdCarouselPrompt.h"

REGISTER_COMPONENT(AdCarouselPrompt)

void AdCarouselPrompt::OnCreate() {
    for (const auto& button : {_scrollToStartButton, _scrollToEndButton})
        button->TargetScrollRect = _scrollRect;
    _scrollRect->OnMoved.Add(this, &AdCarouselPrompt::FollowScroll);
}

void AdCarouselPrompt::FollowScroll() {
    // At 0.02 only the arrow to the end shows, at 0.5 both, and at 0.98 only the arrow to the
    // start.
    const float position = _scrollRect->NormalizedPosition().X;
    _scrollToStartButton->SetActive(position > LeftScrollDeathZone, FadeTime);
    _scrollToEndButton->SetActive(position < RightScrollDeathZone, FadeTime);
}

void AdCarouselPrompt::SetPromptText(PromptTextType type) {
    _defaultPromptText->SetActive(type == PromptTextType::Default);
    _finalPromptText->SetActive(type == PromptTextType::Final);
    _nonePromptText->SetActive(type == PromptTextType::None);
}
