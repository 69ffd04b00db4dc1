#pragma once

#include "engine/Ui/Line.h"

/// The column of offer plates above the search. It is as high as its visible plates. An offer with its own plate adds
/// the template to `plateTemplates`, and calls `Refresh` when it begins.
class ChatsTabPlatesRoot : public Component {
    COMPONENT(ChatsTabPlatesRoot, Component, _verticalLayoutGroup, _spaceBelow, _plateTemplates)

public:
    Event<> OnLayoutUpdated;

    /// Adds a plate of each kind that is available and not shown yet.
    void Refresh();
    void SetLayoutVertical();
    /// How far it pushes the search and the list down.
    float GetVerticalOffset() const;

protected:
    void OnCreate() override;
    void OnChildrenChanged() override { SetLayoutVertical(); }
    void OnChildResized() override { SetLayoutVertical(); }

private:
    Ref<Column> _verticalLayoutGroup;
    float _spaceBelow = 0;
    std::vector<std::string> _plateTemplates;
};
