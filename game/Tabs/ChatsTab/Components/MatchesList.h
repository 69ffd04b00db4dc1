#pragma once

#include "engine/Ui/RecyclingList.h"
#include "game/Managers/Deck/SwipesManager.h"

/// The row of new matches above the chats. It takes no room while there are none.
class MatchesList : public Component, public ListSource {
    COMPONENT(MatchesList, Component, _matchesBlock, _cellTemplate, _matchButtonWidth, _scroll)

public:
    void Init();
    void Refresh();

    /// Opens the chat of a match for the first time. The match stays pending when the chat can't be loaded.
    static void AcceptMatch(CharacterInfo& character);

    int CellCount() override { return static_cast<int>(_pendingMatches.size()); }
    float CellSize(int) override { return _matchButtonWidth; }
    Object& MakeCell(RecyclingList& list, int index) override;

private:
    Ref<Object> _matchesBlock;
    std::string _cellTemplate;
    float _matchButtonWidth = 200;
    Ref<RecyclingList> _scroll;

    std::vector<std::pair<Ref<CharacterInfo>, SwipesManager::PendingMatch>> _pendingMatches;
};
