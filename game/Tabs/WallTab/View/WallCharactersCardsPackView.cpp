/*
 * Keeps one carousel page per available pack and gives the plate the look of the selected page.
 * Initialize is both the first fill and the handler for later pack updates: it drops the pages of
 * packs that are gone, then refills the rest. The order of _pages has to match that of the
 * carousel, since a panel number from the carousel is used as an index into _pages.
 */
#include "game/Tabs/WallTab/View/WallCharactersCardsPackView.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/PopUps/Deck/CharactersCardsPackPurchasePopup.h"
#include "game/Tabs/StoreTab/StoreRow.h"
#include "game/UI/Carousel.h"
#include "game/UIElements/ColorBadge.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(WallCharactersCardsPackView)

using Pack = WallCharactersInfoPack::Pack;

void WallCharactersCardsPackView::OnCreate() {
    _carousel->OnItemSelected.Add(this, &WallCharactersCardsPackView::ShowLookOf);
}

void WallCharactersCardsPackView::Initialize() {
    CharactersCardsPackManager& manager = *Game::CharactersCardsPackManager();
    // Also while disabled: the pages change while a chat covers them.
    manager.OnCharactersCardsPackDataUpdated.RemoveAllOf(this);
    // Taken off first and added again, so that Initialize, being its own handler, is subscribed
    // once however often it runs.
    manager.OnCharactersCardsPackDataUpdated.Add(this, &WallCharactersCardsPackView::Initialize);

    const std::vector<Pack> packs = manager.GetAvailablePacks();
    // Comes before the test for a first fill, so that when all old packs are gone the new ones get
    // their pages in this same call.
    RemovePagesBut(packs);
    // A pack that comes back gets its page only after the others are gone, so that the pages don't change places.
    const bool isFirstFill = _pages.empty();
    for (const Pack& pack : packs) {
        // Say A and B have pages. If B goes, its page is removed; if B returns while A is still
        // there, FindPage gives null and B is skipped. Once an update leaves no old page, all
        // packs of that update get new ones.
        WallCharactersInfoPack* page = isFirstFill ? AddPage(pack) : FindPage(pack);
        if (!page) continue;
        page->Init(pack);
        manager.SendPackChangedAnalyticsIfNeed(pack.Config->sku, pack.Shown);
    }
    // Where the view sits below a StoreRow, the whole row is shown or hidden with the pages;
    // elsewhere none is found and nothing happens.
    if (const auto* row = FindAbove<StoreRow>()) row->GetObject().SetActive(!_pages.empty());
    if (_pages.empty()) return GetObject().SetActive(false);
    _carousel->StartAutoSwipe();
    // Called directly, because the pack on the current page may have changed without a new
    // selection in the carousel.
    ShowLookOf(_carousel->TargetPanelId());
}

void WallCharactersCardsPackView::RemovePagesBut(const std::vector<Pack>& packs) {
    // Walks a copy, because the loop erases from _pages; the copy also keeps the page reference
    // valid after that erasure.
    for (const Ref<WallCharactersInfoPack>& page : std::vector(_pages)) {
        // A pack counts as the same while its Config is equal. Its characters or purchase state
        // may differ, and Init brings the kept page up to date.
        if (std::ranges::count(packs, page->GetPack().Config, &Pack::Config) > 0) continue;
        std::erase(_pages, page);
        _carousel->Remove(page->GetObject());
        page->GetObject().Destroy();
    }
}

WallCharactersInfoPack* WallCharactersCardsPackView::FindPage(const Pack& pack) const {
    for (const Ref<WallCharactersInfoPack>& page : _pages)
        if (page->GetPack().Config == pack.Config) return page.Get();
    return nullptr;
}

WallCharactersInfoPack* WallCharactersCardsPackView::AddPage(const Pack& pack) {
    // The two lists run in parallel: with sizes 2, 3 and 5, a pack of three characters is found at
    // index 1 and takes the second template. Only an exact size matches; for a pack of four the
    // error is logged and the pack gets no page.
    const auto size = std::ranges::find(_pageSizes, std::ssize(pack.Shown));
    if (size == _pageSizes.end()) {
        Tirvo::LogError("Pack with sku: <" + pack.Config->sku + "> is available but has no template!", LogChannel);
        return nullptr;
    }
    auto& page = Template::Create<WallCharactersInfoPack>(
        _pageTemplates.at(static_cast<std::size_t>(size - _pageSizes.begin())), &GetObject());
    // Added to the carousel and to _pages together, which keeps the panel numbers and the indices
    // in step.
    _carousel->Add(page.GetObject());
    _pages.emplace_back(&page);
    return &page;
}

void WallCharactersCardsPackView::ShowLookOf(int pageIndex) {
    if (pageIndex >= std::ssize(_pages)) return;
    const WallCharactersInfoPack& page = *_pages[static_cast<std::size_t>(pageIndex)];
    Get<Plate>()->SetGradient(page.HasUltimateCharacters() ? _ultimateBackground : _epicBackground);
    _glowImage->SetColor(page.HasUltimateCharacters() ? _ultimateGlowColor : _epicGlowColor);
    const Pack& pack = page.GetPack();
    // A bought pack passes 0 instead of the discount in its config.
    CharactersCardsPackPurchasePopup::ShowDiscount(*_colorBadge, pack.IsPurchased ? 0 : pack.Config->discountSize);
}
