#pragma once

#include <condition_variable>
#include <deque>
#include <httplib.h>
#include <mutex>
#include <thread>
#include <vector>

/// The threads that serve connections. Each is started when it is first needed: the library's own pool starts all of
/// them at once, which takes longer than the rest of the studio's start.
class GrowingPool : public httplib::TaskQueue {
public:
    explicit GrowingPool(std::size_t mostThreads) : _mostThreads(mostThreads) {}

    void enqueue(std::function<void()> job) override;
    /// Waits for all running and queued work.
    void shutdown() override;

private:
    void Work();

    const std::size_t _mostThreads;
    std::mutex _mutex;
    std::condition_variable _news;
    std::deque<std::function<void()>> _jobs;
    std::vector<std::thread> _threads;
    std::size_t _idle = 0;
    bool _isEnding = false;
};
