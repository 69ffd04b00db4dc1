/*
 * Drives a page for trying out touches: a card to drag, tabs, a long list, a music switch and a
 * popup. OnCreate connects the controls to their handlers, and OnStart brings the pages in line
 * with the tabs. The list asks the page for its rows through MakeCell, while the popup is a
 * separate template that destroys itself after closing.
 */
#include "workbench/Playground/Playground.h"

#include "engine/Assets/Resources.h"
#include "engine/Scene/Template.h"
#include "engine/Sound/Mixer.h"

#include <fmt/format.h>

REGISTER_COMPONENT(LooseCard)
REGISTER_COMPONENT(PlaygroundRow)
REGISTER_COMPONENT(Playground)
REGISTER_COMPONENT(PlaygroundPopup)

void LooseCard::OnCreate() {
    // Offsets are measured from this resting place, so it is read before a drag can move the card.
    _home = Place().Position();
}

void LooseCard::OnBeginDrag(PointerEvent&) {
    // A card caught on its way back keeps its offset. Without this, the spring and the finger
    // would both move it.
    Tweens::KillOf(GetObject());
}

void LooseCard::OnDrag(PointerEvent& event) {
    MoveTo(_offset + event.Moved);
}

void LooseCard::OnEndDrag(PointerEvent&) {
    // The object is set as the target so that KillOf in OnBeginDrag finds this tween.
    Tweens::To<Vec2>([this] { return _offset; }, [this](Vec2 offset) { MoveTo(offset); }, Vec2{}, 0.45)
        ->SetEase(Ease::Spring)
        ->BindTo(GetObject())
        ->SetTarget(GetObject());
}

void LooseCard::MoveTo(Vec2 offset) {
    _offset = offset;
    // The angle grows up to 25 at an offset of 300, and the tint is full from an angle of 10. An
    // offset of 60 gives 5 and half the tint; 120 gives 10 and the full tint.
    const float angle = std::clamp(offset.X / 300, -1.f, 1.f) * 25;
    const float tint = Clamp01(std::abs(angle) / 10);
    Place().SetPosition(_home + offset);
    Place().SetRotation(-angle);
    _liked->SetAlpha(offset.X > 0 ? tint : 0);
    _disliked->SetAlpha(offset.X < 0 ? tint : 0);
}

void PlaygroundRow::Show(int number) {
    static constexpr const char* notes[] = {"Row seven is ours.", "Back in 1 h 20 m", "Sent you a photo",
                                            "You: Deal. Loser buys the ramen."};
    _title->SetText(fmt::format("Match number {}", number + 1));
    // The notes repeat every four rows: number 5 is titled "Match number 6" and takes note 1.
    _note->SetText(notes[number % 4]);
}

void Playground::OnCreate() {
    for (const auto& tab : _tabs)
        tab->OnChanged.Add(this, [this](bool) { ShowPage(); });
    _list->SetSource(this);
    _music->OnChanged.Add(this, &Playground::PlayMusic);
    _popupButton->OnClick.Add(this, &Playground::OpenPopup);
}

void Playground::OnStart() {
    ShowPage();
}

void Playground::ShowPage() {
    // Tabs and pages are paired by index, so there must be at least as many tabs as pages.
    for (std::size_t i = 0; i < _pages.size(); ++i)
        _pages[i]->SetActive(_tabs[i]->IsOn());
}

void Playground::PlayMusic(bool isOn) {
    // The clip is loaded when the switch is first used; later changes only play or pause it.
    if (!_musicSource.CurrentClip()) {
        _musicSource.SetClip(Clip::Load(Resources::Find("Sounds/HubMusic1", ".ogg"), Clip::Kind::Streamed));
        _musicSource.SetLooping(true);
        _musicSource.SetVolume(0.3f);
    }
    isOn ? _musicSource.Play() : _musicSource.Pause();
}

void Playground::OpenPopup() {
    _effects.PlayOnce(Clip::Load(Resources::Find("Sounds/ButtonClick", ".ogg")), 0.4f);
    Template::Create("Catalogue/PlaygroundPopup", &GetObject());
}

Object& Playground::MakeCell(RecyclingList& list, int index) {
    PlaygroundRow& row = list.TakeCell<PlaygroundRow>("Catalogue/PlaygroundRow");
    row.Show(index);
    return row.GetObject();
}

void PlaygroundPopup::OnStart() {
    for (const auto& button : _close)
        button->OnClick.Add(this, &PlaygroundPopup::Close);
    _card->Place().SetScale(0);
    Tweens::Scale(*_card, 1, 0.4)->SetEase({Ease::Curve::OutBack, 2});
    _dim->SetAlpha(0);
    Tweens::To<float>([this] { return _dim->GetAlpha(); }, [this](float a) { _dim->SetAlpha(a); }, 1, 0.2)
        ->BindTo(*this);
}

void PlaygroundPopup::Close() {
    // Shrinking and fading both take 0.2, and the object goes only when the shrinking is complete.
    Tweens::Scale(*_card, 0, 0.2)->SetEase(Ease::Curve::InQuart)->OnComplete([this] { GetObject().Destroy(); });
    Tweens::To<float>([this] { return _dim->GetAlpha(); }, [this](float a) { _dim->SetAlpha(a); }, 0, 0.2)
        ->BindTo(*this);
}
