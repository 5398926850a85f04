/*
 * Runs jobs one at a time on a thread. The main thread owns them in _jobs; the worker sees only
 * raw pointers, passed through _waiting under the mutex.
 */
#include "packages/promises/Worker.h"

namespace varnholt {

Worker::Worker(Scheduler& time) : _time(time), _thread([this] { Work(); }) {}

Worker::~Worker() {
  {
    const std::lock_guard lock(_mutex);
    _ending = true;
  }
  _changed.notify_all();
  _thread.join();
}

void Worker::Add(std::unique_ptr<Job> job) {
  job->errand = _time.Errand();
  _jobs->push_back(std::move(job));
  const std::lock_guard lock(_mutex);
  _waiting.push_back(_jobs->back().get());
  _changed.notify_all();
}

void Worker::Work() {
  const std::weak_ptr<Jobs> jobs = _jobs;
  while (true) {
    Job* job = nullptr;
    {
      std::unique_lock lock(_mutex);
      _changed.wait(lock, [this] { return _ending || !_waiting.empty(); });
      // Checked instead of _ending, so that jobs still queued at the end are run before the join
      // returns.
      if (_waiting.empty()) return;
      job = _waiting.front();
      _waiting.pop_front();
    }
    job->Work();
    // Taken out before posting, since from then on the main thread may destroy the job.
    const auto errand = std::move(job->errand);
    _time.Post([jobs] {
      const auto mine = jobs.lock();
      if (!mine) return;  // the worker has ended
      const std::unique_ptr<Job> done = std::move(mine->front());
      mine->pop_front();
      done->Answer();
    });
  }
}

}  // namespace varnholt
