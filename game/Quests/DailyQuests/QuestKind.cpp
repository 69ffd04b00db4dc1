/*
 * Ties quest ids to the event that counts them, the place where the player does the action and a
 * check that it can be done now. The rows are constants: QuestKind::Find hands out a pointer into
 * the table, and a Quest keeps a reference to its row, runs Action to start counting and GoTo to
 * send the player off. QuestsManager asks the Guard before it deals an unfinished quest. The
 * functions above the table fill these columns.
 */
#include "game/Quests/DailyQuests/QuestKind.h"

#include "game/DataClasses/CharacterInfo/ISwipeableObjectExtension.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/Quests/Prospects.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/Screens/Ads/AdCarouselScreen.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/CharactersTab/CharactersTab.h"

namespace {

// Closes the other screens only when the main screen isn't already on top, so a player who is
// there loses nothing.
MainScreen& BackToMainScreen() {
    ScreenManager& screens = *Game::ScreenManager();
    auto* hub = screens.FindScreen<MainScreen>();
    return hub && hub == screens.GetTopScreen() ? *hub : *Ref(screens.CloseScreensExceptMain());
}

// ToSwipe comes first because CurrentTab is read after it. If the current tab then isn't a
// CharactersTab, the page is left unselected.
void GoToCharacters(CharactersTabId page) {
    MainScreen& hub = BackToMainScreen();
    hub.ToSwipe();
    if (auto* people = dynamic_cast<CharactersTab*>(hub.CurrentTab())) people->SelectTab(page);
}

void GoToSwipe() {
    GoToCharacters(CharactersTabId::Swipes);
}

// Goes to the chats only when at least one person is waiting there. With a count of 0 the player
// is sent to swipe instead.
void GoToChatOrSwipe() {
    MainScreen::CountWaitingPeople() > 0 ? BackToMainScreen().ToChats() : GoToSwipe();
}

void GoToPremiumCharactersTab() {
    GoToCharacters(CharactersTabId::Premium);
}

// Leaves the open screens alone, and does nothing while there is no main screen.
void GoToShopGems() {
    if (auto* hub = Game::ScreenManager()->FindScreen<MainScreen>()) hub->OpenShop(StoreTabId::Gems);
}

void GoToWheel() {
    Game::WheelOfFortuneManager()->OpenScreen();
}

bool HasWheel() {
    return Game::WheelOfFortuneManager()->IsEnabled();
}

void GoToMiniGames() {
    if (auto* activities = Game::ScreenManager()->CreateScreen<ActivitiesScreen>()) activities->OpenMiniGames();
}

void GoToAdCarousel() {
    Game::ScreenManager()->CreateScreen<AdCarouselScreen>();
}

bool HasAdCarousel() {
    return Game::AdCarouselManager()->IsAvailable();
}

// EachWhere passes all arguments of the event to this filter, so its parameters must fit those of
// OnAnyCharacterSwiped. A false is not counted.
bool IsLike(bool isLike) {
    return isLike;
}

bool IsPremium(const ISwipeableObject& card) {
    return ISwipeableObjectExtension::IsPremium(&card);
}

// Asked when the match is raised, not when the quest subscribes.
bool IsBlindDate(const ISwipeableObject& card) {
    return Game::SwipesManager()->IsBlindDateByCharId(card.Id);
}

template <auto event>
constexpr CountedAction InChats = Each<Game::ChatsManager, event>;

template <auto counts>
constexpr CountedAction Matches = EachWhere<Game::SwipesManager, &SwipesManager::OnAnyCharacterMatched, counts>;

// Both connections hang on the same listener, so destroying it ends both. A premium message
// advances SendMessage as well as UsePremiumOption.
void AnyMessage(const Referable& listener, std::function<void()> count) {
    InChats<&ChatsManager::OnFreeMessageSent>(listener, count);
    InChats<&ChatsManager::OnPremiumMessageSent>(listener, count);
}

using namespace Prospects;
// Names the false given for IsNeedToCloseDailyQuestsScreenOnGoTo, the last column.
constexpr bool StaysOpen = false;

// Columns left out take the defaults of QuestKind: no guard, and the daily quests screen closes. A
// row that ends in StaysOpen must therefore spell out its guard, even as nullptr. The ids are
// matched against the config and the saved quests, so renaming one drops the saved progress under
// the old id.
constexpr QuestKind QuestKinds[] = {
    {"CollectAdCarouselReward", Each<Game::AdCarouselManager, &AdCarouselManager::OnAnyItemClaimed>, GoToAdCarousel,
     HasAdCarousel, StaysOpen},
    {"CollectFreeGemsReward", Each<Game::QuestsManager, &QuestsManager::OnFreeGemsCollected>, GoToShopGems, nullptr,
     StaysOpen},
    {"CollectImprovedRewardForRelationshipGrowth", InChats<&ChatsManager::OnRelationshipImprovedRewardCollected>,
     GoToChatOrSwipe},
    {"CompleteCutscene", InChats<&ChatsManager::OnCutsceneCompleted>, GoToChatOrSwipe},
    {"GetMatch", Each<Game::SwipesManager, &SwipesManager::OnAnyCharacterMatched>, GoToSwipe, CanMatchSomebody},
    {"GetPremiumMatch", Matches<IsPremium>, GoToPremiumCharactersTab, CanMatchWantedPremium},
    {"LikeProfiles", EachWhere<Game::SwipesManager, &SwipesManager::OnAnyCharacterSwiped, IsLike>, GoToSwipe},
    {"MakeAnyPurchase", Each<Game::BankController, &BankController::OnAnyPurchaseSuccess>, GoToShopGems, nullptr,
     StaysOpen},
    {"OpenBlindDate", Matches<IsBlindDate>, GoToSwipe, CanMatchSomebody},
    {"ReduceBlowKissTime", InChats<&ChatsManager::OnBlowKissReduced>, GoToChatOrSwipe},
    {"SendBlowKiss", InChats<&ChatsManager::OnBlowKissSent>, GoToChatOrSwipe},
    {"SendEmoji", InChats<&ChatsManager::OnEmojiReactionSent>, GoToChatOrSwipe},
    {"SendMessage", AnyMessage, GoToChatOrSwipe},
    {"UnlockHotPhoto", InChats<&ChatsManager::OnHotPhotoRevealed>, GoToChatOrSwipe, HasBlurredPhoto},
    {"UnlockHotVoiceMessage", InChats<&ChatsManager::OnHotVoiceMessageUnlocked>, GoToChatOrSwipe,
     HasUnboughtVoiceMessage},
    {"UnlockPhoto", InChats<&ChatsManager::OnPhotoRevealed>, GoToChatOrSwipe, HasBlurredPhoto},
    {"UnlockVoiceMessage", InChats<&ChatsManager::OnVoiceMessageUnlocked>, GoToChatOrSwipe, HasUnboughtVoiceMessage},
    {"UsePremiumOption", InChats<&ChatsManager::OnPremiumMessageSent>, GoToChatOrSwipe},
    {"UseWheelOfFortune", Each<Game::WheelOfFortuneManager, &WheelOfFortuneManager::OnWheelOfFortuneUsed>, GoToWheel,
     HasWheel, StaysOpen},
    {"WinAnyMiniGame", Each<Game::MiniGamesManager, &MiniGamesManager::OnAnyMiniGameWon>, GoToMiniGames},
};

}  // namespace

// The id must match exactly. The result points into a constant table and stays valid as long as
// the program runs.
const QuestKind* QuestKind::Find(std::string_view id) {
    const auto* kind = std::ranges::find(QuestKinds, id, &QuestKind::Id);
    return kind != std::end(QuestKinds) ? kind : nullptr;
}
