/*
 * Turns a kind of item into a template path, so that CharacterRow in a folder "Wall" becomes
 * "Wall/CharacterRow", and measures how high that template is.
 */
#include "game/Tabs/WallTab/View/WallItemViewFactory.h"

#include "engine/Scene/Template.h"

REGISTER_COMPONENT(WallItemViewFactory)

std::string WallItemViewFactory::TemplateOf(WallItemModelType type) const {
    return _folder + "/" + NameOf(type);
}

float WallItemViewFactory::HeightOf(WallItemModelType type) {
    if (const auto known = _heights.find(type); known != _heights.end()) return known->second;
    // The height is read from a sample that lives just for this call; the stored number spares
    // later calls the creation.
    Object& sample = Template::Create(TemplateOf(type), &GetObject());
    const float height = sample.Place().SizeDelta().Y;
    sample.Destroy();
    return _heights[type] = height;
}
