#pragma once

#include "engine/Core/Ref.h"

/// The receiver of a service's reports; null when that object was destroyed.
template <class Interface>
class Delegate {
public:
    Delegate() = default;
    template <std::derived_from<Interface> T>
        requires std::derived_from<T, Referable>
    Delegate(T* object) : _life(object), _object(object) {}

    Interface* Get() const { return _life ? _object : nullptr; }

private:
    Ref<Referable> _life;
    Interface* _object = nullptr;
};
