#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Caption.h"
#include "services/LocalBank.h"

/// The payment sheet of the practice store on this machine. It isn't one of the game's screens: it slides in from below
/// and lies above everything, also above the input blocker.
class PracticeBankSheet : public Component {
    COMPONENT(PracticeBankSheet, Component, _dim, _outside, _sheet, _picture, _title, _terms, _price, _yes, _later, _no)

public:
    /// Gives the local store this sheet and the connection to the studio.
    static void LendToLocalBank();

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    using Choice = LocalBank::Choice;

    static PracticeBankSheet& Open();
    static Task<Choice> AskToBuy(KVODProduct product, std::string order);
    static Task<bool> AskToEnd(std::optional<KVODProduct> subscription);
    void Describe(const KVODProduct& product, const std::string& order);
    /// 1 is open, 0 is closed. The sheet takes no taps while it moves.
    TweenRef Slide(float from, float to);
    void Choose(Choice choice);

    Ref<CanvasGroup> _dim;
    Ref<Button> _outside;
    Ref<Object> _sheet;
    Ref<Image> _picture;
    Ref<Label> _title;
    Ref<Label> _terms;
    Ref<Label> _price;
    Ref<Button> _yes;
    Ref<Button> _later;
    Ref<Button> _no;
    Completion<Choice> _choice;
    bool _hasChosen = false;
};
