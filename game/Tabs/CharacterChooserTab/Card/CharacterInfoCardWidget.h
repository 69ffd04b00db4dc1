#pragma once

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"
#include "engine/Ui/ScrollView.h"
#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

/// The plate at the bottom of a card, with the character's name, zodiac sign and description. A tap on the card unfolds
/// the long description. When that is too long for the card it scrolls, and only a sideways drag moves the card.
class CharacterInfoCardWidget : public CardComponent {
    COMPONENT(CharacterInfoCardWidget, CardComponent, _nameText, _zodiac, _lgbt, _tags, _texts, _description,
              _longDescription, _openIndicator, _openCardTime, _maxHeight, _nameInk, _textInk, _chipFill, _signFill,
              _signInk)

protected:
    void OnCreate() override;
    void OnSizeChanged() override { Unfold(_part); }
    void OnInfoUpdated(CharacterInfo& info) override;

private:
    void ShowZodiac(const CharacterInfo& info);
    void Toggle();
    void Unfold(float part);
    float HeightOf(const Label& text) const;

    Ref<Label> _nameText;
    Ref<Caption> _zodiac;
    Ref<Caption> _lgbt;
    std::vector<Ref<Caption>> _tags;
    Ref<ScrollView> _texts;
    Ref<Label> _description;
    Ref<Label> _longDescription;
    Ref<Image> _openIndicator;
    double _openCardTime = 0.3;
    float _maxHeight = 720;  ///< of the long text
    // Some cards have a light plate, others a dark one.
    Color _nameInk, _textInk, _chipFill, _signFill, _signInk;

    float _part = 0;  ///< 1 is unfolded
    bool _isOpen = false;
    bool _inProgress = false;
};
