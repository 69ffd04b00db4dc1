#pragma once

#include "engine/Scene/Object.h"
#include "game/Tabs/WallTab/Model/WallItemModel.h"

#include <map>

/// Finds the template for each kind of item, which has the name of the kind, and its height.
class WallItemViewFactory : public Component {
    COMPONENT(WallItemViewFactory, Component, _folder)

public:
    std::string TemplateOf(WallItemModelType type) const;
    float HeightOf(WallItemModelType type);

private:
    std::string _folder;
    std::map<WallItemModelType, float> _heights;
};
