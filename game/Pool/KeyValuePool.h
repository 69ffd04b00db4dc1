#pragma once

#include "engine/Scene/Template.h"

#include <algorithm>
#include <map>
#include <string>
#include <vector>

/// Knows the pool to which it belongs.
template <class TKey>
struct IPoolKey {
    virtual ~IPoolKey() = default;
    virtual TKey PoolKey() const = 0;
};

/// One pool of copies for each key. Whoever takes a copy places it and switches it on; what is given back waits below a
/// container that is switched off.
template <class TKey, class TValue>
class KeyValuePool {
public:
    /// More free copies of one key aren't kept.
    static constexpr std::size_t MostFree = 10'000;

    void Init(Object* inactiveContainer) { _inactiveContainer = inactiveContainer; }
    void Register(const TKey& key, std::string templatePath) { _pools[key] = {std::move(templatePath), {}}; }

    /// The copy that came back last, or else a new one. Raises an error for a key that nobody has registered.
    TValue& Get(const TKey& key) {
        PoolOfKey& pool = Find(key);
        while (!pool.Free.empty()) {
            const Ref<TValue> item = std::move(pool.Free.back());
            pool.Free.pop_back();
            if (item) return *item;
        }
        return Template::Create<TValue>(pool.Path, nullptr);
    }

    /// Raises an error when it is back already.
    void Release(TValue& value) {
        PoolOfKey& pool = Find(value.PoolKey());
        if (std::ranges::find(pool.Free, Ref<TValue>(&value)) != pool.Free.end())
            throw Error("\"" + value.GetName() + "\" was given back twice");
        if (pool.Free.size() == MostFree) return value.GetObject().Destroy();
        value.GetObject().SetParent(&*_inactiveContainer);
        pool.Free.push_back(&value);
    }

private:
    struct PoolOfKey {
        std::string Path;
        std::vector<Ref<TValue>> Free;
    };

    PoolOfKey& Find(const TKey& key) {
        const auto found = _pools.find(key);
        if (found == _pools.end()) throw Error("nothing was registered for this key of a pool");
        return found->second;
    }

    std::map<TKey, PoolOfKey> _pools;
    Ref<Object> _inactiveContainer;
};
