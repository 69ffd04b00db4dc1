#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Toggle.h"
#include "game/Ads/Emulator/OutsidePage.h"
#include "services/LocalConsent.h"

/// The consent notice and preferences of the module that this machine has. All purposes are off at first, and refusing
/// takes one tap, like agreeing.
class ConsentPage : public OutsidePage {
    COMPONENT(ConsentPage, OutsidePage, _crashes, _visits, _adverts, _refuse, _agree, _save, _close)

public:
    /// With an earlier answer the page can be closed without a new one.
    static void Ask(std::optional<LocalConsent::Choice> before, LocalConsent::OnAnswer onAnswer);

protected:
    void OnCreate() override;
    void OnDestroy() override { Answer(std::nullopt); }

private:
    using Choice = LocalConsent::Choice;

    void Answer(std::optional<Choice> choice);

    Ref<Toggle> _crashes;
    Ref<Toggle> _visits;
    Ref<Toggle> _adverts;
    Ref<Button> _refuse;
    Ref<Button> _agree;
    Ref<Button> _save;
    Ref<Button> _close;
    LocalConsent::OnAnswer _onAnswer;
};
