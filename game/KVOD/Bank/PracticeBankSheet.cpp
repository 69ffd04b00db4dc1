/*
 * Shows a payment sheet and hands the player's answer back to the local store as a task.
 * LendToLocalBank gives that store its functions; AskToBuy and AskToEnd then open a new sheet,
 * fill in its texts and wait for `_choice`. Each button ends in Choose, which accepts one answer,
 * slides the sheet out, completes the task and destroys the object. Requests to the studio go
 * their own way through AskStudio.
 */
#include "game/KVOD/Bank/PracticeBankSheet.h"

#include "engine/Core/RecordJson.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Fade.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/ProductTitle.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Network/HalvoriaNetworkConfiguration.h"
#include "game/Network/Http.h"
#include "game/Tabs/StoreTab/ItemIconSettings.h"
#include "game/UI/UiBlocker.h"

REGISTER_COMPONENT(PracticeBankSheet)

/// The input is blocked while the studio answers.
static constexpr double PatienceSeconds = 15;

namespace {

struct SheetOrder {
    std::string Payload;
    RECORD(SheetOrder, Payload)
};

}  // namespace

static Task<LocalBank::Reply> AskStudio(std::string method, LocalBank::Fields fields) {
    HttpRequest request{.Url = HalvoriaNetworkConfiguration::Instance().LocalStudio() + "/store/" + method,
                        .Form = {},
                        .Timeout = PatienceSeconds};
    for (auto& [name, value] : fields)
        request.Form.push_back({name, std::move(value), "", ""});
    const Task<HttpResponse> sent = Http::Send(std::move(request));
    const HttpResponse response = co_await sent;
    // A request that didn't finish, for instance after the timeout, is reported as status 0, so it
    // can't be mistaken for an answer with an HTTP status.
    co_return LocalBank::Reply{response.State == HttpState::Finished ? response.Status : 0, response.Body};
}

void PracticeBankSheet::LendToLocalBank() {
    LocalBank::Lent = {AskStudio, AskToBuy, AskToEnd, Store::ShowSilentStorePopup};
}

PracticeBankSheet& PracticeBankSheet::Open() {
    return Template::Create<PracticeBankSheet>("Prefabs/Store/PracticeBankSheet", &Game::Instance()->GetObject());
}

Task<LocalBank::Choice> PracticeBankSheet::AskToBuy(KVODProduct product, std::string order) {
    PracticeBankSheet& sheet = Open();
    sheet.Describe(product, order);
    sheet._yes->SetText(Localize("practice_bank_buy", {{"price", product.Price}}));
    for (const auto& button : {sheet._yes, sheet._later})
        Arrival::Begin(button->GetObject(), Arrival::SecondsWithPrice);
    return sheet._choice.GetTask();
}

// Without a subscription the sheet only informs: the button that ends it is hidden and the other
// one says OK.
Task<bool> PracticeBankSheet::AskToEnd(std::optional<KVODProduct> subscription) {
    PracticeBankSheet& sheet = Open();
    if (subscription) sheet.Describe(*subscription, "");
    if (!subscription) sheet._title->SetText(Localize("practice_bank_no_subscription"));
    if (!subscription) sheet._no->SetText(Localize("popup_OK_button"));
    sheet._terms->SetText(Localize("practice_bank_stays"));
    sheet._yes->SetText(Localize("practice_bank_end"));
    sheet._yes->GetObject().SetActive(subscription.has_value());
    sheet._later->GetObject().SetActive(false);
    const Task<Choice> choice = sheet._choice.GetTask();
    // A tap outside the sheet counts as no, like the cancel button. `sheet` must not be used after
    // this wait, because it destroys itself once the answer is given.
    co_return co_await choice == Choice::Buy;
}

void PracticeBankSheet::OnCreate() {
    _no->SetText(Localize("practice_bank_cancel"));
    _yes->OnClick.Add(this, [this] { Choose(Choice::Buy); });
    _later->OnClick.Add(this, [this] { Choose(Choice::PayLater); });
    _no->OnClick.Add(this, [this] { Choose(Choice::NotNow); });
    _outside->OnClick.Add(this, [this] { Choose(Choice::NotNow); });
}

void PracticeBankSheet::OnStart() {
    // Let the taps through to the sheet: only the player's answer is missing now.
    Game::UIBlocker()->Block(*this, 0);
    Slide(0, 1);
}

void PracticeBankSheet::Describe(const KVODProduct& product, const std::string& order) {
    const StoreData data = Store::DescribeProduct(product.Sku);
    if (SpriteRef picture = ItemIconSettings::GetSprite(data.Name)) _picture->SetSprite(std::move(picture));
    // An empty order isn't JSON and must not reach the parser. The payload inside an order helps
    // to name what is sold, such as a character.
    const std::string payload = order.empty() ? "" : ReadJson<SheetOrder>(order).Payload;
    const std::string title = WriteProductTitle(product.Sku, payload);
    _title->SetText(title.empty() ? product.Description : title);
    _terms->SetText(Localize(product.Kind == 2 ? "practice_bank_renews" : "practice_bank_once"));
    _price->SetText(product.Price);
}

TweenRef PracticeBankSheet::Slide(float from, float to) {
    // Part 0 puts the pivot at height 1, so the sheet hangs below its anchor, out of view; part 1
    // puts it at 0, and the sheet stands on the anchor.
    const auto show = [this](float part) { _sheet->Place().SetPivot({0.5f, 1 - part}); };
    show(from);
    Arrival::Begin(GetObject());
    // A tap may close the sheet while it is still opening. Without this, two tweens would move the
    // same pivot.
    Tweens::KillOf(*this);
    return Tweens::Value<float>(from, to, Style::FindNumber("SheetTime"), show)
        ->SetEase(Ease::Out)
        ->SetTarget(*this)
        ->BindTo(*this);
}

void PracticeBankSheet::Choose(Choice choice) {
    // Only the first tap counts. A later one, during the slide out, would complete the same task
    // twice.
    if (std::exchange(_hasChosen, true)) return;
    if (choice == Choice::NotNow) Fade(*_dim, 0, Style::FindNumber("SheetTime"));
    Slide(1, 0)->OnComplete([this, choice] {
        if (choice != Choice::NotNow) Game::UIBlocker()->Block(*this);
        // The answer goes out before the object is destroyed, since `_choice` is a part of it.
        _choice.Complete(choice);
        GetObject().Destroy();
    });
}
