#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Caption.h"
#include "engine/Ui/Label.h"
#include "services/LocalOfferwall.h"

/// The row of an example job with its reward.
class OfferwallJobRow : public Component {
    COMPONENT(OfferwallJobRow, Component, _button, _signs, _title, _text, _pay, _done)

public:
    void Show(const LocalOfferwall::Job& job);

    /// Raised once.
    Event<> OnDone;

protected:
    void OnCreate() override;

private:
    void SetDone(bool isDone);

    Ref<Button> _button;
    std::vector<Ref<Object>> _signs;  ///< each has the name of its job
    Ref<Label> _title;
    Ref<Label> _text;
    Ref<Caption> _pay;
    Ref<Object> _done;
};
