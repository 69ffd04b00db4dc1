#pragma once

#include "game/UIElements/ButtonScrollTo.h"

/// The instruction below the carousel, with arrows that scroll to an end that isn't visible.
class AdCarouselPrompt : public Component {
    COMPONENT(AdCarouselPrompt, Component, _scrollRect, _defaultPromptText, _finalPromptText, _nonePromptText,
              _scrollToStartButton, _scrollToEndButton)

public:
    static constexpr float LeftScrollDeathZone = 0.05f;
    static constexpr float RightScrollDeathZone = 0.95f;
    static constexpr double FadeTime = 0.15;

    enum class PromptTextType { None = 0, Default = 1, Final = 2 };
    void SetPromptText(PromptTextType type);
    void FollowScroll();

protected:
    void OnCreate() override;

private:
    Ref<ScrollView> _scrollRect;
    Ref<Object> _defaultPromptText;
    Ref<Object> _finalPromptText;
    Ref<Object> _nonePromptText;  ///< shown when all rewards are claimed
    Ref<ButtonScrollTo> _scrollToStartButton;
    Ref<ButtonScrollTo> _scrollToEndButton;
};
