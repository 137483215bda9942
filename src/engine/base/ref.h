#pragma once
#include <cstdint>
#include <utility>

namespace engine {

class Object;

/// The control block of weak references; it outlives its object.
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
    /// Makes every reference null, although the memory is only freed at the end of the frame.
    void retire() { life_->object = nullptr; }
    /// Makes the `Ref`s taken during this use of a pooled object null.
    void nextLap() { life_->lap++; }

  private:
    template <class> friend class Part;
    template <class> friend class Ref;
    Life* life_;
};

/// A weak pointer to a piece of the same scene object or popup. It becomes null only when that is destroyed.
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

/// A weak pointer to another object. It becomes null when that is destroyed or returned to its pool, and stays null
/// when the pool reuses it.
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
