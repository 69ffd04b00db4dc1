/*
 * Copies the pending matches into a list of its own and shows them as a row of cells, which is
 * hidden while the list is empty. A tap loads the chat first. Only then is the match completed and
 * the chat opened, so a failed load leaves the match as it was.
 */
#include "game/Tabs/ChatsTab/Components/MatchesList.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Tabs/ChatsTab/ChatOpener.h"
#include "game/Tabs/ChatsTab/Components/OpenMatchButton.h"

REGISTER_COMPONENT(MatchesList)

void MatchesList::Init() {
    _scroll->OnNewCell.Add(this, [this](Object& cell) { cell.Get<OpenMatchButton>()->OnClick.Add(this, AcceptMatch); });
    _scroll->SetSource(this);
    Game::SwipesManager()->OnPendingMatchesNumChanged.Add(this, &MatchesList::Refresh);
}

void MatchesList::Refresh() {
    _pendingMatches.clear();
    // Cells are made by index from this copy, so it changes only together with the reload below.
    for (const auto& [character, match] : Game::SwipesManager()->GetPendingMatches())
        if (character && !character->IsDummy()) _pendingMatches.emplace_back(character, match);
    _matchesBlock->SetActive(!_pendingMatches.empty());
    _scroll->Reload();
}

Object& MatchesList::MakeCell(RecyclingList& list, int index) {
    auto& cell = list.TakeCell<OpenMatchButton>(_cellTemplate);
    if (const auto& [character, match] = _pendingMatches[static_cast<std::size_t>(index)]; character) {
        cell.GetObject().SetName(character->Id + " " + std::to_string(index));
        cell.SetupMatchButton(*character, match);
    }
    return cell.GetObject();
}

void MatchesList::AcceptMatch(CharacterInfo& character) {
    const auto completeMatch = [&character](const ChatOpening::Action& open) {
        SwipesManager& swipes = *Game::SwipesManager();
        // Read before the match is completed, so that completing it can't change the answer.
        const bool isBlindDate = swipes.IsBlindDateByCharId(character.Id);
        // The callback runs some time after the tap, and the match may have been completed by
        // then.
        if (!swipes.IsMatchCompleted(character)) swipes.CompleteMatch(character);
        if (isBlindDate) {
            Game::AnalyticsController()->SendEvent("Blind_date_enter", "source", std::string("chat_list"));
            Game::ChatsManager()->RegisterChatAction(ChatActionType::BlindDateChatStarted);
        }
        // Comes last, so that the chat opens on a match that is already completed.
        open();
    };
    LoadAndOpenChat(&character, {.Source = "OpenMatchButton", .OnLoaded = completeMatch}).Forget();
}
