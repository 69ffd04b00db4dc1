#pragma once

#include "engine/Core/Task.h"

#include <deque>

/// Limits the number of parallel downloads on a slow connection, so that each gets enough bandwidth to finish.
class DownloadThrottle : public std::enable_shared_from_this<DownloadThrottle> {
public:
    static constexpr int MaxSimultaneousSlowModeDownloads = 4;
    /// Smaller downloads say nothing about the connection's speed.
    static constexpr std::int64_t MinDownloadSizeForSpeedMeasurment = 150'000;
    static constexpr double SlowBytesPerSecond = 100'000;

    /// A running download. If it is destroyed before `Finish`, the download counts as failed.
    class Slot {
    public:
        Slot(std::shared_ptr<DownloadThrottle> throttle, bool startedInSlowMode, int startedSimultaneousCount);
        Slot(const Slot&) = delete;
        ~Slot() { Finish(0); }
        /// Only the first call counts.
        void Finish(std::size_t size);

    private:
        std::shared_ptr<DownloadThrottle> _throttle;
        bool _startedInSlowMode;
        int _startedSimultaneousCount;
    };
    using SlotRef = std::shared_ptr<Slot>;

    Task<SlotRef> Start();
    /// Lets all waiting downloads continue.
    void ReleaseAll();
    bool IsSlowInternetMode() const { return _lastDownloadSpeed > 0 && _lastDownloadSpeed < SlowBytesPerSecond; }

private:
    struct Waiting {
        Completion<SlotRef> Turn;
        int SimultaneousCount;
    };

    SlotRef Begin(bool inSlowMode, int simultaneousCount);
    void Finish(std::size_t size, bool startedInSlowMode, int startedSimultaneousCount);
    void ReleaseOldest();

    int _activeDownloads = 0;
    std::int64_t _downloadsSize = 0;  ///< of all overlapping downloads
    double _downloadStartTime = 0;
    double _lastDownloadSpeed = 0;  ///< bytes per second; 0 until it was measured
    int _simultaneousSlowModeDownloads = MaxSimultaneousSlowModeDownloads;
    std::deque<Waiting> _scheduledSlowModeDownloads;
};
