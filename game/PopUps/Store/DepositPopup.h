#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Purchases/DepositConfig.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/PopupScreen.h"

#include <optional>

class Caption;
class LocalizedTimer;
class Slider;
class TextInput;

/// The popup of one kind of deposit, in which the player chooses the amount, sees the time left and collects the gems.
class DepositPopup : public PopupScreen, public IPurchaseSourceInfoScreen {
    COMPONENT(DepositPopup, PopupScreen, _headerImage, _title, _stateText, _endsInTimer, _configurationBlock,
              _minValueText, _maxValueText, _slider, _minusButton, _plusButton, _buttonIncrementStep, _inputField,
              _depositRewardText, _adViewsCountText, _storeButton, _startDepositButton, _finishDepositButton,
              _watchAdToFinishDepositButton)

public:
    static constexpr const char* LogChannel = "DepositPopup";

    static DepositPopup* Open(DepositType type);
    static SpriteRef GetPicture(DepositType type, bool isOpened);

    const PurchaseSourceInfo& SourceInfo() const override { return _sourceInfo; }
    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;

private:
    void Init(DepositType type);
    void UpdateView();
    void ShowPayout(int gems);
    /// An amount outside the limits is ignored.
    void Choose(int value);
    /// What a tap on the button would take. The text that is being typed stays.
    void ShowAmount(int value);
    void ChooseBySlider(float part);
    std::optional<int> ReadAmount(const std::string& text) const;
    void StartDeposit();
    void WatchFilm();
    void OnCollected(std::optional<int> payout);

    Ref<Image> _headerImage;
    Ref<Label> _title;
    Ref<Label> _stateText;
    Ref<LocalizedTimer> _endsInTimer;
    Ref<Object> _configurationBlock;
    Ref<Label> _minValueText;
    Ref<Label> _maxValueText;
    Ref<Slider> _slider;
    Ref<Button> _minusButton;
    Ref<Button> _plusButton;
    int _buttonIncrementStep = 50;
    Ref<TextInput> _inputField;
    Ref<Label> _depositRewardText;
    Ref<Label> _adViewsCountText;
    Ref<Button> _storeButton;
    Ref<Button> _startDepositButton;
    Ref<Button> _finishDepositButton;
    Ref<Button> _watchAdToFinishDepositButton;

    DepositElementConfig _config;
    int _depositValue = 0;  ///< the amount being chosen
    PurchaseSourceInfo _sourceInfo;
};
