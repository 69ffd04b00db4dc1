#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// The description of a character: a short text that a button expands to the long one.
class ProfileDescription : public Component {
    COMPONENT(ProfileDescription, Component, _descriptionShortText, _descriptionLongText, _expandButton, _shortHeight,
              _padding, _descriptionAnimationDuration)

public:
    void SetTexts(std::string_view shortText, std::string_view longText);
    void SetLongDescriptionActive(bool isActive, bool isInstant = false);

protected:
    void OnCreate() override;

private:
    float HeightOf(const Label& text) const;
    void Unfold(float part);

    Ref<Label> _descriptionShortText;
    Ref<Label> _descriptionLongText;
    Ref<Button> _expandButton;  ///< also collapses the text
    float _shortHeight = 210;   ///< the largest height of the short text
    float _padding = 60;
    double _descriptionAnimationDuration = 0.3;

    bool _isLong = false;
    float _unfolded = 0;
    TweenRef _unfolding;
};
