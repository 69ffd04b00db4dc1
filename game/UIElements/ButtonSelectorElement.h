/*
 * Gives a list of choices access to the parts of one entry and to the avatar data stored in it.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"

#include <memory>

struct PlayerAvatarData;

/// One picture in a list of choices, for example an avatar or a zodiac sign.
class ButtonSelectorElement : public Component {
    COMPONENT(ButtonSelectorElement, Component, _frame, _selectBadge, _image, _button)

public:
    void Init(std::shared_ptr<const PlayerAvatarData> avatarData);

    Graphic& Frame() const { return *_frame; }
    Graphic& SelectBadge() const { return *_selectBadge; }
    ::Image& Image() const { return *_image; }
    ::Button& Button() const { return *_button; }
    // Null until `Init` has stored something. The pointer is borrowed and must not be kept longer
    // than this element holds the data.
    const PlayerAvatarData* AvatarData() const { return _avatarData.get(); }

private:
    Ref<Graphic> _frame;
    Ref<Graphic> _selectBadge;
    Ref<::Image> _image;
    Ref<::Button> _button;
    std::shared_ptr<const PlayerAvatarData> _avatarData;
};
