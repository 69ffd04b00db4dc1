#pragma once

#include "engine/Core/Task.h"

#include <functional>
#include <string>

class CharacterInfo;

/// Loads what her chat needs and opens it; `onLoaded` is called between the two. False when loading has failed: the
/// player is told, and nothing changes. While one chat is on its way, no second one sets out.
Task<bool> LoadAndOpenChat(Ref<CharacterInfo> character, std::string source, std::function<void()> onLoaded = nullptr);
