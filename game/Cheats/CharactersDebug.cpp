/*
 * Lists the characters that are neither matched nor completed, and changes the deck through
 * SwipesManager. OnEnable rebuilds the people and refills the rows, so that row i shows person i.
 * Filter only shows and hides rows, and every action ends by updating the queue's count. The list
 * itself is not rebuilt after a like, but only when the page is enabled again.
 */
#include "game/Cheats/CharactersDebug.h"

#include "engine/Scene/Template.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(CharactersDebug)

void CharactersDebug::OnCreate() {
    _filter->OnFilterUpdated().Add(this, [this](const std::string&) { Filter(); });
    _likeCurrent->OnClick.Add(this, [this] {
        LikeCurrent();
        ShowQueue();
    });
    _likeAll->OnClick.Add(this, &CharactersDebug::LikeAll);
    _addAll->OnClick.Add(this, &CharactersDebug::AddAll);
}

void CharactersDebug::OnEnable() {
    const SwipesManager& swipes = *Game::SwipesManager();
    _people.clear();
    for (CharacterInfo* character : Game::GameBalance()->Characters()->AllCharInfos())
        if (!swipes.IsMatched(*character) && !swipes.IsMatchCompleted(*character)) _people.emplace_back(character);
    std::ranges::sort(_people, {}, [](const auto& character) { return character->Id; });
    if (_people.empty()) Tirvo::LogError("can't get list of characters");
    _filter->GetObject().SetActive(!_people.empty());
    // Rows are only added: for 8 people and 5 rows 3 are created, for 5 people and 8 rows none,
    // and Filter hides the last 3.
    while (_rows.size() < _people.size()) {
        auto& row = Template::Create<CharacterDebugComponent>("Prefabs/Debug/Person", _list.Get());
        // Attached once per row. The id is read at the tap, so the handler stays right when the
        // row is given to another character.
        row.OnClick().Add(this, [this, &row] { PutOnTop(row); });
        _rows.emplace_back(&row);
    }
    for (std::size_t i = 0; i < _people.size(); ++i)
        _rows[i]->Init(*_people[i]);
    Filter();
    ShowQueue();
}

void CharactersDebug::Filter() {
    // Rows past the end still hold their former character and could match the query, so the index
    // is checked first.
    for (std::size_t i = 0; i < _rows.size(); ++i)
        _rows[i]->GetObject().SetActive(i < _people.size() && _rows[i]->Matches(_filter->Query()));
}

void CharactersDebug::ShowQueue() {
    _queueText->SetText(fmt::format("Queue: {}", Game::SwipesManager()->GetCharactersInQueueCount()));
}

bool CharactersDebug::LikeCurrent() {
    SwipesManager& swipes = *Game::SwipesManager();
    // An empty queue gives false and raises no event, so spare turns of the loop in LikeAll have
    // no effect.
    if (!swipes.IsAnyCharsInQueue()) return false;
    const bool isLiked = swipes.TryLikeCurrentCharacter();
    // The deck tab below this page updates only with this event.
    swipes.OnCharacterQueueChanged();
    return isLiked;
}

/// Before the first chat it stops at the first match.
void CharactersDebug::LikeAll() {
    // The count is read once, which bounds the loop even if the queue doesn't shrink with each
    // like.
    for (int left = Game::SwipesManager()->GetCharactersInQueueCount(); left > 0; --left)
        if (LikeCurrent() && Game::ChatsManager()->GetAllChats().empty()) break;
    ShowQueue();
}

void CharactersDebug::AddAll() {
    SwipesManager& swipes = *Game::SwipesManager();
    // Takes everyone in the list, also those whose rows the filter hides. Characters already in
    // the queue are skipped, so a second tap adds nobody twice.
    for (const auto& character : _people)
        if (character && !swipes.IsCharacterInQueue(*character)) swipes.AddCharacterToQueue(character.Get());
    ShowQueue();
}

void CharactersDebug::PutOnTop(const CharacterDebugComponent& row) {
    // The row keeps only the id, so the character is looked up again. An unknown id leaves the
    // deck as it is.
    if (CharacterInfo* character = Game::GameBalance()->Characters()->GetCharInfoById(row.CharacterId()))
        Game::SwipesManager()->AddCharacterToTopQueue(*character, false);
    ShowQueue();
}
