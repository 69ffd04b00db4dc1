#pragma once

#include "engine/Ui/Label.h"
#include "game/Ads/AdManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "tests/game/Characters/PeopleTest.h"

#include <gmock/gmock.h>

/// The whole game with its store, adverts that the test ends, and a clock that the test moves.
class ShopTest : public PeopleTest {
protected:
    struct Cinema : AdManager {
        bool HasFilms = true;
        int Seen = 0;
        std::vector<Callback> Running;

        bool IsPlacementReadyAndAvailable(std::string_view) const override { return HasFilms; }
        bool IsInterstitialEnabled(std::string_view) const override { return true; }
        int GetReward(std::string_view) const override { return 10 + 5 * Seen; }
        void ShowRewardedVideo(std::string_view, Callback callback, bool) override { Running.push_back(callback); }
        void End(AdvertisementResult result = AdvertisementResult::Success) {
            Seen += result == AdvertisementResult::Success;
            std::exchange(Running, {}).at(0)(result);
        }
    };

    /// The language and the clock's offset would stay for the next test.
    void TearDown() override {
        PeopleTest::TearDown();
        AppPlayerPrefs::DeleteAll();
    }

    /// Replaces a manager until the game starts again.
    template <class Manager, class Double>
    static Double& StandIn() {
        Double& made = Game::Instance()->Build<Double>();
        Game::Instance()->HandOut<Manager>(made);
        return made;
    }
    /// Restarts the game with another published configuration.
    void Configure(const std::string& key, const std::string& document) {
        _remote[key] = document;
        std::filesystem::remove(Folder / (key + ".json"));  // the values stored by the last start
        Services::Use<RemoteConfiguration>(std::make_shared<LocalRemoteConfiguration>(
            Folder / (key + ".json"), [this]() -> Task<RemoteConfiguration::Values> { co_return _remote; }));
        Restart();
    }
    static void Skip(TimeSpan time) {
        TimeManager& clock = *Game::TimeManager();
        clock.DebugOffset(clock.DebugOffset() + time);
    }
    void OpenStore(StoreTabId tab) {
        StoreScreen::OpenStore(tab);
        Window.Pass(0.5);
    }
    /// All texts of the topmost screen, also those outside the visible area.
    static std::vector<std::string> Words() {
        std::vector<std::string> words;
        for (const Label* label : Game::ScreenManager()->GetTopScreen()->GetObject().FindAllBelow<Label>(false))
            words.push_back(label->PlainText());
        return words;
    }

private:
    RemoteConfiguration::Values _remote;
};
