/*
 * Turns an emoji name into a sprite tag for the label, and empties the label on release.
 */
#include "game/Chat/ChatObjects/ChatCharEmoji.h"

#include "game/Chat/InkTags/TagsUtil.h"

REGISTER_COMPONENT(ChatCharEmoji)

void ChatCharEmoji::SetEmoji(const std::string& emojiName) {
    _emoji->SetText(TagsUtil::ConvertEmojiNameToSpriteTag(emojiName));
}

void ChatCharEmoji::OnRelease() {
    _emoji->SetText("");
    Super::OnRelease();
}
