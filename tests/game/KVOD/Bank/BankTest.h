/*
 * Runs the whole purchase path in one process: BankController orders from a LocalBank, whose
 * requests Serve passes to the PracticeBank, and that keeps its sales in an in-memory Ledger.
 * Start builds a new Life on SaveFolder, so calling it again acts as a restart, while Ledger, Ear
 * and the game around it persist. Tests step in through Choice for the buyer, BeforeRequest and
 * AfterRequest for the connection, and OnBuilt for listeners of a new Life.
 */
#pragma once

#include "game/Currencies/CurrenciesManager.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Deck/SwipesCurrencyManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Gifts/BoosterSettings.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/UI/UiBlocker.h"
#include "services/LocalBank.h"
#include "studio/Server/PracticeBank.h"
#include "tests/game/HubTest.h"

/// A game with its bank, the local store and the studio's practice bank, connected without a network. It can be started
/// several times on the same save.
class BankTest : public HubTest {
protected:
    static std::string Sku(const std::string& name) { return "com.brakvold.halvoria." + name; }

    /// The managers that one start of the game builds.
    struct Life {
        // Members are destroyed in reverse order, so the subscriptions and the bank go before the
        // player and the save that they were built with.
        Own<Storage> Save;
        Own<Player> Buyer;
        Own<BoosterManager> Booster;
        Own<SwipesCurrencyManager> Swipes;
        Own<CurrenciesManager> Currencies;
        Own<BenefitsManager> Benefits;
        Own<PerpetualSubscriptionManager> Perpetual;
        Own<BankController> Bank;
        Own<SubscriptionManager> Subscriptions;
    };

    BankTest() {
        Services::Use<AnalyticsService>(Ear);
        LocalBank::Lent.AskStudio = [this](std::string method, LocalBank::Fields fields) {
            return Serve(method, fields);
        };
        LocalBank::Lent.AskToBuy = [this](KVODProduct, std::string) { return AtOnce(Choice); };
        Errors.clear();
    }
    ~BankTest() override {
        // The scene is emptied while the managers still exist. Lent is cleared because its
        // functions capture this fixture and would outlive it.
        Scene::LoadNow([] {});
        Now.reset();
        LocalBank::Lent = {};
    }

    /// Starts the game up to the first restore, and doesn't wait for that.
    Task<> Begin() {
        // The old life ends before the new one opens the same folder.
        Now.reset();
        Services::Use<KVODBank>(_stores.emplace_back(std::make_shared<LocalBank>(Folder)));
        Life& life = Now.emplace();
        TimeManager& time = *Game::TimeManager();
        Storage& save = Make(life.Save, SaveFolder);
        Player& player = Make(life.Buyer, save, *Game::AnalyticsController(), time);
        Who = &player;
        player.OnGemsChanged.Add(&save, [&save] { save.Save(); });
        Make(life.Booster, _boosterSettings, time).InitOnStart(save);
        Make(life.Currencies, save, player, *life.Booster, Make(life.Swipes, save, *Game::AnalyticsController()));
        Make(life.Perpetual, Make(life.Benefits));
        Make(life.Bank, time, save, *Game::UIBlocker(),
             std::vector<INonConsumablePurchaseHandler*>{life.Perpetual.Get()});
        Make(life.Subscriptions, *life.Bank, save, time, *life.Benefits);
        // Runs before InitOnStart and the restore, so listeners added here also hear what the
        // restore delivers.
        if (OnBuilt) OnBuilt();
        co_await life.Bank->InitOnStart({});
        co_await life.Bank->RestorePurchasesAsync();
    }
    /// The first start also reads the studio's configuration.
    void Start() {
        // Later starts keep the balance in memory, so changes that a test makes to it survive
        // them.
        if (!Now) {
            Wait(Game::RemoteConfig()->LoadRemoteConfig());
            Game::GameBalance()->Initialize(*Game::RemoteConfig());
        }
        const Task<> start = Begin();
        Settle();
        Wait(start);
    }
    void Buy(const std::string& name, const std::string& payload = "") {
        Now->Bank->PurchaseProduct(Sku(name), PurchaseSourceInfo("test"), payload);
        Settle();
    }
    static void Settle() {
        // A finished task may make others ready, so this repeats until none is. Tasks that wait
        // for time stay waiting.
        do
            Tasks::Run();
        while (Tasks::HasReady());
    }
    bool IsVip() const { return Now->Benefits->HasBenefits(SubscriptionBenefits::VipPass); }
    static int OpenScreens() { return static_cast<int>(Game::ScreenManager()->Screens().size()); }

    std::shared_ptr<AnalyticsEar> Ear = std::make_shared<AnalyticsEar>();
    Database Ledger{":memory:"};
    PracticeBank Shop{Ledger, SOURCE_DIR "/studio/configuration/bank_products_config.json"};
    // Another folder acts as another phone or another save with the same store account.
    std::string SaveFolder = Folder + "/bank";
    LocalBank::Choice Choice = LocalBank::Choice::Buy;
    std::optional<Life> Now;
    std::function<void()> OnBuilt;
    /// When it returns false, the request is lost.
    std::function<bool(const std::string& method)> BeforeRequest;
    // Sees the reply after the studio has acted on the request, so spoiling it loses the answer
    // but not the sale.
    std::function<void(const std::string& method, LocalBank::Reply& reply)> AfterRequest;

private:
    template <class T, class... Args>
    static T& Make(Own<T>& place, Args&&... args) {
        place = MakeOwn<T>(std::forward<Args>(args)...);
        Game::Instance()->HandOut(*place);
        return *place;
    }
    template <class T>
    static Task<T> AtOnce(T value) {
        co_return value;
    }
    Task<LocalBank::Reply> Serve(const std::string& method, const LocalBank::Fields& fields) {
        LocalBank::Reply reply;
        // Lost before Shop sees it: the reply is empty and Ledger stays unchanged.
        if (BeforeRequest && !BeforeRequest(method)) return AtOnce(reply);
        Form form;
        for (const auto& [name, text] : fields)
            form.Parts.push_back({name, text});
        try {
            reply = {200, Shop.Answer(method, form, Game::TimeManager()->UtcNow().ToUnixMilliseconds()).dump()};
        } catch (const Refusal& refusal) {
            // A refusal is an answer of the studio, with its status and code, and not a lost
            // request.
            reply = {refusal.Status, Json{{"code", refusal.Code}, {"substatus", refusal.what()}}.dump()};
        }
        if (AfterRequest) AfterRequest(method, reply);
        return AtOnce(reply);
    }

    BoosterSettings _boosterSettings;
    // Keeps the stores of earlier lives until the fixture ends.
    std::vector<std::shared_ptr<KVODBank>> _stores;
};
