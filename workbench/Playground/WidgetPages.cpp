/*
 * Gives the widgets of five catalogue pages their sample states and connects their events as each
 * page starts. Timers keep the spinner and the animations going, while cards, drums, choices and
 * sounds wait for clicks. On the sound page control runs both ways: buttons and slider drive the
 * audio player, whose events in turn move the slider and change the icon. The widget references
 * are used without a check, so they must be set before OnStart.
 */
#include "workbench/Playground/WidgetPages.h"

#include "engine/Assets/Sounds.h"
#include "game/UIElements/Animations/TurningCard.h"

REGISTER_COMPONENT(ProgressWidgetsPage)
REGISTER_COMPONENT(MotionWidgetsPage)
REGISTER_COMPONENT(TurningWidgetsPage)
REGISTER_COMPONENT(EffectWidgetsPage)
REGISTER_COMPONENT(SoundWidgetsPage)

void ProgressWidgetsPage::OnStart() {
    _levels[0]->Init({3, 2}, 0);
    _levels[1]->Init({3, 2}, 2);
    // The value equals the sum of the sections, 4 + 4 + 4 = 12, whereas the first sample has 0.
    _levels[2]->Init({4, 4, 4}, 12);
    _hearts[0]->Init(10, ImageProgressController::ProgressType::Number, 7);
    _hearts[1]->Init(10, ImageProgressController::ProgressType::Percent, 1, 2);
    _hearts[2]->Init(10, ImageProgressController::ProgressType::Percent, 10);
    // The direction comes from the object's active state, not from a flag, so it stays right if
    // something else hides the spinner.
    CallEvery(1, 1, [this] { _fading->GetObject().IsActive() ? _fading->Hide() : _fading->Show(); });
}

void MotionWidgetsPage::OnStart() {
    PlayAll();
    CallEvery(3, 3, [this] { PlayAll(); });
}

void MotionWidgetsPage::PlayAll() {
    _flip->Click();
    _scale->Animate();
    _shake->ShakeRotation(1);
    _wobble->Play();
    // The way back starts in the callback, because both fades act on the same widget and would
    // otherwise run at once.
    _fade->FadeIn([this] { _fade->FadeOut(); });
    _group->FadeInAll();
    // Both halves together take 0.8 + 0.8 = 1.6, less than the 3 between two rounds.
    _circle->FadeOut(0.8, [this] { _circle->FadeIn(0.8); });
}

void TurningWidgetsPage::OnStart() {
    // The search runs once, so a card added later won't turn. Each card needs a Button on its own
    // object.
    for (TurningCard* card : _cards->FindAllBelow<TurningCard>())
        card->Get<Button>()->OnClick.Add(card, [card] { card->Turn(!card->IsFaceUp()); });
    _spin->OnClick.Add(this, &TurningWidgetsPage::SpinDrums);
    // The last drum alone releases the button. This relies on SpinDrums giving it the largest
    // numbers, so that it stops last, and on there being at least one drum.
    _drums.back()->OnSpinEnded.Add(this, [this] { _spin->SetInteractable(true); });
}

void TurningWidgetsPage::SpinDrums() {
    _spin->SetInteractable(false);
    // Each further drum gets larger numbers: the first is called with 0, 5 and 5.0, the third with
    // 2, 9 and 7.0.
    for (std::size_t i = 0; i < _drums.size(); ++i)
        _drums[i]->Spin(static_cast<int>(i), 5 + 2 * static_cast<int>(i), 5 + static_cast<double>(i));
}

void EffectWidgetsPage::OnStart() {
    for (const auto& choice : _choices) {
        choice->Image().SetSprite(Sprites::Find(choice->GetName() == "Maren" ? "Art/maren" : "Art/rafael"));
        choice->Button().OnClick.Add(this, [this, choice] { Choose(*choice); });
    }
    // Makes the first element the choice from the start, so the list mustn't be empty.
    Choose(*_choices.front());
}

void EffectWidgetsPage::Choose(const ButtonSelectorElement& chosen) {
    // Visits all elements, so the previous choice loses its frame and badge without having to be
    // remembered. The comparison is by address: `chosen` must be an element of the list, as a copy
    // would match none.
    for (const auto& choice : _choices) {
        choice->Frame().GetObject().SetActive(choice == &chosen);
        choice->SelectBadge().GetObject().SetActive(choice == &chosen);
    }
}

void SoundWidgetsPage::OnStart() {
    for (const auto& effect : _effects) {
        SoundEffectEnum sound{};
        FindByName(effect->GetName(), sound);
        effect->OnClick.Add(this, [this, sound] { _audio->PlaySoundEffect(sound); });
    }
    for (std::size_t i = 0; i < _musics.size(); ++i) {
        // The type follows from the position, not from the toggle's name: the first toggle is 1,
        // the second 2. Reordering the list changes which music plays.
        const auto type = static_cast<BackgroundMusicType>(i + 1);
        _musics[i]->OnChanged.Add(this, [this, type](bool isOn) {
            if (isOn) _audio->PlayBackgroundMusic(type);
        });
    }
    _isMusicOn->OnChanged.Add(this, [this](bool isOn) { _audio->SetMusicActive(isOn); });
    _areSoundsOn->OnChanged.Add(this, [this](bool isOn) { _audio->SetSoundsActive(isOn); });
    _quieter->OnClick.Add(this, [this] { _audio->SetBackgroundMusicQuieter(3, 0.5f, false); });

    // The handlers below keep this reference, so the player has to outlive them.
    AudioSourcePlayer& player = _audio->GetAudioMessagesSourcePlayer();
    _playVoice->OnClick.Add(this, &SoundWidgetsPage::PlayVoice);
    player.OnChangeStateEvent.Add(this, &SoundWidgetsPage::ShowVoice);
    // Set silently, since OnChanged would send the position straight back to the player as a seek.
    // At 5 of 20 seconds the slider stands at 0.25.
    player.OnChangeCurrentTimeEvent.Add(this, [this, &player](float seconds) {
        _voice->SetValueSilently(seconds / static_cast<float>(player.CurrentClipTotalTime()));
    });
    _voice->OnChanged.Add(this, [this, &player](float part) {
        player.SetDraggingPauseState(_voice->IsDragging());
        player.SetProgress(part);
    });
    // The last OnChanged may have left the dragging pause on, and no further change has to follow
    // when the finger lifts.
    _voice->OnReleased.Add(this, [&player](float) { player.SetDraggingPauseState(false); });
}

void SoundWidgetsPage::PlayVoice() {
    AudioSourcePlayer& player = _audio->GetAudioMessagesSourcePlayer();
    if (player.CurrentState() == AudioSourcePlayer::State::Playing) return player.Pause();
    // Reached from every state but Playing. The clip is set anew each time, with the slider's
    // value passed along as the position.
    player.ChangeClip(Sounds::Find("Sounds/Win"), 0, 0, _voice->Value(), false);
}

// The icon shows what the next click does: pause while the clip plays, play otherwise.
void SoundWidgetsPage::ShowVoice() {
    const bool isPlaying = _audio->GetAudioMessagesSourcePlayer().CurrentState() == AudioSourcePlayer::State::Playing;
    _playVoice->SetIcon(Sprites::Find(isPlaying ? "Icons/pause" : "Icons/play"));
}
