#pragma once

#include "game/UIElements/Benefits/BenefitsWidgetItem.h"

class Carousel;

/// What a pass brings, on as many pages as its room asks for. They turn by themselves.
///
///     <Include name="Benefits" path="Prefabs/Vip/Benefits" height="440"/>
class BenefitsWidget : public Component {
    COMPONENT(BenefitsWidget, Component, _item, _carousel)

public:
    /// The keys of the lines, and what stands in their placeholders.
    void SetBenefits(std::vector<std::string> benefits, std::vector<LocPair> formatValues = {});
    void ShowGold();
    void ShowSilver();
    /// Before it is filled.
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
    Vec2 _size;  ///< for which the pages were filled
    bool _isDirty = false;
};
