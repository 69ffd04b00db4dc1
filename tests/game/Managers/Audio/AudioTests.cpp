/*
 * Checks background music, sound effects and voice messages on a small page that the fixture
 * builds for itself. The constructor writes tones and a sound pack to a temporary folder, packages
 * them, and shows an AudioManager with one AudioSourcePlayer inside. A test then opens fake
 * screens on its own ScreenManager, passes that manager to InitOnStart with one switch for music
 * and one for sounds, and lets time run with Pass. What counts is which source plays afterwards,
 * how loud it is and how far it has come, so most checks depend on the seconds passed before them.
 */
#include "engine/Ui/Canvas.h"
#include "game/Managers/Audio/AudioManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/PopupScreen.h"
#include "tests/engine/Sound/Wave.h"
#include "tests/game/GameUiTest.h"

using testing::HasSubstr;
using Type = BackgroundMusicType;

namespace {

/// A screen with the name of one of the game's.
template <int Number>
class Screen : public BaseScreen {
public:
    // Each instantiation has its own static info, so Main, Chat and Store are different classes to
    // whoever compares ClassInfo. Number is an index into the names and has to stay between 0 and
    // 3.
    static const ClassInfo& Info() {
        static constexpr const char* names[] = {"MainScreen", "ChatScreen", "CutsceneScreen", "StoreScreen"};
        static const ClassInfo info = ClassInfo::Of<Screen>(names[Number], &BaseScreen::Info());
        return info;
    }
    const ClassInfo& GetClass() const override { return Info(); }
};
using Main = Screen<0>;
using Chat = Screen<1>;
using Store = Screen<3>;

// One channel of 8000 equal samples a second, so Tone(8) holds 64000 of them. The cast drops a
// fraction of a sample.
std::string Tone(double seconds) {
    return Wave(8000, 1, std::vector<int16_t>(static_cast<std::size_t>(8000 * seconds), 1000));
}

/// All music lasts 8 seconds.
class AudioTest : public GameUiTest {
protected:
    AudioTest() {
        const std::string folder = Temp.Path() / "sounds";
        std::filesystem::create_directories(folder);
        for (const char* name : {"Hub1", "Hub2", "Chat", "Date", "Click"})
            std::ofstream(folder + "/" + name + ".wav", std::ios::binary) << Tone(8);
        std::ofstream(folder + "/Short.wav", std::ios::binary) << Tone(1);
        std::ofstream(folder + "/Pack.json") << R"({"soundResources": [
            {"soundType": 6, "clip": "Short"},
            {"soundType": 2, "clip": "Click"}, {"soundType": 16, "clip": "Chat"}, {"soundType": 17, "clip": "Date"}]})";
        // Each stream above is a temporary that closes at the end of its statement, so the files
        // are complete before the folder is packaged.
        Package(folder);
        // Two hub tracks are needed, since a test expects another one after a return to the
        // background music. The "Music" values are volumes of that mixer group: the tests read 5
        // in a chat and 1 during a voice message.
        Show(
            R"(<AudioManager name="Audio" soundPack="Pack" backgroundMusic="Hub1 Hub2" audioMessagesSourcePlayer="#Voice"
                 inDefaultState="Music 6" inChat="Music 5" inCutscene="Music 4" audioMessage="Music 1">
                 <AudioSourcePlayer name="Voice"/></AudioManager>)");
        Audio = &Find<AudioManager>("Audio");
        Voice = &Find<AudioSourcePlayer>("Voice");
    }

    // Registers the screen before it announces the change, so that whoever looks at the stack then
    // finds the new screen there. The caller gets a reference with which it can close the screen
    // again.
    template <class T>
    T& Open() {
        T& screen = Object::Create("Screen", &Page->GetObject()).template Add<T>();
        Screens.RegisterScreen(screen);
        Screens.OnScreensStackChanged();
        return screen;
    }
    bool Plays(Type type) const { return Audio->MusicSource(type).IsPlaying(); }
    float Volume(Type type) const { return Audio->MusicSource(type).Volume(); }

    ScreenManager Screens;
    Ref<AudioManager> Audio;
    Ref<AudioSourcePlayer> Voice;
};

}  // namespace

TEST_F(AudioTest, MusicFollowsTheTopmostScreenThatHasAny) {
    Open<Main>();
    Audio->InitOnStart(Screens, true, true);
    Pass(1.6);
    EXPECT_TRUE(Plays(Type::Background));
    EXPECT_NEAR(Volume(Type::Background), 0.055f, 1e-4);
    const std::string track = Audio->MusicSource(Type::Background).CurrentClip()->Name();

    // The store has no music of its own, so the type stays as it is. The second store then lies on
    // top of the chat, and the chat's music must win over the main screen's because it is nearer
    // to the top.
    Open<Store>();
    EXPECT_EQ(Audio->CurrentMusicType(), Type::Background);
    Chat& chat = Open<Chat>();
    Open<Store>();
    // After half a second the old piece still plays but is already fading. After 2.7 s in all it
    // has stopped and the chat's music has taken over.
    Pass(0.5);
    EXPECT_TRUE(Plays(Type::Background));
    EXPECT_LT(Volume(Type::Background), 0.055f);
    Pass(2.2);
    EXPECT_FALSE(Plays(Type::Background));
    EXPECT_TRUE(Plays(Type::Chat));
    EXPECT_FLOAT_EQ(Mixer::GroupVolume("Music"), 5);

    // The chat is closed from beneath the second store, which leaves no screen with chat music.
    Screens.CloseScreen(chat);
    Pass(1.1);
    EXPECT_TRUE(Plays(Type::Background));
    EXPECT_NE(Audio->MusicSource(Type::Background).CurrentClip()->Name(), track);
}

// A track lasts 8 s. At 7.9 s it has almost faded out, and at 9.6 s it is 9.6 - 8 = 1.6 s into its
// next round, with the fade in behind it.
TEST_F(AudioTest, APieceStartsOverWithItsFades) {
    Audio->InitOnStart(Screens, true, true);
    Pass(7.9);
    EXPECT_LT(Volume(Type::Background), 0.01f);
    Pass(1.7);
    EXPECT_NEAR(Volume(Type::Background), 0.055f, 1e-4);
    EXPECT_NEAR(Audio->MusicSource(Type::Background).Seconds(), 1.6, 0.05);
}

// Counted from the start, the music changes to the chat's at 2 s and back at 2.5 s. At 4.6 s the
// background music is 1.1 s old, so it began at about 3.5 s, one second after the second change.
// The check at 3.1 s catches a start that is left over from the first change.
TEST_F(AudioTest, MusicStartsOnceAfterAQuickReturn) {
    Audio->InitOnStart(Screens, true, true);
    Pass(2);
    Audio->PlayBackgroundMusic(Type::Chat);
    Pass(0.5);
    Audio->PlayBackgroundMusic(Type::Background);
    Pass(0.6);
    EXPECT_FALSE(Plays(Type::Background)) << "the first change has started it, although a second one followed";
    Pass(1.5);
    EXPECT_TRUE(Plays(Type::Background));
    EXPECT_FALSE(Plays(Type::Chat));
    EXPECT_NEAR(Audio->MusicSource(Type::Background).Seconds(), 1.1, 0.05);
}

// While music is off the type stays None, even when a chat opens. Switching it on has to look at
// the screens that are open by then, which is why the chat's music begins and not the main
// screen's.
TEST_F(AudioTest, MusicThatIsOffBeginsWhenItIsSwitchedOn) {
    Open<Main>();
    Audio->InitOnStart(Screens, false, true);
    Open<Chat>();
    Pass(1);
    EXPECT_EQ(Audio->CurrentMusicType(), Type::None);
    Audio->SetMusicActive(true);
    Pass(0.1);
    EXPECT_TRUE(Plays(Type::Chat));
    EXPECT_FALSE(Audio->MusicSource(Type::Chat).IsMuted());
}

TEST_F(AudioTest, MusicWaitsForAnAdvertAndAVoiceMessageGoesOn) {
    Audio->InitOnStart(Screens, true, false);
    Pass(2);
    // A minute of voice can't run out by itself during the 30 s of the advert.
    Voice->ChangeClip(Clip::FromBytes("Hello", Tone(60)), 0, 0, 0, false);
    Audio->PauseForVideo();
    EXPECT_EQ(Voice->CurrentState(), AudioSourcePlayer::State::Playing);
    EXPECT_TRUE(Audio->MusicSource(Type::Background).IsMuted());
    Pass(30);
    Audio->ResumeAfterVideo();
    Pass(0.5);
    EXPECT_FALSE(Audio->MusicSource(Type::Background).IsMuted());
    // The music was 2 s old when the advert began, and 2 + 0.5 = 2.5 shows that the 30 s didn't
    // count. The full volume shows that it goes on without a new fade in.
    EXPECT_NEAR(Audio->MusicSource(Type::Background).Seconds(), 2.5, 0.05);
    EXPECT_NEAR(Volume(Type::Background), 0.055f, 1e-4);
}

TEST_F(AudioTest, AWheelLowersTheMusicForAWhile) {
    Audio->InitOnStart(Screens, true, false);
    Pass(1.6);
    Audio->SetBackgroundMusicQuieter(1, 0.5f, true);
    Pass(0.9);
    EXPECT_NEAR(Volume(Type::Background), 0.055f, 1e-4) << "nothing else sounds that it could disturb";
    // With sounds off the first request changed nothing. Now the same kind of request halves the
    // volume, 0.055 * 0.5 = 0.0275, and 1.2 s after that check the music is back at its level.
    Audio->SetSoundsActive(true);
    Audio->SetBackgroundMusicQuieter(0.5, 0.5f, true);
    Pass(0.5);
    EXPECT_NEAR(Volume(Type::Background), 0.0275f, 1e-3);
    Pass(1.2);
    EXPECT_NEAR(Volume(Type::Background), 0.055f, 1e-4);
}

TEST_F(AudioTest, WhatIsMissingIsLogged) {
    Audio->PlaySoundEffect(SoundEffectEnum::ButtonClick);
    EXPECT_EQ(TakeErrors(), "");
    Audio->PlaySoundEffect(SoundEffectEnum::Match);
    EXPECT_THAT(TakeErrors(), HasSubstr("Can't find sound: Match in dictionary!"));
    // This way in passes a name instead of an enum value, but it must end in the same lookup and
    // the same message.
    PopupScreen::OnSound("PopupClose");
    EXPECT_THAT(TakeErrors(), HasSubstr("Can't find sound: PopupClose in dictionary!"));
}

TEST_F(AudioTest, AVoiceMessagePlaysToItsEndAndThenFromTheStart) {
    int ends = 0;
    Voice->OnAudioHasReachedTheEndEvent.Add(Voice.Get(), [&] { ++ends; });
    const ClipPtr clip = Clip::FromBytes("Hello", Tone(1));
    // The clip of 1 s starts halfway, so it is at 0.6 s after the first wait and would pass its
    // end during the second. It then rests on its last sample, Length() - 1, and reports the end
    // once.
    Voice->ChangeClip(clip, 0, 0, 0.5f, false);
    EXPECT_EQ(Voice->CurrentState(), AudioSourcePlayer::State::Playing);
    Pass(0.1);
    EXPECT_FLOAT_EQ(Mixer::GroupVolume("Music"), 1);
    EXPECT_NEAR(Voice->AudioSource().Seconds(), 0.6, 0.05);
    Pass(0.6);
    EXPECT_TRUE(Voice->IsCompleted());
    EXPECT_EQ(Voice->CurrentState(), AudioSourcePlayer::State::Paused);
    EXPECT_EQ(Voice->AudioSource().Position(), clip->Length() - 1);
    EXPECT_EQ(ends, 1);

    // A start at the very end goes round to the beginning, and whole rounds of 1 s leave 0.3 of
    // the 2.3 s.
    Voice->ChangeClip(clip, 0, 0, 1, true);
    Pass(2.3);
    EXPECT_FALSE(Voice->IsCompleted()) << "one that repeats has no end";
    EXPECT_NEAR(Voice->AudioSource().Seconds(), 0.3, 0.05);
}

TEST_F(AudioTest, AVoiceMessageIsSilentWhileItsPositionIsDragged) {
    for (const float place : {0.25f, 1.f}) {
        Voice->ChangeClip(Clip::FromBytes("Hello", Tone(2)), 0, 0, 0, false);
        Voice->SetDraggingPauseState(true);
        Voice->SetProgress(place);
        EXPECT_FALSE(Voice->AudioSource().IsPlaying());
        Voice->SetDraggingPauseState(false);
        EXPECT_EQ(Voice->CurrentState(),
                  place < 1 ? AudioSourcePlayer::State::Playing : AudioSourcePlayer::State::Paused);
        // In a clip of 2 s the place 0.25 is 0.5 s, and playing goes on from there once the drag
        // ends. The place 1 is the end, so the player stays paused.
        const double seconds = place < 1 ? 0.5 : 2;
        EXPECT_NEAR(Voice->AudioSource().Seconds(), seconds, 0.01);
    }
}

TEST_F(AudioTest, TheNextVoiceMessageIsAsLoudAsTheLastOne) {
    const ClipPtr clip = Clip::FromBytes("Hello", Tone(2));
    Voice->ChangeClip(clip, 0, 0.5, 0, false);
    // The second change comes at once, while the first is still under way. The level that the
    // first had reached by then must not become the full volume of the second.
    Voice->ChangeClip(clip, 0.2, 0.5, 0, false);
    Pass(0.8);
    EXPECT_FLOAT_EQ(Voice->AudioSource().Volume(), 1);

    Voice->ChangeClip(clip, 0.5, 0, 0, false);
    // Interrupts a change that is still under way. A second later no clip may have come back, and
    // the volume must be ready for the next message.
    Voice->StopAndClear();
    Pass(1);
    EXPECT_FALSE(Voice->AudioSource().CurrentClip()) << "it still plays after StopAndClear";
    EXPECT_FLOAT_EQ(Voice->AudioSource().Volume(), 1);
}
