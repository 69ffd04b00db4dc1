#pragma once

#include "engine/Scene/Template.h"

#include <algorithm>
#include <string>
#include <vector>

/// Gets a call when it returns to its pool, to drop the content that it showed.
struct IPoolable {
    virtual ~IPoolable() = default;
    virtual void OnRelease() = 0;
};

struct IPool {
    virtual ~IPool() = default;
    virtual void ReleaseAll() = 0;
    virtual void DestroyAll() = 0;
};

/// Reusable copies of one template. A copy is free when its object is switched off.
template <class T>
class Pool : public IPool {
public:
    Pool(std::string templatePath, Object* defaultParent)
        : _template(std::move(templatePath)), _defaultParent(defaultParent) {}

    /// A free copy, or else a new one. It is switched on under this parent.
    T& GetItem(Object* parent) {
        std::erase_if(_objectsInPool, [](const Ref<T>& item) { return !item; });  // destroyed with their parents
        const auto free =
            std::ranges::find_if(_objectsInPool, [](const Ref<T>& item) { return !item->GetObject().IsActive(); });
        T& item = free == _objectsInPool.end() ? CreateNew(parent) : **free;
        item.GetObject().SetParent(parent);
        item.GetObject().SetActive(true);
        return item;
    }

    void Release(T& item) {
        item.OnRelease();
        item.GetObject().SetParent(_defaultParent.Get());
        item.GetObject().SetActive(false);
    }

    /// Also calls the copies that are already free.
    void ReleaseAll() override {
        for (const Ref<T>& item : std::vector(_objectsInPool))
            if (item) Release(*item);
    }

    void DestroyAll() override {
        for (const Ref<T>& item : std::exchange(_objectsInPool, {})) {
            if (!item) continue;
            item->OnRelease();
            item->GetObject().Destroy();
        }
    }

private:
    T& CreateNew(Object* parent) {
        T& item = Template::Create<T>(_template, parent);
        item.GetObject().SetActive(false);
        _objectsInPool.push_back(&item);
        return item;
    }

    std::string _template;
    Ref<Object> _defaultParent;
    std::vector<Ref<T>> _objectsInPool;
};
