/*
 * Declares three pages of widgets and a sprite loader, which the photo page owns. Each page sets
 * itself up in OnStart and reaches its widgets through the references named in COMPONENT. The
 * photo page is also a provider of selectable items: the index stays in the gallery viewer, and
 * the provider's calls read it or move it there.
 */
#pragma once

#include "game/UI/Carousel.h"
#include "game/UI/CellScrollerUtils/CellScrollerToggleGroup.h"
#include "game/UI/Gallery/HorizontalGalleryViewer.h"
#include "game/UIElements/ButtonWithCooldown.h"
#include "game/UIElements/ColorBadge.h"
#include "game/UIElements/CounterBadge.h"
#include "game/UIElements/DragHandler.h"
#include "game/UIElements/HoldableButton.h"
#include "game/UIElements/ResizeOnSelectGroup.h"

/// Pages of the catalogue with widgets that react to touches as in the game.

class ButtonWidgetsPage : public Component {
    COMPONENT(ButtonWidgetsPage, Component, _badges, _less, _more, _count, _discounts, _waiting)

protected:
    void OnStart() override;

private:
    void Hold(HoldableButton& button, int step);
    Routine Count(int step);
    void Change(int step);

    std::vector<Ref<CounterBadge>> _badges;
    Ref<HoldableButton> _less;
    Ref<HoldableButton> _more;
    Ref<Label> _count;
    std::vector<Ref<ColorBadge>> _discounts;
    std::vector<Ref<ButtonWithCooldown>> _waiting;

    Event<int> OnCountChanged;
    int _number = 3;
};

class CardWidgetsPage : public Component {
    COMPONENT(CardWidgetsPage, Component, _carousel, _cards, _reminder)

protected:
    void OnStart() override;

private:
    Ref<Carousel> _carousel;
    Ref<ResizeOnSelectGroup> _cards;
    Ref<DragHandler> _reminder;
};

/// Sample photos that load slowly. The last one fails until `Repair` is called.
class SamplePhotos : public IAssetLoader<SpriteRef> {
public:
    void Request(const std::string& assetId) override;
    void Repair() { _isBroken = false; }

private:
    // The ID is passed by value, so the task has a copy of its own and doesn't depend on the
    // reference given to Request.
    Task<> Load(std::string assetId);

    std::map<std::string, SpriteRef> _photos;
    bool _isBroken = true;
};

class PhotoWidgetsPage : public Component, public ISelectableItemsProvider {
    COMPONENT(PhotoWidgetsPage, Component, _viewer, _number, _bars, _dots, _lock, _retry)

public:
    // Asks the viewer each time, so no second copy of the index can differ from it after a swipe.
    int SelectedIndex() const override { return _viewer->CurrentIndex(); }
    int Count() const override;
    void SelectItem(int index) override { _viewer->MoveTo(index, false); }

protected:
    void OnStart() override;

private:
    void ShowIndex(int index);
    void ToggleBars();
    void Unlock();

    Ref<HorizontalGalleryViewer> _viewer;
    Ref<Caption> _number;
    Ref<CanvasGroup> _bars;
    Ref<CellScrollerToggleGroup> _dots;
    Ref<Button> _lock;
    Ref<Button> _retry;

    // Held by value: the loader lives as long as the page, and a new page starts with photos that
    // aren't repaired yet.
    SamplePhotos _photos;
    bool _isLocked = true;
};
