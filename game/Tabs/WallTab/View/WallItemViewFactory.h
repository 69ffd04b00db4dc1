#pragma once

#include "engine/Scene/Object.h"
#include "game/Tabs/WallTab/Model/WallItemModel.h"

#include <map>

/// Knows the template of each kind of line, which is called like the kind, and how high it is.
class WallItemViewFactory : public Component {
    COMPONENT(WallItemViewFactory, Component, _folder)

public:
    std::string TemplateOf(WallItemModelType type) const;
    float HeightOf(WallItemModelType type);

private:
    std::string _folder;
    std::map<WallItemModelType, float> _heights;
};
