#pragma once

#include "engine/Ui/Caption.h"
#include "engine/Ui/Plate.h"
#include "game/Chat/InkTags/MessageMetadata.h"
#include "game/Chat/Parsing/InkChoiceVO.h"

/// The button of one answer: free, for gems, for a rewarded video, or free by a golden ticket. How it is paid, and what
/// it costs, is fixed when it appears.
class ChatOptionButton : public Component {
    COMPONENT(ChatOptionButton, Component, _text, _regularGroup, _paidGroup, _videoPlate, _paidGemsGroup,
              _paidVideoGroup, _freeGroup, _discountBadge, _defaultPaidGemsSprite, _discountPaidGemsSprite, _regularInk,
              _paidInk, _oneLineFont, _longFont, _minSize, _minSizeSmall)

public:
    Event<ChatOptionButton&> OnClick;
    Event<> OnPriceChanged;
    Event<> OnButtonInitialized;

    /// Call `SetPrice` first for a priced answer. Buttons are small when there are more than two answers.
    void Init(InkChoiceVO choice, MessageMetadata metadata, bool smallButton, std::string optionType);
    /// The price before any discount.
    void SetPrice(int price);
    /// Makes the button free again.
    void WipePayMode();
    void SetGoldenTicketPurchased();
    /// Plate and text of a free answer, before the theme's colours, and the plate of an answer paid with a rewarded
    /// video.
    void SetLook(Color plate, Color ink, Color videoPlate);

    const InkChoiceVO& Choice() const { return _choice; }
    const MessageMetadata& Metadata() const { return _metadata; }
    /// "free", or the key of the price.
    const std::string& OptionType() const { return _optionType; }
    /// What has to be paid; 0 is free.
    int Price() const { return _price; }
    /// The text's colour without a theme.
    Color Ink() const { return _isPriced ? _paidInk : _regularInk; }
    bool PaidWithAds() const { return _paidWithAds; }
    /// The discount of the sale that ran when the answer appeared: 0.3 is 30 %.
    float NormalizedDiscount() const { return _normalizedDiscount; }

protected:
    void OnCreate() override;

private:
    void ShowPayMode();
    void SetSize();

    Ref<Label> _text;
    Ref<Object> _regularGroup;
    Ref<Object> _paidGroup;
    Ref<Object> _videoPlate;
    Ref<Caption> _paidGemsGroup;
    Ref<Object> _paidVideoGroup;
    Ref<Object> _freeGroup;
    Ref<Caption> _discountBadge;
    SpriteRef _defaultPaidGemsSprite;
    SpriteRef _discountPaidGemsSprite;
    Color _regularInk;
    Color _paidInk;
    TextStyle _oneLineFont;
    TextStyle _longFont;
    float _minSize = 228;
    float _minSizeSmall = 168;

    InkChoiceVO _choice;
    MessageMetadata _metadata;
    std::string _optionType;
    int _price = 0;
    float _normalizedDiscount = 0;
    bool _isPriced = false;
    bool _isOnSale = false;
    bool _isSmall = false;
    bool _paidWithAds = false;
    bool _hasPurchasedGoldenTicket = false;
};
