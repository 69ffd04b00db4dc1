/*
 * Creates the look of a plate from a template and fills it with the words that the subclass gives.
 * `Init` has to come first, because it stores the page and the part that the later steps use. A
 * change of size replaces the whole look, while `Refresh` only writes new values into the current
 * one.
 */
#include "game/UI/Showcase/ShowcasePlate.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Image.h"
#include "game/Helpers/General.h"
#include "game/Tabs/StoreTab/IItemFactoryPart.h"
#include "game/UI/Showcase/ShowcasePlateLook.h"

REGISTER_COMPONENT(ShowcasePlateLook)
REGISTER_COMPONENT(ShowcasePlate)

void ShowcasePlate::Init(IStoreItemsContainer& page, const IItemFactoryPart& part) {
    _page = &page;
    _part = &part;
    _sourceInfo = page.SourceInfo();
    GetObject().GetOrAdd<Column>();  // makes the plate as high as its look
    ShowLook(_smallLook);
}

void ShowcasePlate::SetLarge(bool isLarge) {
    // The exchange stores the new size and returns the old one, so a repeated call doesn't build
    // the look again.
    if (std::exchange(_isLarge, isLarge) != isLarge) ShowLook(isLarge ? _largeLook : _smallLook);
}

void ShowcasePlate::ShowLook(const std::string& path) {
    if (_look) _look->GetObject().Destroy();
    _look = &Template::Create<ShowcasePlateLook>(path, &GetObject());
    // The plain picture and the copy of a picture template exclude each other.
    _look->Picture->GetObject().SetActive(_pictureTemplate.empty());
    _look->MoreButton->OnClick.Add(this, &ShowcasePlate::OnButtonClick);
    if (!_pictureTemplate.empty()) FillPicture(Template::Create(_pictureTemplate, _look->PicturePlace.Get()));
    Refresh();
}

void ShowcasePlate::Refresh() {
    if (!_look) return;
    const Words words = GetWords();
    _look->Picture->SetSprite(words.Picture ? words.Picture : _picture);
    _look->Title->SetText(words.Title);
    _look->Text->SetText(words.Text);
    _look->MoreButton->SetText(words.Button);
    _look->MoreButton->SetInteractable(words.IsButtonOn);
    if (_look->Bar) {
        _look->Bar->GetObject().SetActive(words.Progress.has_value());
        _look->Bar->SetValue(words.Progress.value_or(0));
    }
    // A look without a clock ends here, so anything that all looks need must be filled above this
    // line.
    if (!_look->Clock) return;
    const TimeSpan left = _part->GetTimer();
    _look->Clock->SetActive(left > TimeSpan());
    _look->ClockText->SetTimer(left);
}

void ShowcasePlate::Release() {
    // The part also marks a plate that is still in use. It is cleared before the page is notified,
    // so a second call does nothing, even one made during the notification.
    if (!std::exchange(_part, nullptr)) return;
    _page->NotifyItemRemoved();
    GetObject().Destroy();
}

std::string ShowcasePlate::WriteTime(TimeSpan left) {
    return General::GetLocalizedTimer(left, TimerMode::Short, 1, 2);
}
