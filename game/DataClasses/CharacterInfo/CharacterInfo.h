#pragma once

#include "engine/Assets/Bundle.h"
#include "game/Content/Model/AudioMessages/AudioMessageManifest.h"
#include "game/Content/Model/Character/CharacterPhotoManifest.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"
#include "game/Player/Gender.h"

#include <functional>

class CharacterProgressController;

/// One person whom the player can meet. The catalogue owns everybody for as long as the scene lives, also those who
/// have left it; all others hold a `Ref`. What the player did with somebody is kept elsewhere, by the `Id`.
///
///     if (co_await character->Load(*this)) _photo->SetSprite(character->TryGetAvatar());
///     …
///     character->Unload(*this);
class CharacterInfo : public ISwipeableObject {
public:
    static constexpr const char* AvatarId = "avatar";
    static constexpr const char* LogChannel = "CharacterInfo";
    static constexpr Vec2 DefaultAvatarPivot{0.5f, 0.5f};
    /// How long pictures wait for somebody to come back to them.
    static constexpr double SecondsUntilRelease = 20;

    CharacterInfo() = default;
    explicit CharacterInfo(const CharacterInfoVO& info, std::string groupId = "");

    int priority = 0;  ///< in the store; higher ones first
    std::string CharNameShort;
    int Age = 0;                    ///< 0 when she doesn't say
    std::vector<std::string> Tags;  ///< a few words for her card
    std::string SexTag;             ///< "male" or "female"
    bool IsLgbt = false;
    std::string Zodiac;
    int Heatlevel = 0;
    std::string EpicPriceTier;
    int ProbabilityWeight = 1;  ///< in the deck
    int ProbabilityRangeFrom = 0;
    int ProbabilityRangeTo = 0;

    /// Filled when her photos and voice messages are known.
    std::vector<std::string> photoIds;
    std::vector<std::string> HotPhotos;
    std::vector<std::string> FreePhotos;
    std::vector<AudioMessageVO> audioMessages;
    std::vector<AudioMessageVO> audioMessagesForCurrentLanguage;

    Event<> OnLocalizedInfoUpdated;
    Event<> OnDataUpdated;  ///< the voice messages have changed

    /// Ask the studio which photos and voice messages she has, and fill the lists above and her chat. False when the
    /// studio can't be asked, or when she has no photos at all; with `throwException` the error is raised instead.
    Task<bool> ProcessPhotoData(bool throwException = false);
    Task<bool> ProcessAudioMessagesData(bool throwException = false);
    /// Photos that are known already stay as they are.
    void FillPhotosData(const std::vector<PhotoInfo>& photoInfos);
    void FillAudioMessagesData(const std::vector<AudioMessageVO>& messages);

    // What somebody is.
    bool HasGroupId() const { return !GroupId.empty(); }
    bool HasEpicPriceTier() const { return !EpicPriceTier.empty(); }
    bool IsPremium() const { return CharacterType == ::CharacterType::Premium && HasGroupId(); }
    bool IsEpic() const { return CharacterType == ::CharacterType::Epic && HasGroupId() && !HasEpicPriceTier(); }
    bool IsUltimate() const { return CharacterType == ::CharacterType::Epic && HasGroupId() && HasEpicPriceTier(); }
    bool IsSpecial() const { return IsPremium() || IsEpic() || IsUltimate(); }
    bool IsCommon() const { return !IsSpecial(); }
    bool IsHot() const { return IsCommon() && Heatlevel > 0; }
    /// She can be looked at, but not be met: she has no story, or the player lives it with somebody else already.
    bool IsDummy() const;
    bool IsPlayable() const override { return !IsDummy(); }
    bool MatchesPlayerPreference(Gender preferredGender, bool isLgbtPreferred) const;

    /// Whether the player lives her story with somebody else. The deck knows, and hands this in.
    static inline std::function<bool(const std::string& characterId)> IsPassiveTwin;
    /// The running live-ops event that she belongs to; "" for none.
    std::string EventName() const { return FindEventName ? FindEventName(Id) : ""; }
    /// The events hand this in.
    static inline std::function<std::string(const std::string& characterId)> FindEventName;

    /// How far the player has come with her. Made at the first ask; its header is needed only there.
    template <class T = ::CharacterProgressController>
    T& CharacterProgressController() {
        if (!_characterProgressController) _characterProgressController = MakeOwn<T>(*this);
        return static_cast<T&>(*_characterProgressController);
    }

    // Texts and pictures.
    bool IsLoaded() const override { return IsLocalizedInfoLoaded() && _iconsAsset; }
    bool IsLocalizedInfoLoaded() const { return !_lastLocalizationBundleId.empty(); }
    Task<bool> Load(const Referable& usageLink) override;
    /// Only the pictures. Without `throwException` a failure is false.
    Task<bool> LoadIcons(const Referable& usageLink, bool throwException = false);
    /// Only the texts, in the language of now. They stay.
    Task<bool> LoadLocalization();
    void Unload(const Referable& usageLink) override;
    /// Lets her pictures go although somebody still shows them, who then shows nothing.
    void ForceUnload();

    SpriteRef TryGetIcon() override;
    SpriteRef TryGetAvatar() override;
    /// Makes the large picture ready beside the frame loop; without this, the first one who asks for it waits a little.
    Task<> PrepareAvatar();
    /// Where the face is in the large picture.
    Vec2 AvatarPivot() const { return _iconsAsset ? _iconsAsset->AvatarPivot() : DefaultAvatarPivot; }

    bool IsInUse() const { return !_usages.empty(); }
    /// How many show her, and what they are, for whoever looks for a leak.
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
    std::vector<Ref<const Referable>> _usages;
    CancellationSource _delayedDisposeCall;
    bool _isReleasePending = false;
    Own<Referable> _characterProgressController;
};
