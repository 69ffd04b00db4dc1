#pragma once

/// A record of the running configuration, to be changed as an override of the studio would change it.
template <class T>
T& Change(const T* config) {
    return const_cast<T&>(*config);
}
