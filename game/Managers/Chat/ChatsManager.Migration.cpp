/*
 * Merges the chats of characters who share a group id and compensates the player for what is lost.
 * The groups are built first, then one chat per group is chosen, and the others are valued, wiped
 * and refunded in turn. The value has to be computed before the wipe, because it is read from the
 * same records, history and premium purchase that the wipe deletes. This runs at initialisation
 * and again whenever the characters list changes; on chats that are already merged it finds groups
 * of one and removes nothing.
 */
#include "game/Managers/Chat/ChatsManager.h"

#include "game/Chat/InkSave/ChatHistoryData.h"
#include "game/Chat/InkSave/ChatsHistoryManagersCache.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManagerData.h"
#include "game/Managers/Deck/SwipesConfig.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

static constexpr int GemsForAnswer = 69, GemsForPhoto = 175, GemsForAudioMessage = 200;

static bool IsPaidFor(const CharacterInfo& character) {
    return Game::EpicCharactersManager() && Game::EpicCharactersManager()->ContainsInPurchasedCharacters(character.Id);
}

void ChatsManager::MigrateHiddenCharacters() {
    // Characters without a group id never enter a group and are left alone. If x1 and x2 share
    // group g and x2 was paid for, the groups are "g" with x1 and "bought x2" with x2, so neither
    // is removed.
    OrderedMap<std::string, Characters> groups;
    // Characters who were paid for keep their chats, so each of them is a group of its own.
    for (CharacterInfo* character : GetAllChats())
        if (character->HasGroupId())
            groups[IsPaidFor(*character) ? "bought " + character->Id : character->GroupId].push_back(character);

    for (const auto& [groupId, twins] : groups) {
        const CharacterInfo* spared = SelectChatToSpare(twins);
        for (const CharacterInfo* twin : twins) {
            if (twin == spared) continue;
            const int refund = CalculateTotalRefund(*twin);
            // If the spared chat already has a ticket, the setter returns early and that chat
            // keeps its own tier. The ticket adds nothing to the refund.
            if (IsGoldenTicketPurchased(*twin))
                SetGoldenTicketPurchased(*spared, GetPurchasedGoldenTicketTier(*twin), true);
            CleanAlInfoAboutHiddenCharacter(twin->Id);
            if (refund > 0) Game::Player()->AddGems(refund, "refund", {{"character_id", twin->Id}});
            Tirvo::LogError(fmt::format("Migrated hidden character = {}, saved character = {}, refunded = {}", twin->Id,
                                        spared->Id, refund),
                            LogChannel);
        }
        // The spared chat may have won by its refund or opening date alone and have no matches
        // data. This also runs for groups of one.
        if (Game::SwipesManager()) Game::SwipesManager()->EnsureMatchesDataExists(spared->Id);
    }
}

// Needs at least one twin. A full tie keeps the earlier one. As one advantage suffices, order can
// decide: if A has the higher refund and B the later opening, the list A, B yields B and the list
// B, A yields A.
CharacterInfo* ChatsManager::SelectChatToSpare(const Characters& twins) const {
    const auto wasMatchedFirst = [](const CharacterInfo& character) {
        return Game::SwipesManager() && Game::SwipesManager()->HasMatchesData(character.Id);
    };
    CharacterInfo* spared = twins.front();
    for (CharacterInfo* twin : twins) {
        if (twin == spared) continue;
        // A single advantage is enough.
        if ((wasMatchedFirst(*twin) && !wasMatchedFirst(*spared)) ||
            CalculateTotalRefund(*twin) > CalculateTotalRefund(*spared) ||
            GetLastOpenedDate(*twin) > GetLastOpenedDate(*spared))
            spared = twin;
    }
    return spared;
}

// Two opened paid photos, one bought voice message and three paid answers give 2 * 175 + 200 + 3 *
// 69 = 757 gems. A purchased premium character adds the pass price on top.
int ChatsManager::CalculateTotalRefund(const CharacterInfo& character) const {
    const ChatData& chat = Read(character);
    std::ptrdiff_t gems =
        GemsForPhoto * std::ranges::count(chat.Photos, ChatPhotoStatus::OpenedPaid, &ChatPhotoData::status) +
        GemsForAudioMessage *
            std::ranges::count(chat.AudioMessages, AudioMessageStatus::Bought, &AudioMessageData::status);
    const ChatHistoryManager& history = ChatsHistoryManagersCache::GetChatHistoryManagerForCharacter(character.Id);
    for (const auto& chapter : history.GetChatHistoryData().chaptersHistory)
        if (chapter->paidChoiceIndices) gems += GemsForAnswer * std::ssize(*chapter->paidChoiceIndices);
    const auto premium = Game::PremiumCharactersManager();
    if (character.IsPremium() && premium && premium->IsPurchased(character))
        gems += Game::GameBalance()->SwipesConfig()->OneTimeVipCharacterPassPrice;
    return static_cast<int>(gems);
}

// The id must not refer to a key inside chatStates, because the first step removes that entry and
// the later steps still use the id.
void ChatsManager::CleanAlInfoAboutHiddenCharacter(const std::string& id) {
    _data->chatStates.Remove(id);
    _data->uniqueRelations.erase(id);
    ChatsHistoryManagersCache::RemoveChatHistory(id);
    if (Game::PremiumCharactersManager()) Game::PremiumCharactersManager()->RemovePurchasedCharacter(id);
    // Everything below needs the swipes manager, so clean-up that doesn't depend on it belongs
    // above this line.
    if (!Game::SwipesManager()) return;
    Game::SwipesManager()->UnmatchCharacterIfAlreadyMatched(id);
    Game::SwipesManager()->RemoveFirstMatchesData(id);
}
