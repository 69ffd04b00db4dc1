/*
 * Fills a theme's card from its config and passes a tap on together with that config. Selecting
 * fades the frame and plays the icon's animation; without animation only the frame changes, at
 * once.
 */
#include "game/UI/ThemeCovers/ChatThemeCover.h"

#include "engine/Ui/Fade.h"
#include "game/Assets/ChatThemes/ChatThemeConfig.h"
#include "game/UI/ThemeCovers/ChatThemeCoverIconAnimation.h"

REGISTER_COMPONENT(ChatThemeCover)

static constexpr double FrameSeconds = 0.3;

void ChatThemeCover::Initialize(const ChatThemeConfig& theme) {
    GetObject().SetName(theme.Id);
    _image->GetObject().SetActive(!theme.Cover.empty());
    if (!theme.Cover.empty()) _image->SetSprite(Sprites::Find(theme.Cover));
    _iconAnimation->SetSprite(Sprites::Find(theme.Icon));
    _button->OnClick.Add(this, [this, &theme] { OnClick(theme); });
    ResetIconAnimation();
}

void ChatThemeCover::SelectTheme(bool isSelected, bool withAnimation) {
    // A fade that is still running would go on changing the alpha after it is set below.
    Tweens::KillOf(*_selection);
    if (!withAnimation) return _selection->SetAlpha(isSelected ? 1 : 0);
    Fade(*_selection, isSelected ? 1 : 0, FrameSeconds);
    isSelected ? _iconAnimation->PlayAnimation() : _iconAnimation->ReverseAnimation();
}

void ChatThemeCover::ResetIconAnimation() {
    _iconAnimation->ResetAllAnimations();
}
