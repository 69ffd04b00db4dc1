/*
 * Tests how pools hand out, take back and destroy copies of a template: first a single pool, then
 * one for each class and suffix, then one for each key. Copies in use hang below the table and
 * released ones below the shelf, so parents and child counts show where a copy is. The last tests
 * cover the search by object name and the JSON form of a pair.
 */
#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"
#include "engine/Scene/Scene.h"
#include "game/Extensions/NamedObjectExtensions.h"
#include "game/Pool/CustomKeyValuePair.h"
#include "game/Pool/KeyValuePool.h"
#include "game/Pool/MultiTypePoolManager.h"
#include "tests/TempFolder.h"

#include <fstream>
#include <gmock/gmock.h>

namespace {

// Counts its releases and takes its key from the template: "Big" sets 1, while "Card" sets none
// and keeps 0. Release gets no key from the caller, so the card has to know its own.
class PooledCard : public Component, public IPoolable, public IPoolKey<int> {
    COMPONENT(PooledCard, Component, _key)

public:
    void OnRelease() override { ++Releases; }
    int PoolKey() const override { return _key; }

    int Releases = 0;

private:
    int _key = 0;
};
REGISTER_COMPONENT(PooledCard)

}  // namespace

class PoolTest : public testing::Test {
protected:
    PoolTest() {
        const std::string folder = _temp.Path();
        std::ofstream(folder + "/Card.xml") << R"(<PooledCard name="Card"/>)";
        std::ofstream(folder + "/Big.xml") << R"(<PooledCard name="Big" key="1"/>)";
        Resources::AddFolder(folder);
    }
    ~PoolTest() override {
        // Resources and templates are shared by all tests of the program. The scene is emptied
        // first, so no copy outlives its template.
        Scene::LoadNow([] {});
        Resources::Clear();
        Template::ForgetAll();
    }

    const TempFolder _temp;
    Object& _shelf = Object::Create("Shelf", nullptr);
    Object& _table = Object::Create("Table", nullptr);
};

TEST_F(PoolTest, FreeCopiesAreUsedAgain) {
    Pool<PooledCard> pool("Card", &_shelf);
    PooledCard& first = pool.GetItem(&_table);
    PooledCard& second = pool.GetItem(&_table);
    EXPECT_NE(&first, &second);
    EXPECT_TRUE(first.GetObject().IsActiveInScene());

    pool.Release(first);
    EXPECT_EQ(first.Releases, 1);
    EXPECT_EQ(first.GetObject().Parent(), &_shelf);
    EXPECT_FALSE(first.GetObject().IsActive());
    EXPECT_EQ(&pool.GetItem(&_table), &first);
    EXPECT_EQ(first.GetObject().Parent(), &_table);
    second.GetObject().SetActive(false);  // also makes the copy free
    EXPECT_EQ(&pool.GetItem(&_table), &second);

    // The count goes from 1 to 2 here and to 3 with ReleaseAll, which also calls cards that are
    // already free. The second card was only switched off, so ReleaseAll is its first release.
    pool.Release(first);
    pool.ReleaseAll();
    EXPECT_EQ(first.Releases, 3);
    EXPECT_EQ(second.Releases, 1);

    const Ref<PooledCard> gone = &first;
    first.GetObject().Destroy();
    // The destroyed copy is skipped, and the next free one is handed out.
    EXPECT_EQ(&pool.GetItem(&_table), &second);
    pool.DestroyAll();
    EXPECT_FALSE(gone);
    EXPECT_EQ(_table.ChildCount() + _shelf.ChildCount(), 0u);
    // DestroyAll removes the copies but not the pool, which goes on making new ones.
    EXPECT_TRUE(pool.GetItem(&_table).GetObject().IsActive());
}

TEST_F(PoolTest, OnePoolForEachClassAndSuffix) {
    MultiTypePoolManager pools(&_shelf);
    pools.CreatePool<PooledCard>("Card");
    pools.CreatePool<PooledCard>("Big", "Big");
    // Class and suffix together name a pool, so a second "Big" is refused even for another
    // template.
    EXPECT_THROW(pools.CreatePool<PooledCard>("Card", "Big"), Error);
    EXPECT_THROW(pools.GetItem<PooledCard>(&_table, "Small"), Error);

    PooledCard& card = pools.GetItem<PooledCard>(&_table);
    PooledCard& big = pools.GetItem<PooledCard>(&_table, "Big");
    EXPECT_EQ(big.GetName(), "Big");
    // No suffix is given, yet the card must return to its own pool: "Big" doesn't hand it out, the
    // pool without a suffix does.
    pools.Release(card);
    EXPECT_NE(&pools.GetItem<PooledCard>(&_table, "Big"), &card);
    EXPECT_EQ(&pools.GetItem<PooledCard>(&_table), &card);

    pools.DestroyAll();
    EXPECT_EQ(_table.ChildCount(), 0u);
    // Unlike a single pool, the manager also forgets its pools, so they must be created again.
    EXPECT_THROW(pools.GetItem<PooledCard>(&_table), Error);
}

TEST_F(PoolTest, OnePoolForEachKey) {
    KeyValuePool<int, PooledCard> pool;
    pool.Init(&_shelf);
    pool.Register(0, "Card");
    pool.Register(1, "Big");
    EXPECT_THROW(pool.Get(2), Error);

    PooledCard& first = pool.Get(0);
    PooledCard& second = pool.Get(0);
    PooledCard& big = pool.Get(1);
    pool.Release(first);
    pool.Release(second);
    pool.Release(big);
    EXPECT_EQ(_shelf.ChildCount(), 3u);
    // A card that is already free must not be released again, or it could be handed out twice.
    EXPECT_THROW(pool.Release(first), Error);
    EXPECT_EQ(&pool.Get(1), &big);
    // The card released last comes out first. The other free one is then destroyed, so the next
    // request has to make a new copy.
    EXPECT_EQ(&pool.Get(0), &second);
    first.GetObject().Destroy();
    EXPECT_EQ(pool.Get(0).GetName(), "Card");
}

TEST_F(PoolTest, ComponentsAreFoundByTheNameOfTheirObject) {
    const std::vector<PooledCard*> list{&Template::Create<PooledCard>("Card", &_table),
                                        &Template::Create<PooledCard>("Big", &_table)};
    // GetByName is exact, GetWithName ignores case, and the search for a part is exact about case
    // again.
    EXPECT_EQ(GetByName(list, "Big"), list[1]);
    EXPECT_EQ(GetByName(list, "big"), nullptr);
    EXPECT_EQ(GetWithName(list, "big"), list[1]);
    EXPECT_EQ(GetWithNameContaining(list, "ar"), list[0]);
    EXPECT_EQ(GetWithNameContaining(list, "AR"), nullptr);
    _table.SetActive(false);
    // Each object's own switch counts: the cards below an inactive table are still on, so none is
    // found.
    EXPECT_EQ(GetFirstInactiveOrNull(list), nullptr);
    list[1]->GetObject().SetActive(false);
    EXPECT_EQ(GetFirstInactiveOrNull(std::vector<Ref<PooledCard>>{list[0], list[1]}), list[1]);
}

TEST(CustomKeyValuePair, IsWrittenByItsMembers) {
    const std::string text = R"([{"Key":"rose","Value":30}])";
    const auto prices = FromJson<std::vector<CustomKeyValuePair<std::string, int>>>(ParseJson(text));
    EXPECT_EQ(prices.at(0).Value, 30);
    EXPECT_EQ(ToJson(prices).dump(), text);
}
