/*
 * Keeps one manager for each currency that has a global counter and passes requests on to it by
 * type. `Init` builds the counters and their managers, which share one backdrop, and has to run
 * before `InitCounters`. Changes of visibility in one manager come back here as events, and the
 * combined result is then handed to all managers. Amounts aren't stored here: the managers show
 * them, together with temporary modifications.
 */
#include "game/Currencies/CountersManager.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Canvas.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/BoosterCounterManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Currencies/SwipesCurrencyCounterManager.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/UI/UILayers.h"
#include "game/UIElements/Currency/CountersLayout.h"
#include "game/UIElements/Currency/CurrencyCounter.h"
#include "game/UIElements/Currency/CurrencyTrails.h"
#include "game/UIElements/Currency/GlobalCounterLook.h"
#include "game/UIElements/Currency/RewardBackdrop.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

// Defined here and not in the header, because the header only declares the counter manager's
// class, while destroying the map's contents needs the complete type.
CountersManager::CountersManager() = default;
CountersManager::~CountersManager() = default;

// `Manager` decides how the amount is shown; `Trail` only supplies the description of what flies
// into the counter. Needs `_countersRoot` and `_backdrop` to be set.
template <class Manager, class Trail>
void CountersManager::AddCounter(CurrencyType type, ScreenManager& screenManager) {
    auto& counter =
        Template::Create<CurrencyCounter>(CurrenciesSettings::Get(type).counterTemplate, &_countersRoot->GetObject());
    counter.SetCurrencyType(type);
    counter.SetIsGlobal(true);
    counter.GetObject().template Add<GlobalCounterLook>().Follow(screenManager);
    counter.GetObject().SetName(fmt::format("Global counter for [{}]", NameOf(type)));
    _countersRoot->AddCounter(counter);

    // The manager goes into the map before its events are connected, so a handler that walks
    // through `_managers` finds it. A second call for the same type would replace the first
    // manager.
    auto& manager = _managers[type] = MakeOwn<Manager>(counter, screenManager, Trail::Info(), *_backdrop);
    manager->OnMainCounterOnFrontLayerVisibilityChanged.Add(this, &CountersManager::FollowFrontLayer);
    manager->OnMainCounterVisibilityChanged.Add(this, &CountersManager::FollowVisibility);
}

// Builds everything in a fixed order: root and backdrop, then the counters, then the layout and
// the screen events. Call it once, before screens make requests, because a request made earlier
// finds no manager and isn't repeated later.
void CountersManager::Init(ScreenManager& screenManager, CountersLayout& countersRoot) {
    using enum CurrencyType;
    using Integer = IntegerCurrencyCounterManager;
    // Both members are set before the first `AddCounter`, which puts its counter under the root
    // and hands the backdrop to the new manager.
    _countersRoot = &countersRoot;
    _backdrop = &Template::Create<RewardBackdrop>("Prefabs/Screens/PopUps/popup_back", Game::UILayers()->Animation());
    // While the object is inactive, the counters don't look up their managers, which don't exist yet.
    countersRoot.GetObject().SetActive(false);
    // The order of these calls is the order in which the counters are added to the layout. A
    // currency missing from this list has no manager, so requests for it have no effect.
    AddCounter<Integer, GemsTrail>(Gems, screenManager);
    AddCounter<BoosterCounterManager, BoosterTrail>(Booster, screenManager);
    AddCounter<SwipesCurrencyCounterManager, SwipesTrail>(Swipes, screenManager);
    AddCounter<Integer, VoiceTicketsTrail>(VoiceTickets, screenManager);
    AddCounter<Integer, HotVoiceTicketsTrail>(HotVoiceTickets, screenManager);
    AddCounter<Integer, PhotoTicketsTrail>(PhotoTickets, screenManager);
    AddCounter<Integer, HotPhotoTicketsTrail>(HotPhotoTickets, screenManager);
    AddCounter<Integer, BlowAKissTicketsTrail>(BlowAKissTickets, screenManager);
    AddCounter<Integer, LuckyTokenTrail>(LuckyToken, screenManager);
    AddCounter<Integer, RiskFreeTokenTrail>(RiskFreeLuckyToken, screenManager);
    AddCounter<Integer, GoldenTicketTier1Trail>(GoldenTicketTier1, screenManager);
    AddCounter<Integer, GoldenTicketTier2Trail>(GoldenTicketTier2, screenManager);
    countersRoot.GetObject().SetActive(true);
    // The first layout is made by hand, since the event below reports only later changes of the
    // screen stack.
    countersRoot.UpdateLayout();
    screenManager.OnScreensStackChanged.Add(&countersRoot, &CountersLayout::UpdateLayout);
    // A closed screen may have paid a reward that only its button shows in the counters.
    screenManager.OnForceClosedScreensExceptMain.Add(this, &CountersManager::UpdateDisplayValues);
}

// Only the booster needs a timer, because its value is a time that runs down without any event.
// Without a root, before `Init`, no timer is started, and a later `Init` doesn't make up for it.
void CountersManager::InitCounters() {
    if (_countersRoot) _countersRoot->CallEvery(0, 1, [this] { UpdateDisplayValue(CurrencyType::Booster); });
}

// Once any main counter is visible on the front layer, all managers are told to hide theirs on the
// default layer; when the last one leaves the front, all are released. The answer is worked out
// once, before the first manager is changed.
void CountersManager::FollowFrontLayer() {
    const bool isAnyInFront =
        std::ranges::any_of(_managers, [](const auto& one) { return one.second->IsMainCounterVisibleOnFrontLayer(); });
    for (const auto& [type, manager] : _managers)
        manager->SetHideMainCountersOnDefaultLayer(isAnyInFront);
}

void CountersManager::FollowVisibility() {
    // Computed anew for each manager, because the call may show or hide that manager's counter.
    for (const auto& [type, manager] : _managers)
        manager->SetAnyMainCountersVisible(
            std::ranges::any_of(_managers, [](const auto& one) { return one.second->IsMainCounterVisible(); }));
}

// Null for a currency without a counter, and for every currency before `Init`, when the map is
// still empty. The public operations that take a type rely on this to do nothing in those cases.
CurrencyCounterManager* CountersManager::Find(CurrencyType type) const {
    const auto found = _managers.find(type);
    return found == _managers.end() ? nullptr : found->second.Get();
}

// Returns a reference, so it can't report a missing counter quietly as `Find` does, and throws
// instead. Ask `HasCounterManager` first where the currency may have none.
CurrencyCounterManager& CountersManager::GetCounterManager(CurrencyType type) const {
    if (auto* manager = Find(type)) return *manager;
    throw Error(fmt::format("currency {} has no counter", static_cast<int>(type)));
}

void CountersManager::RequestGlobalCounter(CurrencyType type, const BaseScreen& screen, bool enabled) {
    if (auto* manager = Find(type)) manager->RequestGlobalCounter(screen, enabled);
}

void CountersManager::RequestInteractivity(CurrencyType type, const BaseScreen& screen,
                                           CounterInteractivity interactivity) {
    if (auto* manager = Find(type)) manager->RequestInteractivity(screen, interactivity);
}

// Reaches only the managers that exist at the time of the call.
void CountersManager::RequestInteractivityForAllCurrencies(const BaseScreen& screen,
                                                           CounterInteractivity interactivity) {
    for (const auto& [type, manager] : _managers)
        manager->RequestInteractivity(screen, interactivity);
}

void CountersManager::UpdateDisplayValue(CurrencyType type, bool animateCounterValue) {
    if (auto* manager = Find(type)) manager->UpdateDisplayValue(animateCounterValue);
}

void CountersManager::UpdateDisplayValues() {
    for (const auto& [type, manager] : _managers)
        manager->UpdateDisplayValue();
}

// Only a positive amount flies. A negative one refreshes the counter at once, logs an error and
// returns false. Zero returns false too, and logs an error if a callback was given, because that
// callback is dropped. Code that must go on in either case has to check the result.
bool CountersManager::AnimateTrail(CurrencyType type, int amount, std::function<void()> onComplete,
                                   BoosterUnits boosterUnits, std::optional<Vec2> startWorldPosition, bool darken) {
    if (amount < 0) {
        UpdateDisplayValue(type);
        Tirvo::LogError(fmt::format("Amount is negative. Type = {}, amount = {}", NameOf(type), amount));
    }
    if (amount == 0 && onComplete)
        Tirvo::LogError("Amount is zero, but callback is not null. Callback won't be called");
    auto* manager = Find(type);
    if (amount <= 0 || !manager) return false;
    // One flyer for each hour, rounded up.
    if (type == CurrencyType::Booster && boosterUnits == BoosterUnits::Minutes) amount = (amount - 1) / 60 + 1;
    // For a booster given in minutes, the amount is now a number of started hours: 60 gives 1,
    // while 61 and 90 give 2. Subtracting 1 before the division, instead of adding 59, can't
    // overflow. Without a start point the trail begins in the middle of the canvas.
    manager->AnimateTrail(amount, startWorldPosition.value_or(Canvas::Main()->ScreenSize() / 2), darken,
                          std::move(onComplete));
    return true;
}

// The start point and the darkening keep their defaults here; use the longer form to choose them.
bool CountersManager::AnimateTrail(Reward reward, std::function<void()> onComplete, BoosterUnits boosterUnits) {
    return AnimateTrail(reward.currency, reward.amount, std::move(onComplete), boosterUnits);
}

void CountersManager::AnimateSpend(CurrencyType type) {
    if (auto* manager = Find(type)) manager->AnimateSpend();
}

// The booster's modifications are kept in minutes, so hours are converted first: 2 becomes 120.
// The product is made in 64 bits and then limited, since 40 million hours would be 2.4 billion
// minutes, too many for an `int`.
void CountersManager::ModifyDisplayValue(CurrencyType type, int amount, const Referable& modifierLink,
                                         BoosterUnits boosterUnits, bool updateDisplayValue) {
    if (type == CurrencyType::Booster && boosterUnits == BoosterUnits::Hours)
        amount = Amounts::Clamp(std::int64_t{amount} * 60);
    if (auto* manager = Find(type)) manager->ModifyDisplayValue(amount, modifierLink, updateDisplayValue);
}

// `modifierLink` identifies the modification, so pass the same object as to `ModifyDisplayValue`.
void CountersManager::ResetModifiedDisplayValue(CurrencyType type, const Referable& modifierLink,
                                                bool updateDisplayValue) {
    if (auto* manager = Find(type)) manager->ResetModifiedDisplayValue(modifierLink, updateDisplayValue);
}

// For an owner that may have modified several currencies: it needn't remember which ones.
void CountersManager::ResetModifiedDisplayValues(const Referable& modifierLink, bool updateDisplayValue) {
    for (const auto& [type, manager] : _managers)
        manager->ResetModifiedDisplayValue(modifierLink, updateDisplayValue);
}
