/*
 * Writes one skill's details into text, image and gauge parts that parts() has bound from the
 * scene, so both setup calls need the binding done first. SetupInfoPanel fills the heading and
 * then runs the same LevelBlock code twice, for the present level and for the next one.
 * SetupSkillPoint is independent of it and is the call that brings up the points panel.
 */
#include "growth/skills/ui_skill_info_panel.h"

#include "core/resources_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;

COMPONENT(UISkillInfoPanel);

void UISkillInfoPanel::LevelBlock::bind(Binder& b, const std::string& path) {
    b(path + "/Title", title);
    b(path + "/Lines/DescText", description);
    b(path + "/Lines/Status", stats);
}

// The level number goes into {0} of the format. A block without a description or without stats
// hides that part.
void UISkillInfoPanel::LevelBlock::show(const char* titleFormat, const SkillLevelInfo& info) {
    title->setText(ownText(titleFormat, {std::to_string(info.level)}));
    description->setText(info.description);
    description->node().show(!info.description.empty());
    stats->show(!info.stats.empty());
    fill<UIStatsInfo>(*stats, info.stats, [](UIStatsInfo& row, auto& stat) { row.Setup(stat.first, stat.second); });
}

void UISkillInfoPanel::parts(Binder& b) {
    b("SkillInfo/NameText", m_SkillNameText);
    b("SkillInfo/LevelText", m_SkillLevelText);
    b("SkillInfo/TypeText", m_SkillTypeText);
    b("SkillInfo/DescText", m_SkillDescText);
    b("SkillInfo/IconImage", icon_);
    current_.bind(b, "CurLevelInfo");
    next_.bind(b, "NextLevelInfo");
    b("NextLevelInfo/MaxLevel", m_MaxLevelTR);
    b("SkillPointPanel", pointPanel_);
    b("SkillPointPanel/Gauge", points_);
    b("SkillPointPanel/InfoButton", m_InfoButton);
}

void UISkillInfoPanel::SetupInfoPanel(const SkillInfo& skill) {
    m_SkillNameText->setText(skill.name);
    m_SkillLevelText->setText("Lv. " + outOf(skill.now.level, skill.maxLevel));
    m_SkillTypeText->setText(skill.kind);
    m_SkillDescText->setText(skill.about);
    icon_->setSprite(iconOf(skill.icon));
    current_.show("현재 레벨 Lv.{0}", skill.now);
    next_.show("다음 레벨 Lv.{0}", skill.next);
    // With a maximum of 10 the mark appears at level 9, whose next level is 10, and stays at 10;
    // at level 8 it is hidden.
    m_MaxLevelTR->show(skill.now.level + 1 >= skill.maxLevel);  // it marks the next level
}

void UISkillInfoPanel::SetupSkillPoint(int current, int most) {
    pointPanel_->show();
    // A maximum of zero is caught before the division. Otherwise only the bar is clamped: 12 of 10
    // fills it to 1, while outOf still receives 12 and 10.
    if (most <= 0) points_->show(outOf(0, 0), 0);
    else points_->show(outOf(current, most), std::clamp(float(current) / float(most), 0.f, 1.f));
}
