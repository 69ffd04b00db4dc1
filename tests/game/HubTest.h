#pragma once

#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/SwipesManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "tests/game/Screens/GameSceneTest.h"

#include <algorithm>

struct TestCard : ISwipeableObject {
    explicit TestCard(std::string id) { Id = std::move(id); }
    bool IsPlayable() const override { return true; }
    bool IsLoaded() const override { return true; }
    Task<bool> Load(const Referable&) override { co_return true; }
    void Unload(const Referable&) override {}
    SpriteRef TryGetAvatar() override { return nullptr; }
    SpriteRef TryGetIcon() override { return nullptr; }
};

/// A deck whose people stand where a test puts them.
struct TestDeck : SwipesManager {
    std::vector<std::pair<std::string, CharacterState>> States;
    std::vector<CharacterMatchVO> Matches;
    int Pending = 0;
    Own<TestCard> Last;

    std::vector<std::pair<std::string, CharacterState>> GetCharactersStates() const override { return States; }
    std::optional<CharacterState> TryGetCharacterState(const std::string& id) const override {
        const auto found = std::ranges::find(States, id, [](const auto& state) { return state.first; });
        return found == States.end() ? std::nullopt : std::optional(found->second);
    }
    std::vector<CharacterMatchVO> GetMatchesData() const override { return Matches; }
    int GetPendingMatchesNumber() const override { return Pending; }
    bool IsAnyActiveMatches() const override {
        return std::ranges::any_of(States, [](const auto& state) { return state.second == CharacterState::Matched; });
    }
    const ISwipeableObject* LastShowedCharacter() const override { return Last.Get(); }

    void Swipe(const std::string& id, CharacterState becomes) {
        std::erase_if(States, [&](const auto& state) { return state.first == id; });
        States.emplace_back(id, becomes);
        Last = MakeOwn<TestCard>(id);
        OnAnyCharacterSwiped(becomes == CharacterState::Matched || becomes == CharacterState::PendingMatch);
    }
};

/// A game that has started, with a player, and a deck that the test shuffles.
class HubTest : public GameSceneTest {
protected:
    HubTest() {
        Pass(0.5);
        Game& game = *Game::Instance();
        auto& time = game.Build<TimeManager>(
            _phone, [] { return Tasks::Delay(1); }, game.OnSlowUpdate);
        Wait(time.InitOnLoad());
        auto& storage = game.Build<Storage>(Folder + "/test");
        Who = &game.Build<Player>(storage, *Game::AnalyticsController(), time);
        Wait(Game::LocalizationManager()->Init(_languages, *Game::RemoteConfig(),
                                               []() -> Task<std::string> { co_return R"({"timestamp": 0})"; }));
    }
    static std::string Top() { return std::string(Game::ScreenManager()->GetTopScreen()->GetClass().Name); }

    TestDeck Deck;
    Player* Who;

private:
    struct PhoneTime : IServerTime {
        Task<std::int64_t> GetServerTime() override { co_return Clock::UtcNow().ToUnixMilliseconds(); }
    };
    struct TwoLanguages : ILanguageProvider {
        Languages Codes{{"EN", "RU"}};
        const Languages& PreviousAvailableLanguageCodes() const override { return Codes; }
        const Languages& AvailableLanguageCodes() const override { return Codes; }
    };
    PhoneTime _phone;
    TwoLanguages _languages;
};
