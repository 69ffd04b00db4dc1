#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/TextInput.h"
#include "engine/Ui/Toggle.h"

class CharacterInfo;
class ReminderManager;

/// Shows the reminder of a character or of a test quest. The test quest pays its reward like any other.
class ReminderCheats : public Component {
    COMPONENT(ReminderCheats, Component, _characters, _reward, _boosterToggle, _completedToggle, _addQuest,
              _addChatInterrupted, _addCharacterOnline, _error)

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    using AddCharacterReminder = void (ReminderManager::*)(const CharacterInfo& character);

    void AddQuest();
    void Add(AddCharacterReminder add);

    Ref<ToggleGroup> _characters;
    Ref<TextInput> _reward;
    Ref<Toggle> _boosterToggle;  ///< off: gems
    Ref<Toggle> _completedToggle;
    Ref<Button> _addQuest;
    Ref<Button> _addChatInterrupted;
    Ref<Button> _addCharacterOnline;
    Ref<Label> _error;
    Ref<CharacterInfo> _chosen;
};
