#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "game/Chat/ChatObjects/ChatEmoji.h"

#include <array>

/// The player's reaction to a message: two emoji to choose from, and then the one that was chosen.
class ChatPlayerEmoji : public ChatEmoji {
    COMPONENT(ChatPlayerEmoji, ChatEmoji, _finalEmoji, _emojiOption1, _emojiOption2, _button1, _button2,
              _chooseEmojiContainer, _finalEmojiContainer, _invitation)

public:
    struct Option {
        std::string EmojiName;
        float FillBarValue = 0;
    };
    using AcceptChoice = std::function<void(const Option&)>;

    using ChatEmoji::Init;
    /// Shows an empty disc, which opens into the two emoji after the delay.
    void Init(std::array<Option, 2> options, float autoOpenDelay, AcceptChoice acceptChoice);
    /// Shows an emoji that was chosen before.
    void LoadEmoji(const std::string& emojiName);

    float Overhang() const override;
    void OnRelease() override;

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    Routine OpenAfter(float seconds);
    void ApplyEmoji(std::size_t index);
    void ShowDisc(const std::string& emojiName);

    Ref<Label> _finalEmoji;
    Ref<Label> _emojiOption1;
    Ref<Label> _emojiOption2;
    Ref<Button> _button1;
    Ref<Button> _button2;
    Ref<Object> _chooseEmojiContainer;
    Ref<Object> _finalEmojiContainer;
    Ref<Object> _invitation;  ///< in the disc while nothing is chosen

    std::array<Option, 2> _options;
    float _autoOpenDelay = 0;
    AcceptChoice _acceptChoice;  ///< empty once an emoji is chosen
};
