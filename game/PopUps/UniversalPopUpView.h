#pragma once

#include "engine/Ui/Caption.h"
#include "game/Screens/PopupScreen.h"

#include <functional>

/// A general popup for messages, errors, questions and small offers. Create it, then call one of the `Show` operations:
///
///     UniversalPopUpView::Create(UniversalPopUpView::NoInternetErrorPopup)
///         .ShowErrorPopup(Localize("txt_connection_error"), Localize("error_retry"), [this] { Retry(); },
///                         Localize("title_warning"));
///
/// A button runs its action, then the popup closes. Texts are already localized; empty ones take no room.
class UniversalPopUpView : public PopupScreen {
    COMPONENT(UniversalPopUpView, PopupScreen, _warningImage, _warningGlowImage, _promoImageParent, _promoImage,
              _offerImageBack, _offerImageFront, _headerText, _bodyText, _topSpacer, _belowImageSpacer,
              _belowImageBigSpacer, _textSpacer, _buttonClose, _buttonsPanel, _buttonNoShort, _buttonYesShort,
              _buttonYesLong, _buttonYesLongVideo, _buttonPremiumLongPrice, _priceSection, _priceSectionText,
              _faceImage, _sleepingVori, _sign, _prizeImage, _confetti)

public:
    using Action = std::function<void()>;
    enum class ButtonType { None, NoShort, YesShort, YesLong, YesLongVideo, PremiumLongPrice };
    DESCRIBE_NESTED_ENUM(ButtonType, None, NoShort, YesShort, YesLong, YesLongVideo, PremiumLongPrice)

    /// The subtype names the popup in analytics.
    static constexpr const char* NoSubType = "";
#define SUB_TYPE(Name) static constexpr const char* Name = #Name;
    SUB_TYPE(ChapterResetPopup)
    SUB_TYPE(ChatErrorPopup)
    SUB_TYPE(CutsceneNoSaveWarningPopup)
    SUB_TYPE(AbortCutsceneWarningPopup)
    SUB_TYPE(SuccessfulPurchasePopup)
    SUB_TYPE(FailedPurchasePopup)
    SUB_TYPE(BundlesNetworkErrorPopup)
    SUB_TYPE(BundlesDiskStorageErrorPopup)
    SUB_TYPE(BundlesErrorPopup)
    SUB_TYPE(GdprPopup)
    SUB_TYPE(BankConnectionErrorPopup)
    SUB_TYPE(StoreLoginErrorPopup)
    SUB_TYPE(NoInternetErrorPopup)
    SUB_TYPE(UnsupportedAppVersionPopup)
    SUB_TYPE(AppConfigFeedbackPopup)
    SUB_TYPE(AppConfigErrorPopup)
    SUB_TYPE(InternetTrafficConfirmPopup)
    SUB_TYPE(GameWontStartPopup)
    SUB_TYPE(ConflictResolveLocalPopup)
    SUB_TYPE(ConflictResolveServerPopup)
    SUB_TYPE(PushRequestPopup)
    SUB_TYPE(ChangeLanguageConfirmPopup)
    SUB_TYPE(SkipOnboardingConfirmPopup)
    SUB_TYPE(InstantOfferWarningPopup)
    SUB_TYPE(SyncConflictOption3Popup)
    SUB_TYPE(SyncConflictOption5Popup)
    SUB_TYPE(SyncBindWaitPopup)
    SUB_TYPE(SyncLogOutWaitPopup)
    SUB_TYPE(SyncProgressSavedPopup)
    SUB_TYPE(SyncConflictError2Popup)
    SUB_TYPE(SyncConflictError3Popup)
    SUB_TYPE(ShowLocalProfilePopup)
    SUB_TYPE(SyncUnloadGameWaitPopup)
    SUB_TYPE(SyncReloadAfterErrorPopup)
    SUB_TYPE(LuckyHandWarningPopup)
#undef SUB_TYPE

    static UniversalPopUpView& Create(std::string_view subType);
    /// A popup with "One moment…" that can't be closed by the player.
    static UniversalPopUpView& ShowWait(std::string_view subType);

    void ShowErrorPopup(std::string_view bodyText, std::string_view buttonText, Action buttonAction = {},
                        std::string_view headerText = "", bool enableCloseButton = false);
    void ShowErrorPopupTwoButtons(std::string_view bodyText, std::string_view noButtonText, Action noButtonAction,
                                  std::string_view yesButtonText, Action yesButtonAction,
                                  std::string_view headerText = "", bool enableCloseButton = false);
    void ShowMessagePopupSingleButton(std::string_view bodyText, ButtonType buttonType, std::string_view buttonText,
                                      Action buttonAction = {}, std::string_view headerText = "",
                                      bool enableCloseButton = false, int buttonPrice = 0);
    void ShowMessagePopupTwoButtons(std::string_view bodyText, std::string_view noButtonText, Action noButtonAction,
                                    std::string_view yesButtonText, Action yesButtonAction,
                                    std::string_view headerText = "", bool enableCloseButton = false);
    void ShowImageMessagePopup(SpriteRef imageSprite, std::string_view bodyText, ButtonType buttonType,
                               std::string_view buttonText, Action buttonAction = {}, std::string_view headerText = "",
                               bool enableCloseButton = false, int buttonPrice = 0);
    /// An `offerPrice` of 0 isn't shown.
    void ShowOfferPopup(SpriteRef imageFrontSprite, SpriteRef imageBackSprite, std::string_view bodyText,
                        ButtonType buttonType, std::string_view buttonText, Action buttonAction = {},
                        std::string_view headerText = "", bool enableCloseButton = false, int buttonPrice = 0,
                        int offerPrice = 0, bool needResetFrontImagePosition = false);
    void ShowImageMessageWithTwoButtons(SpriteRef imageFrontSprite, SpriteRef imageBackSprite,
                                        std::string_view bodyText, std::string_view yesButtonText,
                                        Action yesButtonAction, std::string_view noButtonText, Action noButtonAction,
                                        std::string_view headerText = "", bool enableCloseButton = false);

    /// The building blocks of the layouts above.
    void CleanAllInsidePopup();
    void SetHeaderText(std::string_view headerText);
    void SetBodyText(std::string_view bodyText);
    void EnableCloseButton();
    void EnableWarningImage();
    /// Moves the picture into a disc on the upper edge.
    void ShowImageAsFace();
    /// Shows an icon in a disc above the title instead of Vori, for messages about payments.
    void ShowSign(SpriteRef icon);
    /// Shows a reward on the upper edge, with confetti.
    void ShowPrize(SpriteRef picture);
    void ShowSingleButton(ButtonType type, std::string_view text, Action action = {}, int price = 0);
    void ShowTwoShortButtons(std::string_view noButtonText, std::string_view yesButtonText,
                             Action noButtonOnClickAction, Action yesButtonOnClickAction);
    void HideAllButtons(bool includeCloseButton);
    void SetButtonsPanelActive(bool isActive);
    bool IsButtonsPanelActive() const;
    /// Without a button the player has to wait, and no reminder may lead away.
    Reminders AllowedReminders() const override { return IsButtonsPanelActive() ? Reminders::Lead : Reminders::Show; }

    /// Runs after the closing animation that follows a press.
    Action OnYesButton;
    Action OnDestroyAction;
    /// When false, the popup stays open after a press.
    bool IsNeedCloseOnButtonClick = true;

protected:
    void OnCreate() override;
    void OnDestroy() override;

private:
    Button* Find(ButtonType type) const;
    void ShowButton(Button& button, std::string_view text, Action action);
    void ShowTexts(std::string_view headerText, std::string_view bodyText);
    void ShowOfferImages(SpriteRef front, SpriteRef back, bool needResetFrontImagePosition);
    void OnButtonPressed();

    Ref<Object> _warningImage;
    Ref<Object> _warningGlowImage;  ///< some templates have none
    Ref<Object> _promoImageParent;
    Ref<Image> _promoImage;
    Ref<Image> _faceImage;
    SpriteRef _sleepingVori;  ///< shown in errors about the connection
    Ref<Caption> _sign;
    Ref<Image> _prizeImage;
    Ref<Object> _confetti;
    Ref<Image> _offerImageBack;
    Ref<Image> _offerImageFront;
    Ref<Label> _headerText;
    Ref<Label> _bodyText;
    Ref<Object> _topSpacer;
    Ref<Object> _belowImageSpacer;
    Ref<Object> _belowImageBigSpacer;
    Ref<Object> _textSpacer;
    Ref<Button> _buttonClose;
    Ref<Object> _buttonsPanel;
    Ref<Button> _buttonNoShort;
    Ref<Button> _buttonYesShort;
    Ref<Button> _buttonYesLong;
    Ref<Button> _buttonYesLongVideo;
    Ref<Button> _buttonPremiumLongPrice;
    Ref<Object> _priceSection;
    Ref<Caption> _priceSectionText;
};
