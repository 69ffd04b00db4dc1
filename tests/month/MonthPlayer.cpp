/*
 * Plays the game as a person would, tapping buttons on the phone and calling the game's managers,
 * and counts what happens in a diary of the day. Visit is the path through one sitting: greetings,
 * cards, chats, then presents, events, store and rewards. Waiting goes mostly through Until, and
 * BackToHub and Read both let DealWithInterruption answer whatever has come on top. Introduce
 * belongs before the first Visit, and EndDay hands over the diary and starts an empty one, on
 * which limits such as one pack of tokens a day depend.
 */
#include "tests/month/MonthPlayer.h"

#include "engine/Core/Clock.h"
#include "engine/Ui/Button.h"
#include "game/AchievementsSystem/AchievementsManager.h"
#include "game/Ads/AdManager.h"
#include "game/Ads/Emulator/FullScreenAdsEmulation.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Chat/ChatBottomControls/ChatBottomMenu.h"
#include "game/Chat/ChatBottomControls/ChatOptionButton.h"
#include "game/Chat/ChatComponents/ChatRunner.h"
#include "game/Chat/ChatConversation.h"
#include "game/Chat/ChatObjects/ChatObject.h"
#include "game/Chat/ChatScreen.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"
#include "game/Managers/BalanceGeneralVars.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneManager.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/Ads/AdCarouselScreen.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/MatchScreens/PremiumMatchScreen.h"
#include "game/Screens/People/ProfileScreen.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/ChatsTab/ChatOpener.h"
#include "game/UIElements/ProfileScreen/ProfileAudioMessageView.h"

#include <fmt/format.h>

static constexpr const char* PackOfGems = "com.brakvold.halvoria.medium_diamond_pack";
// Until throws after this many frames, while Listen just returns and is called again by Read.
static constexpr int MostFrames = 1000;
/// Time for a character's messages and the answer. Typing takes no time here, as each second of the game costs real
/// time.
static constexpr double SecondsToAnswer = 30;
// Both the limit of BuyCards for a day's packs and its sign that buying more is pointless.
static constexpr int MostPacks = 3;
/// With fewer stories left than this, the player likes every card.
static constexpr int EnoughStories = 2;

/// Whether a common character who matches the player's preferences can still be matched.
static bool IsAnyFreeStoryLeft() {
    // Looks at all characters and not at the deck, so it can be true while the deck is empty.
    // BuyCards relies on that.
    const Player& player = *Game::Player();
    return std::ranges::any_of(Game::GameBalance()->Characters()->AllCharInfos(), [&](const CharacterInfo* who) {
        return who->IsCommon() && Game::SwipesManager()->IsCharCanBeMatched(*who) &&
               who->MatchesPlayerPreference(player.PreferredGender(), player.IsLgbtPreferred());
    });
}

static std::string_view TopName() {
    return Phone::Top() ? Phone::Top()->GetClass().Name : "";
}

static std::string WordsOnTop() {
    // Joins the labels as in "Hello | Buy | ". Until puts this into its error, and NoteWhoAsks
    // searches it for a dollar sign.
    std::string words;
    if (Phone::Top())
        for (const Label* label : Phone::Top()->GetObject().FindAllBelow<Label>(false))
            words += label->PlainText() + " | ";
    return words;
}

static int Gems() {
    return Game::Player()->Gems();
}

// A visit ---------------------------------------------------------------------------------------------------------

void MonthPlayer::Introduce() {
    // Odd seeds prefer women and even seeds men. The texts must appear in the order of the list,
    // because each one is waited for before the next is tried, and Until ends the run if one
    // doesn't come.
    const char* gender = _seed % 2 ? "Women" : "Men";
    for (const char* words :
         {"Fine with me", "Agree to all", "Yes, nudge me", gender, "Continue", "Skip", "Surprise me"}) {
        Until(words, [&] { return Phone::TapWords(words); });
        _phone.Pass();
    }
    Game::Player()->SetIsBGMusicOn(false);
    Game::Player()->SetIsSFXOn(false);
}

void MonthPlayer::Visit(int hour) {
    const bool isEvening = hour == 19 || hour == 20;
    // An evening visit has 60 * 60 = 3600 seconds of the phone's clock, another one 60 * 15 = 900.
    // The end is checked only before a chat is opened, so a talk that has begun is finished and
    // the steps after the chats are still done.
    const double end = Clock::SinceStart() + 60 * (isEvening ? 60 : 15);
    _seenThisVisit.clear();
    Until("the start", [] { return Game::LoadIfNeed().IsDone(); });
    // Stands before the greetings are answered, so that gems spent and purchases made there are
    // counted too.
    CountWhatHappens();
    ++_today["starts"];
    // While _greetings holds a number, NoteWhoAsks counts popups as greetings. The exchange below
    // empties it, and from then on popups are only "met".
    _greetings = 0;
    BackToHub();
    int& most = _today["most greetings"];
    // Keeps the visit with the most greetings: after visits with 3, 1 and 2 the diary says 3.
    most = std::max(most, *std::exchange(_greetings, {}));
    const RewardController& gifts = *Game::RewardController();
    // Adds 1 if a gift is still waiting although all greetings have been answered.
    _today["gifts that didn't greet"] += gifts.IsDailyRewardReady() || gifts.IsNightyRewardReady();
    if (_habits.IsVip && !Game::BenefitsManager()->IsAnyVip()) BecomeVip();
    SwipeAll();
    // Must follow the swiping, because new matches count as stories.
    if (StoriesLeft() < EnoughStories) MeetSomebodyRare();
    while (CharacterInfo* person = Clock::SinceStart() < end ? WhoHasWritten() : nullptr)
        Open(*person);
    // Comes after the chats, because BuyCards buys only on a day that has had no talk so far.
    if (isEvening && !_wereCardsInVain) BuyCards();
    OpenOldMediaForQuests();
    TakePresents();
    PlayEvents();
    VisitStore();
    // The last step, so that quests completed by the steps before it are still claimed in this
    // visit.
    Claim();
}

MonthPlayer::Diary MonthPlayer::EndDay() {
    _today["gems"] = Gems();
    // What the game gave for free: the change since last night, with spending added back and
    // bought gems taken off. With 100 gems last night, 130 now, 50 spent and 20 bought it is 130 -
    // 100 + 50 - 20 = 60. The exchange also stores tonight's gems for the next day.
    _today["earned"] = Gems() - std::exchange(_gemsLastNight, Gems()) + _today["spent"] - _today["bought"];
    _today["free stories left"] = IsAnyFreeStoryLeft();
    _today["matches so far"] = Game::ChatsManager()->ChatsCount();
    // The sum of the lengths of the stored values, without their names.
    for (const auto& [name, item] : Game::Storage()->GetFullState())
        _today["save"] += static_cast<int>(item.size());
    for (const auto& quest : Game::QuestsManager()->RegularQuests())
        if (!quest->IsCompleted()) ++_today["missed " + quest->Id()];
    // The empty diary matters beyond printing: checks such as those for today's talks and packs of
    // tokens start again from zero.
    return std::exchange(_today, {});
}

/// Must be called after each start, because the managers are new then.
void MonthPlayer::CountWhatHappens() {
    Game::Player()->OnGemsSpent.Add(this, [this](int gems, GemsSpentReason reason) {
        _today["spent"] += gems;
        // The reason goes into the key as its number, so each reason gets a count of its own, such
        // as "spent on 4".
        _today[fmt::format("spent on {}", static_cast<int>(reason))] += gems;
    });
    Game::BankController()->OnAnyPurchaseSuccess.Add(this, [this] { ++_today["purchases"]; });
    ChatsManager& chats = *Game::ChatsManager();
    chats.OnBlowKissSent.Add(this, [this] { ++_today["kisses"]; });
    chats.OnCutsceneCompleted.Add(this, [this] { ++_today["dates"]; });
    chats.OnChatSessionCompleted.Add(this, [this] {
        ++_today["chapters"];
        // The chapter is read from the open chat screen, so that screen must still exist when the
        // session completes.
        ++_today[fmt::format("chapter {}", Game::ScreenManager()->FindScreen<ChatScreen>()->CurrentChapterNumber())];
    });
}

// Screens and popups that come by themselves ----------------------------------------------------------------------

void MonthPlayer::Until(std::string_view what, const std::function<bool()>& isDone) {
    // The condition is tested before the first frame, so nothing passes if it already holds. Many
    // callers tap inside the condition: it is then the action itself, repeated each frame until it
    // succeeds. A wait that fails ends the whole run, with the words on top as a clue.
    for (int frames = 0; !isDone(); ++frames) {
        if (frames == MostFrames)
            throw Error(fmt::format("waited in vain for {}; on top is {}: {}", what, TopName(), WordsOnTop()));
        _phone.Pass();
    }
}

void MonthPlayer::BackToHub() {
    int calmFrames = 0;
    // One quiet frame isn't enough, because the next popup may come a frame later. Three in a row
    // are needed, and an interruption, a chat or an unfinished start queue begins the count again:
    // calm, calm, popup, calm, calm, calm ends at the sixth frame.
    Until("the hub", [&] {
        const bool isCalm = !DealWithInterruption() && TopName() == "MainScreen";
        // A chat on top is played to its end here, so opening a chat and calling BackToHub is all
        // that Open has to do.
        if (TopName() == "ChatScreen") Read(static_cast<ChatScreen&>(*Phone::Top()));
        calmFrames = isCalm && Game::StartScreensQueueManager()->IsQueueEnded() ? calmFrames + 1 : 0;
        return calmFrames > 2;
    });
}

/// Counts each popup that comes on top, at a start or in play, and whether it shows a price in money.
void MonthPlayer::NoteWhoAsks() {
    BaseScreen* top = Phone::Top();
    // A popup stays on top for many frames, so it is remembered and counted once until a different
    // popup has been noted.
    if (top == _lastSeen || !ScreenManager::IsScreenPopup(top) || top->HasLeft()) return;
    _lastSeen = top;
    const int times = ++_today[fmt::format("{} {}", _greetings ? "greeted by" : "met", TopName())];
    if (_greetings) ++*_greetings;
    // The diary lasts a day, so this is the second time today that the same popup greets the
    // player, who now asks for no more of it.
    if (_greetings && times > 1) Phone::Tap("Enough");
    if (WordsOnTop().find('$') != std::string::npos) ++_today[fmt::format("sold by {}", TopName())];
}

/// False when the hub or a chat is on top.
bool MonthPlayer::DealWithInterruption() {
    // Makes one step for the current top screen and returns, so callers must repeat it, usually
    // through Until. The film comes first, because nothing else can be judged while one is
    // running.
    if (FullScreenAdsEmulation::IsEmulationInProcess()) {
        ++_today["films"];
        Until("the end of a film", [] { return !FullScreenAdsEmulation::IsEmulationInProcess(); });
        return true;
    }
    const std::string_view top = TopName();
    NoteWhoAsks();
    const auto isAbout = [&](std::string_view word) { return top.find(word) != std::string_view::npos; };
    // Stands before the check for hub and chat, so a VIP confirms a purchase whichever screen is
    // on top.
    if (_habits.IsVip && Phone::TapWords("Buy for")) return true;
    if (top == "MainScreen" || top == "ChatScreen") return false;
    // Nothing is tapped on these screens. True tells the caller to let another frame pass.
    if (top.empty() || top == "InitialScreen" || top == "CharacterSelectionScreen" || Phone::Top()->HasLeft())
        return true;

    if (top == "CutsceneScreen") {
        // Stops as soon as an answer was given, another screen is on top, or there is no scene to
        // tap. After 20 taps control goes back to the caller in any case, and a longer date goes
        // on in the next call.
        for (int taps = 0; taps < 20 && TopName() == top && !Answer() && Phone::Tap("Scene"); ++taps)
            _phone.Pass(0.1);
        Phone::Tap("BackFromDate");
    } else if (top == "DialogRewardScreen") {
        const bool wantsFilm = _habits.WatchesFilms || IsQuestOpen("CollectImprovedRewardForRelationshipGrowth");
        // A tap is false when it finds no button, which makes this a chain: the film if wanted,
        // then Collect, then Continue.
        if (!(wantsFilm && Phone::Tap("Watch")) && !Phone::Tap("Collect")) Phone::Tap("Continue");
    } else if (top == "WelcomeBonusScreen" || top == "ChatStoryCompletedScreen") {
        Phone::Tap("Collect");
    } else if (top.ends_with("MatchScreen")) {
        if (!Phone::Tap("SayHello")) Phone::Tap("Unlock");
    } else if (top.ends_with("CharacterOfferScreen") && _habits.Pays) {
        // The same page also appears after a purchase.
        if (_offerTaken == Phone::Top() || !Phone::TapWords("Get both for")) Phone::Top()->CloseScreen();
        // Remembering the page lets the next call close it instead of buying again. Players who
        // don't pay never get here: their offer falls through to the last branch.
        _offerTaken = Phone::Top();
    } else if ((isAbout("LuckyHand") && !top.ends_with("LiveOpsPopup")) || top == "FinalLevelPopup") {
        // Makes a single move. The caller's loop comes back here until the player has left the
        // game.
        PlayCards();
    } else if (isAbout("WheelOfFortune") || top == "DailyCalendarScreen") {
        const bool wantsFilm = _habits.WatchesFilms || IsQuestOpen("UseWheelOfFortune");
        // The free choices are tried before the film, so a film is watched only when nothing is
        // free and a habit or an open quest asks for it.
        const bool isTaken = Phone::Tap("ForFree") || Phone::Tap("Take") ||
                             (wantsFilm && (Phone::Tap("ForFilm") || Phone::Tap("Watch")));
        if (!isTaken) Phone::Top()->CloseScreen();
    } else if (top == "AdCarouselScreen") {
        const bool wantsFilm = _habits.WatchesFilms || IsQuestOpen("CollectAdCarouselReward");
        if (Phone::Tap("Take") || Phone::Tap("Begin") || (wantsFilm && Phone::Tap("Watch"))) return true;
        const TimeSpan wait = Game::AdCarouselManager()->GetWait();
        // Somebody who wants films stays for the whole wait in one step, so the next call finds
        // the reward ready. With no wait left, or no wish for films, the screen is closed, which
        // keeps BackToHub from staying here.
        wantsFilm&& wait > TimeSpan() ? _phone.Pass(wait.TotalSeconds()) : Phone::Top()->CloseScreen();
    } else if (top == "TicketsForAdPopup" && _habits.WatchesFilms && Phone::Tap("Watch")) {
    } else if (top == "EpicRetentionEventPopup" &&
               Game::EpicRetentionEventManager()->Data().stateId == EpicRetentionEventStateId::WaitForMatch) {
        // Counts 1 only if the button was there. In other states of the event this popup is
        // handled by the last branch.
        _today["won by quests"] += Phone::Tap("GoOn");
    } else if (top == "BlowAKissTutorPopup") {
        Phone::Tap("GotIt");
    } else if (top == "RetentionBonusPopup") {
        Phone::Tap("Claim");
    } else if (top == "UniversalPopUpView" && Phone::Tap("Yes")) {
    } else if (!Phone::Tap("DayCollect") && !Phone::Tap("NightCollect") && !Phone::Tap("Close")) {
        // The last resort, when there is neither a gift button nor Close. Branches with a tap in
        // their condition, such as the one for TicketsForAdPopup, also fall through to here if
        // their button is missing.
        Phone::Top()->CloseScreen();
    }
    return true;
}

// The hub ---------------------------------------------------------------------------------------------------------

/// Takes the daily spin of the wheel and the rewards of the calendar and the advert carousel.
void MonthPlayer::TakePresents() {
    // These steps only open the screens. BackToHub takes what they offer, through
    // DealWithInterruption, and has to run after each one so that the next starts from the hub.
    if (Game::WheelOfFortuneManager()->IsFreeSpinAvailable()) Game::WheelOfFortuneManager()->OpenScreen();
    BackToHub();
    DailyCalendarManager& calendar = *Game::DailyCalendarManager();
    if (!calendar.IsDayRewardClaimed(calendar.Today())) calendar.OpenScreen();
    BackToHub();
    const AdCarouselManager& carousel = *Game::AdCarouselManager();
    if (carousel.IsAvailable() && carousel.IsSelectedItemReady())
        Game::ScreenManager()->CreateScreen<AdCarouselScreen>();
    BackToHub();
}

/// Plays the wheels and card games of today's events, and claims the rewards of a bought pass.
void MonthPlayer::PlayEvents() {
    for (const char* wheel : {GameEventIds::WheelOfFortunePhoto, GameEventIds::WheelOfFortuneVoice}) {
        using Spin = LiveOpsWheelOfFortuneManager::SpinType;
        LiveOpsWheelOfFortuneManager& wheels = *Game::LiveOpsWheelOfFortuneManager();
        // Asked again after each spin, because the available kind can change from free to one for
        // a film, which only some players want.
        const auto isWanted = [&] {
            const auto [type, left] = wheels.GetAvailableSpinType(wheel);
            return left != 0 && (type == Spin::Free || (type == Spin::Ads && _habits.WatchesFilms));
        };
        while (Game::EventManager()->IsEventActualNow(wheel) && isWanted()) {
            wheels.OpenSpinScreen(wheel);
            ++_today["event wheels"];
            BackToHub();
        }
    }
    for (const CurrencyType token : {CurrencyType::LuckyToken, CurrencyType::RiskFreeLuckyToken}) {
        IMetaGameManager& game = IMetaGameManager::Of(token);
        if (!game.isEventActual()) continue;
        const int tokens = Game::CurrenciesManager()->GetAmount(token);
        // Both games share this count, so a pack bought for the first one rules out a pack for the
        // second on the same day.
        if (tokens == 0 && _habits.Pays && !_today["packs of tokens"]) BuyTokens(game);
        // Without tokens the lobby is still worth a visit while the starter pack waits there:
        // PlayCards collects it.
        if (tokens == 0 && game.IsStarterPackCollected() && !_habits.Pays) continue;
        game.ShowLobby();
        BackToHub();
    }
    DatingPassManager& passes = *Game::DatingPassManager();
    for (const auto pass : DatingPassManager::PassTypes) {
        if (_habits.Pays && !passes.IsPurchased(pass)) {
            passes.PurchaseDatingPass(pass);
            Until("the till", [] { return Phone::TapWords("Buy for"); });
            BackToHub();
        }
        // Does nothing for a pass that isn't bought. The hub is restored after each claim, so a
        // popup from one reward can't stand in the way of the next.
        for (int reward = 0; passes.IsPurchased(pass) && reward < passes.GetRewardsCount(pass); ++reward) {
            if (passes.GetRewardState(pass, reward) != DatingPassManager::RewardState::Available) continue;
            ++_today["rewards of passes"];
            passes.ClaimReward(pass, reward);
            BackToHub();
        }
    }
}

void MonthPlayer::BuyTokens(const IMetaGameManager& game) {
    ++_today["packs of tokens"];
    // Buys the last offer of the list, so the game must have at least one.
    Game::BankController()->PurchaseProduct(game.GetStoreData(game.GetOfferNames().back())->Sku,
                                            PurchaseSourceInfo("store"));
    Until("the till", [] { return Phone::TapWords("Buy for"); });
    BackToHub();
}

/// One step in a card game. The player leaves before the second level and never gives up collected rewards.
void MonthPlayer::PlayCards() {
    const std::string_view top = TopName();
    // The kind of game decides which token is counted, and the screen's name is the only clue to
    // it.
    const bool isKind = top.starts_with("RiskFree") || top == "FinalLevelPopup";
    const CurrencyType token = isKind ? CurrencyType::RiskFreeLuckyToken : CurrencyType::LuckyToken;
    const int tokens = Game::CurrenciesManager()->GetAmount(token);
    // Compares the price written on the button with the tokens at hand: with 5 tokens a price of 5
    // is paid, with 4 the button isn't touched. False lets the caller try its next choice.
    const auto pay = [&](std::string_view button) {
        const Object* found = Phone::Find(button);
        return found && Phone::PriceOn(*found) <= tokens && Phone::Tap(button);
    };
    if (top.ends_with("GameScreen")) {
        if (IMetaGameManager::Of(token).Level() > 1 && Phone::Tap("Leave")) return;
        if (Phone::Find("GoOn")) {
            // When the game offers to go on, the player closes it and remembers that. Without the
            // flag the lobby would lead straight back to the same table.
            _hasLeftTable = Phone::Tap("Close");
        } else {
            Phone::Tap("Touch");
        }
    } else if (top.ends_with("LobbyScreen")) {
        // The tokens are on another page of the lobby. After collecting them the player returns to
        // the game page, and the next call can play.
        if (Phone::Tap("ToTokens")) {
            _phone.Pass();
            Phone::TapWords("Collect");
            _phone.Pass();
            Phone::TapWords("Game");
        } else if (!std::exchange(_hasLeftTable, false) && (pay("Play") || Phone::Tap("GoOn"))) {
            ++_today["card games"];
        } else {
            // Reached after leaving the table, or when there is no game to go on with and too few
            // tokens for a new one. The exchange above has cleared the flag, so the next lobby can
            // be played again.
            Phone::Top()->CloseScreen();
        }
    } else if (top == "LuckyHandFailPopup" && !pay("Again")) {
        // Only when the tokens don't cover another try.
        Phone::Tap("GiveUp");
        _phone.Pass();
        Phone::Tap("No");
    } else if (top == "FinalLevelPopup" && pay("GoOn")) {
    } else if (top != "LuckyHandFailPopup" && !Phone::Tap("Claim") && !Phone::Tap("Go") && !Phone::Tap("Enough")) {
        // The fail popup is kept out of this branch. After a paid "Again" the condition for giving
        // up is false too, and the chain would otherwise close the game that was just paid for.
        Phone::Top()->CloseScreen();
    }
}

/// For the rewarded video, and for a daily gift that no greeting has offered.
void MonthPlayer::VisitStore() {
    const bool wantsFilm = _habits.WatchesFilms || IsQuestOpen("CollectFreeGemsReward");
    // Without a wish for a film, the store is visited only if no gems were left when the last day
    // ended.
    if (!wantsFilm && _gemsLastNight > 0) return;
    StoreScreen::OpenStore(StoreTabId::Gems);
    // A fixed number of frames instead of Until, because there may be nothing to collect and Until
    // would then end the run. Popups over the store are answered before the tap.
    for (int frames = 0; frames < 3; ++frames) {
        _phone.Pass();
        if (TopName() != "StoreScreen") DealWithInterruption();
        Phone::TapWords("Collect");
    }
    // BackToHub below waits for the end of the film.
    if (wantsFilm) Phone::Tap("Film");
    _phone.Pass();
    BackToHub();
}

void MonthPlayer::BecomeVip() {
    // Visit calls this whenever a VIP player has no VIP status, so also after it has run out. Both
    // buttons have to appear, or the run ends with an error.
    SubscriptionScreen::Open();
    _phone.Pass();
    Until("VIP on offer", [] { return Phone::Tap("Subscribe"); });
    Until("the till", [] { return Phone::TapWords("Buy for"); });
    BackToHub();
}

void MonthPlayer::SwipeAll() {
    SwipesManager& deck = *Game::SwipesManager();
    while (deck.IsAnyCharsInQueue()) {
        Game::ScreenManager()->FindScreen<MainScreen>()->ToSwipe();
        // A copy, because the deck's current card changes while this one is still being waited
        // for.
        const std::string id = deck.GetCurrentCharacter();
        const CharacterInfo* person = ChatsManager::GetInfoById(id);
        // The cards of the wheel and the calendar have no character: always like them.
        const char* button = !person || Likes(*person) ? "Like" : "Dislike";
        // The choice above is made once for each card and not in the loop below, because Likes
        // draws a random number and may buy gems.
        ++_today["cards"];
        const bool isFree = person && person->IsCommon() && !deck.IsBlindDateByCharId(id);
        if (isFree && deck.IsCharCanBeMatched(*person)) ++_today["free stories"];
        // The button is tapped each frame until the deck shows another card, as a hint or popup
        // can swallow a tap. If a match leads into a chat, BackToHub plays that chat before the
        // next card.
        Until("the card of " + id + " to go", [&] {
            if (TopName() != "MainScreen" || FullScreenAdsEmulation::IsEmulationInProcess()) BackToHub();
            if (deck.GetCurrentCharacter() != id) return true;
            if (!Phone::Tap("GotIt")) Phone::Tap(button);
            return false;
        });
        BackToHub();
    }
}

/// Buys cards from the empty deck on a day without any chat session.
void MonthPlayer::BuyCards() {
    const int price = Game::GameBalance()->GeneralSettings()->PurchaseProfilesCost;
    // The first talk ends the buying, since SwipeAll may have played a chat with a new match.
    // CanPay stands last, so that a payer doesn't buy gems for a pack that isn't wanted.
    for (int packs = 0; packs < MostPacks && !_today["talks"] && CanPay(price); ++packs) {
        if (!IsAnyFreeStoryLeft()) return;
        Game::ScreenManager()->FindScreen<MainScreen>()->ToSwipe();
        Until("a pack of cards", [] { return Phone::Tap("BuyMany"); });
        ++_today["packs of cards"];
        BackToHub();
        SwipeAll();
    }
    // Three packs without one talk make this true, and Visit then stops buying cards for good. Two
    // packs and too few gems for a third leave it false.
    _wereCardsInVain = _today["packs of cards"] == MostPacks && !_today["talks"];
}

bool MonthPlayer::Likes(const CharacterInfo& card) {
    // Also holds for a keen player, who likes every card only within the preferred gender.
    if (!IsAskedFor(card)) return false;
    const bool isKeen = StoriesLeft() < EnoughStories || IsQuestOpen("LikeProfiles") || IsQuestOpen("GetMatch");
    // Wants comes first, so a random number is drawn whether or not the player is keen, and a
    // quest doesn't shift the draws that follow.
    if (!Wants(_habits.Likes) && !isKeen) return false;
    if (Game::SwipesManager()->IsBlindDateByCharId(card.Id))
        return CanPay(Game::GameBalance()->GeneralSettings()->BlindDateCost);
    // A card that is neither premium nor common is liked only by those who pay with money.
    if (!card.IsPremium()) return card.IsCommon() || _habits.Pays;
    // A VIP needs no gems here. For others CanPay may claim rewards or buy gems, so even judging a
    // card can change the balance.
    return _habits.IsVip || CanPay(Game::PremiumCharactersManager()->GetPremiumCharacterUnlockPrice(
                                card, PremiumCharacterMatchSource::DECK));
}

/// Buys a rare character from the walls, which show only the preferred gender.
void MonthPlayer::MeetSomebodyRare() {
    for (CharacterInfo* person : Game::GameBalance()->Characters()->AllCharInfos()) {
        if (!person->IsSpecial() || !IsAskedFor(*person) || !Game::SwipesManager()->IsCharCanBeMatched(*person))
            continue;
        constexpr auto wall = PremiumCharacterMatchSource::STORE;
        if (person->IsPremium()) {
            const int price = Game::PremiumCharactersManager()->GetPremiumCharacterUnlockPrice(*person, wall);
            // The search goes on to a cheaper character. Each refusal on the way is counted as
            // "short" by CanPay.
            if (!_habits.IsVip && !CanPay(price)) continue;
            PremiumMatchScreen::Open(*person, wall);
        } else if (_habits.Pays) {
            EpicCharacterOfferScreen::Open(*person);
        } else {
            continue;
        }
        _phone.Pass();
        // At most one character a visit. The opened screen is only finished here, when
        // DealWithInterruption taps its button to unlock or buy.
        return BackToHub();
    }
}

void MonthPlayer::Claim() {
    // Also called by CanPay when gems are short and by Read after each chat, so it has to work
    // when nothing is ready. The final reward is checked after the single quests, as claiming
    // those may make it ready.
    QuestsManager& quests = *Game::QuestsManager();
    for (const auto& quest : quests.RegularQuests())
        if (quest->IsReadyToClaim()) quests.ClaimQuestReward(quest->Id());
    if (quests.IsFinalRewardReady()) _today["gift of the quests"] += quests.ClaimFinalReward();
    // One achievement can have several rewards ready, so it is claimed until none is left. A
    // failed claim ends the loop too.
    for (const auto& achievement : Game::AchievementsManager()->Achievements())
        while (achievement->IsReadyToClaim() && AchievementsManager::ClaimReward(*achievement)) {
        }
}

void MonthPlayer::OpenOldMediaForQuests() {
    const ChatsManager& chats = *Game::ChatsManager();
    // While such a quest is open, Read scrolls back to locked media and OpenMedia reconsiders what
    // was declined before. The quest is checked again for each person, so this stops once it is
    // completed.
    for (CharacterInfo* person : chats.GetAllChats())
        if ((IsQuestOpen("UnlockPhoto") && chats.HasBlurredPictures(*person)) ||
            (IsQuestOpen("UnlockVoiceMessage") && chats.HasNotBoughtAudioMessages(*person)))
            Open(*person);
    // A second way for quests that the chats didn't complete: through the profiles.
    for (CharacterInfo* person : chats.GetAllChats()) {
        if (IsQuestOpen("UnlockPhoto") && chats.HasBlurredPictures(*person)) OpenPhotoOnHerPage(*person);
        if (IsQuestOpen("UnlockVoiceMessage") && chats.HasNotBoughtAudioMessages(*person)) OpenVoiceOnHerPage(*person);
    }
}

/// The profile also has photos that were not sent yet. Hot ones don't count for the quest.
void MonthPlayer::OpenPhotoOnHerPage(CharacterInfo& person) {
    ProfileScreen::Show(person);
    _phone.Pass();
    const auto photo = std::ranges::find_if(person.photoIds, [&](const std::string& id) {
        return Game::ChatsManager()->IsChatPhotoBlurred(person, id) && !std::ranges::count(person.HotPhotos, id);
    });
    // The photo's id is also the name of its object on the page. The tap opens it, and a frame
    // later its buttons are on top.
    if (photo != person.photoIds.end() && Phone::Tap(*photo)) {
        _phone.Pass();
        Unlock(Phone::Top()->GetObject());
    }
    BackToHub();
}

void MonthPlayer::OpenVoiceOnHerPage(CharacterInfo& person) {
    ProfileScreen::Show(person);
    Until("her voices", [] { return Phone::TapWords("Voices"); });
    _phone.Pass();
    const auto rows = Phone::Top()->GetObject().FindAllBelow<ProfileAudioMessageView>(false);
    for (std::size_t i = 0; i < rows.size(); ++i) {
        // Rows and voices are matched by position, so the page must list them in the same order. A
        // row without a voice would throw.
        const AudioMessageVO& voice = person.audioMessagesForCurrentLanguage.at(i);
        if (voice.type == AudioMessageType::Hot || !Game::ChatsManager()->IsAudioMessageNotBought(person, voice.id))
            continue;
        Unlock(rows[i]->GetObject());
        break;
    }
    BackToHub();
}

/// Opens a photo or voice message with its buttons, for free or for gems.
void MonthPlayer::Unlock(Object& medium) {
    // Uses the first button that is free or affordable and stops there. The name is checked before
    // CanPay, so gems are never bought because of some other button.
    for (Button* button : medium.FindAllBelow<Button>(false)) {
        Object& object = button->GetObject();
        if (object.Name() == "ForFree" || (object.Name() == "ForGems" && CanPay(Phone::PriceOn(object))))
            return Phone::Tap(object);
    }
}

void MonthPlayer::Open(CharacterInfo& person) {
    LoadAndOpenChat(&person, {.Source = "chats"}).Forget();
    // The chat loads in the background. Without this wait BackToHub could see three calm frames on
    // the hub and return before the chat has appeared.
    Until("the chat of " + person.Id, [] { return TopName() != "MainScreen"; });
    BackToHub();
}

// Chats and dates -------------------------------------------------------------------------------------------------

/// The character whose chat has waited longest for an answer. A chat with a paid session counts only once a visit.
CharacterInfo* MonthPlayer::WhoHasWritten() const {
    const ChatsManager& chats = *Game::ChatsManager();
    ChatsManager::Characters all = chats.GetAllChats();
    std::erase_if(all, [&](const CharacterInfo* one) {
        // Read puts the character into _seenThisVisit. Without that check a chat with a paid
        // session that the player declines would be picked again and again until the visit's time
        // is over.
        const bool isSold = chats.IsNextSessionPaid(*one) && !_seenThisVisit.contains(one->Id);
        return chats.GetCharacterState(*one) != ChatState::Online && !isSold;
    });
    // A chat last opened at 8 comes before one opened at 13. Null ends the loop in Visit.
    return all.empty() ? nullptr : std::ranges::min(all, {}, [&](auto* one) { return chats.GetLastOpenedDate(*one); });
}

void MonthPlayer::Read(ChatScreen& chat) {
    const CharacterInfo& person = chat.CharacterInfo();
    // Marked at the start, so that the chat counts as seen even if the player doesn't pay to go
    // on.
    _seenThisVisit.insert(person.Id);
    bool isTalking = false;
    int calmFrames = 0, looksBack = 0;
    Until("the end of a talk with " + person.Id, [&] {
        if (chat.HasLeft()) throw Error("the chat of " + person.Id + " has closed by itself");
        const bool isForQuest = IsQuestOpen("UnlockPhoto") || IsQuestOpen("UnlockVoiceMessage");
        // Each of these changes the screen, so the count of calm frames starts again.
        if (DealWithInterruption() || !chat.Conversation() || OpenMedia(isForQuest)) return calmFrames = 0, false;
        if (Phone::Tap("FirstEmoji")) return false;

        const ChatState state = chat.Conversation()->GetChatState();
        // The exchange gives the old value, so this holds in the frame in which a talk ends: for
        // Online, Online, Inactive it counts one talk, at the third frame.
        if (std::exchange(isTalking, state == ChatState::Online) && !isTalking) {
            ++_today["talks"];
            ++_today["talks with " + person.Id];
        }
        if (isTalking) {
            // Answers if there are options, otherwise goes on a date if one is offered, and
            // otherwise lets time pass for the next message.
            if (!Answer() && !Phone::Tap("GoOnDate")) Listen(chat);
            return calmFrames = 0, false;
        }
        // A finished story isn't left until its last menu is shown, because the reward screen may
        // still come before that.
        if (state == ChatState::Completed && chat.BottomMenu().Type() != ChatBottomMenuType::StoryCompleted)
            return false;
        // Asked in the second calm frame only, so the random choice isn't drawn anew each frame.
        // After a refusal the third frame ends the loop; after a success the talk goes on and the
        // question can come again.
        if (++calmFrames == 2 && state == ChatState::Inactive && GoOnAtOnce()) calmFrames = 0;
        // At most three jumps back to older locked media, which OpenMedia can then open in the
        // next frame.
        if (calmFrames > 2 && isForQuest && looksBack++ < 3 && Phone::Tap("ToLocked")) return false;
        return calmFrames > 2;
    });
    _today["waits"] += chat.Conversation()->GetChatState() == ChatState::Inactive;
    chat.Quit();
    Claim();
}

/// Waits until the character needs an answer, or has sent a photo or voice message.
void MonthPlayer::Listen(ChatScreen& chat) {
    ChatRunner& runner = chat.Conversation()->Runner();
    runner.ApplyDebugChatParams();
    const auto& messages = chat.Conversation()->History().ChatHistory();
    const std::size_t known = messages.size();
    // Plain text from the character doesn't count, so the loop below runs through it. A message of
    // another type or with tags gives control back to Read, which may have a photo or voice
    // message to open.
    const auto hasSentMore = [&] {
        return messages.size() > known &&
               (messages.back().Type != ChatMessageType::NpcMessage || !messages.back().Metadata.Tags().empty());
    };
    // Each step lasts just longer than the delay of the next message: a delay of 2 seconds gives
    // 2.01.
    for (int frames = 0; frames < MostFrames && !runner.IsPause() && !hasSentMore(); ++frames)
        _phone.Pass(runner.CalculateAnswerDelay() + 0.01);
    if (runner.IsPause() && !hasSentMore() && chat.Conversation()->GetChatState() == ChatState::Online) Answer();
}

bool MonthPlayer::Answer() {
    std::vector<ChatOptionButton*> answers = Phone::Top()->GetObject().FindAllBelow<ChatOptionButton>(false);
    if (answers.empty()) return false;
    // The price serves as the test, so this finds the first option that costs anything.
    const auto bold = std::ranges::find_if(answers, &ChatOptionButton::Price);
    Ref<ChatOptionButton> chosen;
    if (bold != answers.end()) {
        const int chapter = static_cast<StoryScreen*>(Phone::Top())->CurrentChapterNumber();
        // Adds up what was offered, taken or not: two options for 20 in chapter 3 give 40. The
        // cast above needs a chat or date on top.
        _today[fmt::format("bold in chapter {}", chapter)] += (*bold)->Price();
        const bool isWanted = Wants(_habits.BoldAnswers) || IsQuestOpen("UsePremiumOption");
        if (isWanted && ((*bold)->PaidWithAds() || CanPay((*bold)->Price()))) chosen = *bold;
        // Removed even when the player refused, so a random choice can't land on a priced option.
        // At least one free option must remain if the bold one isn't chosen.
        std::erase_if(answers, [](const ChatOptionButton* one) { return one->Price() > 0; });
    }
    if (!chosen) chosen = answers.at(_moods() % answers.size());
    Phone::Tap(chosen->GetObject());
    _phone.Pass(SecondsToAnswer);
    return true;
}

/// Opens a new photo or voice message in the chat, for tickets if there are enough, otherwise for gems.
bool MonthPlayer::OpenMedia(bool isWanted) {
    const Ref<Object> free = Phone::Find("ForFree"), forGems = Phone::Find("ForGems");
    const Object* button = free ? free.Get() : forGems.Get();
    if (!button) return false;
    const std::string id(button->FindAbove<ChatObject>()->GetName());
    // Each medium is decided once, or a declined one would be drawn again each frame until the
    // answer was yes. For a quest it is reconsidered once a visit: its id joins the characters'
    // ids in _seenThisVisit, which Visit clears.
    const bool isNew = _mediaDecided.insert(id).second;
    if (!isNew && !(isWanted && _seenThisVisit.insert(id).second)) return false;
    if (free) return Phone::Tap(*free), true;
    if (!Wants(_habits.Media) && !isWanted) return false;

    Phone::Tap("ForTickets");
    // This popup means that the tickets didn't suffice. It has to be gone before the price in gems
    // can be tapped.
    if (TopName() != "MinistorePopup") return true;
    Until("the chat", [&] { return !DealWithInterruption(); });
    if (forGems && CanPay(Phone::PriceOn(*forGems))) Phone::Tap(*forGems);
    // Also true if the gems don't suffice. Read then starts its calm count again, and the next
    // call returns false because the medium is decided.
    return true;
}

/// Tries to continue after a chat session has ended. False when the player waits instead.
bool MonthPlayer::GoOnAtOnce() {
    if (Phone::Tap("FreeKiss") || Phone::Tap("TicketKiss")) return true;
    // Where a toll is shown, it settles the matter: a player who can't pay it waits, and no film
    // or kiss is considered.
    if (const Ref<Object> toll = Phone::Find("GoOn")) return CanPay(Phone::PriceOn(*toll)) && Phone::Tap("GoOn");
    if ((_habits.WatchesFilms || IsQuestOpen("ReduceBlowKissTime")) && Phone::Tap("Shorter")) return true;
    const Object* kiss = Phone::Find("GemKiss");
    if (!kiss) return false;
    // Players who don't pay spend at most half of their gems to skip a wait.
    const int price = Phone::PriceOn(*kiss);
    const bool isWanted = Wants(_habits.Kisses) || IsQuestOpen("SendBlowKiss");
    // With 50 gems a kiss for 30 is refused, as 60 is more than 50; with 60 gems it is sent.
    // CanPay comes after the wish, so that payers don't buy gems for a kiss they don't want.
    return isWanted && (_habits.Pays || 2 * price <= Gems()) && CanPay(price) && Phone::Tap("GemKiss");
}

// Decisions -------------------------------------------------------------------------------------------------------

bool MonthPlayer::Wants(float share) {
    // A share of 0.35 accepts the numbers 0 to 349 out of 0 to 999. A share of 1 always accepts
    // and 0 never does, but a number is drawn either way.
    return static_cast<float>(_moods() % 1000) < 1000 * share;
}

bool MonthPlayer::CanPay(int gems) {
    // Spends nothing itself, but may raise the balance: rewards are claimed first, as they may
    // suffice, and only then does a payer buy packs, one after another until there are enough
    // gems.
    if (Gems() < gems) Claim();
    while (Gems() < gems && _habits.Pays) {
        const int before = Gems();
        const BaseScreen* screen = Phone::Top();
        Game::BankController()->PurchaseProduct(PackOfGems, PurchaseSourceInfo("store"));
        Until("the till", [] { return Phone::TapWords("Buy for"); });
        // The gems may arrive some frames after the tap, and their growth is what tells the size
        // of the pack.
        Until("the gems", [&] { return Gems() > before; });
        _today["bought"] += Gems() - before;
        _phone.Pass();
        // Callers tap on the screen they came from, so the popups after a purchase have to be gone
        // before this returns.
        Until("the thanks", [&] { return Phone::Top() == screen || !DealWithInterruption(); });
    }
    // Counts refusals. Only players who don't pay can get here with too few gems.
    _today["short"] += Gems() < gems;
    return Gems() >= gems;
}

int MonthPlayer::StoriesLeft() const {
    const ChatsManager& chats = *Game::ChatsManager();
    // Stories that are waiting count too; only completed ones don't.
    return static_cast<int>(std::ranges::count_if(chats.GetAllChats(), [&](const CharacterInfo* one) {
        return chats.GetCharacterState(*one) != ChatState::Completed;
    }));
}

bool MonthPlayer::IsAskedFor(const CharacterInfo& person) {
    // Every preference other than male is compared with "female".
    return person.SexTag == std::string_view(Game::Player()->PreferredGender() == Gender::Male ? "male" : "female");
}

bool MonthPlayer::IsQuestOpen(std::string_view id) {
    const Quest* quest = Game::QuestsManager()->TryGetQuestById(id);
    // A quest that the manager doesn't know counts as not open, so the special behaviour for
    // quests starts only once the quest exists.
    return quest && !quest->IsCompleted();
}
