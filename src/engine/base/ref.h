#pragma once
#include <cstdint>
#include <utility>

namespace engine {

class Object;

/// What outlives an object, so that a reference can ask whether it still stands.
struct Life {
    Object* object;
    uint32_t lap = 0;  ///< raised each time the object comes back to its pool
    uint32_t refs = 0;

    void release();
};

/// Base of everything that a weak reference (`Part`, `Ref`) can point to.
class Object {
  public:
    Object() : life_(new Life{this, 0, 1}) {}
    virtual ~Object();
    Object(const Object&) = delete;
    Object& operator=(const Object&) = delete;

    bool alive() const { return life_->object != nullptr; }

  protected:
    /// From here on every reference reads as none, although the memory stays until the end of the frame.
    void retire() { life_->object = nullptr; }
    /// References taken during this use of a pooled object read as none from here on.
    void nextLap() { life_->lap++; }

  private:
    template <class> friend class Part;
    template <class> friend class Ref;
    Life* life_;
};

/// A piece of the same scene object or popup, found once and kept: it reads as none only once it is destroyed.
template <class T> class Part {
  public:
    Part() = default;
    Part(T* object) : life_(object ? life(object) : nullptr), object_(object) { take(); }
    Part(const Part& o) : life_(o.life_), object_(o.object_) { take(); }
    Part(Part&& o) noexcept : life_(std::exchange(o.life_, nullptr)), object_(std::exchange(o.object_, nullptr)) {}
    Part& operator=(Part o) noexcept {
        std::swap(life_, o.life_);
        std::swap(object_, o.object_);
        return *this;
    }
    ~Part() {
        if (life_) life_->release();
    }

    T* get() const { return life_ && life_->object ? object_ : nullptr; }
    T* operator->() const { return get(); }
    T& operator*() const { return *get(); }
    operator T*() const { return get(); }

  protected:
    static Life* life(Object* object) { return object->life_; }
    void take() {
        if (life_) life_->refs++;
    }
    Life* life_ = nullptr;
    T* object_ = nullptr;
};

/// Somebody else: reads as none once it is destroyed or back in its pool, even when the pool has handed it out again.
template <class T> class Ref : private Part<T> {
  public:
    Ref() = default;
    Ref(T* object) : Part<T>(object), lap_(this->life_ ? this->life_->lap : 0) {}

    T* get() const { return this->life_ && this->life_->lap == lap_ ? Part<T>::get() : nullptr; }
    T* operator->() const { return get(); }
    T& operator*() const { return *get(); }
    operator T*() const { return get(); }

  private:
    uint32_t lap_ = 0;
};

}  // namespace engine
