#pragma once

#include "engine/Core/RecordJson.h"

#include <string>
#include <vector>

/// Sounds by their purpose. The numbers never change.
enum class SoundEffectEnum {
    PopupAppear = 0,
    PopupClose = 1,
    ButtonClick = 2,
    AddGems = 4,
    Match = 5,
    ChatMessageAppear = 6,
    EmojiAppear = 7,
    ProgressBarIncrease = 8,
    PhotoUnblur = 10,
    LevelUp = 12,
    ChatBackgroundMusic = 16,  ///< this and the next one are music, not effects
    CutSceneMusic = 17,
};
DESCRIBE_ENUM(SoundEffectEnum, PopupAppear, PopupClose, ButtonClick, AddGems, Match, ChatMessageAppear, EmojiAppear,
              ProgressBarIncrease, PhotoUnblur, LevelUp, ChatBackgroundMusic, CutSceneMusic)

/// The clip of each sound. Must contain the click and both pieces of music.
struct SoundPack {
    struct SoundResource {
        SoundEffectEnum soundType = SoundEffectEnum::PopupAppear;
        std::string clip;  ///< the path of a packaged sound
        RECORD(SoundResource, soundType, clip)
    };
    std::vector<SoundResource> soundResources;

    RECORD(SoundPack, soundResources)
};
