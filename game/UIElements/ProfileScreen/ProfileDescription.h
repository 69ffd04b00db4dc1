#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// What somebody says about herself: the short text, which an arrow unfolds into the long one.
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
    Ref<Button> _expandButton;  ///< turns round, and folds it again
    float _shortHeight = 210;   ///< at the most
    float _padding = 60;
    double _descriptionAnimationDuration = 0.3;

    bool _isLong = false;
    float _unfolded = 0;
    TweenRef _unfolding;
};
