/*
 * Loads, shares and releases the texts, pictures and media lists of a character. Load combines
 * LoadLocalization and LoadIcons; the users of the pictures are kept in _usages and share one
 * running request. When the last user leaves, DelayedDispose drops the pictures after a while,
 * unless LoadIcons cancels it first; the texts stay. The photo and message lists come from
 * CharacterDataUpdater, which calls back into the Fill methods.
 */
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

#include "engine/Core/Ascii.h"
#include "game/AssetBundles/AssetBundleReader.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Content/Model/Character/CharacterLocalizedInfoVO.h"
#include "game/DataClasses/CharacterInfo/CharacterDataUpdater.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <boost/algorithm/string/replace.hpp>
#include <boost/core/demangle.hpp>
#include <fmt/format.h>

/// The weight is a whole number; any other text means 1.
static int WeightOf(std::string_view rarity) {
    const auto isBlank = [](char c) { return c == ' ' || (c >= '\t' && c <= '\r'); };
    while (!rarity.empty() && isBlank(rarity.front()))
        rarity.remove_prefix(1);
    while (!rarity.empty() && isBlank(rarity.back()))
        rarity.remove_suffix(1);
    // The sign is dropped before the number is read, so " +5 " ends up as "5" and gives 5, while
    // an empty text gives 1.
    if (rarity.starts_with('+')) rarity.remove_prefix(1);
    return Ascii::ReadNumber<int>(rarity).value_or(1);
}

CharacterInfo::CharacterInfo(const CharacterInfoVO& info, std::string groupId)
    : SexTag(info.sexTag),
      IsLgbt(info.isLgbt),
      Zodiac(info.zodiac),
      Heatlevel(info.heatLevel),
      EpicPriceTier(info.epicPriceTier),
      ProbabilityWeight(WeightOf(info.rarity)) {
    Id = info.id;
    GroupId = std::move(groupId);
    CharacterType = info.characterType;
}

bool CharacterInfo::IsDummy() const {
    // While no IsPassiveTwin function is set, only the missing group makes a dummy.
    return !HasGroupId() || (IsPassiveTwin && IsPassiveTwin(Id));
}

bool CharacterInfo::MatchesPlayerPreference(Gender preferredGender, bool isLgbtPreferred) const {
    // A character whose SexTag is neither "female" nor "male" matches only Everyone. The second
    // condition only keeps LGBT characters from players who don't want them; it never hides the
    // others.
    const bool isWantedSex = preferredGender == Gender::Everyone ||
                             (preferredGender == Gender::Female && SexTag == "female") ||
                             (preferredGender == Gender::Male && SexTag == "male");
    return isWantedSex && (!IsLgbt || isLgbtPreferred);
}

Task<bool> CharacterInfo::ProcessPhotoData(bool throwException) {
    return HandleErrors(CharacterDataUpdater::ProcessPhotoDataForCharacter(*this), throwException);
}

Task<bool> CharacterInfo::ProcessAudioMessagesData(bool throwException) {
    return HandleErrors(CharacterDataUpdater::ProcessAudioMessagesDataForCharacter(*this), throwException);
}

// Awaits the work inside the try block, so errors thrown after a suspension are caught here too.
// Without throwException they are logged and become false.
Task<bool> CharacterInfo::HandleErrors(Task<bool> work, bool throwException) {
    try {
        co_return co_await work;
    } catch (...) {
        if (throwException) throw;
        ContentLoaderErrorHandler::LogException(std::current_exception());
    }
    co_return false;
}

void CharacterInfo::FillPhotosData(const std::vector<PhotoInfo>& photoInfos) {
    for (const PhotoInfo& photo : photoInfos) {
        // A known photo is skipped with its flags, so reading the same manifest again adds no
        // duplicates. If a and b are known and a, b, c arrive, only c is added.
        if (std::ranges::find(photoIds, photo.photoId) != photoIds.end()) continue;
        photoIds.push_back(photo.photoId);
        if (photo.isHot) HotPhotos.push_back(photo.photoId);
        if (photo.isFree) FreePhotos.push_back(photo.photoId);
    }
}

void CharacterInfo::FillAudioMessagesData(const std::vector<AudioMessageVO>& messages) {
    // An empty list keeps the earlier messages; any other list replaces them completely, unlike
    // photos, which are added.
    if (messages.empty()) return;
    // The selection is made with the language of this moment, so another language needs another
    // call.
    const std::string language = BundlePathConstructor::GetLanguageCode();
    audioMessages = messages;
    audioMessagesForCurrentLanguage.clear();
    std::ranges::copy_if(messages, std::back_inserter(audioMessagesForCurrentLanguage), [&](const auto& message) {
        return std::ranges::find(message.languages, language) != message.languages.end();
    });
    OnDataUpdated();
}

Task<bool> CharacterInfo::Load(const Referable& usageLink) {
    const Task<bool> texts = LoadLocalization();
    const Task<bool> icons = LoadIcons(usageLink);
    // Both tasks exist before the first wait, and both are awaited even if the texts fail, so the
    // result covers the two.
    const bool hasTexts = co_await texts;
    const bool hasIcons = co_await icons;
    co_return hasTexts&& hasIcons;
}

Task<bool> CharacterInfo::LoadIcons(const Referable& usageLink, bool throwException) {
    // A user is listed once however often it loads, so a single Unload removes it. It is listed
    // before the request, so it must unload even after a failure.
    if (std::ranges::find(_usages, &usageLink) == _usages.end()) _usages.emplace_back(&usageLink);
    CancelDelayedDispose();
    if (_iconsAsset) co_return true;

    const bool isFirst = !_iconsRequest;
    const Task<> request = isFirst ? RequestIcons() : _iconsRequest;
    // RequestIcons clears _iconsRequest when it ends. If it has ended already, storing it here
    // would leave a finished task behind, and later calls would await that instead of asking
    // again.
    if (!request.IsDone()) _iconsRequest = request;
    try {
        co_await request;
        co_return true;
    } catch (const std::exception&) {
        // All waiting callers get the failure, but only the one that began the request raises
        // OnError, so listeners hear of it once.
        if (isFirst) OnError();
        if (throwException) throw;
    }
    co_return false;
}

Task<> CharacterInfo::RequestIcons() {
    const std::string id = BundlePathConstructor::GetCharacterIconsAssetPath(Id);
    std::exception_ptr problem;
    try {
        const BundleRef bundle = co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(id, true);
        _iconsAsset = AssetBundleReader(bundle).LoadAsset<IconsAsset>(BundlePathConstructor::CharacterIconsAssetName);
    } catch (...) {
        problem = std::current_exception();
    }
    // Cleared after success and failure alike, which is why the exception is kept until here:
    // after a failure the next LoadIcons can start a new request.
    _iconsRequest = {};
    if (problem) std::rethrow_exception(problem);
    // The users may have left while the pictures were loading. Their Unload may have come too
    // early to release anything, so the check is repeated here.
    ReleaseSoonIfUnused();
    OnIconsUpdated();
    OnUpdated();
}

// Compares the path again after each wait and repeats the load if it has changed, so texts of a
// language that was left meanwhile are never stored. Nothing is written to the fields before the
// loop ends.
Task<bool> CharacterInfo::LoadLocalization(bool isSavedEnough) {
    std::string id;
    try {
        CharacterLocalizedInfoVO info;
        // The language may change while the texts are loaded.
        while (id != BundlePathConstructor::GetCharacterLocalizedInfoPath(Id)) {
            id = BundlePathConstructor::GetCharacterLocalizedInfoPath(Id);
            if (id == _lastLocalizationBundleId && (_isLocalizationNewest || isSavedEnough)) co_return true;
            IBundlesManager& content = *Game::BundlesManager();
            const BundleRef bundle =
                co_await (isSavedEnough ? content.LoadFromDiskAsync(id) : content.LoadAndReturnBundleOrNull(id));
            if (!bundle && isSavedEnough) co_return false;
            info = AssetBundleReader(bundle).ReadText<CharacterLocalizedInfoVO>().value_or(CharacterLocalizedInfoVO());
        }
        if (isSavedEnough && id == _lastLocalizationBundleId) co_return true;  // newer ones have come meanwhile
        CharName = info.characterName;
        CharNameShort = info.characterNameShort;
        DescShort = info.descriptionShort;
        DescLong = info.descriptionLong;
        Age = info.age;
        Tags = info.tags;
        // This id also makes IsLocalizedInfoLoaded true, and lets later calls for the same
        // language return early.
        _lastLocalizationBundleId = id;
        _isLocalizationNewest = !isSavedEnough;
    } catch (const std::exception&) {
        OnError();
        co_return false;
    }
    // Raised outside the try block, so an exception from a listener isn't reported as a failed
    // load.
    OnLocalizedInfoUpdated();
    OnUpdated();
    co_return true;
}

void CharacterInfo::Unload(const Referable& usageLink) {
    // Only a call that really removes a user can start the release; an unknown or repeated one has
    // no such effect.
    if (std::erase(_usages, &usageLink) > 0) ReleaseSoonIfUnused();
    if (std::ranges::any_of(_usages, [](const auto& link) { return !link; })) ForgetUsersWhoHaveGone().Forget();
}

/// Waits for the end of the frame, because users that were destroyed in it unload the character only then. After a
/// touch the next frame can still be the current one.
Task<> CharacterInfo::ForgetUsersWhoHaveGone() {
    co_await Tasks::NextFrame();
    co_await Tasks::NextFrame();
    const std::size_t forgotten = std::erase_if(_usages, [](const auto& link) { return !link; });
    // Several Unload calls can start this wait in the same frame; the first to wake removes the
    // dead links and the others stop here.
    if (forgotten == 0) co_return;
    Tirvo::LogError(fmt::format("{} users of {} were destroyed without unloading it", forgotten, Id), LogChannel);
    ReleaseSoonIfUnused();
}

std::string CharacterInfo::GetUsageInfo() const {
    std::string users;
    for (const auto& link : _usages) {
        const Referable* user = link.Get();
        std::string name = user ? boost::core::demangle(typeid(*user).name()) : "a destroyed object";
        boost::replace_all(name, "::", ".");
        users += (users.empty() ? "" : ", ") + ContentBasedColorize(name);
    }
    return fmt::format("{}: {}", _usages.size(), users);
}

void CharacterInfo::ReleaseSoonIfUnused() {
    // The flag keeps a second delay from starting beside the first. With 20 seconds, a user who
    // leaves at 0, returns at 5 and leaves at 12 moves the release from 20 to 32.
    if (!IsInUse() && !_isReleasePending) DelayedDispose().Forget();
}

Task<> CharacterInfo::DelayedDispose() {
    _isReleasePending = true;
    co_await Tasks::Delay(SecondsUntilRelease, _delayedDisposeCall.Token());
    _isReleasePending = false;
    _iconsAsset = nullptr;
}

void CharacterInfo::CancelDelayedDispose() {
    // A new source takes the place of the old one before that is cancelled, so the next delay
    // doesn't begin with a cancelled token.
    if (std::exchange(_isReleasePending, false)) std::exchange(_delayedDisposeCall, {}).Cancel();
}

void CharacterInfo::ForceUnload() {
    CancelDelayedDispose();
    // With the list empty, a later Unload by a former user removes nothing and starts no delay.
    _usages.clear();
    _iconsAsset = nullptr;
}

SpriteRef CharacterInfo::TryGetIcon() {
    return _iconsAsset ? _iconsAsset->Icon() : nullptr;
}

SpriteRef CharacterInfo::TryGetAvatar() {
    return _iconsAsset ? _iconsAsset->Avatar() : nullptr;
}

Task<> CharacterInfo::PrepareAvatar() {
    if (_iconsAsset) co_await _iconsAsset->PrepareAvatar();
}
