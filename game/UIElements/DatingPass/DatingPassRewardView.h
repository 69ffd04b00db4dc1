#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Plate.h"
#include "game/Managers/DatingPass/DatingPassManager.h"

class CharacterText;
class Image;
class Label;
class LoadableIcon;
class TextLocalizer;

/// One level of a dating pass, with its number and its reward. A character reward shows the character's name and face.
class DatingPassRewardView : public Component {
    COMPONENT(DatingPassRewardView, Component, _marks, _reachedInk, _lockedInk, _levelText, _inactiveMark, _card,
              _ground, _border, _firstText, _secondText, _image, _sprite, _characterName, _face, _infoButton,
              _pictureGroup, _getButton, _getText, _locked, _claimed, _claimedAlpha)

public:
    void Init(DatingPassManager::PassType passType, int rewardIndex);

private:
    void ShowCurrency(Reward reward);
    void ShowCharacter(CharacterInfo& character);
    void UpdateState();
    void OnGetClick();
    void ShowPreview();

    std::vector<Ref<Object>> _marks;  ///< the backgrounds of a reached level's number, one for each pass
    Color _reachedInk = Color::White;
    Color _lockedInk = Color::White;
    Ref<Label> _levelText;
    Ref<Object> _inactiveMark;
    Ref<CanvasGroup> _card;
    GradientRef _ground;  ///< replaces the colour of the card
    Ref<Object> _border;
    Ref<Label> _firstText;
    Ref<Label> _secondText;
    Ref<Image> _image;
    SpriteRef _sprite;  ///< replaces the currency's picture
    Ref<CharacterText> _characterName;
    Ref<LoadableIcon> _face;
    Ref<Button> _infoButton;
    Ref<Button> _getButton;
    Ref<TextLocalizer> _getText;
    Ref<Object> _locked;
    Ref<Object> _claimed;
    float _claimedAlpha = 0.5f;
    Ref<CanvasGroup> _pictureGroup;

    DatingPassManager::PassType _passType = DatingPassManager::PassType::CrushPass;
    int _rewardIndex = 0;
    Ref<CharacterInfo> _characterInfo;
};
