#pragma once

#include "engine/Draw/Texture.h"
#include "game/Chat/InkSave/Version.h"

#include <functional>

class BundlesHandler;

/// Checks which dates can be played, and opens the two warnings about dates.
struct CutsceneHelper {
    static constexpr Version MinSupportedCutsceneVersion = Version::Default;

    /// The version in the date's manifest, which is one of the bundles; 0.0.0 when that is missing or can't be read.
    static Version GetCutsceneVersion(const BundlesHandler& bundlesHandler, std::string_view groupId,
                                      std::string_view cutsceneId);
    /// A date with a later major version needs a later version of the game.
    static bool CanPlay(const Version& version) {
        return version >= MinSupportedCutsceneVersion && version.major == MinSupportedCutsceneVersion.major;
    }
    /// Like `CanPlay`, but logs a date that can't be played.
    static bool IsCutsceneVersionSupported(const Version& cutsceneVersion);
    /// Whether the date was completed with any character, and not restarted since.
    static bool IsCutsceneFinished(std::string_view cutsceneId);
    static bool IsCutsceneCanBeLaunched(const Version& cutsceneVersion, std::string_view cutsceneId);

    static void ShowCutsceneNoSaveWarningPopup(SpriteRef imageSprite);
    static void ShowAbortCutsceneWarningPopup(SpriteRef imageSprite, std::function<void()> leave);
};
