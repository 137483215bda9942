#pragma once
#include <cstdio>
#include <cstdlib>
#include <vector>

namespace engine {

/// Base of an interface that a lower layer declares and a higher layer implements. An implementation is registered for
/// as long as it lives, and the newest one answers, so a test can put a fake in front of the real one.
template <class Interface> class Upcall {
  public:
    /// Aborts when nobody implements the interface: a call that silently does nothing would hide the mistake.
    static Interface& get() {
        if (implementations().empty()) {
            std::fprintf(stderr, "No implementation: %s\n", __PRETTY_FUNCTION__);
            std::abort();
        }
        return static_cast<Interface&>(*implementations().back());
    }

    Upcall(const Upcall&) = delete;
    Upcall& operator=(const Upcall&) = delete;

  protected:
    Upcall() { implementations().push_back(this); }
    ~Upcall() { std::erase(implementations(), this); }

  private:
    static std::vector<Upcall*>& implementations() {
        static auto* all = new std::vector<Upcall*>;  // never freed: static implementations unregister at exit
        return *all;
    }
};

}  // namespace engine
