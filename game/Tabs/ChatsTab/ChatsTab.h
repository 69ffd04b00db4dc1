#pragma once

#include "game/Tabs/BaseTab.h"

class ChatsList;
class MatchesList;
class PinUnmatchHint;
class SearchUnfoldHint;

/// The hub's page of new matches and chats. Once there are enough of them, it shows what a finger can do with the list.
class ChatsTab : public BaseTab {
    COMPONENT(ChatsTab, BaseTab, _chatsList, _matchesList, _pinUnmatchHintTemplate, _searchUnfoldHintTemplate)

public:
    static constexpr const char* LogChannel = "ChatsTab";

    void OnTabFocusEnter() override;

    static bool IsHubOnTop();

protected:
    void OnStart() override;
    void OnLateUpdate() override;

private:
    /// At the end of the frame, when the stack of screens and the list have come to rest.
    void TryShowTutorialsSoon() { _areTutorialsDue = true; }
    void TryShowTutorials();
    bool CanShowTutorial() const;
    static bool NeedToShowPinOrUnmatchHint();
    static bool NeedToShowSearchUnfoldHint();
    void ShowPinUnmatchHint();
    void ShowSearchUnfoldHint();

    Ref<ChatsList> _chatsList;
    Ref<MatchesList> _matchesList;
    std::string _pinUnmatchHintTemplate;
    std::string _searchUnfoldHintTemplate;

    Ref<PinUnmatchHint> _pinUnmatchHint;
    Ref<SearchUnfoldHint> _searchUnfoldHint;
    bool _areTutorialsDue = false;
};
