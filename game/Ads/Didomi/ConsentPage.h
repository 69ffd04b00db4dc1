#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Toggle.h"
#include "game/Ads/Emulator/OutsidePage.h"
#include "services/LocalConsent.h"

/// The question about data, for the consent module of this machine. Everything starts off, and "no" is as easy as
/// "yes".
class ConsentPage : public OutsidePage {
    COMPONENT(ConsentPage, OutsidePage, _crashes, _visits, _adverts, _refuse, _agree, _save, _close)

public:
    /// Whoever has answered before may leave it as it is.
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
