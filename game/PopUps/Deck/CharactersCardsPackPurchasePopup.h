#pragma once

#include "engine/Ui/Plate.h"
#include "game/Managers/CharactersCardsPackManager/CharactersPacksConfig.h"
#include "game/Screens/PopupScreen.h"

class Carousel;
class CharacterInfo;
class ColorBadge;
class CurrencyItem;
class Image;
class Label;
struct PurchaseData;

/// The popup that sells a pack of characters. After the purchase the match screen replaces it.
class CharactersCardsPackPurchasePopup : public PopupScreen {
    COMPONENT(CharactersCardsPackPurchasePopup, PopupScreen, _headerText, _descriptionText, _miniCardTemplate,
              _miniCardsCarousel, _miniCardStep, _carouselPaginationRoot, _minCharactersAmountForPagination,
              _dealDescriptionText, _currencyItem, _background, _ultimateBackground, _epicBackground, _raysImage,
              _ultimateRaysColor, _epicRaysColor, _purchaseButton, _purchaseButtonColorBadge)

public:
    /// Hides the badge when there is no discount.
    static void ShowDiscount(ColorBadge& badge, float percent);

    void Setup(std::string_view header, std::string_view description, std::vector<CharacterInfo*> characters,
               std::string_view dealDescription, const CharacterPackConfig& pack);

private:
    void CreateMiniCards();
    void OnPurchaseSuccess(const PurchaseData& purchase);
    void OnSuccessPopupClosed(const PurchaseData& purchase);

    Ref<Label> _headerText;
    Ref<Label> _descriptionText;
    std::string _miniCardTemplate;
    Ref<Carousel> _miniCardsCarousel;
    float _miniCardStep = 0;  ///< from one card to the next
    Ref<Object> _carouselPaginationRoot;
    int _minCharactersAmountForPagination = 3;  ///< fewer are shown side by side, as a fan
    Ref<Label> _dealDescriptionText;
    Ref<CurrencyItem> _currencyItem;
    Ref<Plate> _background;
    GradientRef _ultimateBackground;
    GradientRef _epicBackground;
    Ref<Image> _raysImage;
    Color _ultimateRaysColor;
    Color _epicRaysColor;
    Ref<Button> _purchaseButton;
    Ref<ColorBadge> _purchaseButtonColorBadge;

    std::vector<CharacterInfo*> _characters;
    CharacterPackConfig _pack;
};
