/*
 * Adds a reminder either for a test quest with a typed reward or for the character chosen in the
 * list. The two character buttons share Add(), which gets the ReminderManager method to call as a
 * pointer. Both ways report through `_error` and clear it when the input is usable.
 */
#include "game/Cheats/Reminder/ReminderCheats.h"

#include "engine/Core/Ascii.h"
#include "game/Cheats/Choices.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Quests/QuestsManager.h"

REGISTER_COMPONENT(ReminderCheats)

void ReminderCheats::OnCreate() {
    _addQuest->OnClick.Add(this, &ReminderCheats::AddQuest);
    _addChatInterrupted->OnClick.Add(this, [this] { Add(&ReminderManager::AddChatInterruptedReminder); });
    _addCharacterOnline->OnClick.Add(this, [this] { Add(&ReminderManager::AddCharacterOnlineReminder); });
}

void ReminderCheats::OnEnable() {
    _error->SetText("");
    // The list is built only while it is empty, so a later enabling keeps the choice.
    if (_characters->GetObject().ChildCount() > 0) return;
    auto characters = Game::ChatsManager()->GetAllChats();
    // `auto` made a copy of the list, so removing and sorting leave the manager's own untouched.
    std::erase_if(characters, [](const CharacterInfo* character) { return character->IsDummy(); });
    std::ranges::sort(characters, {}, &CharacterInfo::Id);
    for (CharacterInfo* character : characters)
        AddChoice(*_characters, character->Id).OnChanged.Add(this, [this, character = Ref(character)](bool isOn) {
            if (isOn) _chosen = character;
        });
}

void ReminderCheats::AddQuest() {
    const auto reward = Ascii::ReadNumber<int>(_reward->Text());
    // Only a missing number stops here: "0" is accepted, "abc" is not.
    if (!reward) {
        _error->SetText("Unable to add quest reminder, reward is unable to parse, reward = " + _reward->Text());
        return;
    }
    _error->SetText("");
    const CurrencyType currency = _boosterToggle->IsOn() ? CurrencyType::Booster : CurrencyType::Gems;
    Game::ReminderManager()->AddQuestCompletedReminder(
        Game::QuestsManager()->MakeCheatQuest({currency, *reward}, _completedToggle->IsOn()));
}

void ReminderCheats::Add(AddCharacterReminder add) {
    _error->SetText(_chosen ? "" : "Character is not selected for reminder");
    if (_chosen) (Game::ReminderManager()->*add)(*_chosen);
}
