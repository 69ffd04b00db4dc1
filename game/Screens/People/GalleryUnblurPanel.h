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

/// What lies over a blurred photo in the gallery, and the ways to open it: for gems, for tickets, or for nothing when
/// it is free or she has a golden ticket. Whoever shows photos hears from her chat that one has been opened.
class GalleryUnblurPanel : public Component {
    COMPONENT(GalleryUnblurPanel, Component, _lock, _unblurText, _hotIcon, _unblurContianer, _unblurButtonGems,
              _unblurButtonTickets, _unblurFreeButton, _gemsCounter, _photoTicketsCounter, _hotPhotoTicketsCounter,
              _unblurParticles, _hotTicketsUnblurParticles, _baseTicketsUnblurParticles, _goldenTicketOffer,
              _goldenTicketBanner, _goldenTicketIcon)

public:
    enum class UnblurType { Gems = 0, Tickets = 1, Free = 2, GoldenTicket = 3 };

    Event<> OnPhotoOpened;

    /// The manager must live as long as this does.
    void Init(CharacterInfo& character, const PhotoManager& photos, const PurchaseSourceInfo& sourceInfo);
    /// For a photo that is open there is nothing to show.
    void Show(const std::string& photoId);
    /// While the photo moves.
    void Hide();

protected:
    void OnCreate() override;

private:
    void UnblurWithGems();
    void UnblurWithTickets();
    void UnblurFree();
    bool IsBlurredPaid() const;
    void Open(Particles& burst);
    CurrencyType TicketsType() const;
    AnalyticsController::Parameters GetParameters(UnblurType type) const;

    Ref<Object> _lock;
    Ref<Label> _unblurText;
    Ref<Object> _hotIcon;
    Ref<Object> _unblurContianer;  ///< both buttons that cost something
    Ref<Button> _unblurButtonGems;
    Ref<Button> _unblurButtonTickets;
    Ref<Button> _unblurFreeButton;
    Ref<Object> _gemsCounter;
    Ref<Object> _photoTicketsCounter;
    Ref<Object> _hotPhotoTicketsCounter;
    Ref<Particles> _unblurParticles;
    Ref<Particles> _hotTicketsUnblurParticles;
    Ref<Particles> _baseTicketsUnblurParticles;
    Ref<Object> _goldenTicketOffer;  ///< around the banner, which goes by itself once it is used
    Ref<GoldenTicketBanner> _goldenTicketBanner;
    Ref<GoldenTicketIcon> _goldenTicketIcon;

    Ref<CharacterInfo> _characterInfo;
    const PhotoManager* _photoManager = nullptr;
    PurchaseSourceInfo _sourceInfo;
    std::string _photoId;
};
