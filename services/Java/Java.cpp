#include "services/Java/Java.h"

#include "engine/Core/Log.h"

#include <condition_variable>
#include <mutex>
#include <thread>
#include <utility>

static std::map<std::string, Java::Class, std::less<>>& Classes() {
    static std::map<std::string, Java::Class, std::less<>> classes;
    return classes;
}

/// The class's name without its package.
static std::string NameOfCall(std::string_view className, std::string_view method) {
    return fmt::format("{}.{}", className.substr(className.rfind('.') + 1), method);
}

static const Java::Class& FindClass(std::string_view className) {
    const auto found = Classes().find(className);
    if (found == Classes().end()) throw Error(fmt::format("the phone has no class {}", className));
    return found->second;
}

static Java::Value Invoke(const Java::MethodTable& methods, std::string_view className, std::string_view method,
                          const Java::Args& args) {
    const std::string name = NameOfCall(className, method);
    const auto found = methods.find(method);
    if (found == methods.end()) throw Error("the phone has no method " + name);
    if (Java::OnCall) Java::OnCall(name, args);
    try {
        return found->second(args);
    } catch (const Java::WrongType&) {
        throw Error(name + " takes other values");
    }
}

void Java::Define(const std::string& className, Class definition) {
    Classes().insert_or_assign(className, std::move(definition));
}

Java::Value Java::CallWith(const Object& object, std::string_view method, const Args& args) {
    if (!object) throw Error(fmt::format("{} was called on nothing", method));
    return Invoke(object->Methods, object->ClassName, method, args);
}

Java::Value Java::CallStaticWith(std::string_view className, std::string_view method, const Args& args) {
    return Invoke(FindClass(className).Methods, className, method, args);
}

Java::Value Java::GetStatic(std::string_view className, std::string_view field) {
    const auto& fields = FindClass(className).Fields;
    const auto found = fields.find(field);
    if (found == fields.end()) throw Error("the phone has no field " + NameOfCall(className, field));
    return found->second;
}

void Java::ThrowUnexpected(std::string_view method) {
    throw Error(fmt::format("{} gave another value than was expected", method));
}

namespace {

/// The phone's own thread. It sleeps until there is work, and the caller waits for the result.
class PhoneThread {
public:
    static PhoneThread& Get() {
        static PhoneThread thread;
        return thread;
    }

    void Do(const std::function<void()>& work) {
        // The called function may call back again.
        if (std::this_thread::get_id() == _thread.get_id()) return work();
        const std::lock_guard turn(_turn);
        std::unique_lock lock(_mutex);
        _work = &work;
        _changed.notify_all();
        _changed.wait(lock, [this] { return !_work; });
    }

private:
    void Run(const std::stop_token& isOver) {
        std::unique_lock lock(_mutex);
        while (_changed.wait(lock, isOver, [this] { return _work != nullptr; })) {
            lock.unlock();
            (*_work)();
            lock.lock();
            _work = nullptr;
            _changed.notify_all();
        }
    }

    std::mutex _turn;
    std::mutex _mutex;
    std::condition_variable_any _changed;
    const std::function<void()>* _work = nullptr;
    std::jthread _thread{[this](const std::stop_token& isOver) { Run(isOver); }};
};

}  // namespace

void Java::CallBack(const Object& proxy, const std::string& method, const Args& args) {
    PhoneThread::Get().Do([&] {
        try {
            CallWith(proxy, method, args);
        } catch (...) {
            Log::Error("Java", "an error escaped from {}", proxy ? NameOfCall(proxy->ClassName, method) : method);
        }
    });
}
