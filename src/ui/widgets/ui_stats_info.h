#pragma once
#include "engine/base/colour.h"
#include "engine/tree/node.h"
#include "ui/widgets/numbers.h"

namespace engine {
class Text;
}

/// What a row of stats is called; a stat knows its own name.
struct StatName : std::string {
    StatName(const char* text) : std::string(text) {}
    StatName(std::string text) : std::string(std::move(text)) {}
    StatName(ESTATUS_TYPE type);
};

/// A row of stats: a name, a value with its change, and a line that explains it where there is one.
class UIStatsInfo : public engine::Component {
  public:
    engine::Text& NameText() { return *m_nameText; }
    engine::Text& ValueText() { return *m_valueText; }
    engine::Text* ExplainText() { return m_explainText; }

    void Setup(const StatName& _name, const std::string& _strValue);
    void Setup(const StatName& _name, const std::string& _strValue, const std::string& _strChangeValue);
    void Setup(const StatName& _name, double _dValue, ENUMBER_TYPE _numberType);
    void Setup(const StatName& _name, double _dValue, double _dChangeValue, ENUMBER_TYPE _numberType);
    /// Written as this stat is counted.
    void Setup(ESTATUS_TYPE _statusType, double _dValue, double _dChangeValue);
    void SetExplainText(const std::string& _strExplain);

    void SetTextsColor(engine::Colour _color);
    void SetNameTextColor(engine::Colour _color);
    void SetValueTextColor(engine::Colour _color);
    void SetExplainTextColor(engine::Colour _color);

    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_nameText, m_valueText, m_explainText;
};

/// A row of an upgrade's result: one value, or the one before and the one after it.
class UIStatsChangeInfo : public engine::Component {
  public:
    void Setup(const StatName& strName, const std::string& strValue);
    void Setup(const StatName& strName, double dValue, ENUMBER_TYPE eNUMBER_TYPE);
    void Setup(const StatName& strName, const std::string& strCurValue, const std::string& strNextValue);
    void Setup(const StatName& strName, double dCurValue, double dNextValue, ENUMBER_TYPE eNUMBER_TYPE);
    void Release();

    void onDisabled() override { Release(); }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_ChangedValueTR, m_ValueTR;
    engine::Part<engine::Text> m_NameText, m_CurValueText, m_NextValueText, m_ValueText;
};
