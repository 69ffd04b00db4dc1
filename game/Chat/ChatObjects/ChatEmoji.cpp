/*
 * Springs an active part in from 0.2 of its size with a sound; an inactive part gets neither.
 */
#include "game/Chat/ChatObjects/ChatEmoji.h"

#include "game/UIElements/SoundPlayer.h"

REGISTER_COMPONENT(ChatEmoji)

void ChatEmoji::Pop(Object& part) {
    if (!part.IsActiveInScene()) return;
    SpringIn(part, 0.2f);
    SoundPlayer::Play(SoundEffectEnum::EmojiAppear);
}
