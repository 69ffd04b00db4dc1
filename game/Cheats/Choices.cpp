/*
 * Builds one toggle of a group from a template, with a caption, an optional icon and an object
 * name made from the label.
 */
#include "game/Cheats/Choices.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Caption.h"

Toggle& AddChoice(ToggleGroup& group, const std::string& label, SpriteRef icon) {
    auto& toggle = Template::Create<Toggle>("Prefabs/Debug/Choice", &group.GetObject());
    toggle.SetGroup(&group);
    auto& caption = *toggle.FindBelow<Caption>();
    caption.SetText(label);
    if (icon) caption.SetIcon(icon);
    toggle.GetObject().SetName("Toggle (" + label + ")");
    return toggle;
}
