/*
 * Answers two questions for each kind of reminder: may it join the queue, and may it be shown now.
 * The validators hold no state; they read the reminder, the queue and the current state of the
 * game's managers and screens, so the second answer can differ from the first. Where a validator
 * needs the object that a reminder is about, a null one means refusal. Some conditions are tested
 * only when the reminder is due, because they may change while it waits.
 */
#include "game/Managers/Reminders/Validators/ReminderValidators.h"

#include "game/AchievementsSystem/Achievement.h"
#include "game/Chat/StoryScreen.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/LiveOpsEvents/CashbackLiveOpsManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/Reminders/SubscriptionReminderManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/Gifts/DailyBonusPopup.h"
#include "game/PopUps/LiveOps/CashbackLiveOpsPopup.h"
#include "game/Quests/Quest.h"
#include "game/Screens/ActivitiesScreen.h"

#include <algorithm>

template <class T>
static T* TopScreen() {
    // Null when the top screen is of another type, so the result serves as a condition too.
    return dynamic_cast<T*>(Game::ScreenManager()->GetTopScreen());
}

// Chats ---------------------------------------------------------------------------------------------------------------

bool CharacterReminderValidator::CanBeAdded(const ReminderData& reminder,
                                            const std::vector<ReminderData>& queue) const {
    const auto* character = reminder.TryGetReminderObject<CharacterInfo>();
    if (!character || Game::ChatsManager()->GetCharacterState(*character) != ChatState::Online) return false;
    // Compares ids across all reminder types, so a queued reminder of an interrupted chat also
    // keeps out one that says the same character is online.
    const bool isQueued = std::ranges::any_of(queue, [&](const ReminderData& other) {
        const auto* queued = other.TryGetReminderObject<CharacterInfo>();
        return queued && queued->Id == character->Id;
    });
    // Only the online reminder is refused because of an open chat, and only if that chat is on top
    // and with this character. An interrupted chat may still be on top when its reminder is added.
    const StoryScreen* story = reminder.Type == ReminderType::CharacterOnline ? TopScreen<StoryScreen>() : nullptr;
    return !isQueued && !(story && story->CharacterInfo().Id == character->Id);
}

bool CharacterReminderValidator::CanBeShowed(const ReminderData& reminder) const {
    const auto* character = reminder.TryGetReminderObject<CharacterInfo>();
    // Stricter than adding: a story screen with another character blocks the plate as well.
    return character && !Game::ScreenManager()->HasScreen<StoryScreen>() &&
           Game::ChatsManager()->GetCharacterState(*character) == ChatState::Online;
}

// Goals ---------------------------------------------------------------------------------------------------------------

bool QuestReminderValidator::CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>&) const {
    // The queue isn't searched, so a quest can be queued more than once. Whether it is claimed
    // matters only when the reminder is due.
    return reminder.TryGetReminderObject<Quest>();
}

bool QuestReminderValidator::CanBeShowed(const ReminderData& reminder) const {
    // Null for a quest of yesterday, also if today has one with the same id.
    const auto* quest = reminder.TryGetReminderObject<Quest>();
    // Only the top screen counts here; an activities page covered by another screen doesn't hold
    // the reminder back.
    return quest && !quest->IsClaimed() && !TopScreen<ActivitiesScreen>();
}

bool AchievementReminderValidator::CanBeAdded(const ReminderData& reminder,
                                              const std::vector<ReminderData>& queue) const {
    const auto* achievement = reminder.TryGetReminderObject<Achievement>();
    // CanBeShowed must come first, as it refuses a null achievement. Reminders about other things
    // give null in the search, and would otherwise match it as duplicates.
    return CanBeShowed(reminder) && std::ranges::none_of(queue, [&](const ReminderData& other) {
               return other.TryGetReminderObject<Achievement>() == achievement;
           });
}

bool AchievementReminderValidator::CanBeShowed(const ReminderData& reminder) const {
    const auto* achievement = reminder.TryGetReminderObject<Achievement>();
    // Unlike for quests, the activities page blocks this even when another screen covers it.
    return achievement && !achievement->IsClaimed() && !Game::ScreenManager()->HasScreen<ActivitiesScreen>();
}

// VIP -----------------------------------------------------------------------------------------------------------------

bool SubscriptionReminderValidator::CanBeAdded(const ReminderData&, const std::vector<ReminderData>& queue) const {
    const auto* gifts = Game::ReminderManager()->SubscriptionReminderManager();
    // A maximum of 0 means that the gifts pay no gems, which leaves nothing to compare with VIP.
    return gifts && gifts->NormalRewardsMax() > 0 &&
           !std::ranges::count(queue, ReminderType::VipSubscription, &ReminderData::Type);
}

bool SubscriptionReminderValidator::CanBeShowed(const ReminderData&) const {
    // Its button leads to VIP, which isn't possible from every screen.
    return !Game::ScreenManager()->HasScreen<DailyBonusPopup>() &&
           ReminderManager::AllowedReminders() == BaseScreen::Reminders::Lead;
}

// Events --------------------------------------------------------------------------------------------------------------

static bool IsStillTrue(const ReminderData& reminder, const CashbackLiveOpsManager& cashback) {
    // Progress is of no interest once the event is over. A completion reminder outlives it while
    // the reward is unclaimed: if the event ends with both kinds due, only the completion one can
    // still be shown.
    if (reminder.Type == ReminderType::CashbackLiveOpsProgress) return cashback.IsEventActive();
    return cashback.HasUnclaimedReward() || (cashback.IsEventActive() && cashback.IsGoalReached());
}

bool CashbackLiveOpsReminderValidator::CanBeAdded(const ReminderData& reminder,
                                                  const std::vector<ReminderData>& queue) const {
    const CashbackLiveOpsManager& cashback = *Game::EventManager()->CashbackLiveOpsManager();
    // A new reminder needs a running event, even one about completion, so a reward left from an
    // ended event doesn't queue another.
    return cashback.IsEventActive() && IsStillTrue(reminder, cashback) &&
           std::ranges::none_of(queue, &ReminderData::IsCashbackLiveOpsReminder);
}

bool CashbackLiveOpsReminderValidator::CanBeShowed(const ReminderData& reminder) const {
    return !Game::ScreenManager()->HasScreen<CashbackLiveOpsPopup>() &&
           IsStillTrue(reminder, *Game::EventManager()->CashbackLiveOpsManager());
}

bool DatingPassReminderValidator::CanBeAdded(const ReminderData& reminder, const std::vector<ReminderData>&) const {
    // Takes every reminder that carries its data; the state of the reward is checked when it is
    // due.
    return reminder.TryGetReminderObject<DatingPassReminderData>();
}

bool DatingPassReminderValidator::CanBeShowed(const ReminderData& reminder) const {
    const auto* reached = reminder.TryGetReminderObject<DatingPassReminderData>();
    if (!reached) return false;
    const auto passType = static_cast<DatingPassManager::PassType>(reached->passType);
    // Asks for the state at this moment, so a reward claimed while the reminder waited is no
    // longer announced.
    return Game::DatingPassManager()->GetRewardState(passType, reached->rewardIndex) ==
           DatingPassManager::RewardState::Available;
}
