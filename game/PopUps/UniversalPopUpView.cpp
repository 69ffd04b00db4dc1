/*
 * Builds many kinds of popup from one template by switching its parts on and off. Create makes the
 * popup and names its subtype; a Show operation then clears the parts, turns on the images and
 * spacers it needs, sets the texts and finally the buttons. ShowButton is where action buttons get
 * their handlers: first the caller's action, then OnButtonPressed, which closes the popup. The
 * state of the buttons panel also decides, through AllowedReminders, whether reminders may lead
 * the player away.
 */
#include "game/PopUps/UniversalPopUpView.h"

#include "game/Currencies/Amounts.h"
#include "game/Extensions/LabelExtensions.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(UniversalPopUpView)

static void SetActive(const auto& part, bool isActive) {
    if constexpr (requires { part->GetObject(); }) {
        part->GetObject().SetActive(isActive);
    } else {
        part->SetActive(isActive);
    }
}

UniversalPopUpView& UniversalPopUpView::Create(std::string_view subType) {
    auto* popup = Game::ScreenManager()->CreateScreen<UniversalPopUpView>();
    // Callers get a reference and chain calls on it, so a missing popup has to stop here.
    if (!popup) throw Error("the template of the universal popup holds another screen");
    popup->SetSubType(subType);
    // The subtype is a string_view, so this compares the text and not the pointers. It only swaps
    // the picture; EnableWarningImage is what makes it visible.
    if (subType == BundlesNetworkErrorPopup || subType == BankConnectionErrorPopup || subType == NoInternetErrorPopup)
        popup->_warningImage->Get<Image>()->SetSprite(popup->_sleepingVori);
    return *popup;
}

// Adds no button, so the buttons panel stays off after the cleaning in OnCreate and reminders
// can't lead away. The caller has to close the popup or give it another layout through the
// returned reference.
UniversalPopUpView& UniversalPopUpView::ShowWait(std::string_view subType) {
    UniversalPopUpView& popup = Create(subType);
    popup.EnableWarningImage();
    popup.SetBodyText(Localize("notification_wait"));
    return popup;
}

void UniversalPopUpView::OnCreate() {
    Super::OnCreate();
    CleanAllInsidePopup();
}

void UniversalPopUpView::OnDestroy() {
    // Runs before the base class cleans up, and however the popup came to its end, not only after
    // a press.
    if (OnDestroyAction) OnDestroyAction();
    Super::OnDestroy();
}

void UniversalPopUpView::ShowErrorPopup(std::string_view bodyText, std::string_view buttonText, Action buttonAction,
                                        std::string_view headerText, bool enableCloseButton) {
    CleanAllInsidePopup();
    EnableWarningImage();
    ShowTexts(headerText, bodyText);
    ShowSingleButton(ButtonType::YesLong, buttonText, std::move(buttonAction));
    // Has to follow ShowSingleButton, which hides the close button along with the others. The same
    // order holds in the other layouts.
    if (enableCloseButton) EnableCloseButton();
}

void UniversalPopUpView::ShowErrorPopupTwoButtons(std::string_view bodyText, std::string_view noButtonText,
                                                  Action noButtonAction, std::string_view yesButtonText,
                                                  Action yesButtonAction, std::string_view headerText,
                                                  bool enableCloseButton) {
    CleanAllInsidePopup();
    EnableWarningImage();
    ShowTexts(headerText, bodyText);
    ShowTwoShortButtons(noButtonText, yesButtonText, std::move(noButtonAction), std::move(yesButtonAction));
    if (enableCloseButton) EnableCloseButton();
}

void UniversalPopUpView::ShowMessagePopupSingleButton(std::string_view bodyText, ButtonType buttonType,
                                                      std::string_view buttonText, Action buttonAction,
                                                      std::string_view headerText, bool enableCloseButton,
                                                      int buttonPrice) {
    CleanAllInsidePopup();
    SetActive(_topSpacer, true);
    // Without a picture, this spacer is needed only to make room when there is a close button.
    SetActive(_belowImageSpacer, enableCloseButton);
    ShowTexts(headerText, bodyText);
    ShowSingleButton(buttonType, buttonText, std::move(buttonAction), buttonPrice);
    if (enableCloseButton) EnableCloseButton();
}

void UniversalPopUpView::ShowMessagePopupTwoButtons(std::string_view bodyText, std::string_view noButtonText,
                                                    Action noButtonAction, std::string_view yesButtonText,
                                                    Action yesButtonAction, std::string_view headerText,
                                                    bool enableCloseButton) {
    CleanAllInsidePopup();
    SetActive(_topSpacer, true);
    SetActive(_belowImageSpacer, enableCloseButton);
    ShowTexts(headerText, bodyText);
    ShowTwoShortButtons(noButtonText, yesButtonText, std::move(noButtonAction), std::move(yesButtonAction));
    if (enableCloseButton) EnableCloseButton();
}

void UniversalPopUpView::ShowImageMessagePopup(SpriteRef imageSprite, std::string_view bodyText, ButtonType buttonType,
                                               std::string_view buttonText, Action buttonAction,
                                               std::string_view headerText, bool enableCloseButton, int buttonPrice) {
    CleanAllInsidePopup();
    SetActive(_promoImageParent, true);
    // The sprite is tested before the next line moves it away; after the move the test would no
    // longer tell whether one was given.
    SetActive(_promoImage, imageSprite != nullptr);
    _promoImage->SetSprite(std::move(imageSprite));
    SetActive(_belowImageSpacer, true);
    ShowTexts(headerText, bodyText);
    ShowSingleButton(buttonType, buttonText, std::move(buttonAction), buttonPrice);
    if (enableCloseButton) EnableCloseButton();
}

void UniversalPopUpView::ShowOfferPopup(SpriteRef imageFrontSprite, SpriteRef imageBackSprite,
                                        std::string_view bodyText, ButtonType buttonType, std::string_view buttonText,
                                        Action buttonAction, std::string_view headerText, bool enableCloseButton,
                                        int buttonPrice, int offerPrice, bool needResetFrontImagePosition) {
    CleanAllInsidePopup();
    ShowOfferImages(std::move(imageFrontSprite), std::move(imageBackSprite), needResetFrontImagePosition);
    ShowTexts(headerText, bodyText);
    // The section is hidden for a price of 0, though its text is still written. This price is
    // separate from buttonPrice, which goes onto the button.
    SetActive(_priceSection, offerPrice != 0);
    _priceSectionText->SetText(Amounts::Write(offerPrice));
    ShowSingleButton(buttonType, buttonText, std::move(buttonAction), buttonPrice);
    if (enableCloseButton) EnableCloseButton();
}

void UniversalPopUpView::ShowImageMessageWithTwoButtons(SpriteRef imageFrontSprite, SpriteRef imageBackSprite,
                                                        std::string_view bodyText, std::string_view yesButtonText,
                                                        Action yesButtonAction, std::string_view noButtonText,
                                                        Action noButtonAction, std::string_view headerText,
                                                        bool enableCloseButton) {
    CleanAllInsidePopup();
    ShowOfferImages(std::move(imageFrontSprite), std::move(imageBackSprite), true);
    ShowTexts(headerText, bodyText);
    // This layout takes the yes button first, while ShowTwoShortButtons expects the no button
    // first, so the pairs change places here.
    ShowTwoShortButtons(noButtonText, yesButtonText, std::move(noButtonAction), std::move(yesButtonAction));
    if (enableCloseButton) EnableCloseButton();
}

// Hides the pictures, texts, spacers, price and buttons, so that a layout only has to switch on
// what it uses. Sprites and texts are emptied too, which lets ShowImageAsFace tell whether the
// current layout has set a picture.
void UniversalPopUpView::CleanAllInsidePopup() {
    SetActive(_warningImage, false);
    if (_warningGlowImage) SetActive(_warningGlowImage, false);
    for (const auto& image : {_promoImage, _offerImageBack, _offerImageFront}) {
        image->SetSprite(nullptr);
        SetActive(image, false);
    }
    for (const auto& text : {_headerText, _bodyText}) {
        text->SetText("");
        SetActive(text, false);
    }
    for (const auto& spacer : {_topSpacer, _belowImageSpacer, _belowImageBigSpacer, _textSpacer})
        SetActive(spacer, false);
    SetActive(_priceSection, false);
    SetButtonsPanelActive(false);
    HideAllButtons(true);
}

// Call it after ShowImageMessagePopup, which supplies the sprite; without one, nothing changes.
// The big spacer then takes the place of the hidden picture block.
void UniversalPopUpView::ShowImageAsFace() {
    if (!_promoImage->GetSprite()) return;
    _faceImage->SetSprite(_promoImage->GetSprite());
    _faceImage->GetObject().Parent()->SetActive(true);
    SetActive(_promoImageParent, false);
    SetActive(_belowImageBigSpacer, true);
}

// Call it after the layout: it undoes the warning image and big spacer that ShowErrorPopup
// switches on, and a later EnableWarningImage would bring them back.
void UniversalPopUpView::ShowSign(SpriteRef icon) {
    _sign->SetIcon(std::move(icon));
    SetActive(_sign, true);
    SetActive(_belowImageSpacer, true);
    SetActive(_warningImage, false);
    SetActive(_belowImageBigSpacer, false);
}

void UniversalPopUpView::ShowPrize(SpriteRef picture) {
    _prizeImage->SetSprite(std::move(picture));
    SetActive(_prizeImage, true);
    SetActive(_confetti, true);
    SetActive(_belowImageBigSpacer, true);
}

void UniversalPopUpView::ShowTexts(std::string_view headerText, std::string_view bodyText) {
    SetHeaderText(headerText);
    SetBodyText(bodyText);
}

void UniversalPopUpView::SetHeaderText(std::string_view headerText) {
    // An empty text leaves the label as it was, which after CleanAllInsidePopup means hidden, with
    // no spacer. It doesn't erase a header that is already shown.
    if (headerText.empty()) return;
    _headerText->SetText(headerText);
    SetActive(_headerText, true);
    SetActive(_textSpacer, true);
}

void UniversalPopUpView::SetBodyText(std::string_view bodyText) {
    if (bodyText.empty()) return;
    _bodyText->SetText(bodyText);
    BalanceLines(*_bodyText, 888);
    SetActive(_bodyText, true);
}

void UniversalPopUpView::EnableWarningImage() {
    SetActive(_warningImage, true);
    if (_warningGlowImage) SetActive(_warningGlowImage, true);
    SetActive(_belowImageBigSpacer, true);
    SetActive(_topSpacer, true);
}

void UniversalPopUpView::EnableCloseButton() {
    SetActive(_buttonClose, true);
    _buttonClose->OnClick.Add(this, &UniversalPopUpView::CloseScreen);
}

void UniversalPopUpView::ShowOfferImages(SpriteRef front, SpriteRef back, bool needResetFrontImagePosition) {
    // Puts the front picture back at its origin, for callers that don't want to keep the position
    // it has in the template or was given since.
    if (needResetFrontImagePosition) _offerImageFront->Place().SetPosition({0, 0});
    SetActive(_offerImageFront, front != nullptr);
    SetActive(_offerImageBack, back != nullptr);
    _offerImageFront->SetSprite(std::move(front));
    _offerImageBack->SetSprite(std::move(back));
    SetActive(_belowImageSpacer, true);
}

Button* UniversalPopUpView::Find(ButtonType type) const {
    // Indexed by the value of ButtonType, so the order must match the enum: YesLong is 3 and finds
    // _buttonYesLong. None is 0 and gives null, as does a value past the end. A new button type
    // needs an entry here and in HideAllButtons.
    const Ref<Button> buttons[] = {nullptr,        _buttonNoShort,      _buttonYesShort,
                                   _buttonYesLong, _buttonYesLongVideo, _buttonPremiumLongPrice};
    const auto index = static_cast<std::size_t>(type);
    return index < std::size(buttons) ? buttons[index].Get() : nullptr;
}

void UniversalPopUpView::HideAllButtons(bool includeCloseButton) {
    for (const ButtonType type : {ButtonType::NoShort, ButtonType::YesShort, ButtonType::YesLong,
                                  ButtonType::YesLongVideo, ButtonType::PremiumLongPrice})
        if (Button* button = Find(type)) button->GetObject().SetActive(false);
    if (includeCloseButton) SetActive(_buttonClose, false);
}

void UniversalPopUpView::ShowSingleButton(ButtonType type, std::string_view text, Action action, int price) {
    HideAllButtons(true);
    // None is a valid choice for a message without a button. The panel isn't switched on, so after
    // a cleaning it stays hidden.
    if (type == ButtonType::None) return;
    Button* button = Find(type);
    if (!button) {
        Tirvo::LogError(fmt::format("Show Single Button Error: Button type {}", NameOf(type)));
        return;
    }
    // The price is used for this type only; with the others it is ignored.
    if (type == ButtonType::PremiumLongPrice) button->SetPrice(Amounts::Write(price));
    ShowButton(*button, text, std::move(action));
}

void UniversalPopUpView::ShowTwoShortButtons(std::string_view noButtonText, std::string_view yesButtonText,
                                             Action noButtonOnClickAction, Action yesButtonOnClickAction) {
    // Hides the long buttons too, so that a layout with one button can turn into one with two.
    // Both short buttons must exist in the template.
    HideAllButtons(true);
    ShowButton(*_buttonNoShort, noButtonText, std::move(noButtonOnClickAction));
    ShowButton(*_buttonYesShort, yesButtonText, std::move(yesButtonOnClickAction));
}

void UniversalPopUpView::ShowButton(Button& button, std::string_view text, Action action) {
    // Added before OnButtonPressed, so that the caller's action runs while the popup is still open
    // and can still change IsNeedCloseOnButtonClick or OnYesButton for this press.
    if (action) button.OnClick.Add(this, std::move(action));
    button.OnClick.Add(this, &UniversalPopUpView::OnButtonPressed);
    button.SetText(text);
    button.GetObject().SetActive(true);
    SetButtonsPanelActive(true);
}

void UniversalPopUpView::SetButtonsPanelActive(bool isActive) {
    SetActive(_buttonsPanel, isActive);
}

bool UniversalPopUpView::IsButtonsPanelActive() const {
    return _buttonsPanel->IsActive();
}

void UniversalPopUpView::OnButtonPressed() {
    if (IsNeedCloseOnButtonClick) CloseScreen();
    // Reached from every button shown by ShowButton, the no button included, but not from the
    // close button. If the popup stays open after the press, the action waits until it is hidden
    // later.
    if (OnYesButton) OnHide.Add(this, OnYesButton);
}
