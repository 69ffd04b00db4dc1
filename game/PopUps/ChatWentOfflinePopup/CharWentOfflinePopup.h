#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

class CharacterInfo;

/// The popup at the end of the published chapters. It offers other chats, or else the deck.
class CharWentOfflinePopup : public PopupScreen {
    COMPONENT(CharWentOfflinePopup, PopupScreen, _avatar, _headerText, _bodyText, _iconReference,
              _iconsContentTransform, _videoAdButton, _swipesButton)

public:
    void ShowCharWentOfflinePopup(SpriteRef avatar, CharacterInfo& characterInfo);

protected:
    void OnStart() override;

private:
    void AddIcons();
    void AddCharacterIconToPopup(CharacterInfo& character, bool isPending);
    void RefreshVideoButton();
    void ToVideoAd();
    void ToNewChat(CharacterInfo& character, bool isPending);
    /// Hides the popup, closes all pages above the hub, and then calls `then`.
    void LeaveChat(std::function<void()> then);
    void OnHidden();

    Ref<Image> _avatar;
    Ref<Label> _headerText;
    Ref<Label> _bodyText;
    std::string _iconReference;
    Ref<Object> _iconsContentTransform;
    Ref<Button> _videoAdButton;
    Ref<Button> _swipesButton;

    Ref<CharacterInfo> _characterInfo;
    std::function<void()> _afterLeaving;  ///< empty when the player stays in the chat
};
