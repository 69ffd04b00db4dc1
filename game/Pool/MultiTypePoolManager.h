#pragma once

#include "game/Pool/Pool.h"

#include <map>
#include <memory>

/// The pools of a screen, by the class of their copies. A suffix separates several pools of one class.
///
///     _pools.CreatePool<ChatBubble>("Chat/IncomingBubble", "Incoming");
///     ChatBubble& bubble = _pools.GetItem<ChatBubble>(content, "Incoming");
///     _pools.Release(bubble, "Incoming");
class MultiTypePoolManager {
public:
    explicit MultiTypePoolManager(Object* defaultParent) : _defaultParent(defaultParent) {}

    /// Raises an error when the pool already exists.
    template <class T>
    void CreatePool(std::string templatePath, std::string_view suffix = "") {
        auto pool = std::make_unique<Pool<T>>(std::move(templatePath), _defaultParent.Get());
        if (!_poolByType.emplace(GetKey<T>(suffix), std::move(pool)).second)
            throw Error("there is a pool " + GetKey<T>(suffix) + " already");
    }
    template <class T>
    T& GetItem(Object* parent, std::string_view suffix = "") {
        return GetPool<T>(suffix).GetItem(parent);
    }
    /// Returns the copy to its pool.
    template <class T>
    void Release(T& item, std::string_view suffix = "") {
        GetPool<T>(suffix).Release(item);
    }
    /// Raises an error when there is no such pool.
    template <class T>
    Pool<T>& GetPool(std::string_view suffix = "") {
        const auto found = _poolByType.find(GetKey<T>(suffix));
        if (found == _poolByType.end()) throw Error("there is no pool " + GetKey<T>(suffix));
        return dynamic_cast<Pool<T>&>(*found->second);
    }

    void ReleaseAll() {
        for (const auto& [key, pool] : _poolByType)
            pool->ReleaseAll();
    }
    /// Destroys the pools with their copies.
    void DestroyAll() {
        for (const auto& [key, pool] : _poolByType)
            pool->DestroyAll();
        _poolByType.clear();
    }

private:
    template <class T>
    static std::string GetKey(std::string_view suffix) {
        return "[" + std::string(T::Info().Name) + "]" + std::string(suffix);
    }

    Ref<Object> _defaultParent;
    std::map<std::string, std::unique_ptr<IPool>> _poolByType;
};
