#pragma once

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"
#include "engine/Ui/ScrollView.h"
#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

/// The plate at a card's foot: her name, her sign, and what she says of herself. A tap on the card unfolds the long
/// text; where even that much room is too little, the text scrolls, and only a sideways drag moves the card.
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
    // The plate may be of the day or of the night.
    Color _nameInk, _textInk, _chipFill, _signFill, _signInk;

    float _part = 0;  ///< 1 is unfolded
    bool _isOpen = false;
    bool _inProgress = false;
};
