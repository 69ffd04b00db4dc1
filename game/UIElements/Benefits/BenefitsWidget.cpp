/*
 * Spreads a list of benefits over carousel pages. `SetBenefits` only stores the list and marks the
 * pages as outdated; `OnLateUpdate` rebuilds them once the size is known, so several changes
 * before it cost one rebuild. `Rebuild` reuses the pages it has and creates more when needed.
 */
#include "game/UIElements/Benefits/BenefitsWidget.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/UI/Carousel.h"

REGISTER_COMPONENT(BenefitsWidget)

void BenefitsWidget::SetBenefits(std::vector<std::string> benefits, std::vector<LocPair> formatValues) {
    _benefits = std::move(benefits);
    _formatValues = std::move(formatValues);
    _isDirty = true;
}

void BenefitsWidget::ShowGold() {
    const auto& bonus = *Game::GameBalance()->SubscriptionsBonusConfig();
    SetBenefits(Game::GameBalance()->SubscriptionBenefitsConfig()->Benefits,
                {{"coefficient", bonus.DailyBonusCoefficient}, {"hours", bonus.EverydayBoostHours}});
}

void BenefitsWidget::ShowSilver() {
    SetItemTemplate("Prefabs/Vip/SilverPage");
    SetBenefits(Game::SilverVipMembershipManager()->Config().benefits);
}

void BenefitsWidget::OnLateUpdate() {
    // Before the first layout the size is 0.
    if (Place().Size().X > 0 && (_isDirty || !(_size == Place().Size()))) Rebuild();
}

void BenefitsWidget::Rebuild() {
    _isDirty = false;
    _size = Place().Size();
    std::size_t pages = 0;
    // Each page returns the index where the next one begins. Seven benefits at three per page give
    // 0, 3, 6 and 7, so three pages. The loop ends because a page takes at least one.
    for (std::size_t position = 0; position < _benefits.size(); ++pages) {
        if (pages == _items.size()) _items.emplace_back(&Template::Create<BenefitsWidgetItem>(_item, &GetObject()));
        BenefitsWidgetItem& page = *_items[pages];
        if (!_carousel->Contains(page.GetObject())) _carousel->Add(page.GetObject());
        position = page.SetBenefits(_benefits, _formatValues, position, _size);
    }
    // Spare pages leave the carousel but stay in `_items` for a later rebuild.
    for (std::size_t i = pages; i < _items.size(); ++i)
        if (_carousel->Contains(_items[i]->GetObject())) _carousel->Remove(_items[i]->GetObject());
    if (pages > 1) _carousel->StartAutoSwipe();
}
