#pragma once
#include "engine/tree/component.h"
#include "save/save_table.h"

int64_t nextMidnight();

/// Something that renews when a saved time stamp has passed: a day's tickets, a store's shelf, a daily payment.
struct ClockReset {
    SavedTable& table;
    const char* column;  ///< where the stamp is saved
    int64_t& stamp;
    std::function<void()> action;  ///< runs once however long ago the stamp passed, with the next stamp already set
    std::function<int64_t()> next = nextMidnight;
    std::function<bool()> applies = [] { return true; };  ///< false while the feature is locked
};

/// The list of timed resets, checked once a second. The new stamp and whatever the action marks are stored together.
///
///     clockResets().add(this, {saved, "resetTimeStamp", saved.resetTimeStamp, [this] { restock(); }});
class ClockResets : public engine::Component {
  public:
    /// Runs it at once if it is due. It lasts as long as its owner, and replaces an earlier one for the same stamp.
    void add(engine::Object* owner, ClockReset reset);
    /// Runs what is due now, for a screen whose countdown has just ended.
    void check();

    void onFrame() override;

  private:
    struct Entry {
        engine::Part<engine::Object> owner;
        ClockReset reset;
    };
    std::vector<std::shared_ptr<Entry>> entries_;
    float sinceCheck_ = 0;
};

ClockResets& clockResets();
