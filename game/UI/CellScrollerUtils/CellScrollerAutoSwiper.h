#pragma once

#include "engine/Ui/RecyclingList.h"
#include "game/UIElements/AutoSwiper.h"
#include "game/UIElements/ISelectableItemsProvider.h"

/// Selects the next item of a list every few seconds.
class CellScrollerAutoSwiper : public AutoSwiper {
    COMPONENT(CellScrollerAutoSwiper, AutoSwiper, _scroller)

public:
    /// The provider must live as long as this object.
    void Init(ISelectableItemsProvider& provider) { _selectableItemsProvider = &provider; }

protected:
    int Count() const override { return _selectableItemsProvider ? _scroller->CellCount() : 0; }
    void ShowNext() override;
    void ListenToDrags(bool isListening) override;

private:
    Ref<RecyclingList> _scroller;
    ISelectableItemsProvider* _selectableItemsProvider = nullptr;
};
