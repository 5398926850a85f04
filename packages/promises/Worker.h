#pragma once
#include <condition_variable>
#include <deque>
#include <memory>
#include <mutex>
#include <thread>

#include "base/reactive/Scheduler.h"
#include "packages/promises/Promise.h"

namespace varnholt {

// Does what would hold up a frame, such as work on files: one piece after another, in a thread of its own.
//   worker.Run([text] { return Pack(text); }).Then(life, [this](const std::string& packed) { … });
// The work takes its data by value and touches nothing else: all streams, promises and services belong to the
// main thread. There its answer arrives, in the next frame; what it throws becomes the reason.
class Worker {
 public:
  explicit Worker(Scheduler& time);
  ~Worker();  // first does all that was asked for; nobody hears of it any more
  Worker(const Worker&) = delete;

  template <class F>
  auto Run(F work) {
    using A = std::invoke_result_t<F&>;
    return Promise::Create<A>(
        [&](const IResolver<A>& resolver) { Add(std::make_unique<Task<A, F>>(std::move(work), resolver)); });
  }

 private:
  struct Job {
    virtual ~Job() = default;
    virtual void Work() = 0;    // on the worker
    virtual void Answer() = 0;  // on the main thread, where it is made and destroyed, too
    std::shared_ptr<void> errand;
  };
  template <class A, class F>
  struct Task final : Job {
    Task(F work, const IResolver<A>& resolver) : work(std::move(work)), resolver(resolver) {}
    void Work() override {
      try {
        if constexpr (std::is_void_v<A>) {
          work();
          value.emplace();
        } else {
          value.emplace(work());
        }
      } catch (...) {
        error = Exception::Current();
      }
    }
    void Answer() override { value ? resolver.Resolve(std::move(*value)) : resolver.Reject(error); }
    F work;
    std::optional<Stored<A>> value;
    Exception error;
    IResolver<A> resolver;
  };
  using Jobs = std::deque<std::unique_ptr<Job>>;  // in the order asked for, and so they are answered

  void Add(std::unique_ptr<Job> job);
  void Work();

  Scheduler& _time;
  std::shared_ptr<Jobs> _jobs = std::make_shared<Jobs>();  // the main thread's
  std::mutex _mutex;
  std::condition_variable _changed;
  std::deque<Job*> _waiting;
  bool _ending = false;
  std::thread _thread;
};

}  // namespace varnholt
