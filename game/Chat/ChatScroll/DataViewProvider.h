#pragma once

#include "engine/Core/Event.h"

#include <algorithm>
#include <vector>

/// A list that raises an event for every change.
template <class TData>
class DataViewProvider {
public:
    explicit DataViewProvider(std::vector<TData> data = {}) : _data(std::move(data)) {}

    int Count() const { return static_cast<int>(_data.size()); }
    /// Raises an error for an index outside the list.
    const TData& operator[](int index) const { return _data.at(static_cast<std::size_t>(index)); }
    /// -1 when none fits.
    template <class Predicate>
    int FindLastIndex(Predicate predicate) const {
        const auto found = std::find_if(_data.rbegin(), _data.rend(), predicate);
        return static_cast<int>(_data.rend() - found) - 1;
    }

    void AddLast(TData data) {
        _data.push_back(data);
        OnAddLast(data);
    }
    /// False when there is no such index.
    bool Remove(int index) {
        if (index < 0 || index >= Count()) return false;
        _data.erase(_data.begin() + index);
        OnRemove(index);
        return true;
    }
    void Clear() {
        _data.clear();
        OnClear();
    }

    Event<const TData&> OnAddLast;
    Event<int> OnRemove;
    Event<> OnClear;

private:
    std::vector<TData> _data;
};
