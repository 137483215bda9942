#pragma once
#include "data/enums.h"
#include "engine/tree/component.h"

/// Keeps the label on its node in the player's language. For a text with parameters or of a certain kind; a plain key
/// only needs `Text::setKey`.
class UILanguageText : public engine::Component {
  public:
    std::string textID;
    std::vector<std::string> param;
    ELOCALIZE_TEXT_YPE type{};

    void SetupText(std::string key, std::vector<std::string> parameters = {});

    void settings(engine::Settings& s) override;
    void onStarted() override;
};
