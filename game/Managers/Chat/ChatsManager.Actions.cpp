/*
 * Passes the player's chat actions on to the manager's matching `On...` members, and records which
 * characters have gained a relationship level or completed their story. The two sets in `_data`
 * hold each character id once, and their sizes drive the milestone events for analytics.
 * `AddRelation` also announces the total of levels over all chats.
 */
#include "game/Managers/Chat/ChatsManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManagerData.h"

#include <algorithm>
#include <fmt/format.h>

void ChatsManager::RegisterChatAction(ChatActionType action) {
    using enum ChatActionType;
    // Without a `default`, compilers can warn when a new action isn't handled here.
    switch (action) {
        case ChatMinutePassed:
            return OnChatMinutePassed();
        case ChatSessionCompleted:
            return OnChatSessionCompleted();
        case CutsceneCompleted:
            return OnCutsceneCompleted();
        case RelationshipLevelIncreased:
            return OnRelationshipLevelIncreased();
        case RelationshipImprovedRewardCollected:
            return OnRelationshipImprovedRewardCollected();
        case HotPhotoRevealed:
            return OnHotPhotoRevealed();
        case PhotoRevealed:
            return OnPhotoRevealed();
        case EmojiReactionSent:
            return OnEmojiReactionSent();
        case FreeMessageSent:
            return OnFreeMessageSent();
        case PremiumMessageSent:
            return OnPremiumMessageSent();
        case BlowKissSent:
            return OnBlowKissSent();
        case BlowKissReduced:
            return OnBlowKissReduced();
        case BlindDateChatStarted:
            return OnBlindDateChatStarted();
        case HotVoiceMessageUnlocked:
            return OnHotVoiceMessageUnlocked();
        case VoiceMessageUnlocked:
            return OnVoiceMessageUnlocked();
        case ChatStoryCompleted:
            return OnAnyChatStoryCompleted();
        // These need to know the character, so they are reported through the overload below.
        case EpicChatStarted:
        case PremiumChatStarted:
        case UltimateChatStarted:
            return;
    }
}

void ChatsManager::RegisterChatAction(ChatActionType action, const std::string& characterId) {
    // Any other action is ignored here, even with a valid id.
    if (action == ChatActionType::EpicChatStarted) OnEpicChatStarted(characterId);
    if (action == ChatActionType::PremiumChatStarted) OnPremiumChatStarted(characterId);
    if (action == ChatActionType::UltimateChatStarted) OnUltimateChatStarted(characterId);
}

/// Sends an event only for the counts in `milestones`.
static void ReportMilestone(std::string_view name, int count, std::initializer_list<int> milestones) {
    using enum AnalyticsOptions;
    // The count has to match exactly: for relations, 5 sends "level_up_5" and 6 sends nothing.
    if (std::ranges::find(milestones, count) == milestones.end()) return;
    Game::AnalyticsController()->SendEvent(fmt::format("{}_{}", name, count),
                                           FirebaseEvent | AppsflyerEvent | AppsflyerClear, {});
}

void ChatsManager::AddRelation(CharacterKey who) {
    // Registering `RelationshipLevelIncreased` makes the same call, so doing both for one level
    // would announce it twice.
    OnRelationshipLevelIncreased();
    // Only a character's first level-up enlarges the set. A second one for the same character
    // skips this block but still announces the new total below.
    if (_data->uniqueRelations.emplace(who.Id).second) {
        const int count = static_cast<int>(_data->uniqueRelations.size());
        ReportMilestone("level_up", count, {1, 5, 10, 15, 16, 22, 30});
        OnUniqueRelationsLevelUp(count);
    }
    // The total is worked out from `CharProgress`, so the progress has to be raised before this
    // method is called.
    OnRelationsLevelUp(GetCharProgressLevelUpsSumm());
}

void ChatsManager::AddCharacterCompleted(CharacterKey who) {
    // A story completed again, for example after a restart, doesn't count twice.
    if (!_data->uniqueCharacterCompleted.emplace(who.Id).second) return;
    ReportMilestone("character_completed", static_cast<int>(_data->uniqueCharacterCompleted.size()), {3, 4, 7});
}

int ChatsManager::GetCharProgressLevelUpsSumm() const {
    int levels = 0;
    for (const auto& [id, chat] : _data->chatStates)
        levels += static_cast<int>(chat.CharProgress / 100);
    return levels;
}

const std::set<std::string>& ChatsManager::UniqueRelations() const {
    // This is the live set, not a copy: it grows with later calls of `AddRelation`.
    return _data->uniqueRelations;
}

const std::set<std::string>& ChatsManager::UniqueCharacterCompleted() const {
    return _data->uniqueCharacterCompleted;
}
