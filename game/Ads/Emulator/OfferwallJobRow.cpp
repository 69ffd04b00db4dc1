/*
 * Fills a row with one job and reports the tap that completes it. The sign is chosen by the job's
 * id, which also forms the keys of its texts.
 */
#include "game/Ads/Emulator/OfferwallJobRow.h"

#include "engine/Scene/Object.h"
#include "game/Currencies/Amounts.h"
#include "game/Managers/Localization/LocalizationExtension.h"

REGISTER_COMPONENT(OfferwallJobRow)

void OfferwallJobRow::OnCreate() {
    _button->OnClick.Add(this, [this] {
        // The visible mark is the state itself, so a job that was already done when shown can't be
        // completed again.
        if (_done->IsActive()) return;
        SetDone(true);
        OnDone();
    });
}

void OfferwallJobRow::Show(const LocalOfferwall::Job& job) {
    for (const Ref<Object>& sign : _signs)
        sign->SetActive(sign->Name() == job.Id);
    _title->SetText(Localize(std::string("job_title_") + job.Id));
    _text->SetText(Localize(std::string("job_text_") + job.Id));
    _pay->SetText(Amounts::Write(job.Pay));
    SetDone(job.IsDone);
}

void OfferwallJobRow::SetDone(bool isDone) {
    _pay->GetObject().SetActive(!isDone);
    _done->SetActive(isDone);
}
