#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// The three states of a list that comes from the service: its children "Loading", "Notice" and "List".
class FetchedList : public engine::Component {
  public:
    // A Korean literal is translated.
    void showLoading(const std::string& text = {});
    void showNotice(const std::string& text, const std::string& errorCode = {});
    void showList();

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> loading_, list_;
    engine::Part<engine::Text> notice_;
};
