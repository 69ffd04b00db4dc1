/*
 * Takes one deposit through choosing an amount, waiting and collecting, with adverts before the
 * last step if the config asks for them. Open creates the popup and Init loads the config; after
 * that UpdateView derives the whole state from the deposit manager, and runs again after a start,
 * a failed collection, the timer's end and a return of focus. The slider, the step buttons and
 * finished typing go through Choose, which guards _depositValue, the amount that StartDeposit
 * hands over.
 */
#include "game/PopUps/Store/DepositPopup.h"

#include "engine/Core/Ascii.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Slider.h"
#include "engine/Ui/TextInput.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Purchases/DepositManager.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Tabs/StoreTab/ItemIconSettings.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(DepositPopup)

DepositPopup* DepositPopup::Open(DepositType type) {
    // A kind that the manager doesn't list is refused before a popup exists, so callers must
    // expect null.
    if (!std::ranges::count(Game::DepositManager()->GetKinds(), type)) {
        Tirvo::LogError("Config not found, popup closed", LogChannel);
        return nullptr;
    }
    auto* popup = Game::ScreenManager()->CreateScreen<DepositPopup>();
    if (popup) popup->Init(type);
    return popup;
}

SpriteRef DepositPopup::GetPicture(DepositType type, bool isOpened) {
    // The opened picture is the same for all kinds; only the closed one depends on the type.
    return ItemIconSettings::GetSprite(std::string("Deposit") + (isOpened ? "Opened" : NameOf(type)));
}

void DepositPopup::OnCreate() {
    Super::OnCreate();
    _sourceInfo.Source = DepositManager::Source;
    _sourceInfo.Type = DepositManager::AnalyticType;
    _slider->OnChanged.Add(this, &DepositPopup::ChooseBySlider);
    // A step beyond a limit is ignored, not shortened: with a maximum of 500 and a step of 50,
    // plus at 480 stays at 480.
    _minusButton->OnClick.Add(this, [this] { Choose(_depositValue - _buttonIncrementStep); });
    _plusButton->OnClick.Add(this, [this] { Choose(_depositValue + _buttonIncrementStep); });
    // While the player types, _depositValue doesn't change. Unusable text shows the price and
    // payout of the amount chosen last.
    _inputField->OnChanged.Add(this, [this](const std::string& text) {
        const std::optional<int> amount = ReadAmount(text);
        _inputField->SetError(!amount);
        ShowAmount(amount.value_or(_depositValue));
    });
    _inputField->OnEnded.Add(this, [this](const std::string& text) {
        const std::optional<int> amount = ReadAmount(text);
        Choose(amount.value_or(_depositValue));
        // Must follow Choose, which clears the error mark.
        _inputField->SetError(!amount);
        // The former amount stands there again.
        if (!amount) Arrival::Begin(_startDepositButton->GetObject(), Arrival::SecondsToRead);
    });
    _startDepositButton->OnClick.Add(this, &DepositPopup::StartDeposit);
    _watchAdToFinishDepositButton->OnClick.Add(this, &DepositPopup::WatchFilm);
    _finishDepositButton->OnClick.Add(
        this, [this] { OnCollected(Game::DepositManager()->TryToFinishDeposit(_config.type)); });
    _storeButton->OnClick.Add(this, [] { StoreScreen::OpenStore(StoreTabId::Gems); });
}

void DepositPopup::Init(DepositType type) {
    _config = Game::DepositManager()->GetConfig(type);
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);
    _title->SetText(Localize("deposit_title", {{"days", SubscriptionHelper::GetDaysText(_config.depositPeriodDays)},
                                               {"percent", _config.GetPercentText()}}));
    _minValueText->SetText(Amounts::Write(_config.minDeposit));
    _maxValueText->SetText(Amounts::Write(_config.maxDeposit));
    UpdateView();
}

void DepositPopup::OnScreenFocusEnter() {
    Super::OnScreenFocusEnter();
    // Before Init there is no type to show, and Init calls UpdateView itself.
    if (_config.type != DepositType::None) UpdateView();
}

void DepositPopup::UpdateView() {
    const DepositManager& manager = *Game::DepositManager();
    const DepositElementData* deposit = manager.TryGetDepositIfExist(_config.type);
    // Starts in the middle: limits of 100 and 500 give 300. It must run before gems is read below,
    // because it sets _depositValue.
    if (!deposit) ChooseBySlider(0.5f);
    const bool isReady = manager.IsDepositReady(_config.type), isWaiting = deposit && !isReady;
    const bool needsFilm = isReady && manager.NeedsFilm(_config.type);
    const int gems = deposit ? deposit->depositValue : _depositValue;

    _headerImage->SetSprite(GetPicture(_config.type, isReady));
    const int films = _config.requiredAdViewsCountToReceive;
    _stateText->SetText(Localize(isReady     ? "deposit_ready_text"
                                 : isWaiting ? "deposit_waiting_text"
                                 : films > 0 ? "deposit_start_film_text"
                                             : "deposit_start_text",
                                 {{"gems", Amounts::WriteGems(gems)}}));
    ShowPayout(gems);

    _configurationBlock->SetActive(!deposit);
    _startDepositButton->GetObject().SetActive(!deposit);
    _storeButton->GetObject().SetActive(!deposit);
    // A ready deposit shows exactly one of these two buttons: the film while one is still needed,
    // otherwise the plain collection.
    _finishDepositButton->GetObject().SetActive(isReady && !needsFilm);
    _watchAdToFinishDepositButton->GetObject().SetActive(needsFilm);

    // A count such as 1/3 is worth showing only when more than one film is required.
    _adViewsCountText->GetObject().SetActive(films > 1);
    _adViewsCountText->SetText(
        Localize("deposit_films_seen", {{"count", fmt::format("{}/{}", deposit ? deposit->adViewsCount : 0, films)}}));

    _endsInTimer->GetObject().SetActive(isWaiting);
    if (isWaiting)
        _endsInTimer->Launch([type = _config.type] { return Game::DepositManager()->GetCompletionTime(type); },
                             [this] { UpdateView(); });
}

void DepositPopup::ShowPayout(int gems) {
    _depositRewardText->SetText(Amounts::Write(_config.GetPayout(gems)));
}

// Even a refused value rewrites the slider, the button and the text field with the amount kept,
// which also removes unusable typing.
void DepositPopup::Choose(int value) {
    if (_config.Accepts(value)) _depositValue = value;
    ShowAmount(_depositValue);
    _inputField->SetText(std::to_string(_depositValue));
    _inputField->SetError(false);
}

void DepositPopup::ShowAmount(int value) {
    const int range = _config.maxDeposit - _config.minDeposit;
    // A slider under the finger is left alone, and the silent change keeps it from calling
    // ChooseBySlider in turn. With limits of 100 and 500, a value of 200 gives 100 / 400 = 0.25.
    // Equal limits would divide by zero, so the knob goes to the middle.
    if (!_slider->IsDragging())
        _slider->SetValueSilently(range > 0 ? static_cast<float>(value - _config.minDeposit) / range : 0.5f);
    _startDepositButton->SetPrice(Amounts::Write(value));
    ShowPayout(value);
}

void DepositPopup::ChooseBySlider(float part) {
    // The fraction is cut off: limits of 100 and 350 with a part of 0.25 give 100 + 62 = 162. The
    // product is a double because a float can round a large range upwards, and the end of the
    // slider would then miss maxDeposit.
    Choose(_config.minDeposit + static_cast<int>(static_cast<double>(_config.maxDeposit - _config.minDeposit) * part));
}

std::optional<int> DepositPopup::ReadAmount(const std::string& text) const {
    const auto value = Ascii::ReadNumber<int>(text);
    return value && _config.Accepts(*value) ? value : std::nullopt;
}

// Leaving the text field comes first, so that typing ends before _depositValue is read. If the
// typed amount was unusable, the handler of OnEnded begins an arrival on this button, and the tap
// is dropped instead of starting a deposit with the former amount.
void DepositPopup::StartDeposit() {
    _inputField->Unfocus();
    if (Arrival::IsUnderWay(_startDepositButton->GetObject())) return;  // this tap has ended the typing
    Game::DepositManager()->TryStartDeposit(_config.type, _depositValue, _sourceInfo, this);
    UpdateView();
}

void DepositPopup::WatchFilm() {
    // The popup may be gone when the film ends; the trail of gems is then shown without it.
    Game::DepositManager()->TryToWatchAdAndFinishDeposit(_config.type, [popup = Ref(this)](std::optional<int> payout) {
        if (popup) return popup->OnCollected(payout);
        if (payout) Game::CountersManager()->AnimateTrail(CurrencyType::Gems, *payout);
    });
}

void DepositPopup::OnCollected(std::optional<int> payout) {
    // Nothing was paid, so the popup stays open and shows the manager's current state.
    if (!payout) return UpdateView();
    Game::CountersManager()->AnimateTrail(CurrencyType::Gems, *payout);
    CloseScreen();
}
