#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

class CharacterInfo;

/// One person in the testers' list. A tap lays her card on top of the deck.
class CharacterDebugComponent : public Component {
    COMPONENT(CharacterDebugComponent, Component, _button, _label, _groupIdText, _chaptersCountText, _storyPart)

public:
    void Init(const CharacterInfo& character);
    /// Anywhere in the id or the story's, or exactly "male" or "female".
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
