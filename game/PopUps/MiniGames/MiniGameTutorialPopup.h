#pragma once

#include "engine/Ui/Image.h"
#include "game/Screens/PopupScreen.h"
#include "game/UIElements/TextLocalizer.h"

struct MiniGameSettings;

/// Explains a mini game in a few points, before its very first level and when the player asks for it.
class MiniGameTutorialPopup : public PopupScreen {
    COMPONENT(MiniGameTutorialPopup, PopupScreen, _headerImages, _titleTextLocalizer, _okButton, _pointTemplate,
              _points)

public:
    virtual void Setup(const MiniGameSettings& settings);

protected:
    void OnCreate() override;
    Image& HeaderImage() const { return *_headerImages.at(0); }

private:
    std::vector<Ref<Image>> _headerImages;  ///< all show the same character
    Ref<TextLocalizer> _titleTextLocalizer;
    Ref<Button> _okButton;
    std::string _pointTemplate;
    Ref<Object> _points;
};
