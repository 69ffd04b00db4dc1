#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Particles.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/CurrencyType.h"
#include "game/Purchases/PurchaseSourceInfo.h"

class CharacterInfo;
class GoldenTicketBanner;
class GoldenTicketIcon;
class PhotoManager;

/// The lock over a blurred photo in the gallery, with buttons to open it for gems or tickets. Free photos, and all
/// photos after a golden ticket, open for nothing. `ChatsManager` reports that a photo was opened.
class GalleryUnblurPanel : public Component {
    COMPONENT(GalleryUnblurPanel, Component, _lock, _unblurText, _hotIcon, _unblurContianer, _unblurButtonGems,
              _unblurButtonTickets, _unblurFreeButton, _gemsCounter, _photoTicketsCounter, _hotPhotoTicketsCounter,
              _unblurParticles, _hotTicketsUnblurParticles, _baseTicketsUnblurParticles, _goldenTicketOffer,
              _goldenTicketBanner, _goldenTicketIcon)

public:
    enum class UnblurType { Gems = 0, Tickets = 1, Free = 2, GoldenTicket = 3 };

    Event<> OnPhotoOpened;

    /// `photos` must outlive this panel.
    void Init(CharacterInfo& character, const PhotoManager& photos, const PurchaseSourceInfo& sourceInfo);
    /// Hides the lock when the photo isn't blurred.
    void Show(const std::string& photoId);
    /// Used while the player drags the photos.
    void Hide();

protected:
    void OnCreate() override;

private:
    void UnblurWithGems();
    void UnblurWithTickets();
    void UnblurFree();
    bool IsBlurredPaid() const;
    /// A photo that costs nothing opens without particles.
    void Open(Particles* burst);
    CurrencyType TicketsType() const;
    AnalyticsController::Parameters GetParameters(UnblurType type) const;

    Ref<Object> _lock;
    Ref<Label> _unblurText;
    Ref<Object> _hotIcon;
    Ref<Object> _unblurContianer;  ///< the buttons with prices
    Ref<Button> _unblurButtonGems;
    Ref<Button> _unblurButtonTickets;
    Ref<Button> _unblurFreeButton;
    Ref<Object> _gemsCounter;
    Ref<Object> _photoTicketsCounter;
    Ref<Object> _hotPhotoTicketsCounter;
    Ref<Particles> _unblurParticles;
    Ref<Particles> _hotTicketsUnblurParticles;
    Ref<Particles> _baseTicketsUnblurParticles;
    Ref<Object> _goldenTicketOffer;  ///< the frame of the golden ticket's banner, which hides itself after the purchase
    Ref<GoldenTicketBanner> _goldenTicketBanner;
    Ref<GoldenTicketIcon> _goldenTicketIcon;

    Ref<CharacterInfo> _characterInfo;
    const PhotoManager* _photoManager = nullptr;
    PurchaseSourceInfo _sourceInfo;
    std::string _photoId;
};
