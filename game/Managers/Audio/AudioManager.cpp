/*
 * Plays effects, music and voice messages, each along its own path. Effects are looked up by enum
 * in a JSON pack, cached, and played on one shared source. Music has one source per type, and a
 * change fades the old type out before an endless loop of the new one starts. Voice messages play
 * in their own component; here they only move the mixer. InitOnStart applies the settings and
 * creates the switcher, which SetMusicActive later asks for the right music.
 */
#include "game/Managers/Audio/AudioManager.h"

#include "engine/Assets/Resources.h"
#include "game/Extensions/CollectionExtensions.h"
#include "game/Extensions/RandomExtensions.h"
#include "game/Managers/Audio/BackgroundMusicSwitcher.h"
#include "game/Screens/PopupScreen.h"
#include "game/UIElements/VideoPlayer/VideoRunner.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(AudioManager)

using Type = BackgroundMusicType;

static constexpr Type AllMusic[] = {Type::Background, Type::Chat, Type::Cutscene};
/// Until then, the start needs the worker threads.
static constexpr double SecondsBeforeReadingAhead = 5;

void FieldForm<Mixer::Snapshot>::Read(std::string_view text, Mixer::Snapshot& value, FieldContext&) {
    const auto words = FieldHelp::Words(text);
    // Names and numbers alternate, so an odd count leaves a group without its volume. "Music 6
    // Effects 0.4" has four words and gives two entries.
    if (words.size() % 2 != 0) FieldHelp::Expected("groups and their volumes", text);
    value.clear();
    for (std::size_t i = 0; i < words.size(); i += 2)
        value.emplace(words[i], static_cast<float>(FieldHelp::ReadNumber(words[i + 1])));
}

static std::string FileOf(const std::string& path) {
    const std::string file = Resources::Find(path, ".ogg .wav");
    return file.empty() ? path : file;
}

static ClipPtr LoadClip(const std::string& path, Clip::Kind kind) {
    return Clip::Load(FileOf(path), kind);
}

// Chat and cutscene music share the pack with the effects, but are streamed like the background
// tracks.
static Clip::Kind KindOf(SoundEffectEnum sound) {
    const bool isMusic = sound == SoundEffectEnum::ChatBackgroundMusic || sound == SoundEffectEnum::CutSceneMusic;
    return isMusic ? Clip::Kind::Streamed : Clip::Kind::Decoded;
}

// Both are defined here, where BackgroundMusicSwitcher is a complete type; the header only
// declares it, which isn't enough to destroy the owned object.
AudioManager::AudioManager() = default;
AudioManager::~AudioManager() = default;

void AudioManager::OnEnable() {
    audioMessagesSourcePlayer->OnChangeStateEvent.Add(this, &AudioManager::FollowAudioMessage);
    PopupScreen::OnSound.Add(this, &AudioManager::PlayPopupSound);
    VideoRunner::OnVideoStarted.Add(this, &AudioManager::PauseForVideo);
    VideoRunner::OnVideoEnded.Add(this, &AudioManager::ResumeAfterVideo);
}

// Mirrors OnEnable. The popup and video events are static, so they don't go away with this
// component. The reference to the message player may be empty by now, hence the check.
void AudioManager::OnDisable() {
    PopupScreen::OnSound.Remove(this, &AudioManager::PlayPopupSound);
    VideoRunner::OnVideoStarted.Remove(this, &AudioManager::PauseForVideo);
    VideoRunner::OnVideoEnded.Remove(this, &AudioManager::ResumeAfterVideo);
    if (audioMessagesSourcePlayer)
        audioMessagesSourcePlayer->OnChangeStateEvent.Remove(this, &AudioManager::FollowAudioMessage);
}

void AudioManager::InitOnStart(ScreenManager& screens, bool isMusicOn, bool areSoundsOn) {
    _isMusicOn = isMusicOn;
    _areSoundsOn = areSoundsOn;
    _soundEffectsDictionary.clear();
    // The sources are muted before the switcher exists, so music that it starts stays silent if
    // the setting is off.
    MuteMusic(!isMusicOn);
    _soundEffectsSource.SetMuted(!areSoundsOn);
    Mixer::MoveTo(inDefaultState, 0);
    _backgroundMusicSwitcher = MakeOwn<BackgroundMusicSwitcher>(*this, screens);
    ReadEffectsAhead().Forget();
}

// Effects -------------------------------------------------------------------------------------------------------------

void AudioManager::PlaySoundEffect(SoundEffectEnum sound, float volume) {
    if (ClipPtr clip = FindClip(sound)) PlaySoundEffect(std::move(clip), volume);
}

void AudioManager::PlaySoundEffect(ClipPtr clip, float volume) {
    _soundEffectsSource.PlayOnce(std::move(clip), volume);
}

void AudioManager::PlayPopupSound(std::string_view name) {
    SoundEffectEnum sound{};
    if (FindByName(name, sound)) PlaySoundEffect(sound);
}

/// Clips are read when they are first needed, because reading all of them would delay the first screen.
ClipPtr AudioManager::FindClip(SoundEffectEnum sound) {
    if (const auto read = _soundEffectsDictionary.find(sound); read != _soundEffectsDictionary.end())
        return read->second;
    // Each miss parses the whole pack again. A sound that the pack lacks isn't remembered, so
    // every request for it logs the error anew.
    const auto pack = ReadJson<SoundPack>(Resources::ReadText(_soundPack)).soundResources;
    const auto found = std::ranges::find(pack, sound, &SoundPack::SoundResource::soundType);
    if (found == pack.end()) {
        Tirvo::LogError(fmt::format("Can't find sound: {} in dictionary!", NameOf(sound)));
        return nullptr;
    }
    return _soundEffectsDictionary[sound] = LoadClip(found->clip, KindOf(sound));
}

/// Reads the remaining clips on another thread: a long one takes more time than a frame has, and so does the music.
Task<> AudioManager::ReadEffectsAhead() {
    co_await Tasks::Delay(SecondsBeforeReadingAhead);
    // The setting is checked once, after the delay. If the sounds are off then, FindClip still
    // reads each clip on demand later.
    if (HasLeft() || !_areSoundsOn) co_return;
    const auto pack = ReadJson<SoundPack>(Resources::ReadText(_soundPack)).soundResources;
    for (const SoundPack::SoundResource& resource : pack) {
        const SoundEffectEnum sound = resource.soundType;
        if (_soundEffectsDictionary.contains(sound)) continue;
        // File and kind are copied into the lambda, so the worker thread doesn't touch this
        // component.
        const auto load = [file = FileOf(resource.clip), kind = KindOf(sound)] { return Clip::Load(file, kind); };
        ClipPtr clip = co_await Tasks::OnWorker(load);
        if (HasLeft()) co_return;
        // FindClip may have loaded the same sound in the meantime; try_emplace then keeps that
        // clip and drops this one.
        _soundEffectsDictionary.try_emplace(sound, std::move(clip));
    }
}

void AudioManager::SetSoundsActive(bool isActive) {
    _areSoundsOn = isActive;
    _soundEffectsSource.SetMuted(!isActive);
}

// Music ---------------------------------------------------------------------------------------------------------------

const Mixer::Snapshot& AudioManager::SnapshotOf(Type type) const {
    return type == Type::Chat ? inChat : type == Type::Cutscene ? inCutscene : inDefaultState;
}

float AudioManager::VolumeOf(Type type) const {
    if (type == Type::Chat) return _chatMusicVolume;
    if (type == Type::Cutscene) return _cutsceneMusicVolume;
    // Only the background music obeys SetBackgroundMusicQuieter: a volume of 0.055 with a factor
    // of 0.5 gives 0.0275.
    return _bgMusicVolume * _bgMusicExternalFade;
}

void AudioManager::ShowVolume(Type type) {
    Of(type).Sound.SetVolume(VolumeOf(type) * Of(type).Fade);
}

void AudioManager::PlayBackgroundMusic(Type musicType) {
    if (musicType != _currentBgMusicType) EndCurrentMusicAndStartNewOne(musicType);
}

void AudioManager::EndCurrentMusicAndStartNewOne(Type type) {
    // The new type is current from now on, although its music waits for the fade, so
    // PlayBackgroundMusic compares with the latest request.
    const Type previous = std::exchange(_currentBgMusicType, type);
    if (previous == Type::None) return StartEndlessMusic();

    // If the music changes again during the fade, only the last change starts new music.
    FadeMusic(previous, Of(previous).Fade, 0, _fadeOut)->OnComplete([this, previous, change = ++_switches] {
        EndMusic(previous);
        // Going from Background to Chat and on to Cutscene within one fade raises the counter from
        // 0 to 1 and then 2. The first fade stops Background, sees that 1 is not 2 and returns;
        // the second starts the cutscene music.
        if (change != _switches) return;
        Mixer::MoveTo(SnapshotOf(_currentBgMusicType), _transitionIn);
        StartEndlessMusic();
    });
}

void AudioManager::EndMusic(Type type) {
    Of(type).Sound.Stop();
    // Stopping the sound isn't enough, because the loop's callback would play the clip again on
    // its next round.
    if (Of(type).Loop) Of(type).Loop->Kill();
}

// Repeats the clip through a tween sequence, so that each round has its own fade-in and fade-out.
// The same track repeats until the music is started anew.
void AudioManager::StartEndlessMusic() {
    const Type type = _currentBgMusicType;
    Music& music = Of(type);
    EndMusic(type);
    music.Sound.SetClip(FindMusic(type));
    if (!music.Sound.CurrentClip()) return;

    music.Fade = 0;
    ShowVolume(type);
    const auto play = [&music] { music.Sound.Play(); };
    music.Loop = Tweens::MakeSequence();
    music.Loop->Insert(0, FadeMusic(type, 0, 1, _fadeIn));
    // The fade-out ends together with the clip and so sets the length of a round: for 60 seconds
    // and a _fadeOut of 1 it runs from 59 to 60, then OnLoop plays the clip again. A clip shorter
    // than _fadeOut starts fading at 0, not at a negative time.
    music.Loop->Insert(std::max(0., music.Sound.CurrentClip()->Seconds() - _fadeOut), FadeMusic(type, 1, 0, _fadeOut));
    music.Loop->SetLoops(-1)->OnPlay(play)->OnLoop(play)->SetEase(Ease::Curve::Linear)->BindTo(*this);
}

ClipPtr AudioManager::FindMusic(Type type) {
    if (type == Type::Chat) return FindClip(SoundEffectEnum::ChatBackgroundMusic);
    if (type == Type::Cutscene) return FindClip(SoundEffectEnum::CutSceneMusic);
    _lastBgPlayedMusic = ChooseTrack();
    return _lastBgPlayedMusic.empty() ? nullptr : LoadClip(_lastBgPlayedMusic, Clip::Kind::Streamed);
}

TweenRef AudioManager::FadeMusic(Type type, float from, float to, double seconds) {
    const auto set = [this, type](float fade) {
        Of(type).Fade = fade;
        ShowVolume(type);
    };
    return Tweens::Value<float>(from, to, seconds, set)->BindTo(*this);
}

std::string AudioManager::ChooseTrack() const {
    if (_backgroundMusic.empty()) Tirvo::LogError("There are no tracks in the music list!", LogChannel);
    if (_backgroundMusic.size() < 2) return GetRandomElement(_backgroundMusic);
    // The last track is left out of the draw: after A, a list of A, B and C leaves B or C.
    return GetRandomElement(Where(_backgroundMusic, [this](const auto& track) { return track != _lastBgPlayedMusic; }));
}

void AudioManager::SetBackgroundMusicQuieter(double duration, float volume, bool ignoreIfSoundIsOff) {
    if (ignoreIfSoundIsOff && !_areSoundsOn) return;
    const auto fadeTo = [this](float factor, double seconds) {
        const auto set = [this](float now) {
            _bgMusicExternalFade = now;
            ShowVolume(Type::Background);
        };
        return Tweens::To<float>([this] { return _bgMusicExternalFade; }, set, factor, seconds);
    };
    // Two sequences would both write the same factor, so the earlier one has to end first.
    if (_quieter) _quieter->Kill();
    const SequenceRef sequence = Tweens::MakeSequence();
    // With _fadeIn 1.5, _fadeOut 1 and a duration of 5, the factor reaches the wanted volume at
    // 1.5 seconds, holds it until 5 and is back at 1 at 6. A duration of 1 shortens the way down
    // to 1 second, so the two fades don't overlap.
    sequence->Insert(0, fadeTo(volume, std::min(_fadeIn, duration)));
    sequence->Insert(duration, fadeTo(1, _fadeOut));
    _quieter = sequence->BindTo(*this);
}

// Settings and interruptions ------------------------------------------------------------------------------------------

void AudioManager::MuteMusic(bool isMuted) {
    for (const Type type : AllMusic)
        Of(type).Sound.SetMuted(isMuted);
}

void AudioManager::SetMusicActive(bool isActive) {
    _isMusicOn = isActive;
    MuteMusic(!isActive);
    // The switcher is null until InitOnStart has run; before that, only the muting changes.
    if (isActive && _backgroundMusicSwitcher) _backgroundMusicSwitcher->ChangeBgMusicIfNeed();
}

void AudioManager::PauseForVideo() {
    MuteMusic(true);
    _soundEffectsSource.SetMuted(true);
    Music& music = Of(_currentBgMusicType);
    // Before any music has started, the current type is None, whose slot has no loop, so only the
    // muting takes effect.
    if (!music.Loop || !music.Loop->IsPlaying()) return;
    // Pause the clip together with its fades, which would end before it otherwise.
    music.Loop->Pause();
    music.Sound.Pause();
}

void AudioManager::ResumeAfterVideo() {
    _soundEffectsSource.SetMuted(!_areSoundsOn);
    // Checks every type, because the current one may have changed during the video. Loops that are
    // over or already running are passed over.
    for (const Type type : AllMusic) {
        Music& music = Of(type);
        if (!music.Loop || music.Loop->IsOver() || music.Loop->IsPlaying()) continue;
        music.Loop->Resume();
        music.Sound.Play();
    }
    // Comes last and unmutes the music only if the player's setting allows it.
    SetMusicActive(_isMusicOn);
}

void AudioManager::FollowAudioMessage() {
    // DraggingPause matches neither case, so the mixer stays where it is while the position is
    // dragged.
    const auto state = audioMessagesSourcePlayer->CurrentState();
    if (state == AudioSourcePlayer::State::Paused) Mixer::MoveTo(inChat, _transitionOut);
    if (state == AudioSourcePlayer::State::Playing) Mixer::MoveTo(audioMessage, _transitionAudioMessageIn);
}
