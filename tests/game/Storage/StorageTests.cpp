/*
 * Checks the storages that keep a player's data in packed files: what a save writes, what a load
 * does with damaged files, how a server's state replaces the local one and what the metadata file
 * remembers. A Storage hands out shared objects by item name, and changes to them reach the file
 * with the next save. Most tests save, then read the file itself or open a second Storage on the
 * folder. The fixture collects log lines, so tests can also check what was reported.
 */
#include "engine/Core/Log.h"
#include "game/Storage/LocalStorage.h"
#include "game/Storage/MetadataStorage.h"
#include "game/Storage/Storage.h"
#include "tests/game/Storage/SaveFolder.h"

#include <chrono>
#include <gmock/gmock.h>
#include <thread>

using testing::Contains;
using testing::Each;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::Key;
using testing::Not;
using testing::Pair;
using testing::UnorderedElementsAre;

namespace {

struct PlayerData : IStorageOnLoadCallback, IStorageOnSaveCallback {
    int Gems = 30;
    std::string Name;
    int Loads = 0;
    int Saves = 0;
    // Loads is left out and so lives only in memory, while Saves goes into the file and shows that
    // OnSave ran before the text was made.
    RECORD(PlayerData, Gems, Name, Saves)
    SAVE_ITEM("PlayerData")

    void OnLoad() override { ++Loads; }
    void OnSave() override { ++Saves; }
};

// Claims the item name of PlayerData with another type, which a Storage must refuse while the
// first type is in use.
struct OtherPlayerData {
    int Gems = 0;
    RECORD(OtherPlayerData, Gems)
    SAVE_ITEM("PlayerData")
};

struct ChatHistoryData {
    std::vector<std::string> Lines;
    RECORD(ChatHistoryData, Lines)
    SAVE_ITEM("ChatHistoryData")
};

class StorageTests : public testing::Test {
protected:
    // The listener holds a pointer to this fixture, so it must go before the fixture does.
    ~StorageTests() override { Log::Remove(_listener); }

    // Save alone may leave the writing to be done later. Flush makes the files ready to look at
    // and tells whether the write succeeded.
    static bool Save(StorageBase& storage) {
        storage.Save();
        return storage.Flush();
    }

    SaveFolder _folder;
    std::vector<std::string> _errors;
    // Declared after _errors, so the vector exists before the first line can arrive.
    int _listener = Log::Listen([this](const LogLine& line) { _errors.push_back(line.Text); });
};

TEST_F(StorageTests, KeepsChangedItemsAndThoseThatWereNotRequested) {
    // Hard to carry over unchanged: 1.50 would lose its zero, 9007199254740993 is 2^53 + 1 and
    // doesn't fit a double, and the string has an escaped quote followed by braces. The item must
    // come back letter for letter, since nobody requested it.
    const std::string old = R"({"b":1.50,"a":[9007199254740993,"\u00e9 \\\" },{",null,[]]})";
    // The small "name" must still fill Name; the next save writes it with a capital letter.
    _folder.Pack("data", R"( {"__version":"0.0.1", "Un\"known" : )" + old + R"(,"PlayerData":{"name":"Mia"}})");
    {
        Storage storage(_folder.Path);
        const auto player = storage.GetOrNew<PlayerData>();
        EXPECT_EQ(player->Name, "Mia");
        EXPECT_EQ(player->Gems, 30);
        EXPECT_EQ(player->Loads, 1);
        EXPECT_EQ(storage.GetOrNew<PlayerData>(), player);
        EXPECT_THROW(storage.GetOrNew<OtherPlayerData>(), Error);
        player->Gems = 35;
        storage.GetOrNew<ChatHistoryData>(".mia")->Lines = {"Hi!"};
        Save(storage);
        player->Gems = 40;
        Save(storage);
        // The backup is one save behind: it has 35 when the file has 40.
        EXPECT_THAT(_folder.Unpack("data.b"), HasSubstr(R"("Gems":35)"));
    }
    const Json saved = ParseJson(_folder.Unpack("data"));
    EXPECT_EQ(saved["Un\"known"], ParseJson(old));
    EXPECT_THAT(_folder.Unpack("data"), HasSubstr(old));
    EXPECT_EQ(saved["__version"], "0.0.1");
    // Two saves give a Saves of 2, since OnSave counts before the item is written.
    EXPECT_EQ(saved["PlayerData"], ParseJson(R"({"Gems":40,"Name":"Mia","Saves":2})"));

    Storage storage(_folder.Path);
    EXPECT_THAT(storage.GetOrNew<ChatHistoryData>(".mia")->Lines, ElementsAre("Hi!"));
    storage.RemoveSaveIfContains<ChatHistoryData>(".mia");
    Save(storage);
    EXPECT_THAT(_folder.Unpack("data"), Not(HasSubstr("ChatHistoryData")));
    EXPECT_THAT(_errors, ElementsAre());
}

TEST_F(StorageTests, OnlyTheOwnerMayReadTheFiles) {
    LocalStorage storage(_folder.Path);
    // Creating a storage writes nothing; the file appears with the first save.
    EXPECT_FALSE(_folder.Has("local"));
    Save(storage);
    // An empty file can't be loaded, so the Storage below sets it aside as data.bad. It starts
    // with all rights, and they must be narrowed on the way.
    _folder.Write("data", "");
    std::filesystem::permissions(_folder.Path / "data", std::filesystem::perms::all);
    const Storage other(_folder.Path);
    const auto rights = [&](const char* file) {
        return static_cast<int>(std::filesystem::status(_folder.Path / file).permissions());
    };
    // The empty name stands for the folder itself, which the storage created.
    EXPECT_EQ(rights(""), 0700);
    EXPECT_EQ(rights("local"), 0600);
    EXPECT_EQ(rights("data.bad"), 0600);
}

TEST_F(StorageTests, ReadsWhatIsWholeAndFallsBackToTheBackup) {
    // Name tells the two files apart: "new" is in the file itself, "old" in the backup.
    const std::string good = Gzip::CompressBase64(R"({"__version":"0.0.1","PlayerData":{"Name":"new"}})");
    const std::string length = std::to_string(good.size());
    const std::string numbers = "[1,2]";
    struct Case {
        const char* About;
        std::string Text;
        std::string Name;
        const char* Message;
    };
    // A wrong length is only reported, as the text may still be whole. Text that can't be unpacked
    // fails while loading; text that unpacks but isn't a JSON object of reasonable depth fails
    // when it is applied. Both kinds of failure lead to the backup.
    const Case cases[] = {
        {"whole", good + ";" + length, "new", nullptr},
        {"without a length", good, "new", nullptr},
        {"with a wrong length", good + ";1" + length, "new", "Save file size mismatch - "},
        {"with no number for a length", good + ";x", "new", "Save file size mismatch - "},
        {"empty", "", "old", "Exception while loading from "},
        {"cut", good.substr(0, good.size() / 2) + ";" + length, "old", "Exception while loading from "},
        {"cut to whole letters", good.substr(0, good.size() / 8 * 4), "old", "Exception while loading from "},
        {"foreign", "GIF89a\1\2\3", "old", "Exception while loading from "},
        {"packed without being JSON", Gzip::CompressBase64("{\"PlayerData\":"), "old", "Error applying data from "},
        {"too deep", Gzip::CompressBase64("{\"A\":" + std::string(300, '[') + std::string(300, ']') + "}"), "old",
         "Error applying data from "},
        {"a list", Gzip::CompressBase64(numbers), "old", "Error applying data from "},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.About);
        _errors.clear();
        _folder.Write("data", one.Text);
        _folder.Pack("data.b", R"({"__version":"0.0.1","PlayerData":{"Name":"old"}})");
        Storage storage(_folder.Path);
        EXPECT_EQ(storage.GetOrNew<PlayerData>()->Name, one.Name);
        // A backup that was needed takes the place of the damaged file, so data.b is gone
        // afterwards.
        EXPECT_EQ(_folder.Has("data.b"), one.Name == "new");
        EXPECT_THAT(_errors, one.Message ? Contains(HasSubstr(one.Message))
                                         : testing::Matcher<std::vector<std::string>>(ElementsAre()));
    }
}

TEST_F(StorageTests, NeverWritesOverWhatItCouldNotRead) {
    // The second round finds data.bad taken and must use the next free name.
    for (const char* name : {"data.bad", "data.bad2"}) {
        _folder.Write("data", "damaged " + std::string(name));
        _folder.Write("data.b", "damaged as well");
        Storage storage(_folder.Path);
        Save(storage);
        // Saves again to see that later writes don't touch the file set aside either.
        Save(storage);
        EXPECT_EQ(_folder.Read(name), "damaged " + std::string(name));
    }
    EXPECT_EQ(_folder.Read("data.b.bad"), "damaged as well");

    _folder.Write("data", "the newest");
    // The single entry is the version: no item has been requested in this test.
    EXPECT_EQ(Storage(_folder.Path).GetFullState().size(), 1u);
    EXPECT_EQ(_folder.Read("data.bad3"), "the newest") << "also where the backup takes its place";
}

TEST_F(StorageTests, AValueThatCanNotBeReadDoesNotLoseTheOthers) {
    // One bad value sits at each level: a field of the wrong type, a list entry of the wrong type
    // and a whole item that isn't an object. Each costs only itself, so Gems falls back to 30
    // while Name is read.
    _folder.Pack("data", R"({"__version":"0.0.1","PlayerData":{"Gems":"many","Name":"Ada"},)"
                         R"("ChatHistoryData.a":{"Lines":["one",{"two":[2]},"three"]},"ChatHistoryData.b":7})");
    Storage storage(_folder.Path);
    EXPECT_EQ(storage.GetOrNew<PlayerData>()->Name, "Ada");
    EXPECT_EQ(storage.GetOrNew<PlayerData>()->Gems, 30);
    // One line, although PlayerData was requested twice: the second request gets the object that
    // was already read.
    EXPECT_THAT(_errors, ElementsAre(HasSubstr("StorageError: ")));
    EXPECT_THAT(storage.GetOrNew<ChatHistoryData>(".a")->Lines, ElementsAre("one", "three"));
    EXPECT_THAT(storage.GetOrNew<ChatHistoryData>(".b")->Lines, ElementsAre());
    Save(storage);
    // The original text of an item that was read only in part is kept under another name, so the
    // value "many" isn't lost by the save.
    EXPECT_THAT(_folder.Unpack("data"), HasSubstr(R"("Unread.PlayerData":{"Gems":"many","Name":"Ada"})"));

    _errors.clear();
    EXPECT_EQ(Storage(_folder.Path).GetOrNew<PlayerData>()->Name, "Ada");
    // The saved PlayerData is whole by now, so reading it again reports nothing.
    EXPECT_THAT(_errors, ElementsAre());
}

TEST_F(StorageTests, AFailedWriteLeavesFileAndBackup) {
    Storage storage(_folder.Path);
    const auto player = storage.GetOrNew<PlayerData>();
    // Two saves leave 2 in the file and 1 in the backup, the state that the failed writes must not
    // disturb.
    for (const int gems : {1, 2}) {
        player->Gems = gems;
        Save(storage);
    }
    player->Gems = 3;
    // Makes data.temp a folder with something in it, so the file that a save first writes under
    // this name can't be created.
    _folder.Write("data.temp/in the way", "");
    Save(storage);
    // The write fails here as well, but the state is taken over in memory and reaches the file
    // once the way is free.
    storage.SaveStateToFileSystem({.playerState = {{"PlayerData", R"({"Gems":9})"}}});
    EXPECT_THAT(_errors, Each(HasSubstr("Storage: saving done with exception: ")));
    EXPECT_THAT(_folder.Unpack("data"), HasSubstr(R"("Gems":2)"));
    EXPECT_THAT(_folder.Unpack("data.b"), HasSubstr(R"("Gems":1)"));
    EXPECT_EQ(storage.GetOrNew<PlayerData>()->Gems, 9) << "one can play on with the server's state";

    std::filesystem::remove_all(_folder.Path / "data.temp");
    Save(storage);
    EXPECT_THAT(_folder.Unpack("data"), HasSubstr(R"("Gems":9)"));
}

TEST_F(StorageTests, AFailedSaveIsTriedAgainWithoutAChange) {
    Storage storage(_folder.Path);
    // Three paths that end in a write. Each must remember its failure, or the plain save after it
    // would see no change and skip the data. The comma runs the call first and returns the result
    // of Flush.
    const std::pair<std::string, std::function<bool()>> ways[] = {
        {"alone", [&] { return Save(storage); }},
        {"together", [&] { return storage.SaveTogether([] {}), storage.Flush(); }},
        {"before an upload", [&] {
             storage.GetFullState();
             return storage.SaveComparedItems(1, {}).Forget(), storage.Flush();
         }}};
    for (const auto& [way, save] : ways) {
        storage.GetOrNew<ChatHistoryData>()->Lines = {way};
        _folder.Write("data.temp/in the way", "");
        EXPECT_FALSE(save());
        std::filesystem::remove_all(_folder.Path / "data.temp");
        // Nothing has changed since the failure, so only the memory of it can cause this write.
        EXPECT_TRUE(Save(storage));
        EXPECT_THAT(_folder.Unpack("data"), HasSubstr(way));
    }
    EXPECT_THAT(_errors, Contains(HasSubstr("Storage: saving done with exception: ")).Times(3));

    // With the file gone, a save that still believed it had something to catch up on would create
    // it again.
    std::filesystem::remove(_folder.Path / "data");
    Save(storage);
    EXPECT_FALSE(std::filesystem::exists(_folder.Path / "data")) << "after a success nothing is written again";
}

TEST_F(StorageTests, NeverWritesHalfOfAChange) {
    Storage storage(_folder.Path);
    const auto player = storage.GetOrNew<PlayerData>();
    storage.SaveTogether([&] {
        player->Gems = 0;
        // Asks for a save in the middle of the change, and even waits for it, yet nothing may be
        // written until the outer call ends. Otherwise a crash could leave Gems without the
        // matching Name.
        Save(storage);
        EXPECT_FALSE(std::filesystem::exists(_folder.Path / "data"));
        player->Name = "Mia";
    });
    storage.Flush();
    EXPECT_THAT(_folder.Unpack("data"), HasSubstr(R"("Gems":0,"Name":"Mia")"));
}

TEST_F(StorageTests, TakesTheServersStateAsAWholeOrNotAtAll) {
    Storage storage(_folder.Path);
    const auto before = storage.GetOrNew<PlayerData>();
    before->Gems = 7;
    Save(storage);
    // The second save is there to have a data.b, whose removal is checked further down.
    Save(storage);

    SsaRestLongUserState state{.playerState = {{"__version", "0.0.9"}, {"userId", "u1"}}};
    state.playerState["last_saved"] = "2024-03-05T00:00:00Z";
    state.playerState["ChatsManagerData"] = "{}";
    // Cut off on purpose. The other items are fine, but one broken item must reject the whole
    // state, with memory and file left as they were.
    state.playerState["PlayerData"] = R"({"Gems": )";
    EXPECT_THROW(storage.SaveStateToFileSystem(state), Error);
    EXPECT_EQ(storage.GetOrNew<PlayerData>(), before);
    EXPECT_THAT(_folder.Unpack("data"), HasSubstr(R"("Gems":7)"));

    state.playerState["PlayerData"] = R"({"Gems": 99})";
    storage.SaveStateToFileSystem(state);
    // The backup belongs to the replaced state, and falling back to it would mix old data in.
    EXPECT_FALSE(_folder.Has("data.b"));
    // The old object is cut off from the storage: this change must not show in the item, which is
    // now another object with 99.
    before->Gems = 1;
    EXPECT_EQ(storage.GetOrNew<PlayerData>()->Gems, 99);
    // Neither userId nor last_saved becomes an item. The date moves into __origin, and the
    // server's version 0.0.9 gives way to 0.0.1.
    EXPECT_EQ(_folder.Unpack("data"), R"({"ChatsManagerData":{},"PlayerData":{"Gems":99},"__version":"0.0.1",)"
                                      R"("__origin":{"Exchange":1,"StateId":0,"SaveDate":"2024-03-05T00:00:00Z"}})");
    // __origin is for this device only and isn't part of the state that is handed out.
    EXPECT_THAT(Storage(_folder.Path).GetFullState(), Not(Contains(Key("__origin"))));
}

TEST_F(StorageTests, SendsOnlyTheChatHistoriesThatAreAskedFor) {
    Storage storage(_folder.Path);
    storage.GetOrNew<ChatHistoryData>(".mia");
    storage.GetOrNew<ChatHistoryData>(".leo");
    storage.GetOrNew<PlayerData>()->Gems = 1;
    // The list limits only the chat histories: PlayerData and the version come along without being
    // named, and leo's history is left out.
    EXPECT_THAT(storage.GetPartialState({"ChatHistoryData.mia"}),
                UnorderedElementsAre(Key("__version"), Pair("PlayerData", HasSubstr(R"("Gems":1)")),
                                     Pair("ChatHistoryData.mia", R"({"Lines":[]})")));
    EXPECT_EQ(storage.GetFullState().size(), 4u);
}

TEST_F(StorageTests, DeletedDataNeverComesBack) {
    // A file of the first layout, which is taken in as long as there is no newer save. After the
    // deletion it must not be taken in again.
    _folder.Write("Player/PlayerData.json", R"({"data":{"Name":"from long ago"}})");
    Storage storage(_folder.Path);
    const auto player = storage.GetOrNew<PlayerData>();
    Save(storage);
    Save(storage);
    _folder.Write("data.bad", "something");
    // Begins with the same letters as the save files but isn't one of them, so it must stay.
    _folder.Write("database", "of somebody else");
    storage.DeleteData();
    // A feature may still hold an object after the deletion. Changing it and saving must not
    // create the file anew.
    player->Gems = 5;
    Save(storage);
    for (const char* file : {"data", "data.b", "data.bad"})
        EXPECT_FALSE(_folder.Has(file)) << file;
    EXPECT_TRUE(_folder.Has("database"));
    EXPECT_EQ(Storage(_folder.Path).GetOrNew<PlayerData>()->Name, "");
}

// A clock that stands still, so the test can compare the saved date as text.
struct FixedTime : ITimeManager {
    Date UtcNow() const override { return Date::Of(2024, 3, 5, 9, 30, 0, 0, DateKind::Utc); }
    Date Now() const override { return UtcNow().ToLocal(); }
};

TEST_F(StorageTests, RemembersTheAccount) {
    const FixedTime time;
    {
        MetadataStorage metadata(_folder.Path, "device-1", &time);
        EXPECT_THAT(_folder.Unpack("metadata"), HasSubstr(R"("DeviceId":"device-1")"));
        EXPECT_EQ(metadata.socialNetworkType(), SsaSNType::NONE);
        metadata.token("secret");
        metadata.UpdateLastSavedDate();
        // The version loses its JSON quotes on the way out, while the item keeps its JSON text.
        // The date of the last save is added with seven decimals.
        EXPECT_THAT(metadata.GetStateCopyWithMetadata({{"__version", "\"0.0.1\""}, {"A", "{}"}}),
                    ElementsAre(Pair("A", "{}"), Pair("__version", "0.0.1"),
                                Pair("last_saved", "2024-03-05T09:30:00.0000000Z")));
        // 10:00 at an offset of one hour is 09:00 UTC, the form found in the file below. The id of
        // five billion doesn't fit 32 bits, so it would show a narrowing.
        metadata.ApplyMetadataFromState({.playerState = {{"last_saved", "2024-03-06T10:00:00.0000000+01:00"}},
                                         .stateId = 5'000'000'000,
                                         .sn = SsaSnInfo{"me", SsaSNType::I_S}});
    }
    // The id in the file wins over the one passed in. The test never called Save, so the values
    // must have reached the file without it.
    const MetadataStorage metadata(_folder.Path, "another device", nullptr);
    EXPECT_EQ(metadata.deviceId(), "device-1");
    EXPECT_EQ(metadata.token(), "secret");
    EXPECT_EQ(metadata.stateId(), 5'000'000'000);
    EXPECT_EQ(metadata.socialNetworkType(), SsaSNType::I_S);
    EXPECT_THAT(_folder.Unpack("metadata"),
                HasSubstr(R"("SnInfo":{"id":"me","type":5},"LastSaveDate":"2024-03-06T09:00:00Z")"));
}

TEST_F(StorageTests, MetadataWithoutADeviceIdTakesANewOne) {
    _folder.Pack("metadata", R"({"StateId":4})");
    EXPECT_EQ(MetadataStorage(_folder.Path, "device-2", nullptr).deviceId(), "device-2");
    // The id taken by the line above is in the file by now, so device-3 is ignored.
    EXPECT_EQ(MetadataStorage(_folder.Path, "device-3", nullptr).deviceId(), "device-2");
}

TEST_F(StorageTests, NeverLogsTheToken) {
    // Both files hold the token in a form that can't be read as text. The error must name the
    // trouble without quoting the value, once for the file and once for the backup. With both
    // refused, the metadata starts anew and takes device-2, not the device-1 of the damaged file.
    _folder.Pack("metadata", R"({"Token":["secret"],"DeviceId":"device-1"})");
    _folder.Pack("metadata.b", R"({"Token":{"secret":1}})");
    const MetadataStorage metadata(_folder.Path, "device-2", nullptr);
    EXPECT_EQ(metadata.deviceId(), "device-2");
    EXPECT_EQ(_errors.size(), 2u);
    EXPECT_THAT(_errors, Not(Contains(HasSubstr("secret"))));
}

}  // namespace
