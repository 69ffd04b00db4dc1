#pragma once

#include "engine/Ui/Toggle.h"

/// One of several answers in the testers' menus.
Toggle& AddChoice(ToggleGroup& group, const std::string& label, SpriteRef icon = nullptr);
