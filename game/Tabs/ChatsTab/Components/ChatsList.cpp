/*
 * Builds the rows of chats from the manager's data and carries out what the player does with a
 * row. A refresh picks the characters of the current state, filters them by the search, sorts and
 * stores them, and reloads the scroll list, which asks back for its cells by index. An index
 * therefore holds only until the next refresh, and the events of the rows carry the character's id
 * instead. A new state, a new search text, a changed chat status and new cutscene data all end in
 * the same refresh.
 */
#include "game/Tabs/ChatsTab/Components/ChatsList.h"

#include "engine/Ui/Arrival.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/CharacterConfirm/UnmatchConfirmPopup.h"
#include "game/Screens/People/ProfileScreen.h"
#include "game/Tabs/ChatsTab/ChatOpener.h"
#include "game/Tabs/ChatsTab/Components/ChatsSearch.h"
#include "game/Tabs/ChatsTab/Components/OpenChatButton.h"
#include "game/Tabs/ChatsTab/Components/SearchFolder/ChatSearchFolder.h"
#include "game/UI/TabBar/TabBarController.h"
#include "game/Utils/CharacterSortUtils.h"

REGISTER_COMPONENT(ChatsList)

void ChatsList::Init() {
    // A row gets its handlers nowhere else, so this must be in place before the list creates its
    // first cell.
    _scroll->OnNewCell.Add(this, &ChatsList::OnCellCreated);
    _scroll->SetSource(this);
    _tabBarController->CreateItem(_chatsTabToggleData, true, true, [this] { SetState(State::Chats); });
    _tabBarController->CreateItem(_offlineChatsTabToggleData, false, true, [this] { SetState(State::Offline); });
    _chatsSearch->onSearchQueryValueChanged.Add(this, &ChatsList::SetSearchQuery);

    Game::ChatsManager()->OnChatStatusChanged.Add(this, &ChatsList::Refresh);
    Game::CutsceneManager()->OnDataStateUpdated.Add(this, [this](ChatDataType type) {
        if (type == ChatDataType::Cutscenes) Refresh();
    });
}

ChatSearchFolder& ChatsList::ChatSearchFolder() const {
    return *_searchFolder;
}

void ChatsList::SetState(State state) {
    // Choosing the current state again does nothing. For a new one, the refresh comes before the
    // event, so that listeners already find the new rows.
    if (std::exchange(_state, state) == state) return;
    Refresh();
    OnStateChange(state);
}

/// The field reports the same text again when a result is tapped. A refresh would then move the tapped row.
void ChatsList::SetSearchQuery(const std::string& query) {
    if (std::exchange(_searchQuery, query) != query) Refresh();
}

void ChatsList::Refresh() {
    const ChatsManager& chats = *Game::ChatsManager();
    std::vector<CharacterInfo*> characters =
        _state == State::Chats ? chats.GetNotOfflineCharacters() : chats.GetOfflineCharacters();
    RemoveWhoDoesNotMatch(characters);
    CharacterSortUtils::SortForChatsTab(characters);
    _allCharacters.assign(characters.begin(), characters.end());
    _scroll->Reload();
    // At most one of the two labels is visible: which one explains an empty list depends on
    // whether there is a search text.
    _emptyChatsLabel->SetActive(characters.empty() && !IsSearching());
    _emptySearchLabel->SetActive(characters.empty() && IsSearching());
}

// Also keeps track of the names that the search still waits for. Each run first removes the
// subscriptions of the run before, even when the search has ended, and then subscribes again to
// those who are still nameless. Without the removal, every refresh would add one more
// subscription.
void ChatsList::RemoveWhoDoesNotMatch(std::vector<CharacterInfo*>& characters) {
    const std::vector<Ref<CharacterInfo>> asked = std::exchange(_unloadedCharacters, {});
    for (const Ref<CharacterInfo>& character : asked)
        if (character) character->OnLocalizedInfoUpdated.RemoveAllOf(this);
    if (!IsSearching()) return;

    for (CharacterInfo* character : characters) {
        // Loading is started only for characters that the run before hadn't asked for. If the
        // player types "an" and then "ann" while a name is on its way, the second run finds the
        // character in `asked` and just waits on. When the name arrives, `Refresh` judges the
        // character by it.
        if (!character->CharName.empty()) continue;
        // The names of characters whose rows were never visible aren't loaded yet.
        if (std::ranges::find(asked, character, &Ref<CharacterInfo>::Get) == asked.end())
            character->LoadLocalization().Forget();
        character->OnLocalizedInfoUpdated.Add(this, &ChatsList::Refresh);
        _unloadedCharacters.push_back(character);
    }
    std::erase_if(characters, [&](CharacterInfo* one) { return !HasPartIgnoreCase(one->CharName, _searchQuery); });
}

Object& ChatsList::MakeCell(RecyclingList& list, int index) {
    auto& row = list.TakeCell<OpenChatButton>(_cellTemplate);
    // The catalogue may have been replaced while another screen covered the tab. The tab refreshes when it is shown
    // again.
    if (CharacterInfo* character = _allCharacters[static_cast<std::size_t>(index)].Get()) {
        row.GetObject().SetName(character->Id + " " + std::to_string(index));
        row.SetupChatButton(*character);
    }
    return row.GetObject();
}

// Gives -1 for a character that the current state or search leaves out. Entries whose character is
// gone are skipped.
int ChatsList::IndexOf(const std::string& characterId) const {
    const auto found =
        std::ranges::find_if(_allCharacters, [&](const auto& one) { return one && one->Id == characterId; });
    return found == _allCharacters.end() ? -1 : static_cast<int>(found - _allCharacters.begin());
}

OpenChatButton* ChatsList::TryGetButton(int index) const {
    const Object* cell = _scroll->FindCell(index);
    return cell ? cell->Get<OpenChatButton>() : nullptr;
}

OpenChatButton* ChatsList::TryFindView(const std::string& characterId) const {
    return TryGetButton(IndexOf(characterId));
}

// Runs once for a new cell, not for each character shown in it. The handlers therefore take the id
// that the row has at the time of the event.
void ChatsList::OnCellCreated(Object& cell) {
    OpenChatButton& row = *cell.Get<OpenChatButton>();
    row.OnClick.Add(this, &ChatsList::OpenChat);
    row.OnIconClick.Add(this, &ChatsList::OpenProfile);
    row.OnPinToggleRequest.Add(this, &ChatsList::TogglePin);
    row.OnUnmatchRequest.Add(this, &ChatsList::AskToUnmatch);
    row.OnStateChange.Add(this, &ChatsList::OnButtonStateChanged);
}

void ChatsList::OpenChat(const std::string& characterId) {
    // The character is looked up at the time of the tap, and an id that is no longer known is
    // ignored.
    if (CharacterInfo* character = ChatsManager::GetInfoById(characterId))
        LoadAndOpenChat(character, {.Source = "OpenChatButton"}).Forget();
}

void ChatsList::OpenProfile(const std::string& characterId) {
    if (CharacterInfo* character = ChatsManager::GetInfoById(characterId)) ProfileScreen::Show(*character);
}

void ChatsList::TogglePin(const std::string& characterId) {
    Game::ChatsManager()->TogglePin(characterId);
    Refresh();
    // Another row is now under the finger.
    Arrival::Begin(_scroll->GetObject());
}

void ChatsList::AskToUnmatch(const std::string& characterId) {
    CharacterInfo* character = ChatsManager::GetInfoById(characterId);
    auto* popup = character ? Game::ScreenManager()->CreateScreen<UnmatchConfirmPopup>() : nullptr;
    if (!popup) return;
    // The subscription belongs to the popup and captures nothing of the list, so it doesn't depend
    // on the row or the list.
    popup->OnConfirm.Add(popup, [](const std::string& id) { Game::ChatsManager()->Unmatch(id); });
    popup->Init(*character);
}

// Keeps at most one row pulled aside. If row A rests at its pin button and row B is dragged,
// `previous` is A and its row slides back. A second drag of the same row changes nothing here, and
// a row that has been scrolled out of view has nothing to slide back.
void ChatsList::OnButtonStateChanged(const std::string& characterId) {
    const std::string previous = std::exchange(_selectedCharacter, characterId);
    if (previous == characterId) return;
    if (OpenChatButton* row = TryFindView(previous)) row->ResetStateWithAnimation();
}
