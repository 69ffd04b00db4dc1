/*
 * Sets up three catalogue pages with sample content: buttons, cards and a photo viewer. On the
 * button page, one number feeds the label and the badges, and holding a button changes it step by
 * step. The card page fills templates with texts and hands them to a carousel and a row of plans.
 * On the photo page, the viewer asks SamplePhotos for pictures and hears of loading, success or
 * failure through an event, while the page keeps the lock, the counter and the bars in step.
 */
#include "workbench/Playground/TouchPages.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Fade.h"

#include <array>
#include <fmt/format.h>

REGISTER_COMPONENT(ButtonWidgetsPage)
REGISTER_COMPONENT(CardWidgetsPage)
REGISTER_COMPONENT(PhotoWidgetsPage)

void ButtonWidgetsPage::OnStart() {
    for (const auto& badge : _badges) {
        // 99 is written out, and 100 becomes "99+".
        badge->TextUpdater = [this] { return _number > 99 ? "99+" : std::to_string(_number); };
        badge->Subscribe(OnCountChanged);
    }
    Hold(*_less, -1);
    Hold(*_more, 1);
    for (std::size_t i = 0; i < _discounts.size(); ++i) {
        static constexpr std::array percents{10, 25, 60};
        // There are three percentages, and at() throws if the template has more discounts than
        // that.
        const int percent = percents.at(i);
        _discounts[i]->Setup(static_cast<float>(percent), fmt::format("{} %", percent));
    }

    static constexpr std::array texts{"Watch, +10", "Ein Video ansehen und 10 Edelsteine erhalten", "Watch, +10",
                                      "Watch, +10", "Come back tomorrow"};
    // The texts allow at most five of these buttons, and the lines below reach index 4, so the
    // template needs exactly five.
    for (std::size_t i = 0; i < _waiting.size(); ++i)
        _waiting[i]->GetObject().FindByName("Ready")->Get<Caption>()->SetText(texts.at(i));
    ButtonWithCooldown& first = *_waiting[0];
    first.Button().OnClick.Add(this, [&first] { first.SetTimeLeft(TimeSpan::Seconds(10), TimeSpan::Seconds(10)); });
    _waiting[2]->SetTimeLeft(TimeSpan::Hours(3), TimeSpan::Hours(4));
    _waiting[3]->SetTimeLeft(TimeSpan::Seconds(12), TimeSpan::Minutes(3));
    _waiting[4]->SetUnavailable(true);
}

void ButtonWidgetsPage::Hold(HoldableButton& button, int step) {
    // The counting routine never ends by itself; letting go stops it.
    button.OnStartedHolding.Add(this, [this, step] { Run(Count(step)); });
    button.OnFinishedHolding.Add(this, [this] { StopRoutines(); });
}

/// The steps become faster while the button is held.
Routine ButtonWidgetsPage::Count(int step) {
    // The first step comes at once, so a short press counts too. The pauses then shrink by a
    // fifth, 0.4, 0.32, 0.256 and so on, until they stay at 0.04 from the twelfth on.
    for (double pause = 0.4;; pause = std::max(0.04, pause * 0.8)) {
        Change(step);
        co_await Wait::Seconds(pause);
    }
}

void ButtonWidgetsPage::Change(int step) {
    // The number stops at zero. It is stored before the event goes out, because the badges' text
    // is made from it.
    _number = std::max(0, _number + step);
    _count->SetText(std::to_string(_number));
    OnCountChanged(_number);
}

static void Write(Object& object, const char* name, std::string_view text) {
    object.FindByName(name)->Get<Label>()->SetText(text);
}

void CardWidgetsPage::OnStart() {
    struct Offer {
        const char* Title;
        const char* Note;
        const char* Picture;
    };
    for (const Offer& offer :
         {Offer{"First spark", "900 gems, 5 photo tickets, 2 boosters", "Art/gems-4"},
          Offer{"Good night", "Voices you will like to hear again", "Art/vori-sleep"},
          Offer{"Alles auf einmal", "6 400 Edelsteine und zehn Fotokarten für lange Abende", "Art/gems-6"},
          Offer{"For two", "One ticket for a kiss", "Art/vori-joy"}}) {
        // The panel is made without a parent and gets its place only when the carousel takes it,
        // already filled.
        Object& panel = Template::Create("Catalogue/OfferPanel", nullptr);
        Write(panel, "Title", offer.Title);
        Write(panel, "Note", offer.Note);
        panel.FindByName("Picture")->Get<Image>()->SetSprite(Sprites::Find(offer.Picture));
        _carousel->Add(panel);
    }
    _carousel->StartAutoSwipe();

    struct Plan {
        const char* Months;
        const char* Unit;
        const char* Price;
        const char* Save;
    };
    for (const Plan& plan : {Plan{"1", "month", "9,99 €", "New"}, Plan{"3", "months", "19,99 €", "−33 %"},
                             Plan{"12", "months", "49,99 €", "−58 %"}, Plan{"24", "Monate", "1 249,99 €", "−70 %"}}) {
        auto& card = Template::Create<ResizeOnSelectBase>("Catalogue/OfferCard", &_cards->InstantiateRoot());
        Write(card.GetObject(), "Months", plan.Months);
        Write(card.GetObject(), "Unit", plan.Unit);
        Write(card.GetObject(), "Price", plan.Price);
        card.GetObject().FindByName("Save")->Get<Caption>()->SetText(plan.Save);
        // The card already hangs under the row's root, but the row must also be told of it before
        // one can be selected.
        _cards->Add(card);
    }
    _cards->Select(1, true);

    _reminder->Reset();
    _reminder->OnDragEnded.Add(this, [this](bool isGone) {
        // A reminder that was dragged away comes back after two seconds, so it can be tried again.
        if (isGone) CallAfter(2, [this] { _reminder->Reset(); });
    });
}

namespace {

constexpr std::array PhotoPaths{"Catalogue/zola-city", "Catalogue/haru-kitchen", "Catalogue/zola-train",
                                "Catalogue/haru-night"};
constexpr int LockedPhoto = 2;

}  // namespace

// The answer comes as an event, not as a return value. For a photo already loaded it comes before
// this call returns; otherwise a load begins and reports later.
void SamplePhotos::Request(const std::string& assetId) {
    if (const auto found = _photos.find(assetId); found != _photos.end()) {
        OnAssetLoadingStateChanged(assetId, LoadingState::Ready, found->second);
    } else {
        Load(assetId).Forget();
    }
}

// The id is taken by value because the task goes on after the caller's string may be gone.
Task<> SamplePhotos::Load(std::string assetId) {
    OnAssetLoadingStateChanged(assetId, LoadingState::Loading, nullptr);
    co_await Tasks::Delay(0.6);
    // While the source is broken, the last photo fails. Nothing is stored for it, so a later
    // request tries again.
    if (_isBroken && assetId == PhotoPaths.back()) {
        OnAssetLoadingStateChanged(assetId, LoadingState::Error, nullptr);
        co_return;
    }
    // Stored before it is announced, so a listener that asks again at once gets it from the map.
    const SpriteRef photo = _photos[assetId] = Sprites::Find(assetId);
    OnAssetLoadingStateChanged(assetId, LoadingState::Ready, photo);
}

int PhotoWidgetsPage::Count() const {
    return static_cast<int>(PhotoPaths.size());
}

void PhotoWidgetsPage::OnStart() {
    _dots->Init(*this);
    _viewer->OnCurrentIndexDidChanged.Add(this, &PhotoWidgetsPage::ShowIndex);
    _viewer->OnClick.Add(this, &PhotoWidgetsPage::ToggleBars);
    _viewer->OnLoadingStateChanged.Add(
        this, [this](LoadingState state) { _retry->GetObject().SetActive(state == LoadingState::Error); });
    _lock->OnClick.Add(this, &PhotoWidgetsPage::Unlock);
    _retry->OnClick.Add(this, [this] {
        // The source is repaired first, so that the refreshed viewer doesn't run into the same
        // failure.
        _photos.Repair();
        _viewer->Refresh();
    });
    // The listeners above are added first, so they also hear what the viewer reports during its
    // setup.
    _viewer->Setup(
        _photos,
        [this](int index, GalleryViewerItem& item) {
            // The lock is looked up whenever an item is filled, which is why a refresh is enough
            // to show the photo after unlocking.
            item.SetImage(PhotoPaths.at(static_cast<std::size_t>(index)), _isLocked && index == LockedPhoto);
        },
        [this] { return Count(); }, 0);
    OnItemsChanged();
}

void PhotoWidgetsPage::ShowIndex(int index) {
    // Indices begin at zero: the locked photo, index 2, is shown as "3 / 4".
    _number->SetText(fmt::format("{} / {}", index + 1, Count()));
    _lock->GetObject().SetActive(_isLocked && index == LockedPhoto);
    OnSelectedIndexChanged();
}

void PhotoWidgetsPage::ToggleBars() {
    // The current alpha decides, so a tap during a fade goes by what is seen: at 0.3 the bars
    // appear, at 0.7 they vanish. The running fade is ended first, or two would set the same
    // alpha.
    const bool isShown = _bars->GetAlpha() < 0.5f;
    Tweens::KillOf(*_bars);
    Fade(*_bars, isShown ? 1 : 0, 0.16);
    _bars->SetCatchesTouches(isShown);
}

void PhotoWidgetsPage::Unlock() {
    // Must come before the refresh, which reads it again for each item it fills.
    _isLocked = false;
    _lock->GetObject().SetActive(false);
    _viewer->Refresh();
}
