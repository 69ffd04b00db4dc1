/*
 * Gives access to the story's character, which must be set first.
 */
#include "game/Chat/StoryScreen.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(StoryScreen)

CharacterInfo& StoryScreen::CharacterInfo() const {
    return *_characterInfo;
}
