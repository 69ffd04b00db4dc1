/*
 * Locks one gallery photo at a time and opens it for gems, for tickets or for nothing. Init has to
 * come first, because Show and the button handlers use the character and the photo manager it
 * stores. Show then picks the photo, and the buttons work on that stored id. The three handlers
 * check the photo's status themselves and meet in Open, which reveals the photo, records the chat
 * action and raises OnPhotoOpened.
 */
#include "game/Screens/People/GalleryUnblurPanel.h"

#include "engine/Ui/Caption.h"
#include "game/Chat/PhotoManager.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Player/Player.h"
#include "game/Screens/BaseScreen.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/Offers/GoldenTicketView.h"
#include "game/UIElements/SoundPlayer.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(GalleryUnblurPanel)

void GalleryUnblurPanel::OnCreate() {
    _unblurButtonGems->OnClick.Add(this, &GalleryUnblurPanel::UnblurWithGems);
    _unblurButtonTickets->OnClick.Add(this, &GalleryUnblurPanel::UnblurWithTickets);
    _unblurFreeButton->OnClick.Add(this, &GalleryUnblurPanel::UnblurFree);
}

void GalleryUnblurPanel::Init(CharacterInfo& character, const PhotoManager& photos,
                              const PurchaseSourceInfo& sourceInfo) {
    _characterInfo = &character;
    _photoManager = &photos;
    _sourceInfo = sourceInfo;
    _sourceInfo.CopyCharacterInfo(character);
    // Set after the copies above, so this type replaces whatever type the caller's source info
    // carried.
    _sourceInfo.Type = "unlock_photo_gallery";
    _goldenTicketBanner->SetCharacterInfo(character);
    _goldenTicketIcon->SetCharacterInfo(character);
}

void GalleryUnblurPanel::Show(const std::string& photoId) {
    _photoId = photoId;
    const ChatPhotoData photo = _photoManager->GetPhotoData(photoId);
    const bool isHot = _photoManager->IsHot(photoId);
    // A golden ticket makes even a BlurredPaid photo free. A hot photo of that status without the
    // ticket gets isFree = false and isHot = true, so the gems counter and the hot ticket counter
    // show, and the base ticket counter stays hidden.
    const bool isFree = photo.IsBlurredFree() || Game::ChatsManager()->IsGoldenTicketPurchased(*_characterInfo);
    _gemsCounter->SetActive(!isFree);
    _photoTicketsCounter->SetActive(!isFree && !isHot);
    _hotPhotoTicketsCounter->SetActive(!isFree && isHot);
    // The counters above are set before this exit and Hide leaves them alone, so for an open photo
    // they keep the state just chosen.
    if (!photo.IsBlurred()) return Hide();

    _lock->SetActive(true);
    _hotIcon->SetActive(isHot);
    _unblurText->SetText(Localize(isHot ? "gallery_locked_hot" : "gallery_locked"));
    _unblurFreeButton->GetObject().SetActive(isFree);
    _unblurContianer->SetActive(!isFree);
    _goldenTicketOffer->SetActive(!isFree);
    if (isFree) return;
    const PhotoPrice price = _photoManager->GetPhotoPrice(photoId);
    _unblurButtonGems->SetPrice(Amounts::Write(price.gems));
    _unblurButtonTickets->SetPrice(Amounts::Write(price.tickets));
    // The ticket type depends on the photo, so the icon is chosen again whenever a paid photo is
    // shown.
    _unblurButtonTickets->GetObject().FindChild("Price")->Get<Caption>()->SetIcon(
        Sprites::Find(CurrenciesManager::GetCurrencySettings(TicketsType()).defaultSprite));
}

void GalleryUnblurPanel::Hide() {
    _lock->SetActive(false);
    _unblurContianer->SetActive(false);
    _goldenTicketOffer->SetActive(false);
    _unblurFreeButton->GetObject().SetActive(false);
}

bool GalleryUnblurPanel::IsBlurredPaid() const {
    return _photoManager->GetPhotoData(_photoId).status == ChatPhotoStatus::BlurredPaid;
}

CurrencyType GalleryUnblurPanel::TicketsType() const {
    return _photoManager->IsHot(_photoId) ? CurrencyType::HotPhotoTickets : CurrencyType::PhotoTickets;
}

void GalleryUnblurPanel::UnblurWithGems() {
    // A tap that comes after the photo has left BlurredPaid ends here, before anything is spent.
    if (!IsBlurredPaid()) return;
    // The spending and the opening sit in one SaveTogether call, so that they are saved as a pair.
    // A failed purchase returns before Open, and the photo stays locked.
    Game::Storage()->SaveTogether([this] {
        if (!Game::Player()->TryPurchaseWithGems(_photoManager->GetPhotoPrice(_photoId).gems,
                                                 GemsSpentReason::GalleryPurchase, _sourceInfo, FindAbove<BaseScreen>(),
                                                 GetParameters(UnblurType::Gems)))
            return;
        Open(_unblurParticles.Get());
    });
}

void GalleryUnblurPanel::UnblurWithTickets() {
    if (!IsBlurredPaid()) return;
    // Price and hotness are read before the purchase. The lambda below captures these locals by
    // reference, so it must run before this method returns.
    const auto [price, isHot] = _photoManager->GetPhotoParams(_photoId);
    const auto parameters =
        AnalyticsController::CreateCharacterEventParameters(*_characterInfo, GetParameters(UnblurType::Tickets));
    Game::Storage()->SaveTogether([&] {
        if (!Game::CurrenciesManager()->TrySpend(TicketsType(), price.tickets, _sourceInfo.Source, parameters, true,
                                                 _sourceInfo))
            return;
        Open(isHot ? _hotTicketsUnblurParticles.Get() : _baseTicketsUnblurParticles.Get());
    });
}

void GalleryUnblurPanel::UnblurFree() {
    const ChatPhotoData photo = _photoManager->GetPhotoData(_photoId);
    const bool isGolden = Game::ChatsManager()->IsGoldenTicketPurchased(*_characterInfo);
    // With a golden ticket any blurred photo may open; without it the photo must be free by
    // itself. A BlurredPaid photo without the ticket gives !IsBlurredFree() = true, so the call is
    // logged and nothing opens.
    if (isGolden ? !photo.IsBlurred() : !photo.IsBlurredFree())
        return Tirvo::LogError(fmt::format("Free Photo Open was called, but photo status is {}", NameOf(photo.status)),
                               "CharacterGalleryScreen");
    Game::Storage()->SaveTogether([this] { Open(nullptr); });
    Game::AnalyticsController()->SendEvent(isGolden ? "open_photo_golden_ticket" : "open_photo_free",
                                           GetParameters(isGolden ? UnblurType::GoldenTicket : UnblurType::Free));
}

// Payment and status aren't checked here, so a caller must do both first.
void GalleryUnblurPanel::Open(Particles* burst) {
    Game::ChatsManager()->OpenBlurredPhoto(*_characterInfo, _photoId);
    Game::ChatsManager()->RegisterChatAction(_photoManager->IsHot(_photoId) ? ChatActionType::HotPhotoRevealed
                                                                            : ChatActionType::PhotoRevealed);
    if (burst) burst->Play();
    SoundPlayer::Play(SoundEffectEnum::PhotoUnblur);
    OnPhotoOpened();
}

AnalyticsController::Parameters GalleryUnblurPanel::GetParameters(UnblurType type) const {
    const auto [price, isHot] = _photoManager->GetPhotoParams(_photoId);
    const int session = Game::ChatsManager()->GetCurrentSessionNumber(*_characterInfo);
    if (type == UnblurType::Gems)
        return {{"session_number", session}, {"photo_id", _photoId}, {"is_hot", isHot ? 1 : 0}};
    if (type == UnblurType::Tickets)
        return {{"type", isHot ? "hot" : "base"},
                {"price", price.tickets},
                {"photo_id", _photoId},
                {"purchased_session_number", session}};
    // Reached for Free and GoldenTicket, which have no price to report.
    return {{"character_id", _characterInfo->Id}, {"photo_id", _photoId}, {"is_hot", isHot ? 1 : 0}};
}
