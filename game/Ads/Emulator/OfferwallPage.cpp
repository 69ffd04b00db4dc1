#include "game/Ads/Emulator/OfferwallPage.h"

#include "engine/Ui/Arrival.h"
#include "game/Ads/Emulator/OfferwallJobRow.h"

REGISTER_COMPONENT(OfferwallPage)

OfferwallPage& OfferwallPage::Show(LocalOfferwall::Page page) {
    auto& shown = Open<OfferwallPage>("Prefabs/Ads/OfferwallPage");
    shown._page = std::move(page);
    for (const LocalOfferwall::Job& job : shown._page.Jobs)
        shown.SetUpRow(job);
    return shown;
}

void OfferwallPage::OnCreate() {
    Super::OnCreate();
    _closeButton->OnClick.Add(this, [this] {
        // The second of two quick taps would close the store below, whose close button is at the same place.
        Arrival::Begin(Game::Instance()->GetObject());
        GetObject().Destroy();
    });
}

void OfferwallPage::OnDestroy() {
    if (_page.OnClosed) _page.OnClosed();
}

void OfferwallPage::SetUpRow(const LocalOfferwall::Job& job) {
    auto& row = Template::Create<OfferwallJobRow>("Prefabs/Ads/OfferwallJob", _jobs.Get());
    row.Show(job);
    row.OnDone.Add(this, [this, job] { _page.OnJobDone(job); });
}
