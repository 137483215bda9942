#pragma once
#include <string>

namespace engine {

/// An advisory lock on a folder, held until this object is destroyed or its process ends.
class FolderLock {
  public:
    explicit FolderLock(const std::string& folder);
    ~FolderLock();
    FolderLock(const FolderLock&) = delete;

    /// Another process holds the lock. A folder that cannot be locked at all does not count as taken.
    bool isTaken() const { return taken_; }

  private:
    int file_;
    bool taken_;
};

}  // namespace engine
