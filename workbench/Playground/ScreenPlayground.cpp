/*
 * Fills a page and a popup whose buttons open further screens, so that a stack of any mixture can
 * be built by tapping. Both kinds are created by path through the screen manager and take their
 * number from its list of screens when they start. The page also opens three ready-made popups and
 * can block the interface for a moment.
 */
#include "workbench/Playground/ScreenPlayground.h"

#include "engine/Core/Clock.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/UI/UiBlocker.h"

#include <fmt/format.h>

REGISTER_COMPONENT(StackPage)
REGISTER_COMPONENT(StackPopup)

static void OpenPage() {
    Game::ScreenManager()->CreateScreen("Playground/StackPage", "");
}
static void OpenPopup() {
    Game::ScreenManager()->CreateScreen("Playground/StackPopup", "");
}

void StackPage::OnStart() {
    Super::OnStart();
    // The depth also picks the picture, which repeats every four screens: depth 5 takes index 1,
    // "Art/spot-dance".
    const std::size_t depth = Game::ScreenManager()->Screens().size();
    static constexpr const char* pictures[] = {"Art/spot-food", "Art/spot-dance", "Art/spot-kite", "Art/spot-talk"};
    _title->SetText(fmt::format("Page {}", depth));
    _picture->SetSprite(Sprites::Find(pictures[depth % 4]));
    // The end is fixed once, 8040 seconds or 2 h 14 min from now. The timer's callback works out
    // the rest anew at each call, so it needs no counter.
    const double end = Clock::SinceStart() + 2 * 3600 + 14 * 60;
    _timer->Launch([end] { return TimeSpan::Seconds(end - Clock::SinceStart()); });
    _back->OnClick.Add(this, &StackPage::CloseScreen);
    _page->OnClick.Add(this, OpenPage);
    _popup->OnClick.Add(this, OpenPopup);
    _message->OnClick.Add(this, &StackPage::OpenMessage);
    _question->OnClick.Add(this, &StackPage::OpenQuestion);
    _offer->OnClick.Add(this, &StackPage::OpenOffer);
    _wait->OnClick.Add(this, &StackPage::BlockForAWhile);
}

void StackPage::OpenMessage() {
    UniversalPopUpView::Create(UniversalPopUpView::NoInternetErrorPopup)
        .ShowErrorPopup(Localize("txt_connection_error"), Localize("error_retry"), {}, Localize("title_warning"), true);
}

void StackPage::OpenQuestion() {
    // OpenPage goes with the "Start again" button, so a yes is visible as one more page on the
    // stack.
    UniversalPopUpView::Create(UniversalPopUpView::ChapterResetPopup)
        .ShowMessagePopupTwoButtons("Chapter four begins again, with everything still ahead of you.", "Not now", {},
                                    "Start again", OpenPage, "Once more?");
}

void StackPage::OpenOffer() {
    UniversalPopUpView::Create(UniversalPopUpView::InstantOfferWarningPopup)
        .ShowOfferPopup(nullptr, Sprites::Find("Art/gems-3"), "Enough for a whole evening.",
                        UniversalPopUpView::ButtonType::PremiumLongPrice, "Take them", {}, "A handful of gems", true,
                        15, 150);
}

void StackPage::BlockForAWhile() {
    Game::UIBlocker()->Block(*this);
    // Block and Unblock get the same object, this page, as the one that asks.
    CallAfter(2, [this] { Game::UIBlocker()->Unblock(*this); });
}

void StackPopup::OnStart() {
    Super::OnStart();
    // Pages and popups share one list, so a popup's number continues the pages' count.
    _title->SetText(fmt::format("Popup {}", Game::ScreenManager()->Screens().size()));
    _page->OnClick.Add(this, OpenPage);
    _popup->OnClick.Add(this, OpenPopup);
}
