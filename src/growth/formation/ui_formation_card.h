#pragma once
#include "data/growth.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
class Image;
}  // namespace engine
struct UserDetailFormationData;

/// One formation to choose. Its dots show who stands where.
class UIFormationCard : public engine::Component {
  public:
    void Setup(const FormationData& data);
    void SetupFormationIcons();
    void SetActiveSelected(bool selected) { m_SelectedImage->show(selected); }

    engine::Button& GetCardButton() { return *m_CardButton; }
    const FormationData* GetFormationData() const { return m_FormationData; }
    /// The bonuses at the level that the player has reached; none for one that she does not own.
    const FormationLevelPerData* GetFormationLevelPerData() const;
    const FormationLevelPerData* GetFormationNextLevelPerData() const;
    const UserDetailFormationData* GetUserDetailFormationData() const;

    bool IsPurchased() const { return GetUserDetailFormationData() != nullptr; }
    bool IsEquipped() const;
    /// The experience of a level is full, and there is a higher one.
    bool IsCanReinforce() const;

    void parts(engine::Binder& b) override;

  private:
    const FormationLevelPerData* levelRow(int above) const;
    engine::Part<engine::Node> m_SelectedImage, m_EquippedPanel, m_FormationIcons, m_NonePurchasedPanel;
    engine::Part<engine::Text> m_NameText, m_LevelNameText;
    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Button> m_CardButton;
    const FormationData* m_FormationData = nullptr;
};

/// Places the six children of `six` at the formation's positions around its centre; lower ones are drawn in front.
void arrange(engine::Node& six, const FormationData& formation, float unit);
