#pragma once

#include "game/PopUps/LiveOps/BaseEventPopup.h"

class CharacterInfo;
class Label;
class LoadableIcon;

/// The popup of the sales of epic and of ultimate characters: shows some of the characters on sale, and has a button to
/// their wall.
class CharactersLiveOpsSalePopup : public BaseEventPopup {
    COMPONENT(CharactersLiveOpsSalePopup, BaseEventPopup, _middleFace, _leftFace, _rightFace, _discountText,
              _descriptionTextLocalizer, _storeButton, _awesomeButton)

public:
    void HideRemindToggle() override;
    void ShowAsUpcoming() override;

protected:
    void OnCreate() override;
    void ShowAsRunning() override;
    void HideDefaultElements() override;

private:
    virtual bool IsOnSale(const CharacterInfo& character) const = 0;
    virtual int Discount() const = 0;
    void ShowFaces();
    void OpenEpicTab();

    Ref<LoadableIcon> _middleFace;
    Ref<LoadableIcon> _leftFace;
    Ref<LoadableIcon> _rightFace;
    Ref<Label> _discountText;
    Ref<TextLocalizer> _descriptionTextLocalizer;
    Ref<Button> _storeButton;
    Ref<Button> _awesomeButton;  ///< only closes the popup, when the player has opened it from the wall
};

class EpicCharactersLiveOpsSalePopup : public CharactersLiveOpsSalePopup {
    COMPONENT(EpicCharactersLiveOpsSalePopup, CharactersLiveOpsSalePopup)

public:
    std::string EventId() const override;
    void ShowAsUpcoming() override;

private:
    bool IsOnSale(const CharacterInfo& character) const override;
    int Discount() const override;
};

class UltimateCharactersLiveOpsSalePopup : public CharactersLiveOpsSalePopup {
    COMPONENT(UltimateCharactersLiveOpsSalePopup, CharactersLiveOpsSalePopup)

public:
    std::string EventId() const override;

private:
    bool IsOnSale(const CharacterInfo& character) const override;
    int Discount() const override;
};
