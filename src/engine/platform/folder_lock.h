#pragma once
#include <string>

namespace engine {

/// Keeps other processes that ask in the same way out of a folder, until it is destroyed or its process ends.
class FolderLock {
  public:
    explicit FolderLock(const std::string& folder);
    ~FolderLock();
    FolderLock(const FolderLock&) = delete;

    /// Somebody else was there first. A folder that cannot be locked at all does not count as taken.
    bool isTaken() const { return taken_; }

  private:
    int file_;
    bool taken_;
};

}  // namespace engine
