#pragma once

#include "game/Tabs/BaseTab.h"
#include "game/Tabs/MiniGamesTab/MiniGamesTabItem.h"
#include "game/UI/Carousel.h"

/// The tab of the mini games, with one page for each of them.
class MiniGamesTab : public BaseTab {
    COMPONENT(MiniGamesTab, BaseTab, _itemTemplate, _carousel, _miniGameNumberText)

public:
    void OnTabFocusEnter() override;

protected:
    void OnStart() override;

private:
    void ShowNumber(int index);

    std::string _itemTemplate;
    Ref<Carousel> _carousel;
    Ref<TextLocalizer> _miniGameNumberText;
    std::vector<Ref<MiniGamesTabItem>> _items;
};
