/*
 * Lets downloads start at once until the connection proves slow, by measured speed or by a
 * failure. From then on, those above the limit wait in a queue, and each finished download makes
 * room for the oldest. Failures in slow mode lower the limit.
 */
#include "game/AssetBundles/DownloadThrottle.h"

#include "engine/Core/Clock.h"

#include <algorithm>

DownloadThrottle::Slot::Slot(std::shared_ptr<DownloadThrottle> throttle, bool startedInSlowMode,
                             int startedSimultaneousCount)
    : _throttle(std::move(throttle)),
      _startedInSlowMode(startedInSlowMode),
      _startedSimultaneousCount(startedSimultaneousCount) {}

void DownloadThrottle::Slot::Finish(std::size_t size) {
    // Emptying the reference makes later calls do nothing, including the one from the destructor.
    if (const auto throttle = std::exchange(_throttle, nullptr))
        throttle->Finish(size, _startedInSlowMode, _startedSimultaneousCount);
}

Task<DownloadThrottle::SlotRef> DownloadThrottle::Start() {
    Completion<SlotRef> turn;
    const int allowed = _simultaneousSlowModeDownloads;
    if (IsSlowInternetMode() && _activeDownloads >= allowed) {
        _scheduledSlowModeDownloads.push_back({turn, allowed});
    } else {
        turn.Complete(Begin(IsSlowInternetMode(), allowed));
    }
    return turn.GetTask();
}

DownloadThrottle::SlotRef DownloadThrottle::Begin(bool inSlowMode, int simultaneousCount) {
    if (_activeDownloads++ == 0) {
        _downloadsSize = 0;
        _downloadStartTime = Clock::SinceStart();
    }
    return std::make_shared<Slot>(shared_from_this(), inSlowMode, simultaneousCount);
}

void DownloadThrottle::Finish(std::size_t size, bool startedInSlowMode, int startedSimultaneousCount) {
    _downloadsSize += static_cast<std::int64_t>(size);
    // Measured over the whole group of overlapping downloads: 300,000 bytes in 4 seconds give
    // 75,000 per second, which is slow.
    if (--_activeDownloads == 0 && _downloadsSize > MinDownloadSizeForSpeedMeasurment)
        _lastDownloadSpeed = static_cast<double>(_downloadsSize) / (Clock::SinceStart() - _downloadStartTime);
    if (size == 0 && !startedInSlowMode) _lastDownloadSpeed = 1;
    // Downloads that fail together lower the limit only once.
    if (size == 0 && startedInSlowMode && _simultaneousSlowModeDownloads >= startedSimultaneousCount)
        _simultaneousSlowModeDownloads = std::max(1, _simultaneousSlowModeDownloads - 1);
    while (!_scheduledSlowModeDownloads.empty() && _activeDownloads < _simultaneousSlowModeDownloads)
        ReleaseOldest();
}

void DownloadThrottle::ReleaseOldest() {
    Waiting next = std::move(_scheduledSlowModeDownloads.front());
    _scheduledSlowModeDownloads.pop_front();
    next.Turn.Complete(Begin(true, next.SimultaneousCount));
}

void DownloadThrottle::ReleaseAll() {
    // Ignores the limit, so even downloads above it get their slot.
    while (!_scheduledSlowModeDownloads.empty())
        ReleaseOldest();
}
