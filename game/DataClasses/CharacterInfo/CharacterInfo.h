#pragma once

#include "engine/Assets/Bundle.h"
#include "game/Content/Model/AudioMessages/AudioMessageManifest.h"
#include "game/Content/Model/Character/CharacterPhotoManifest.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"
#include "game/Player/Gender.h"

#include <functional>

class CharacterProgressController;

/// A character that the player can meet. The catalogue owns all characters until the scene ends, including those that
/// were removed from it; other code holds a `Ref`. The player's progress is saved elsewhere under the `Id`.
///
///     if (co_await character->Load(*this)) _photo->SetSprite(character->TryGetAvatar());
///     …
///     character->Unload(*this);
class CharacterInfo : public ISwipeableObject {
public:
    static constexpr const char* AvatarId = "avatar";
    static constexpr const char* LogChannel = "CharacterInfo";
    static constexpr Vec2 DefaultAvatarPivot{0.5f, 0.5f};
    /// How long the pictures stay loaded after their last user.
    static constexpr double SecondsUntilRelease = 20;

    CharacterInfo() = default;
    explicit CharacterInfo(const CharacterInfoVO& info, std::string groupId = "");

    int priority = 0;  ///< in the store; higher ones first
    std::string CharNameShort;
    int Age = 0;                    ///< 0 when it isn't given
    std::vector<std::string> Tags;  ///< a few words for the card
    std::string SexTag;             ///< "male" or "female"
    bool IsLgbt = false;
    std::string Zodiac;
    int Heatlevel = 0;
    std::string EpicPriceTier;
    int ProbabilityWeight = 1;  ///< in the deck
    int ProbabilityRangeFrom = 0;
    int ProbabilityRangeTo = 0;

    /// Empty until the photos and voice messages were read.
    std::vector<std::string> photoIds;
    std::vector<std::string> HotPhotos;
    std::vector<std::string> FreePhotos;
    std::vector<AudioMessageVO> audioMessages;
    std::vector<AudioMessageVO> audioMessagesForCurrentLanguage;

    Event<> OnLocalizedInfoUpdated;
    Event<> OnDataUpdated;  ///< the voice messages have changed

    /// These ask the studio which photos and voice messages the character has, and fill the lists above and the chat.
    /// False when the studio can't be reached or the character has no photos; with `throwException` an error is thrown
    /// instead.
    Task<bool> ProcessPhotoData(bool throwException = false);
    Task<bool> ProcessAudioMessagesData(bool throwException = false);
    /// Photos that are known already stay as they are.
    void FillPhotosData(const std::vector<PhotoInfo>& photoInfos);
    void FillAudioMessagesData(const std::vector<AudioMessageVO>& messages);

    // The kind of character.
    bool HasGroupId() const { return !GroupId.empty(); }
    bool HasEpicPriceTier() const { return !EpicPriceTier.empty(); }
    bool IsPremium() const { return CharacterType == ::CharacterType::Premium && HasGroupId(); }
    bool IsEpic() const { return CharacterType == ::CharacterType::Epic && HasGroupId() && !HasEpicPriceTier(); }
    bool IsUltimate() const { return CharacterType == ::CharacterType::Epic && HasGroupId() && HasEpicPriceTier(); }
    bool IsSpecial() const { return IsPremium() || IsEpic() || IsUltimate(); }
    bool IsCommon() const { return !IsSpecial(); }
    bool IsHot() const { return IsCommon() && Heatlevel > 0; }
    /// Whether the character can only be looked at: it has no story, or the player has begun that story with another
    /// character.
    bool IsDummy() const;
    bool IsPlayable() const override { return !IsDummy(); }
    bool MatchesPlayerPreference(Gender preferredGender, bool isLgbtPreferred) const;

    /// Whether the player has begun the character's story with another one. Set by the deck.
    static inline std::function<bool(const std::string& characterId)> IsPassiveTwin;
    /// The running live-ops event of the character; empty when there is none.
    std::string EventName() const { return FindEventName ? FindEventName(Id) : ""; }
    /// Set by the events.
    static inline std::function<std::string(const std::string& characterId)> FindEventName;

    /// The player's relationship with the character. Created at the first call; only callers need its header.
    template <class T = ::CharacterProgressController>
    T& CharacterProgressController() {
        if (!_characterProgressController) _characterProgressController = MakeOwn<T>(*this);
        return static_cast<T&>(*_characterProgressController);
    }

    // Texts and pictures.
    bool IsLoaded() const override { return IsLocalizedInfoLoaded() && _iconsAsset; }
    bool IsLocalizedInfoLoaded() const { return !_lastLocalizationBundleId.empty(); }
    Task<bool> Load(const Referable& usageLink) override;
    /// Loads only the pictures. On failure it returns false, or throws with `throwException`.
    Task<bool> LoadIcons(const Referable& usageLink, bool throwException = false);
    /// Loads only the texts, in the current language. They are never unloaded. With `isSavedEnough` those on the phone
    /// are taken, without asking the studio for newer ones; false when there are none.
    Task<bool> LoadLocalization(bool isSavedEnough = false);
    void Unload(const Referable& usageLink) override;
    /// Unloads the pictures even if they are in use; their users then show nothing.
    void ForceUnload();

    SpriteRef TryGetIcon() override;
    SpriteRef TryGetAvatar() override;
    /// Decodes the large picture in the background. Without this call the first frame that shows it takes longer.
    Task<> PrepareAvatar();
    /// Where the face is in the large picture.
    Vec2 AvatarPivot() const { return _iconsAsset ? _iconsAsset->AvatarPivot() : DefaultAvatarPivot; }

    bool IsInUse() const { return !_usages.empty(); }
    /// The number and the classes of the users, for finding leaks.
    std::string GetUsageInfo() const;
    bool IsPendingUnload() const { return _isReleasePending && !IsInUse(); }

private:
    static Task<bool> HandleErrors(Task<bool> work, bool throwException);
    Task<> RequestIcons();
    Task<> ForgetUsersWhoHaveGone();
    Task<> DelayedDispose();
    void CancelDelayedDispose();
    void ReleaseSoonIfUnused();

    std::shared_ptr<const IconsAsset> _iconsAsset;
    Task<> _iconsRequest;  ///< while it runs
    std::string _lastLocalizationBundleId;
    bool _isLocalizationNewest = false;  ///< the studio was asked in this session
    std::vector<Ref<const Referable>> _usages;
    CancellationSource _delayedDisposeCall;
    bool _isReleasePending = false;
    Own<Referable> _characterProgressController;
};
