#pragma once

#include "engine/Core/Task.h"

#include <functional>
#include <string>

class CharacterInfo;

/// The options of `LoadAndOpenChat`. All of them may be left out.
struct ChatOpening {
    using Action = std::function<void()>;

    /// Written into the time marker of the opening. Without a source, the time isn't measured.
    std::string Source{};
    /// Called with the function that opens the chat, once the content is loaded. A screen that has to close before
    /// that may call it later.
    std::function<void(Action open)> OnLoaded{};
    /// Called when loading has failed, and the player has been told.
    Action OnFailed{};
    bool IsSelectThemeMode = false;
};

/// Loads the content of a chat and opens it. Does nothing while another chat is being loaded.
Task<> LoadAndOpenChat(Ref<CharacterInfo> character, ChatOpening opening);
