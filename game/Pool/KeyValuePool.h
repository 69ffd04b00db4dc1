#pragma once

#include "engine/Scene/Template.h"

#include <algorithm>
#include <map>
#include <string>
#include <vector>

/// A copy that knows its pool.
template <class TKey>
struct IPoolKey {
    virtual ~IPoolKey() = default;
    virtual TKey PoolKey() const = 0;
};

/// One pool of copies for each key. The caller places a copy and switches it on. Released copies wait below a container
/// that is switched off.
template <class TKey, class TValue>
class KeyValuePool {
public:
    /// Further free copies of one key are destroyed.
    static constexpr std::size_t MostFree = 10'000;

    void Init(Object* inactiveContainer) { _inactiveContainer = inactiveContainer; }
    void Register(const TKey& key, std::string templatePath) { _pools[key] = {std::move(templatePath), {}}; }

    /// The copy that was released last, or else a new one. Raises an error for an unregistered key.
    TValue& Get(const TKey& key) {
        PoolOfKey& pool = Find(key);
        while (!pool.Free.empty()) {
            const Ref<TValue> item = std::move(pool.Free.back());
            pool.Free.pop_back();
            if (item) return *item;
        }
        return Template::Create<TValue>(pool.Path, nullptr);
    }

    /// Raises an error when the copy is already released.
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
