/*
 * Loads the themes from the local resources, sorts them by the remote order and lends out one
 * counted local manager per character, so that screens for the same character share a preview.
 * Purchases and selections end up in the save data, which the local managers read through a
 * reference.
 */
#include "game/Managers/ChatThemes/ChatThemeManager.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "game/Chat/StoryScreen.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/ChatThemes/ChatThemeManagerData.h"
#include "game/Managers/ChatThemes/ChatThemesRemoteConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"

#include <algorithm>

ChatThemeManager::ChatThemeManager(Storage& storage, GameBalance& gameBalance)
    : _storage(storage),
      _data(storage.GetOrNew<ChatThemeManagerData>()),
      _config(ReadJson<ChatThemesConfig>(Resources::ReadText(ChatThemesConfig::LocalPath))),
      _remoteConfig(*gameBalance.GetConfig<ChatThemesRemoteConfig>(ChatThemesRemoteConfig::Key)) {
    // Must come before any Acquire, because local managers keep pointers into _config.Themes and
    // sorting would put other themes behind them.
    ApplySort();
}

void ChatThemeManager::ApplySort() {
    const std::vector<std::string>& order = _remoteConfig.order;
    // The sort key is the position in order, and unlisted themes get its end. With order b, a the
    // themes a, c, b, d become b, a, c, d; stability keeps c before d.
    std::ranges::stable_sort(_config.Themes, {}, [&](const auto& theme) { return std::ranges::find(order, theme.Id); });
}

ChatThemeLocalManager& ChatThemeManager::Acquire(const std::string& characterId) {
    Shared& shared = _instances[characterId];
    // Only the first user loads the saved theme; later ones join the running preview. After two
    // calls, the second Release destroys the manager, and references to it dangle.
    if (shared.Users++ == 0) {
        shared.Manager = MakeOwn<ChatThemeLocalManager>(*this, _config, *_data);
        shared.Manager->SetSavedTheme(characterId);
    }
    return *shared.Manager;
}

void ChatThemeManager::Release(const std::string& characterId) {
    const auto found = _instances.find(characterId);
    if (found != _instances.end() && --found->second.Users == 0) _instances.erase(found);
}

int ChatThemeManager::GetPriceForTheme(const ChatThemeConfig& theme) const {
    return std::max(_remoteConfig.GetPrice(theme.Id), 0);
}

void ChatThemeManager::PurchaseCurrentTheme(ChatThemeLocalManager& localManager, StoryScreen& chatScreen) {
    if (localManager.CheckIfCurrentThemeIsAvailable()) return;
    const ChatThemeConfig& theme = localManager.GetCurrentTheme();
    PurchaseSourceInfo source("chat_theme_selector", chatScreen.CharacterInfo());
    source.Type = "chat_theme_unlock";

    bool isBought = false;
    _storage.SaveTogether([&] {
        isBought = Game::Player()->TryPurchaseWithGems(GetPriceForTheme(theme), GemsSpentReason::ChatThemePurchase,
                                                       source, &chatScreen, {{"chat_theme_id", theme.Id}});
        if (isBought) _data->purchasedThemes.insert(theme.Id);
    });
    // Raised after the purchase is recorded, so listeners already find the theme available.
    if (isBought) OnThemePurchased(theme.Id);
}

void ChatThemeManager::SelectCurrentTheme(const std::string& characterId, const ChatThemeConfig& theme,
                                          bool isDefault) {
    if (!isDefault) {
        _data->themeIdByCharacterId[characterId] = theme.Id;
        return;
    }
    _data->defaultThemeId = theme.Id;
    // Without its own entry the character follows the default; other characters' entries stay.
    _data->themeIdByCharacterId.erase(characterId);
    OnDefaultThemeChanged(theme);
}

bool ChatThemeManager::GetIsDefaultTheme(const std::string& characterId) const {
    return !_data->themeIdByCharacterId.contains(characterId);
}
