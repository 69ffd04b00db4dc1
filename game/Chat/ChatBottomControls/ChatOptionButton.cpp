/*
 * Keeps an answer's pay mode in three flags, _isPriced, _paidWithAds and
 * _hasPurchasedGoldenTicket, which ShowPayMode turns into visible groups. A reused button goes
 * through WipePayMode, then SetPrice if the answer costs something, then Init. Init comes last
 * because it measures the text against the pay marks that are visible by then.
 */
#include "game/Chat/ChatBottomControls/ChatOptionButton.h"

#include "engine/Ui/Button.h"
#include "engine/Ui/LayoutElement.h"
#include "game/Ads/AdManager.h"
#include "game/Currencies/Amounts.h"
#include "game/Extensions/LabelExtensions.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/Managers/DynamicDiscountPaidInteractives/PaidInteractivesDiscount.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ChatOptionButton)

void ChatOptionButton::OnCreate() {
    Get<Button>()->OnClick.Add(this, [this] { OnClick(*this); });
}

void ChatOptionButton::Init(InkChoiceVO choice, MessageMetadata metadata, bool smallButton, std::string optionType) {
    _choice = std::move(choice);
    _metadata = std::move(metadata);
    _optionType = std::move(optionType);
    _isSmall = smallButton;
    _normalizedDiscount = _choice.price >= 1 ? PaidInteractivesDiscount::FindCurrent().Size : 0;
    _text->SetText(Trim(_choice.answer));
    SetSize();
    OnButtonInitialized();
}

void ChatOptionButton::SetPrice(int price) {
    _isPriced = true;
    // The price is worked out for a video answer too, so Price() alone doesn't tell how the answer
    // is paid.
    _paidWithAds = Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacements::PremiumOption);
    const float discount = PaidInteractivesDiscount::FindCurrent().Size;
    _price = General::GetDiscount(discount, price).Value;
    _isOnSale = discount > 0;
    // The badge takes percent: a size of 0.3 is passed as 30.
    _discountBadge->SetText(Amounts::WriteDiscount(discount * 100));
    _paidGemsGroup->SetIcon(_isOnSale ? _discountPaidGemsSprite : _defaultPaidGemsSprite);
    _paidGemsGroup->SetText(fmt::format("{}", _price));
    ShowPayMode();
}

// The golden ticket flag stays set, so a reused button that gets a price again shows it as free at
// once.
void ChatOptionButton::WipePayMode() {
    _price = 0;
    _isPriced = _isOnSale = _paidWithAds = false;
    ShowPayMode();
}

void ChatOptionButton::SetGoldenTicketPurchased() {
    _hasPurchasedGoldenTicket = true;
    ShowPayMode();
    if (IsWorking()) SetSize();
}

void ChatOptionButton::SetLook(Color plate, Color ink, Color videoPlate) {
    _videoPlate->Get<Plate>()->SetColor(videoPlate);
    _regularGroup->Get<Plate>()->SetColor(plate);
    _regularInk = ink;
}

// A golden ticket goes before a video, and a video before gems. One of the regular, paid and video
// plates is active in each case.
void ChatOptionButton::ShowPayMode() {
    const bool isGolden = _isPriced && _hasPurchasedGoldenTicket;
    const bool isForVideo = _isPriced && !isGolden && _paidWithAds;
    const bool isForGems = _isPriced && !isGolden && !_paidWithAds;
    _regularGroup->SetActive(!_isPriced);
    _paidGroup->SetActive(isGolden || isForGems);
    _videoPlate->SetActive(isForVideo);
    _paidGemsGroup->GetObject().SetActive(isForGems);
    _paidVideoGroup->SetActive(isForVideo);
    _freeGroup->SetActive(isGolden);
    _discountBadge->GetObject().SetActive(isForGems && _isOnSale);
    _text->SetColor(Ink());
    OnPriceChanged();
}

/// An answer is never cut: one that is too long for a line breaks into lines of about the same length.
void ChatOptionButton::SetSize() {
    const Row& row = *Get<Row>();
    // With a parent 900 wide, paddings of 40, a gem mark of 100 and a spacing of 10, the text gets
    // 900 - 80 - 110 = 710.
    float room = GetObject().Parent()->Place().Size().X - row.Padding().X - row.Padding().Z;
    for (const Object* mark : {&_paidGemsGroup->GetObject(), _paidVideoGroup.Get(), _freeGroup.Get()})
        if (mark->IsActive()) room -= Layout::PreferredWidth(*mark) + row.Spacing();
    // The label may still have the long font from an earlier answer, so the one-line font is set
    // before the width is measured.
    _text->SetFont(_oneLineFont);
    if (_text->PreferredWidth() > room) _text->SetFont(_longFont);
    BalanceLines(*_text, room);
    Get<LayoutElement>()->SetLeast({-1, _isSmall ? _minSizeSmall : _minSize});
}
