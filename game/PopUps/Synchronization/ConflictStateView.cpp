/*
 * Draws one save from the records stored in it. SetPlayerState calls Show and catches whatever it
 * throws, so a damaged save still gets its panel. _isReadable divides the failures: before it is
 * set, question marks replace the values; after it, whatever was already written stays. The popup
 * reads it afterwards to decide whether a save may be chosen.
 */
#include "game/PopUps/Synchronization/ConflictStateView.h"

#include "game/Currencies/Amounts.h"
#include "game/Extensions/LabelExtensions.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalDates.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/PlayerConfigReader.h"
#include "game/Player/PlayerData.h"
#include "game/Synchronization/SsaPublicPlayerStateExtensions.h"
#include "game/Utils/Tirvo.h"
#include "game/Zodiacs/ZodiacsSettings.h"

#include <algorithm>

REGISTER_COMPONENT(ConflictStateView)

namespace {

// The members of other features' records that are shown. The managers of these features may not exist yet.
struct SavedPhoto {
    std::int32_t Status = 0;
    RECORD(SavedPhoto, Status)
    bool IsOpened() const { return Status == 2 || Status == 4; }  // paid or free
};
struct SavedChat {
    std::vector<SavedPhoto> Photos;
    RECORD(SavedChat, Photos)
};
struct SavedChats {
    std::map<std::string, SavedChat> chatStates;
    RECORD(SavedChats, chatStates)
    SAVE_ITEM("ChatsManagerData")
};

bool IsSubscribed(const SsaPublicPlayerState& state) {
    const Date now = Game::TimeManager()->UtcNow();
    // One pass is enough. It counts if it isn't pending, up to and including the moment it
    // expires.
    return std::ranges::any_of(SsaPublicPlayerStateExtensions::GetPasses(state),
                               [&](const auto& one) { return !one.IsPending && one.ExpirationDate >= now; });
}

}  // namespace

void ConflictStateView::SetPlayerState(const SsaRestLongUserState& state, const std::string& stateName) {
    try {
        Show(state.playerState, stateName);
    } catch (...) {
        Tirvo::LogError("Exception in conflict state view:\n" + Describe(std::current_exception()), LogChannel);
        // Show may have failed before it reached the name of the save.
        _stateName->SetText(stateName);
    }
    // A failure after the player's record was read, such as an unknown portrait, ends here and
    // keeps the values shown.
    if (_isReadable) return;
    _zodiacIcon->GetObject().SetActive(false);
    _lastSaveDate->SetText(Localize("conflict_damaged"));
    for (const auto& unknown : {_characterName, _gems, _chats, _pictures})
        unknown->SetText("?");
}

void ConflictStateView::Show(const SsaPublicPlayerState& state, const std::string& stateName) {
    const auto player = SsaPublicPlayerStateExtensions::GetObject<PlayerData>(state);
    // Also reached when player is empty: such a save counts as readable, with a blank name and
    // blank gems. Only an exception in the line above skips this.
    _isReadable = true;
    // Hidden until ShowAvatar has found a picture, so a failure on the way can't leave the
    // template's portrait visible.
    _avatar->GetObject().SetActive(false);
    const ZodiacConfig* zodiac = player ? ZodiacsSettings::Instance().GetConfig(player->Zodiacs) : nullptr;
    _zodiacIcon->GetObject().SetActive(zodiac);
    if (zodiac) _zodiacIcon->SetSprite(zodiac->Icon());

    _stateName->SetText(stateName);
    ShowTypedText(*_characterName, player ? player->Name : "");
    _lastSaveDate->SetText(Localize("conflict_last_save") + " " +
                           (player ? LocalDates::ShortDate(player->LastActivityDate) : ""));
    _gems->SetText(player ? Amounts::Write(player->Gems) : "");

    // A save without a record of chats shows zero chats and zero pictures.
    const SavedChats chats = SsaPublicPlayerStateExtensions::GetObject<SavedChats>(state).value_or(SavedChats{});
    // Counts opened photos over all chats: statuses 1, 2 and 4 in one chat and 2 in another give 2
    // + 1 = 3.
    std::ptrdiff_t pictures = 0;
    for (const auto& [id, chat] : chats.chatStates)
        pictures +=
            std::count_if(chat.Photos.begin(), chat.Photos.end(), [](const auto& one) { return one.IsOpened(); });
    _chats->SetText(Amounts::Write(chats.chatStates.size()));
    _pictures->SetText(Amounts::Write(pictures));

    // Last: a newer version on the other phone may have portraits that this one doesn't know.
    const std::string avatar = player ? player->CurrentAvatarId.value_or("") : "";
    if (!avatar.empty()) ShowAvatar(avatar, IsSubscribed(state));
}

void ConflictStateView::ShowAvatar(const std::string& id, bool isSubscribed) {
    // The frame and the crown are set before the search, so they are right even if the portrait is
    // unknown.
    _avatarRootImage->SetSprite(isSubscribed ? _premiumAvatarRootSprite : _defaultAvatarRootSprite);
    _crown->SetActive(isSubscribed);
    const PlayerConfigReader avatars;
    const PlayerAvatarData* avatar = avatars.GetAvatarDataByAvatarId(id);
    // Caught in SetPlayerState: it costs the save its portrait, not its readability.
    if (!avatar) throw Error("there is no avatar " + id);
    _avatar->SetSprite(avatar->Sprite());
    _avatar->GetObject().SetActive(true);
}
