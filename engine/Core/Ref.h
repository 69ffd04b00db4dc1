#pragma once

#include "engine/Core/Error.h"

#include <atomic>
#include <concepts>
#include <utility>

/// Something that others refer to without owning it. When it leaves, every `Ref` to it becomes empty at once; its
/// memory stays for as long as one of its own tasks is still running.
class Referable {
public:
    Referable() : _life(new Life{1, this}) {}
    Referable(const Referable&) = delete;
    Referable& operator=(const Referable&) = delete;
    virtual ~Referable();

    bool HasLeft() const { return !_life->Object; }

protected:
    void Leave() { _life->Object = nullptr; }
    /// Undoes `Leave` while the last hooks run, which may use references to it.
    void Return() { _life->Object = this; }

private:
    template <class T>
    friend class Ref;
    template <class T>
    friend class Own;
    friend class Keeper;

    struct Life {
        std::atomic<int> Users;
        std::atomic<Referable*> Object;

        void Drop() {
            if (--Users == 0) delete this;
        }
    };

    Life* _life;
    std::atomic<int> _keepers = 0;
    bool _isOwned = false;  ///< by an `Own`; others live on the stack or in something else
};

/// Keeps the memory of an object that may have left.
class Keeper {
public:
    Keeper() = default;
    explicit Keeper(const Referable* kept) : _kept(const_cast<Referable*>(kept)) {
        if (_kept) ++_kept->_keepers;
    }
    Keeper(Keeper&& other) noexcept : _kept(std::exchange(other._kept, nullptr)) {}
    Keeper& operator=(Keeper&& other) noexcept {
        std::swap(_kept, other._kept);
        return *this;
    }
    ~Keeper() {
        if (_kept && --_kept->_keepers == 0 && _kept->_isOwned) delete _kept;
    }

private:
    Referable* _kept = nullptr;
};

/// An empty reference was used that was never set: most often the template doesn't name it.
class NeverSet : public Error {
public:
    NeverSet() : Error("a reference was used that was never set") {}
};

/// A reference that becomes empty when its object leaves. Using an empty one throws an ordinary error.
template <class T>
class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* object) : _object(object) {
        if (!object) return;
        _life = static_cast<const Referable*>(object)->_life;
        ++_life->Users;
    }
    Ref(const Ref& other) : _object(other._object), _life(other._life) {
        if (_life) ++_life->Users;
    }
    Ref(Ref&& other) noexcept
        : _object(std::exchange(other._object, nullptr)), _life(std::exchange(other._life, nullptr)) {}
    template <class U>
        requires std::convertible_to<U*, T*>
    Ref(const Ref<U>& other) : Ref(static_cast<T*>(other.Get())) {}
    Ref& operator=(Ref other) noexcept {
        std::swap(_object, other._object);
        std::swap(_life, other._life);
        return *this;
    }
    ~Ref() {
        if (_life) _life->Drop();
    }

    /// The object, or null when it has left or was never set.
    T* Get() const { return _life && _life->Object ? _object : nullptr; }
    explicit operator bool() const { return Get() != nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const {
        if (T* object = Get()) return *object;
        if (!_life) throw NeverSet();
        throw Error("a reference was used after its object had gone");
    }
    friend bool operator==(const Ref& a, const Ref& b) { return a.Get() == b.Get(); }
    friend bool operator==(const Ref& a, const T* b) { return a.Get() == b; }

private:
    T* _object = nullptr;
    Referable::Life* _life = nullptr;
};

/// The one owner of something referable.
template <class T>
class Own {
public:
    Own() = default;
    explicit Own(T* object) : _object(object), _keeper(object) {
        if (object) static_cast<Referable*>(object)->_isOwned = true;
    }
    Own(Own&& other) noexcept : _object(std::exchange(other._object, nullptr)), _keeper(std::move(other._keeper)) {}
    template <class U>
        requires std::convertible_to<U*, T*>
    Own(Own<U>&& other) noexcept : _object(other._object), _keeper(std::move(other._keeper)) {
        other._object = nullptr;
    }
    Own& operator=(Own&& other) noexcept {
        Own old(std::move(*this));
        _object = std::exchange(other._object, nullptr);
        _keeper = std::move(other._keeper);
        return *this;
    }
    ~Own() {
        if (_object) static_cast<Referable*>(_object)->Leave();
    }

    T* Get() const { return _object; }
    T* operator->() const { return _object; }
    T& operator*() const { return *_object; }
    explicit operator bool() const { return _object; }

private:
    template <class U>
    friend class Own;

    T* _object = nullptr;
    Keeper _keeper;
};

template <class T, class... Args>
Own<T> MakeOwn(Args&&... args) {
    return Own<T>(new T(std::forward<Args>(args)...));
}
