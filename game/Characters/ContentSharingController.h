#pragma once

#include "engine/Draw/Texture.h"
#include "game/Analytics/AnalyticsController.h"

class CharacterInfo;

struct ContentSharingOptions {
    std::string body;
    SpriteRef image;  ///< may be null

    /// What the configuration wants to be shared of somebody, as far as it is in memory.
    static ContentSharingOptions Of(CharacterInfo& character);
};

/// Hands a text and a picture to the phone's share sheet, with the player's own invitation to the game.
class ContentSharingController {
public:
    static constexpr const char* LogChannel = "ContentSharingController";
    /// Asked for once a process.
    static inline std::string UserInviteLink;

    /// Without a link nothing is shown, and the next time tries again.
    static Task<> ShareContent(ContentSharingOptions options, AnalyticsController::Parameters eventParameters);

private:
    static Task<> GenerateUserInviteLink();
    static Task<> ShowShareSheet(ContentSharingOptions options, AnalyticsController::Parameters eventParameters);
};
