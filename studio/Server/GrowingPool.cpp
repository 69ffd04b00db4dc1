/*
 * Runs queued jobs on worker threads that share one queue and one mutex, which a worker releases
 * while it waits or works.
 */
#include "studio/Server/GrowingPool.h"

#include <utility>

void GrowingPool::enqueue(std::function<void()> job) {
    std::scoped_lock lock(_mutex);
    _jobs.push_back(std::move(job));
    // One idle thread and one waiting job start nothing; a second waiting job does.
    if (_jobs.size() > _idle && _threads.size() < _mostThreads) _threads.emplace_back([this] { Work(); });
    _news.notify_one();
}

void GrowingPool::shutdown() {
    {
        std::scoped_lock lock(_mutex);
        _isEnding = true;
    }
    _news.notify_all();
    for (std::thread& thread : _threads)
        thread.join();
}

void GrowingPool::Work() {
    std::unique_lock lock(_mutex);
    for (;;) {
        ++_idle;
        _news.wait(lock, [this] { return _isEnding || !_jobs.empty(); });
        --_idle;
        // An empty queue here means the end, so queued jobs are done first.
        if (_jobs.empty()) return;
        std::function<void()> job = std::move(_jobs.front());
        _jobs.pop_front();
        lock.unlock();
        job();
        lock.lock();
    }
}
