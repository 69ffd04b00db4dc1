/*
 * Holds the chat's prices and progress points as a list of keys and numbers. Current takes the
 * list of the game balance if there is one and the built-in defaults otherwise, and the getters
 * search it by key.
 */
#include "game/DataClasses/Chat/ChatBalance.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>

static const ConfigRecord<ChatBalance> chatBalanceRecord("chat_balance_config", "Settings/BalanceConfig",
                                                         "ChatBalance");

ChatBalance ChatBalance::CreateDefault() {
    ChatBalance balance;
    balance.Values = {{CharacterEmojiProgressKey, 5},
                      {"choose_wrong_free", 5},
                      {"choose_paid_price_1", 20},
                      {"choose_paid_price_2", 35},
                      {"choose_right_emoji", 10},
                      {"choose_wrong_emoji", 5},
                      {OpenPhotoProgressKey, 40},
                      {OpenAudioMessageProgressKey, 40},
                      {"price_1", 69},
                      {"price_2", 99},
                      {"price_3", 119},
                      {DefaultChoicePriceKey, 120},
                      {BlowAKissKey, 150},
                      {BlowAKissTicketsKey, 20}};
    return balance;
}

const ChatBalance& ChatBalance::Current() {
    static const ChatBalance builtIn = CreateDefault();
    // Both the game balance and its chat part may be null, so callers get a usable balance even
    // then. The defaults are built once and returned by reference.
    const ChatBalance* configured = Game::GameBalance() ? Game::GameBalance()->ChatBalance() : nullptr;
    return configured ? *configured : builtIn;
}

std::optional<float> ChatBalance::TryGetValue(std::string_view key) const {
    // The search is linear, and if a key is listed twice the first entry counts.
    const auto found = std::ranges::find(Values, key, &BalanceValue::Key);
    return found == Values.end() ? std::nullopt : std::optional(found->Value);
}

int ChatBalance::GetIntValue(std::string_view key) const {
    const float value = GetValue(key);
    // Converting NaN or a float outside the range of int is undefined, so NaN becomes 0 and the
    // rest is limited to one billion either way. Fractions are cut: 69.9 gives 69.
    return std::isnan(value) ? 0 : static_cast<int>(std::clamp(value, -1e9f, 1e9f));
}
