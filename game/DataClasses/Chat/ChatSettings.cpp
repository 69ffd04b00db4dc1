/*
 * Defines the record of the chat delays and gives access to the configured values, with the
 * struct's own defaults standing in whenever none are available.
 */
#include "game/DataClasses/Chat/ChatSettings.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<ChatSettings> chatSettingsRecord("chat_config", "Settings/BalanceConfig", "Chat");

const ChatSettings& ChatSettings::Current() {
    static const ChatSettings builtIn;
    const ChatSettings* configured = Game::GameBalance() ? Game::GameBalance()->ChatSettings() : nullptr;
    return configured ? *configured : builtIn;
}
