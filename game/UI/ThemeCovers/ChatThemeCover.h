#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"

class ChatThemeCoverIconAnimation;
struct ChatThemeConfig;

/// The card of one theme in the selector.
class ChatThemeCover : public Component {
    COMPONENT(ChatThemeCover, Component, _selection, _lock, _iconAnimation, _button, _image)

public:
    Event<const ChatThemeConfig&> OnClick;

    /// `theme` must live as long as the cover.
    void Initialize(const ChatThemeConfig& theme);
    void SelectTheme(bool isSelected, bool withAnimation);
    void SetActiveLock(bool isActive) { _lock->SetActive(isActive); }
    void ResetIconAnimation();

private:
    Ref<CanvasGroup> _selection;  ///< the frame of the selected theme
    Ref<Object> _lock;
    Ref<ChatThemeCoverIconAnimation> _iconAnimation;
    Ref<Button> _button;
    Ref<Image> _image;
};
