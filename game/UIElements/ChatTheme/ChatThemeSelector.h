#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/ScrollView.h"
#include "engine/Ui/Toggle.h"

#include <map>

class ChatThemeCover;
class ChatThemeLocalManager;
class StoryScreen;
struct ChatThemeConfig;

/// The sheet on which the player previews the chat themes, buys one, and selects it for this chat or for all.
class ChatThemeSelector : public Component {
    COMPONENT(ChatThemeSelector, Component, _sheet, _coverTemplate, _coversScrollRect, _coversContainerCanvasGroup,
              _whenAvailable, _setAsDefaultCheckBox, _selectButton, _whenLocked, _buyButton, _subscriptionButton,
              _infoButton, _cancelButton)

public:
    static constexpr const char* LogChannel = "ChatThemeSelector";

    /// Raised when the selector has closed and the chat shows the saved theme again.
    Event<> OnCloseEvent;

    void Initialize(StoryScreen& chatScreen, ChatThemeLocalManager& localThemeManager);
    /// How much of the lower part of the chat it covers.
    float SheetHeight() const { return _sheet->Place().Size().Y; }

protected:
    void OnEnable() override;

private:
    void CreateCover(const ChatThemeConfig& theme);
    void BindButtons();
    Routine AutoScroll();
    void Refresh();
    void RefreshSelectButton();
    void SyncSelectedTheme(const ChatThemeConfig& theme, bool withAnimation);
    void OnChatThemeManagerThemeChanged(const ChatThemeConfig& theme);
    void OnChatThemeManagerThemePurchased(const std::string& themeId);
    void Select();
    void Cancel();
    void Close();

    Ref<Object> _sheet;
    std::string _coverTemplate;
    Ref<ScrollView> _coversScrollRect;
    Ref<CanvasGroup> _coversContainerCanvasGroup;
    Ref<Object> _whenAvailable;
    Ref<Toggle> _setAsDefaultCheckBox;
    Ref<Button> _selectButton;
    Ref<Object> _whenLocked;
    Ref<Button> _buyButton;
    Ref<Button> _subscriptionButton;
    Ref<Button> _infoButton;
    Ref<Button> _cancelButton;

    Ref<StoryScreen> _chatScreen;
    std::string _characterId;
    Ref<ChatThemeLocalManager> _localThemeManager;
    std::map<std::string, Ref<ChatThemeCover>> _coverById;
};
