/*
 * Writes rows of stats: one kind shows a value with its change in a single text, the other shows
 * either one value or a before and after pair. The overloads that take numbers format them by the
 * number type or the stat, then pass strings to the plain ones that set the texts. Both rows put
 * their visibility back when disabled, so that they can be filled again.
 */
#include "ui/widgets/ui_stats_info.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIStatsInfo);
COMPONENT(UIStatsChangeInfo);

// Reads the name from the data manager, so this constructor needs the game's data to be there; the
// two that take text do not.
StatName::StatName(ESTATUS_TYPE type) : std::string(game().DataManager()->GetStatusTypeName(type)) {}

void UIStatsInfo::parts(Binder& b) {
    b("NameText", m_nameText);
    b("ValueText", m_valueText);
    b.maybe("ExplainText", m_explainText);
    // The values written below can carry the markup of gainTag, which has to be read as tags.
    if (m_valueText) m_valueText->setTags(true);
}

void UIStatsInfo::Setup(const StatName& _name, const std::string& _strValue) {
    m_nameText->setText(_name);
    m_valueText->setText(_strValue);
}
void UIStatsInfo::Setup(const StatName& _name, const std::string& _strValue, const std::string& _strChangeValue) {
    // The plus is always added, so the change is passed without a sign: "100" and "5" read "100
    // +5".
    Setup(_name, _strValue + " " + gainTag("+" + _strChangeValue));
}
void UIStatsInfo::Setup(const StatName& _name, double _dValue, ENUMBER_TYPE _numberType) {
    Setup(_name, numberText(_dValue, measureOf(_numberType)));
}
void UIStatsInfo::Setup(const StatName& _name, double _dValue, double _dChangeValue, ENUMBER_TYPE _numberType) {
    Setup(_name, numberWithChange(_dValue, _dChangeValue, measureOf(_numberType)));
}
void UIStatsInfo::Setup(ESTATUS_TYPE _statusType, double _dValue, double _dChangeValue) {
    // The stat supplies both the name and the way its number is written, so the two cannot
    // disagree.
    Setup(StatName(_statusType), numberWithChange(_dValue, _dChangeValue, measureOf(_statusType)));
}

void UIStatsInfo::SetExplainText(const std::string& _strExplain) {
    // Rows without this text are allowed, and for them the call does nothing.
    if (!m_explainText) return;
    m_explainText->node().show();
    m_explainText->setText(_strExplain);
}

// Prepares the row for its next use: the explanation stays hidden until SetExplainText shows it
// again, and a name or value that was hidden from outside comes back.
void UIStatsInfo::onDisabled() {
    if (m_explainText) m_explainText->node().hide();
    m_nameText->node().show();
    m_valueText->node().show();
}

void UIStatsInfo::SetNameTextColor(Colour _color) { m_nameText->colour = _color; }
void UIStatsInfo::SetValueTextColor(Colour _color) { m_valueText->colour = _color; }
void UIStatsInfo::SetExplainTextColor(Colour _color) {
    if (m_explainText) m_explainText->colour = _color;
}
void UIStatsInfo::SetTextsColor(Colour _color) {
    SetNameTextColor(_color);
    SetValueTextColor(_color);
    SetExplainTextColor(_color);
}

void UIStatsChangeInfo::parts(Binder& b) {
    b("NameText", m_NameText);
    b("Value", m_ValueTR);
    b("Value/Text", m_ValueText);
    b("ChangedValue", m_ChangedValueTR);
    b("ChangedValue/CurValueText", m_CurValueText);
    b("ChangedValue/NextValueText", m_NextValueText);
}

// Setup shows one of the two value nodes and leaves the other alone, so a row that changes from a
// single value to a pair while enabled needs this call in between.
void UIStatsChangeInfo::Release() {
    m_ValueTR->hide();
    m_ChangedValueTR->hide();
}

void UIStatsChangeInfo::Setup(const StatName& strName, const std::string& strValue) {
    m_NameText->setText(strName);
    m_ValueText->setText(strValue);
    m_ValueTR->show();
}
void UIStatsChangeInfo::Setup(const StatName& strName, const std::string& strCurValue,
                              const std::string& strNextValue) {
    m_NameText->setText(strName);
    m_CurValueText->setText(strCurValue);
    m_NextValueText->setText(strNextValue);
    m_ChangedValueTR->show();
}
void UIStatsChangeInfo::Setup(const StatName& strName, double dValue, ENUMBER_TYPE type) {
    Setup(strName, numberText(dValue, measureOf(type)));
}
void UIStatsChangeInfo::Setup(const StatName& strName, double dCurValue, double dNextValue, ENUMBER_TYPE type) {
    // The second number is the full new value, not the difference: 100 and 120 are both written
    // out.
    Setup(strName, numberText(dCurValue, measureOf(type)), numberText(dNextValue, measureOf(type)));
}
