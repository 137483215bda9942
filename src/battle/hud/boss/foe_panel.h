#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
struct KingdomCompositionStageMapData;
struct MonsterData;
class UIHPBarStatusEffect;

/// The foe that the player is about to fight.
struct Foe {
    const MonsterData* monster = nullptr;
    int stage = 1;  ///< as strong as on this stage; shown as ten times that level
    std::string name, caption;
    const KingdomCompositionStageMapData* effects = nullptr;  ///< the stage whose boss buffs and ailments apply, if any
};

/// Shows a foe before the fight (`battle/FoePanel.xml`): name, tribe, buffs, its power against ours, our skill slots,
/// and its stats behind the info button. Shared by stage bosses, dungeons and liberations.
class FoePanel : public engine::Component {
  public:
    void Show(const Foe& foe);
    void SetupSkillInfo();
    /// Back to the player's side, without the foe's buffs.
    void Release();
    /// Switches between the player's power and the foe's stats.
    void OnClickInfoButton() { setDetailed(!m_bDetailedInfo); }
    void OnClickTribeIcon();
    /// Only a stage buff or debuff has an explanation.
    void OnClickStatusEffectIcon(const UIHPBarStatusEffect& icon);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void showPower();
    void showEffects();
    void showStats();
    void setDetailed(bool on);

    engine::Part<engine::Text> m_StageText, m_NameText, m_LevelText, m_RequiredCombatPowerText, m_MyCombatPowerText;
    engine::Part<engine::Image> m_IconImage, m_TribeIcon;
    engine::Part<engine::Node> effects_, skills_, m_MyInfoTR, m_StatusInfoTR;
    engine::Part<engine::Button> m_InfoButton;
    Foe foe_;
    bool m_bDetailedInfo = false;
};
