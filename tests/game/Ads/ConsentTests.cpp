/*
 * Checks when the player is asked for consent and what four services may note before and after the
 * answer. The hook `Lent` catches the question, and Answer calls it back with a choice. Each Begin
 * acts as a launch on the same folder: new services, one message to each, then a new controller.
 * Saved answers and written lines thus carry over to the next launch within a test. The test of
 * conversion data stands apart and needs none of this.
 */
#include "engine/Assets/Resources.h"
#include "engine/Core/Files.h"
#include "game/Ads/Didomi/DidomiController.h"
#include "game/KVOD/KVODController.h"
#include "services/LocalConsent.h"
#include "services/SocialNetwork.h"
#include "tests/game/Network/LocalStudio.h"

namespace {

class ConsentTest : public WireTest {
protected:
    using Choice = LocalConsent::Choice;

    ConsentTest() {
        Resources::AddFolder(SOURCE_DIR "/assets");
        // The hook is static and holds `this`, so the destructor has to clear it.
        LocalConsent::Lent = [this](std::optional<Choice>, LocalConsent::OnAnswer onAnswer) { _answer = onAnswer; };
    }
    ~ConsentTest() override {
        LocalConsent::Lent = {};
        Resources::Clear();
    }

    /// As the program does; every service is told something before the question.
    void Begin(bool isEnabled = true) {
        Services::UseLocal(Folder, "1.0.0");
        TellAll();
        Consent = MakeOwn<DidomiController>(isEnabled);
        // Adds one letter for each change. The string isn't emptied between launches.
        Consent->OnConsentPersonalizedAdsChanged.Add(Consent.Get(),
                                                     [this](bool isYes) { Changes += isYes ? 'y' : 'n'; });
        Consent->Init();
        if (!isEnabled) LocalConsent::Skip();
        Pass(0.1);
    }
    static void TellAll() {
        Services::Analytics().LogEvent("event", {});
        Services::Attribution().TrackEvent("event", {});
        Services::Crashes().Log("line");
        Services::SocialNetwork().ActivateApp();
    }
    bool IsAsked() const { return static_cast<bool>(_answer); }
    void Answer(std::optional<Choice> choice) {
        // Needs an open question. The callback is taken out before it is called, so IsAsked turns
        // false and a question asked during the answer isn't overwritten.
        std::exchange(_answer, {})(choice);
        Pass(0.1);
    }
    /// The number of lines at each service.
    std::string Told() const {
        // One digit for each service in the order of the loop: "0100" is one line at analytics. A
        // file that doesn't exist counts as 0.
        std::string counts;
        for (const char* name : {"crashes", "analytics", "attribution", "social"})
            counts += std::to_string(
                std::ranges::count(Files::Read(Folder / (name + std::string(".jsonl"))).value_or(""), '\n'));
        return counts;
    }

    Own<DidomiController> Consent;
    std::string Changes;

private:
    LocalConsent::OnAnswer _answer;
};

}  // namespace

TEST_F(ConsentTest, NothingIsNotedBeforeTheAnswerAndAfterwardsOnlyWhatItAllows) {
    Begin();
    EXPECT_FALSE(Consent->HasAcceptedPersonalizedAds());
    EXPECT_EQ(Told(), "0000");
    // Visits concern analytics alone: its line, held back since Begin, is written now, and those
    // of the other three never come.
    Answer(Choice{.visits = true});
    EXPECT_EQ(Told(), "0100");

    Consent->ShowPreferences("test");
    Answer(Choice{});
    TellAll();
    EXPECT_EQ(Changes, "n") << "the same status twice is no news";
    Consent->ShowPreferences("test");
    Answer(Choice{.adverts = true});
    EXPECT_EQ(Changes, "ny");
    EXPECT_EQ(Told(), "0100") << "what was refused doesn't come later";

    // The saved choice now allows adverts but no visits. Attribution and social gain the line of
    // this launch, while analytics keeps only its old one.
    Begin();
    EXPECT_FALSE(IsAsked());
    EXPECT_TRUE(Consent->HasAcceptedPersonalizedAds());
    EXPECT_EQ(Told(), "0111");
}

TEST_F(ConsentTest, AQuestionThatWentUnansweredOrADamagedAnswerIsAskedAgain) {
    Begin();
    Answer(std::nullopt);
    // The text breaks off in the middle of a value. Answer has emptied the callback, so IsAsked
    // can be true below only if the new launch asks.
    Files::Write(Folder / "save/consent.json", R"({"choice": {"adverts": tr)");
    Begin();
    EXPECT_TRUE(IsAsked());
    EXPECT_EQ(Told(), "0000");
    EXPECT_EQ(Changes, "");
}

TEST_F(ConsentTest, ThePlayerIsNotAskedWhereItIsNotRequiredOrSwitchedOff) {
    Begin(false);
    EXPECT_TRUE(Consent->HasAcceptedPersonalizedAds());
    EXPECT_FALSE(Consent->IsConsentRequired()) << "the privacy button would open nothing";
    EXPECT_EQ(Told(), "1111");
    Files::Write(Folder / "save/consent.json", R"({"required": false})");
    Begin();
    EXPECT_EQ(Changes, "y");
    // This choice allows nothing. Switched off, the controller still reports acceptance and asks
    // no question, but after three launches each service has only two lines.
    Files::Write(Folder / "save/consent.json", R"({"choice": {}})");
    Begin(false);
    EXPECT_FALSE(IsAsked());
    EXPECT_EQ(Told(), "2222");
    EXPECT_TRUE(Consent->HasAcceptedPersonalizedAds());
}

TEST(KVODControllerTest, ConversionDataGoesToTheLastWaitingCallbackAndToEachLaterOne) {
    KVODController controller;
    std::string heard;
    const auto ear = [&heard](char name) { return [&heard, name](const auto&) { heard += name; }; };
    controller.GetConversionData(ear('a'));
    // The second caller takes the place of the first, which is still waiting. The data then goes
    // to `b` once, and `c`, who comes later, is served at once from what was kept.
    controller.GetConversionData(ear('b'));
    controller.OnConversionDataSuccess({});
    controller.OnConversionDataSuccess({});
    controller.GetConversionData({});
    controller.GetConversionData(ear('c'));
    EXPECT_EQ(heard, "bc");
}
