/*
 * Declares the popup that stacks cards for new content and sizes its background to their number.
 */
#pragma once

#include "engine/Ui/ScrollView.h"
#include "game/Screens/PopupScreen.h"

/// Lists new characters, new chapters and new languages.
class NewContentNotificationPopup : public PopupScreen {
    COMPONENT(NewContentNotificationPopup, PopupScreen, _container, _background, _scrollRect, _bottomFade,
              _characterCard, _languageCard, _popupFullSize, _popupMinHeight, _rowHeight, _spacing)

protected:
    void OnStart() override;
    void OnScreenShowed() override;

private:
    // The data goes to the card's own SetData, so it must match that card's parameters.
    template <class Card, class... Data>
    void AddCard(const std::string& cardTemplate, Data&&... data);
    void FitBackground();

    Ref<Object> _container;
    Ref<Object> _background;
    Ref<ScrollView> _scrollRect;
    Ref<Object> _bottomFade;
    std::string _characterCard;
    std::string _languageCard;
    // The greatest height of the background; beyond it the list scrolls.
    float _popupFullSize = 1775;
    float _popupMinHeight = 775;  ///< height without rows
    float _rowHeight = 288;
    float _spacing = 0;
    // Raised by AddCard and read by FitBackground.
    int _rows = 0;
};
