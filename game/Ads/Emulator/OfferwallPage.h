/*
 * Shows the jobs of a `LocalOfferwall::Page` as rows, and reports completed jobs and its own end
 * through the callbacks in it.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "game/Ads/Emulator/OutsidePage.h"
#include "services/LocalOfferwall.h"

/// The list of example jobs. A tap completes a job.
class OfferwallPage : public OutsidePage {
    COMPONENT(OfferwallPage, OutsidePage, _jobs, _closeButton)

public:
    static OfferwallPage& Show(LocalOfferwall::Page page);

protected:
    void OnCreate() override;
    void OnDestroy() override;

private:
    void SetUpRow(const LocalOfferwall::Job& job);

    Ref<Object> _jobs;
    Ref<Button> _closeButton;
    // Must last as long as the rows, whose handlers call its `OnJobDone`.
    LocalOfferwall::Page _page;
};
