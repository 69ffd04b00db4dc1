/*
 * Declares a screen that pages through several characters and starts a chat with one of them. Its
 * creator calls Init right away, and an empty list closes it again.
 */
#pragma once

#include "game/Screens/BaseScreen.h"

class Button;
class Carousel;
class CharacterInfo;
class UITransitionCircle;

/// Shows the characters of a bought pack, one page each. Their matches are already completed.
class MultipleMatchScreen : public BaseScreen {
    COMPONENT(MultipleMatchScreen, BaseScreen, _closeButton, _startChatButton, _profilePreviewButton, _previousButton,
              _nextButton, _pageTemplate, _carousel, _overlayAnimation, _overlayUltimateColor, _overlayEpicColor,
              _overlayFadeTime)

public:
    static constexpr const char* LogChannel = "MultipleMatchScreen";

    // Call it once, with no null among the pointers: each is dereferenced, and a second call would
    // add pages and click listeners again.
    void Init(const std::vector<CharacterInfo*>& characters);
    void OnScreenFocusEnter() override;

protected:
    void Appear() override {}

private:
    CharacterInfo& Current() const;
    void StartChat();
    void ShowPreview();

    Ref<Button> _closeButton;
    Ref<Button> _startChatButton;
    Ref<Button> _profilePreviewButton;
    Ref<Button> _previousButton;
    Ref<Button> _nextButton;
    std::string _pageTemplate;
    Ref<Carousel> _carousel;
    Ref<UITransitionCircle> _overlayAnimation;
    Color _overlayUltimateColor;
    Color _overlayEpicColor;
    double _overlayFadeTime = 1.75;

    // In the order of the carousel's pages, since Current() uses the panel id as the index.
    std::vector<Ref<CharacterInfo>> _characters;
};
