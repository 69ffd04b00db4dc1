/*
 * Turns events of a chat into progress points for its character. Most events name a key whose
 * value is looked up in the chat balance, while cutscenes and accepted emojis bring their own
 * points. All of them end in UpdateProgress, which adds the points and then tells the listeners.
 */
#include "game/Chat/ChatComponents/CharacterProgressHelper.h"

#include "game/Characters/CharacterProgressController.h"
#include "game/Chat/InkSave/ChatHistoryManager.h"
#include "game/Chat/InkTags/CharEmojiData.h"
#include "game/Cutscene/CutsceneData.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/Chat/ChatBalance.h"

void CharacterProgressHelper::UpdateProgressForOpenPhoto() {
    UpdateProgressByKey(ChatBalance::OpenPhotoProgressKey);
}

void CharacterProgressHelper::UpdateProgressOnAudioMessagePurchase() {
    UpdateProgressByKey(ChatBalance::OpenAudioMessageProgressKey);
}

void CharacterProgressHelper::TryUpdateProgressOnPremiumOption() {
    UpdateProgressByKey(ChatBalance::PaidOptionProgressOverrideKey);
}

void CharacterProgressHelper::UpdateProgressOnCutsceneEnd(CutsceneFinishResult result, int points) {
    // A cutscene that finished with another result gives nothing.
    if (result == CutsceneFinishResult::Ended) UpdateProgress(static_cast<float>(points));
}

void CharacterProgressHelper::TryAddProgressForCharEmoji(const CharEmojiData& emoji) {
    TryUpdateProgressOnFillBar(emoji.fillBarValue);
}

void CharacterProgressHelper::TryUpdateProgressOnFillBar(std::string_view key) {
    if (_history.ShouldProgressBeGivenDependsOnMessageIndex()) UpdateProgressByKey(key);
}

void CharacterProgressHelper::UpdateProgressByKey(std::string_view key) {
    UpdateProgress(ChatBalance::Current().GetValue(key));
}

void CharacterProgressHelper::UpdateProgress(float fillValue) {
    // Written as a negation so that NaN is turned away together with zero and negative values.
    // Listeners aren't called then.
    if (!(fillValue > 0)) return;
    _character.CharacterProgressController().AddProgressValue(fillValue, _lastChoiceId);
    OnUpdateProgress();
}
