#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

class CharacterInfo;

/// One character in the testers' list. A tap puts the card on top of the deck.
class CharacterDebugComponent : public Component {
    COMPONENT(CharacterDebugComponent, Component, _button, _label, _groupIdText, _chaptersCountText, _storyPart)

public:
    void Init(const CharacterInfo& character);
    /// Whether the character's or the story's id contains the query. "male" and "female" are compared with the gender.
    bool Matches(const std::string& query) const;
    const std::string& CharacterId() const { return _characterId; }

    Event<>& OnClick() const { return _button->OnClick; }

private:
    Ref<Button> _button;
    Ref<Label> _label;
    Ref<Label> _groupIdText;
    Ref<Label> _chaptersCountText;
    Ref<Object> _storyPart;
    std::string _characterId;
    std::string _sexTag;
    std::string _groupId;
};
