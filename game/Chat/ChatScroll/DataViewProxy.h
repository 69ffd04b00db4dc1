#pragma once

#include "game/Chat/ChatScroll/DataViewProvider.h"

#include <functional>
#include <utility>
#include <vector>

/// A window over a long list: only the elements from the first to the last index have views. It follows the list by
/// itself: what is appended right behind the window gets a view, what is removed from it loses its own.
///
/// Only the last element may be removed while the window shows it: indexes behind a removed one aren't shifted.
template <class TData, class TView>
class DataViewProxy : public Referable {
public:
    /// Makes the view of an element, behind all others or before them.
    using CreateView = std::function<TView(const TData& data, bool addLast)>;
    using ReleaseView = std::function<void(const TView& view)>;

    /// The list must live longer than this.
    DataViewProxy(DataViewProvider<TData>& dataProvider, CreateView createView, ReleaseView releaseView)
        : _createViewFunc(std::move(createView)),
          _releaseViewFunc(std::move(releaseView)),
          _dataProvider(dataProvider) {
        dataProvider.OnAddLast.Add(this, &DataViewProxy::OnDataProviderAddLast);
        dataProvider.OnRemove.Add(this, &DataViewProxy::OnDataProviderRemove);
        dataProvider.OnClear.Add(this, &DataViewProxy::Reset);
    }

    /// An empty window has its last index before the first one.
    int FirstIndex() const { return _firstIndex; }
    int LastIndex() const { return _lastIndex; }
    const std::vector<TView>& Views() const { return _views; }
    /// By the index in the list; null when it has no view.
    const TView* TryGetElement(int index) const {
        const bool isInside = index >= _firstIndex && index - _firstIndex < std::ssize(_views);
        return isInside ? &_views[static_cast<std::size_t>(index - _firstIndex)] : nullptr;
    }

    /// Shows these elements with new views.
    void Load(int firstIndex, int lastIndex) {
        Release();
        BeginAt(firstIndex);
        ModifyLast(std::max(lastIndex, firstIndex - 1));
    }

    /// Moves both ends, one element after the other; the new window has to touch the old one. Tells which ends moved.
    std::pair<bool, bool> Slide(int targetFirstIndex, int targetLastIndex) {
        const bool isFirstMoved = ModifyFirst(targetFirstIndex);
        return {isFirstMoved, ModifyLast(targetLastIndex)};
    }
    /// With a delayed release, views that leave the window stay until `ReleaseAfterFastScroll`.
    bool ModifyFirst(int targetFirstIndex, bool delayRelease = false) {
        if (targetFirstIndex == _firstIndex) return false;
        if (targetFirstIndex > _firstIndex) {
            Drop(0, targetFirstIndex - _firstIndex, delayRelease);
            _firstIndex = targetFirstIndex;
        }
        for (; _firstIndex > targetFirstIndex; --_firstIndex)
            _views.insert(_views.begin(), _createViewFunc(_dataProvider[_firstIndex - 1], false));
        return true;
    }
    bool ModifyLast(int targetLastIndex, bool delayRelease = false) {
        if (targetLastIndex == _lastIndex) return false;
        if (targetLastIndex < _lastIndex) {
            const int count = _lastIndex - targetLastIndex;
            Drop(std::ssize(_views) - count, count, delayRelease);
            _lastIndex = targetLastIndex;
        }
        for (; _lastIndex < targetLastIndex; ++_lastIndex)
            _views.push_back(_createViewFunc(_dataProvider[_lastIndex + 1], true));
        return true;
    }

    /// Moves the window anywhere, without creating views for the elements in between. The old views stay until
    /// `ReleaseAfterFastScroll`.
    void PrepareForFastScroll(int targetFirstIndex, int targetLastIndex) {
        const bool isAfter = _lastIndex < targetFirstIndex;
        if (isAfter || targetLastIndex < _firstIndex) {
            Drop(0, std::ssize(_views), true);
            BeginAt(isAfter ? targetFirstIndex : targetLastIndex + 1);
        }
        ModifyFirst(targetFirstIndex, true);
        ModifyLast(targetLastIndex, true);
    }
    void ReleaseAfterFastScroll() { Release(_viewsToRelease); }

    /// Releases all views; the indexes stay.
    void Release() { Release(_views); }
    void Reset() {
        Release();
        BeginAt(0);
    }

private:
    /// An empty window in front of this element.
    void BeginAt(int index) {
        _firstIndex = index;
        _lastIndex = index - 1;
    }
    void Drop(std::ptrdiff_t position, std::ptrdiff_t count, bool delayRelease) {
        if (position < 0 || position + count > std::ssize(_views)) throw Error("the window has no views there");
        const auto first = _views.begin() + position;
        if (delayRelease) {
            _viewsToRelease.insert(_viewsToRelease.end(), first, first + count);
        } else {
            std::for_each(first, first + count, [this](const TView& view) { GiveBack(view); });
        }
        _views.erase(first, first + count);
    }
    void Release(std::vector<TView>& views) {
        for (const TView& view : views)
            GiveBack(view);
        views.clear();
    }
    void GiveBack(const TView& view) {
        if (_releaseViewFunc) _releaseViewFunc(view);
    }

    void OnDataProviderAddLast(const TData&) {
        const int added = _dataProvider.Count() - 1;
        if (added == 0 && _views.empty()) BeginAt(0);
        if (added == _lastIndex + 1) ModifyLast(added);
    }
    void OnDataProviderRemove(int index) {
        if (!TryGetElement(index)) return;
        Drop(index - _firstIndex, 1, false);
        --_lastIndex;
    }

    CreateView _createViewFunc;
    ReleaseView _releaseViewFunc;
    DataViewProvider<TData>& _dataProvider;
    std::vector<TView> _views;
    std::vector<TView> _viewsToRelease;
    int _firstIndex = 0;
    int _lastIndex = -1;
};
