#pragma once

#include "engine/Draw/Texture.h"
#include "game/Analytics/AnalyticsController.h"

class CharacterInfo;

struct ContentSharingOptions {
    std::string body;
    SpriteRef image;  ///< may be null

    /// The parts of a profile that the configuration allows to share. Pictures that aren't loaded are left out.
    static ContentSharingOptions Of(CharacterInfo& character);
};

/// Passes a text, a picture and the player's invitation link to the phone's share sheet.
class ContentSharingController {
public:
    static constexpr const char* LogChannel = "ContentSharingController";
    /// Requested once per process.
    static inline std::string UserInviteLink;

    /// Without a link nothing is shown, and the next call requests it again.
    static Task<> ShareContent(ContentSharingOptions options, AnalyticsController::Parameters eventParameters);

private:
    static Task<> GenerateUserInviteLink();
    static Task<> ShowShareSheet(ContentSharingOptions options, AnalyticsController::Parameters eventParameters);
};
