#pragma once

#include "game/Cheats/CharacterDebugComponent.h"
#include "game/Cheats/SearchFilter.h"

/// Lists the characters that can still be matched, and the number of cards in the deck.
class CharactersDebug : public Component {
    COMPONENT(CharactersDebug, Component, _list, _filter, _queueText, _likeCurrent, _likeAll, _addAll)

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    void Filter();
    void ShowQueue();
    static bool LikeCurrent();
    void LikeAll();
    void AddAll();
    void PutOnTop(const CharacterDebugComponent& row);

    Ref<Object> _list;
    Ref<SearchFilter> _filter;
    Ref<Label> _queueText;
    Ref<Button> _likeCurrent;
    Ref<Button> _likeAll;
    Ref<Button> _addAll;
    std::vector<Ref<CharacterDebugComponent>> _rows;  ///< reused; never fewer than before
    std::vector<Ref<CharacterInfo>> _people;          ///< of the first rows
};
