#pragma once

#include "game/Tabs/BaseTab.h"

class ChatsList;
class MatchesList;
class PinUnmatchHint;
class SearchUnfoldHint;

/// The hub's page of new matches and chats. With enough chats, it shows the hints for pinning and searching.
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
    /// Shows a hint at the end of the frame, when the stack of screens and the list no longer change.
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
