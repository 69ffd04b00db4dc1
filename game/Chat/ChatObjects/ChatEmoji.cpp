#include "game/Chat/ChatObjects/ChatEmoji.h"

#include "game/Game.h"
#include "game/Managers/Audio/AudioManager.h"

REGISTER_COMPONENT(ChatEmoji)

void ChatEmoji::Pop(Object& part) {
    if (!part.IsActiveInScene()) return;
    SpringIn(part, 0.2f);
    if (Game::AudioManager()) Game::AudioManager()->PlaySoundEffect(SoundEffectEnum::EmojiAppear);
}
