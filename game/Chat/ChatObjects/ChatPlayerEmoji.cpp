/*
 * Lets the player pick one of two emoji, once. Init stores the options and the callback and shows
 * the empty disc; OpenAfter swaps the disc for the two buttons after the delay, and ApplyEmoji
 * swaps back with the chosen emoji and reports it. A set `_acceptChoice` means that the choice is
 * still open, and it decides about the delay, the taps and the space below.
 */
#include "game/Chat/ChatObjects/ChatPlayerEmoji.h"

#include "game/Chat/ChatObjects/ChatObject.h"
#include "game/Chat/InkTags/TagsUtil.h"

REGISTER_COMPONENT(ChatPlayerEmoji)

void ChatPlayerEmoji::OnCreate() {
    _button1->OnClick.Add(this, [this] { ApplyEmoji(0); });
    _button2->OnClick.Add(this, [this] { ApplyEmoji(1); });
}

void ChatPlayerEmoji::Init(std::array<Option, 2> options, float autoOpenDelay, AcceptChoice acceptChoice) {
    _options = std::move(options);
    _acceptChoice = std::move(acceptChoice);
    _emojiOption1->SetText(TagsUtil::ConvertEmojiNameToSpriteTag(_options[0].EmojiName));
    _emojiOption2->SetText(TagsUtil::ConvertEmojiNameToSpriteTag(_options[1].EmojiName));
    ShowDisc("");
    _autoOpenDelay = autoOpenDelay;
    // A view that is already enabled gets no new OnEnable, so the delay is started by hand.
    if (IsWorking()) OnEnable();
}

/// The emoji are hidden while their photo or voice message is locked, so the delay begins only here.
void ChatPlayerEmoji::OnEnable() {
    if (_acceptChoice) Run(OpenAfter(_autoOpenDelay));
}

void ChatPlayerEmoji::LoadEmoji(const std::string& emojiName) {
    ShowDisc(emojiName);
}

float ChatPlayerEmoji::Overhang() const {
    return _acceptChoice ? 60 : Super::Overhang();
}

Routine ChatPlayerEmoji::OpenAfter(float seconds) {
    co_await Wait::Seconds(seconds);
    _finalEmojiContainer->SetActive(false);
    _chooseEmojiContainer->SetActive(true);
    SpringIn(*_chooseEmojiContainer, 0.5f);
}

void ChatPlayerEmoji::ApplyEmoji(std::size_t index) {
    // Emptied first, so a second tap finds no callback and the choice is reported once.
    const AcceptChoice accept = std::exchange(_acceptChoice, nullptr);
    if (!accept) return;
    ShowDisc(_options[index].EmojiName);
    Pop(*_finalEmojiContainer);
    // The space below shrinks from 60 to 28 now that the choice is made.
    if (auto* message = FindAbove<ChatObject>()) Layout::Mark(message->GetObject());
    accept(_options[index]);
}

void ChatPlayerEmoji::ShowDisc(const std::string& emojiName) {
    _chooseEmojiContainer->SetActive(false);
    _finalEmojiContainer->SetActive(true);
    _invitation->SetActive(emojiName.empty());
    _finalEmoji->SetText(emojiName.empty() ? "" : TagsUtil::ConvertEmojiNameToSpriteTag(emojiName));
}

void ChatPlayerEmoji::OnRelease() {
    _acceptChoice = nullptr;
    StandStill(*_finalEmojiContainer);
    ShowDisc("");
    Super::OnRelease();
}
