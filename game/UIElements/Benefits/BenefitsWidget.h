#pragma once

#include "game/UIElements/Benefits/BenefitsWidgetItem.h"

class Carousel;

/// The benefits of a pass, on pages that change by themselves. Their number depends on the size.
///
///     <Include name="Benefits" path="Prefabs/Vip/Benefits" height="440"/>
class BenefitsWidget : public Component {
    COMPONENT(BenefitsWidget, Component, _item, _carousel)

public:
    /// Takes the localization keys of the benefits and the values for their placeholders.
    void SetBenefits(std::vector<std::string> benefits, std::vector<LocPair> formatValues = {});
    void ShowGold();
    void ShowSilver();
    /// Must be called before `SetBenefits`.
    void SetItemTemplate(std::string item) { _item = std::move(item); }

protected:
    void OnEnable() override { _isDirty = true; }
    void OnLateUpdate() override;

private:
    void Rebuild();

    std::string _item = "Prefabs/Vip/GoldPage";
    Ref<Carousel> _carousel;
    std::vector<Ref<BenefitsWidgetItem>> _items;
    std::vector<std::string> _benefits;
    std::vector<LocPair> _formatValues;
    Vec2 _size;  ///< the size for which the pages were built
    bool _isDirty = false;
};
