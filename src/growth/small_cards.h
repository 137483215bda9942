#pragma once
// Small cards and buttons for characters, skills and essences. No screen holds them at present;
// `growth/parts/SmallCards.xml` has a layout for each, and the gallery shows them.
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIStatsInfo;
struct AdventurerData;
struct CharacterData;
struct FairyResearchData;
struct PartyData;
struct PlayerTranscendenceJobData;
struct SkillDataBase;
struct UserDetailSkillData;

/// An icon with a name and a value; a scene file may leave out any of the three.
class SmallCard : public engine::Component {
  public:
    void parts(engine::Binder& b) override;

  protected:
    void showIcon(const std::string& icon);  ///< empty: none
    void showName(const std::string& name);
    void showValue(const std::string& value);

    engine::Part<engine::Image> m_IconImage;

  private:
    engine::Part<engine::Text> m_NameText, m_ValueText;
};

class UISkillCard : public SmallCard {
  public:
    void Setup(const SkillDataBase& skill);
};

class UICharacterLevelCard : public SmallCard {
  public:
    void Setup(int level) { showValue("LV." + std::to_string(level)); }
};

/// Any row with an icon, at a level.
class UIEnhanceCard : public SmallCard {
  public:
    template <class Row> void Setup(const Row& row, int level) {
        showIcon(row.icon_name);
        showValue("+" + std::to_string(level));
    }
};

/// The copies of an essence against those that are needed.
class UIFairyMaterialCard : public SmallCard {
  public:
    void Setup(const FairyResearchData* essence, int requiredMaterialCount);
};

/// Follows the fairy's level.
class UIFairyButton : public SmallCard {
  public:
    void Setup();
    void onFrame() override;

  private:
    int m_level = -1;
};
class UIPartyButton : public UIFairyButton {};

/// A companion with level, class and power.
class UIPartySelectCard : public SmallCard {
  public:
    void Setup(const PartyData& member);
    const PartyData* GetPartyData() const { return m_PartyData; }
    double GetPower() const { return m_Power; }
    engine::Button& GetButton() const;

    void parts(engine::Binder& b) override;

  private:
    engine::Part<UIStatsInfo> m_PowerInfo;
    const PartyData* m_PartyData = nullptr;
    double m_Power = 0;
};

/// Follows the charges of a skill record: lit with their number, or dark.
class UISkill_Change : public SmallCard {
  public:
    const UserDetailSkillData* m_userSkillData = nullptr;
    void Setup();

    void parts(engine::Binder& b) override;
    void onEnabled() override { Setup(); }
    void onFrame() override;

  private:
    engine::Part<engine::Node> m_onImage, m_offImage;
    int m_curCount = 0;
};
class UISkill_RangeAttack : public UISkill_Change {};

/// Buys a fixed number of levels, again and again while it is held.
class UICharacterLevelUpJumpButton : public SmallCard {
  public:
    void Setup(const CharacterData& who, int levels);
    void OnPointerDown();

    void onCreated() override;

  private:
    const CharacterData* m_CharacterData = nullptr;
    int levels_ = 1;
};

/// A camp or battle style, marked while it is the hero's.
class UITranscendenceJobCard : public SmallCard {
  public:
    void Setup(const PlayerTranscendenceJobData& job, std::function<void()> changed);
    /// Makes it the hero's, without the day's wait.
    void ChangeJob();

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> equipped_;
    const PlayerTranscendenceJobData* job_ = nullptr;
    engine::OneShot<> changed_;
};

/// An adventurer rank in a list: reached, next, or further ahead.
class UIAdventuterListCard : public SmallCard {
  public:
    void Setup(const AdventurerData* rank);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> stamp_, lock_;
    engine::Part<engine::Text> description_;
};
