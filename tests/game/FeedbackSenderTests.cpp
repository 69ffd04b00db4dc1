/*
 * Checks the mails a player can send to the support, up to the link handed to the device. A
 * RecordingDevice takes the place of the phone and keeps the links in Opened. Sending gathers
 * details about the player first and so needs time, which the tests give with Pass before they
 * look at the result.
 */
#include "game/FeedbackSender.h"
#include "game/Game.h"
#include "game/Network/Client.h"
#include "game/Utils/EmailController.h"
#include "tests/game/GameUiTest.h"
#include "tests/game/RecordingDevice.h"

using testing::HasSubstr;
using testing::StartsWith;

class FeedbackTest : public GameUiTest {
protected:
    FeedbackTest() {
        Services::Use<Device>(Phone);
        ShowWithGame("");
    }
    // Initialised before the constructor's body runs, so it is ready to be installed there before
    // the game is shown.
    std::shared_ptr<RecordingDevice> Phone = std::make_shared<RecordingDevice>();
};

TEST_F(FeedbackTest, OneMailAtATime) {
    FeedbackSender::SendFeedback(FeedbackSender::SettingsSource);
    // The second request comes while the first mail is still being prepared and is dropped. After
    // that mail has opened, the third request further down goes through.
    FeedbackSender::SendFeedback(FeedbackSender::SettingsSource);
    Pass(2);
    ASSERT_EQ(Phone->Opened.size(), 1u);
    // The reference points into a vector that grows with the next mail, so it is read only before
    // that one is sent.
    const std::string& mail = Phone->Opened[0];
    EXPECT_THAT(mail, StartsWith("mailto:support@halvoria.example?subject=Halvoria&body=Hi%20Halvoria%20team%21%20"));
    // The body is percent-encoded: %3A is a colon, %20 a space and %0A the end of a line.
    for (const char* line :
         {"OS%3A%20PearOS%203%0A", "Build%20version%3A%201.2.3%20%23", "User%20ID%3A%20phone-1%0A",
          "Linked%20account%3A%20None%0A", "System%20Language%3A%20German%0A", "Feedback%20Source%3A%20settings%0A",
          "Region%3A%20Not%20available%0A", "Network%20ID%3A%20"})
        EXPECT_THAT(mail, HasSubstr(line));

    FeedbackSender::SendFeedback(FeedbackSender::AppConfigLoaderSource);
    Pass(2);
    ASSERT_EQ(Phone->Opened.size(), 2u);
    EXPECT_THAT(Phone->Opened[1], HasSubstr("?subject=Halvoria%20app_config_loader&"));
}

TEST_F(FeedbackTest, AMailWhoseDetailsFailDoesNotOpenAndDoesNotBlockTheNextOne) {
    struct Nowhere : INetworkConfiguration {
        std::string project() const override { return "tq"; }
        std::vector<std::string> baseConfigServerUrls() const override { return {"https://127.0.0.1:1"}; }
    };
    // Static, so that it outlives the game, which is still there when the test's body ends.
    static const Nowhere nowhere;
    Game::Instance()->Build<Client>(nowhere);
    // The second round must fail with its own error; if the first failure left the sender busy,
    // nothing would be logged.
    for (int i = 0; i < 2; ++i) {
        FeedbackSender::SendFeedback(FeedbackSender::SettingsSource);
        Pass(2);
        EXPECT_THAT(TakeErrors(), HasSubstr("Couldn't load config from all available uris"));
    }
    EXPECT_TRUE(Phone->Opened.empty());
}

TEST_F(FeedbackTest, MailsCarryEveryLetter) {
    EmailMessaging::EmailController::SendMessage("a b+c&d=ü", "", {});
    EmailMessaging::EmailController::SendMessage("", "x", {"a@b.example", "c@d.example"});
    // A bare & or = would be read as part of the link's syntax, so both are encoded, and ü becomes
    // its two UTF-8 bytes. Addresses are joined by a comma, and an empty subject or body keeps its
    // key.
    EXPECT_EQ(Phone->Opened, (std::vector<std::string>{"mailto:?subject=a%20b%2Bc%26d%3D%C3%BC&body=",
                                                       "mailto:a@b.example,c@d.example?subject=&body=x"}));
}
