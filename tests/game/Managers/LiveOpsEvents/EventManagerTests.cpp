/*
 * Drives the event manager with a schedule written as JSON and a clock set by hand, and compares
 * what it announces with what it says is running. Schedule builds the config and passes on to
 * Launch, which builds a manager and listens to it; At then moves the time, runs one slow update
 * and returns the result as text. A manager launched again works on the same storage, which is how
 * the tests tell saved state from state in memory.
 */
#include "engine/Core/Files.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Toggle.h"
#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Extensions/DateExtensions.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/KVOD/Bank/PurchaseData.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"
#include "studio/Server/Calendar.h"
#include "tests/game/HubTest.h"

namespace {

class EventManagerTest : public HubTest {
protected:
    /// Events run in English and without an install delay unless their record says otherwise.
    void Schedule(const std::string& events, double general = -1) {
        Json document{{"generalAppInstallLaunchDelayHours", general}, {"Events", Json::array()}};
        for (const Json& event : ParseJson(events)) {
            // The defaults go in first and the record is laid over them, so a record can replace a
            // default or take it away, as "Languages": null does.
            document["Events"].push_back({{"StartDate", "01.03.2026 10:00"}, {"Languages", {"EN"}}});
            document["Events"].back().update(event);
        }
        _config = std::make_unique<EventsConfig>(FromJson<EventsConfig>(document));
        _config->Initialize();
        Launch();
    }
    void Launch() {
        auto& events = Game::Instance()->Build<EventManager>(*Game::Storage(), *_config);
        // Each launch builds another manager, so the pointer is renewed. The listeners are added
        // before Init, or a notification raised there would be lost.
        Events = &events;
        events.OnEventStarted.Add(&events, [this](const std::string& id) { Heard += " +" + id; });
        events.OnEventEnded.Add(&events, [this](const std::string& id) { Heard += " -" + id; });
        events.Init();
    }
    static void SetClock(std::string_view date) {
        TimeManager& time = *Game::TimeManager();
        // The offset grows by the distance between the present and the wanted time. With an offset
        // of one hour and the time at 10:00, asking for 12:00 gives an offset of three hours. The
        // date must be readable, since the result of the parsing is dereferenced.
        time.DebugOffset(time.DebugOffset() + (*TryParseToDate(date) - time.Now()));
    }
    /// The notifications until that time, and the running events.
    std::string At(std::string_view date) {
        SetClock(date);
        Events->SlowUpdate();
        // Reading empties Heard, so a call reports what was raised since the last one, including
        // anything between the two calls.
        std::string text = std::exchange(Heard, "") + " |";
        for (const EventConfig* event : Events->ActualEvents())
            text += " " + event->EventName;
        return text;
    }

    EventManager* Events = nullptr;
    std::string Heard;

private:
    std::unique_ptr<EventsConfig> _config;
};

}  // namespace

TEST_F(EventManagerTest, AnEventRunsFromItsFirstMomentToItsLastAndAgainInItsNextPeriod) {
    // The sale takes the default start. The wheel follows its periods and not the end of its own
    // record, and the period that starts "tomorrow" is passed over without spoiling the other two.
    Schedule(R"([{"EventName": "sale", "EndDate": "03.03.2026 23:59"},
        {"EventName": "wheel", "EndDate": "01.05.2026 0:00", "PeriodicityConfigs": [
            {"StartDate": "01.03.2026 10:00", "EndDate": "03.03.2026 10:00"}, {"StartDate": "tomorrow"},
            {"StartDate": "10.03.2026 10:00", "EndDate": "12.03.2026 10:00"}]}])");
    EXPECT_EQ(At("01.03.2026 9:59"), " |");
    // Before the start the timer already counts to the end of the coming period: one minute until
    // 10:00 on 1 March, then 48 hours until 10:00 on 3 March.
    EXPECT_EQ(Events->GetTimer("wheel"), TimeSpan::Hours(48) + TimeSpan::Minutes(1));
    EXPECT_EQ(At("01.03.2026 10:01"), " +sale +wheel | sale wheel");
    EXPECT_EQ(At("03.03.2026 10:00"), " | sale wheel") << "the end is included";
    // One second past the end is enough. The queries go by the present time, while the
    // notification waits for the next slow update.
    Clock::Step(1);
    EXPECT_FALSE(Events->IsEventActualNow("wheel"));
    EXPECT_EQ(Events->GetStartDate("wheel"), Date::Of(2026, 3, 10, 10)) << "the dates of the next period";
    EXPECT_EQ(Heard, "") << "a query raises no notification";
    // The new manager knows from the storage what was running. It first raises the ends that were
    // passed in the meantime, those of the wheel's first period and of the sale, and then the
    // start of the wheel's second period.
    Launch();
    EXPECT_EQ(At("10.03.2026 10:01"), " -wheel -sale +wheel | wheel");
    EXPECT_EQ(At("02.03.2026 10:01"), " -wheel +sale +wheel | sale wheel") << "the clock was set back";
    EXPECT_EQ(At("11.04.2026 10:01"), " -sale -wheel |");
    // With no period left to come, the dates stay those of the last one.
    EXPECT_EQ(Events->GetEndDate("wheel"), Date::Of(2026, 3, 12, 10));
    EXPECT_TRUE(Events->IsEventPassed("wheel") && Events->IsEventPassed("unknown"));
}

TEST_F(EventManagerTest, LanguageCohortAndInstallDelayDecideWhoSeesAnEvent) {
    const auto weeks = [](const char* more) {
        return fmt::format(R"({{"StartDate": "01.02.2026 0:00", "EndDate": "01.04.2026 0:00", {}}})", more);
    };
    // The general delay is 24 hours here. "next day" and "russian" have no delay of their own and
    // take it, while 0 and 72 replace it for the other two. The dates are wide enough to play no
    // part.
    Schedule("[" + weeks(R"("EventName": "at once", "AppInstallLaunchDelayHours": 0)") + "," +
                 weeks(R"("EventName": "later", "AppInstallLaunchDelayHours": 72)") + "," +
                 weeks(R"("EventName": "next day")") + "," +
                 weeks(R"("EventName": "russian", "Languages": ["EN", "RU"])") + "]",
             24);
    const auto day = [](int days) {
        // The text has no seconds, so a minute is added to make up for those cut off. After an
        // install at 10:00:40 the first day is full at 10:00:40, and the text says 10:01, which is
        // 20 seconds later; without the minute it would say 10:00 and be too early.
        const Date date = Game::Player()->InstallDate().ToLocal() + TimeSpan::Days(days) + TimeSpan::Minutes(1);
        return fmt::format("{} {:02}:{:02}", ToShortDateStringCultureIndependent(date), date.Hour(), date.Minute());
    };
    EXPECT_EQ(At(day(0)), " +at once | at once");
    EXPECT_EQ(At(day(1)), " +next day +russian | at once next day russian");
    Game::LocalizationManager()->SetLanguage("RU");
    EXPECT_EQ(At(day(1)), " | russian") << "without a notification, because the event may return";
    // Back in English, "at once" and "next day" are running again without a second start, because
    // no end was raised when the language hid them. Just "later" is new, as its 72 hours are over.
    Game::LocalizationManager()->SetLanguage("EN");
    EXPECT_EQ(At(day(3)), " +later | at once later next day russian");

    // The single cohort allows "later" alone, so the other events must stop for this player
    // although their dates, languages and delays still fit.
    SolvencyCohortConfig cohorts;
    ReadJson(R"({"startScoringPeriodDate": "01.03.2024 0:00", "endScoringPeriodDate": "07.03.2024 23:59",
        "solvencyCohorts": [{"solvencyRateId": "low", "availableGameEventIds": ["later"]}]})",
             cohorts);
    cohorts.Initialize();
    const ProductsConfig products;
    const Event<const PurchaseData&> purchases;
    Game::Instance()
        ->Build<SolvencyCohortManager>(cohorts, products, *Game::Storage(), *Game::TimeManager(),
                                       *Game::AnalyticsController())
        .Init(const_cast<Event<const PurchaseData&>&>(purchases));
    EXPECT_TRUE(Events->IsEventActualNow("later"));
    EXPECT_FALSE(Events->IsEventActualNow("at once")) << "the cohort counts at once, not only at the next minute";
}

TEST_F(EventManagerTest, ABrokenScheduleRunsNothingAndListenersMayQueryTheManager) {
    // The first five records must not run: a start with slashes, an end in another notation,
    // periods of which none can be read, a discount of 50 where the sale has 0.5, and no languages
    // at all. Of the two sales the first counts, as its end on 3 March shows below.
    Schedule(R"([{"EventName": "american", "StartDate": "03/01/2026 10:00", "EndDate": "03.03.2026 10:00"},
        {"EventName": "endless", "EndDate": "2026-03-03"},
        {"EventName": "no period", "EndDate": "03.03.2026 10:00", "PeriodicityConfigs": [{"StartDate": "?"}]},
        {"EventName": "paid_interactives_live_ops_sale", "EndDate": "03.03.2026 10:00", "Discount": 50},
        {"EventName": "nobody's", "EndDate": "03.03.2026 10:00", "Languages": null},
        {"EventName": "sale", "EndDate": "03.03.2026 10:00", "Discount": 0.5, "Characters": ["maren"]},
        {"EventName": "sale", "EndDate": "04.03.2026 10:00"}])");
    std::string running;
    // This listener runs in the middle of the slow update, so the manager must have its running
    // events in order before it notifies. The first query yields the name of the event that has
    // the character, and the second adds " runs".
    Events->OnEventStarted.Add(Events, [&](const std::string& id) {
        if (id != "sale") return;
        running = *Events->IsActualEventCharacter("maren") + (Events->IsEventActualNow(id) ? " runs" : "");
    });
    EXPECT_EQ(At("02.03.2026 10:00"), " +sale | sale");
    EXPECT_EQ(running, "sale runs");
    EXPECT_EQ(At("03.03.2026 10:01"), " -sale |");
    // Half of 47 is 23.5, so the expected 25 is not the bare product.
    EXPECT_EQ(Events->GetDiscountByEvent("sale", 47).Value, 25);
    EXPECT_EQ(Events->GetTimer("no period"), TimeSpan());
}

TEST_F(EventManagerTest, EventsGoOnWhenTheScheduleIsMissingAtAStart) {
    const char* schedule = R"([{"EventName": "sale", "EndDate": "03.03.2026 10:00"},
                               {"EventName": "wheel", "EndDate": "04.03.2026 10:00"}])";
    Schedule(schedule);
    EXPECT_EQ(At("02.03.2026 10:00"), " +sale +wheel | sale wheel");
    // An empty schedule runs nothing, but it must not raise an end either, because the saved ends
    // of both events are still to come.
    Schedule("[]");
    EXPECT_EQ(At("02.03.2026 11:00"), " |");
    Schedule(schedule);
    EXPECT_EQ(At("02.03.2026 12:00"), " | sale wheel") << "they go on where they were";
    Schedule("[]");
    EXPECT_EQ(At("03.03.2026 10:01"), " -sale |") << "it ends at its saved end, so that its rewards are paid";

    // The record now ends two days later than the saved wheel. The wheel goes on without a new
    // start, and the later end has to be saved in place of the old one.
    Schedule(R"([{"EventName": "wheel", "EndDate": "06.03.2026 10:00"}])");
    EXPECT_EQ(At("03.03.2026 12:00"), " | wheel");
    Schedule("[]");
    // The old end, 10:00 on 4 March, is a day ago. Silence here proves that the saved end moved to
    // 6 March.
    EXPECT_EQ(At("05.03.2026 10:00"), " |") << "it was prolonged";
}

TEST_F(EventManagerTest, AnEventIsAnnouncedAndShownUntilThePlayerSwitchesItsPopupOff) {
    const std::string kiss = GameEventIds::FreeBlowKissLiveOps;
    // The popup may be shown 24 hours ahead, from 18:00 on 6 March. The test asks at 17:59, a
    // minute too early, and then an hour before the start.
    Schedule(
        R"([{"EventName": "free_blow_kiss_live_ops", "StartDate": "07.03.2026 18:00", "EndDate": "07.03.2026 22:00",
                  "HoursOffsetBeforeStartDateToShowPopup": 24}])",
        24);
    const auto read = [](const char* name) {
        // The top screen is looked up on each call, so the same helper serves the popup that is
        // open at the moment.
        return Ref(Game::ScreenManager()->GetTopScreen())->GetObject().FindByName(name);
    };
    SetClock("06.03.2026 17:59");
    EXPECT_FALSE(Events->TryShowUpcomingEventPopup(kiss));
    SetClock("07.03.2026 17:00");
    const Ref<BaseEventPopup> upcoming = Events->TryShowUpcomingEventPopup(kiss);
    ASSERT_TRUE(upcoming);
    Open("Full").CloseScreen();
    Pass(1);
    EXPECT_EQ(read("Title")->Get<Label>()->PlainText(), "Free kisses soon")
        << "also after another screen was open above it";
    EXPECT_FALSE(read("Enough")->IsActive());
    // It was 17:00 when the popup opened, so after 3601 more seconds the event has begun and the
    // announcement must have closed itself.
    Pass(3601);
    EXPECT_FALSE(upcoming) << "it begins";

    // Returns whether the manager showed the popup by itself. If it did, the player ticks "Enough"
    // before closing it, and that choice must outlast the next launch.
    const auto greet = [&] {
        BaseEventPopup* popup = Events->TryShowEventPopup(kiss);
        if (!popup) return false;
        Pass(1);
        read("Enough")->Get<Toggle>()->SetOn(true);
        popup->CloseImmediately();
        return true;
    };
    Events->SlowUpdate();
    EXPECT_TRUE(greet());
    Launch();
    EXPECT_FALSE(greet());
    // The switch holds back the popup that comes by itself. Asked for directly, it still opens,
    // and it closes when the event ends at 22:00.
    const Ref<BaseEventPopup> asked = Events->OpenEventPopup(kiss);
    Pass(4 * 3600);
    EXPECT_FALSE(asked) << "it is over";
}

TEST_F(EventManagerTest, TheStudiosCalendarIsTheSameWheneverItIsRead) {
    // The file is read afresh and the calendar writes its events for the given moment, so two
    // results differ by that moment alone.
    const auto read = [](Date now) {
        Json document = ParseJson(Files::Read(SOURCE_DIR "/studio/configuration/events_config.json").value());
        Calendar::WriteEvents(document, now, true);
        auto config = FromJson<EventsConfig>(document);
        config.Initialize();
        return config;
    };
    Errors.clear();
    const Date now = Date::Of(2026, 12, 26, 12);
    // The second reading is made as of 25 January, so the two schedules are written in different
    // years and still have to agree.
    const EventsConfig today = read(now), soon = read(now + TimeSpan::Days(30));
    EXPECT_THAT(Errors, testing::IsEmpty());
    ASSERT_EQ(today.Events.size(), 11);
    for (const EventConfig& event : today.Events) {
        EXPECT_THAT(event.Languages, testing::ElementsAre("EN", "RU"));
        const EventConfig& later = *std::ranges::find(soon.Events, event.EventName, &EventConfig::EventName);
        // For each of 300 days both schedules must know a period, and with the same start. The
        // pointers are used without a check, so a day without a period would crash the test and
        // not just fail it.
        for (int days = 0; days < 300; ++days) {
            const auto *one = event.FindPeriod(now + TimeSpan::Days(days)),
                       *other = later.FindPeriod(now + TimeSpan::Days(days));
            ASSERT_TRUE(one->Start == other->Start && one->Start < one->End) << event.EventName << " " << days;
        }
    }

    // No day has two popups at the start, whether the events run or are announced.
    std::map<std::int64_t, std::string> days;
    for (const EventConfig& event : today.Events) {
        // The third period is compared, so each event needs at least three; at() throws if there
        // are fewer.
        const auto& period = event.Periods.at(2);
        const Date first = period.Start - TimeSpan::Hours(event.HoursOffsetBeforeStartDateToShowPopup);
        // Counting from midnight keeps the last day in. From 18:00 on the 6th, steps of a day
        // would miss the 8th if the event ended there at 10:00.
        for (Date day = first.Midnight(); day <= period.End; day = day + TimeSpan::Days(1)) {
            // emplace keeps the first entry of a day and hands it back when a second event wants
            // the same day, so the message can name both.
            const auto [other, isFree] = days.emplace((day - Date()).DayPart(), event.EventName);
            EXPECT_TRUE(isFree) << event.EventName << " and " << other->second << ", " << day.DayOfWeek();
        }
    }
}
