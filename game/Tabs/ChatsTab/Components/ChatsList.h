#pragma once

#include "engine/Ui/RecyclingList.h"
#include "game/UI/TabBar/TabToggleData.h"

class CharacterInfo;
class ChatSearchFolder;
class ChatsSearch;
class OpenChatButton;
class TabBarController;

/// The list of chats: either all that aren't offline, or the offline ones, sorted and filtered by the search.
class ChatsList : public Component, public ListSource {
    COMPONENT(ChatsList, Component, _cellTemplate, _chatButtonHeight, _scroll, _emptyChatsLabel, _emptySearchLabel,
              _chatsSearch, _searchFolder, _tabBarController, _chatsTabToggleData, _offlineChatsTabToggleData)

public:
    enum class State { Chats = 0, Offline = 1 };

    Event<State> OnStateChange;

    void Init();
    /// Rebuilds the list. It is scrolled to the top, and all rows return to their positions.
    void Refresh();

    State CurrentState() const { return _state; }
    bool IsSearching() const { return !_searchQuery.empty(); }
    const std::vector<Ref<CharacterInfo>>& AllCharacters() const { return _allCharacters; }
    ::ChatSearchFolder& ChatSearchFolder() const;
    /// Null for a row that isn't visible.
    OpenChatButton* TryGetButton(int index) const;
    OpenChatButton* TryFindView(const std::string& characterId) const;

    int CellCount() override { return static_cast<int>(_allCharacters.size()); }
    float CellSize(int) override { return _chatButtonHeight; }
    Object& MakeCell(RecyclingList& list, int index) override;

private:
    void SetState(State state);
    void SetSearchQuery(const std::string& query);
    void RemoveWhoDoesNotMatch(std::vector<CharacterInfo*>& characters);
    int IndexOf(const std::string& characterId) const;

    void OnCellCreated(Object& cell);
    void OpenChat(const std::string& characterId);
    void OpenProfile(const std::string& characterId);
    void TogglePin(const std::string& characterId);
    void AskToUnmatch(const std::string& characterId);
    void OnButtonStateChanged(const std::string& characterId);

    std::string _cellTemplate;
    float _chatButtonHeight = 176;
    Ref<RecyclingList> _scroll;
    Ref<Object> _emptyChatsLabel;
    Ref<Object> _emptySearchLabel;
    Ref<ChatsSearch> _chatsSearch;
    Ref<::ChatSearchFolder> _searchFolder;
    Ref<TabBarController> _tabBarController;
    TabToggleData _chatsTabToggleData;
    TabToggleData _offlineChatsTabToggleData;

    State _state = State::Chats;
    std::vector<Ref<CharacterInfo>> _allCharacters;
    std::string _selectedCharacter;  ///< the character whose row was dragged last
    std::string _searchQuery;
    std::vector<Ref<CharacterInfo>> _unloadedCharacters;  ///< their names aren't loaded, so the search leaves them out
};
