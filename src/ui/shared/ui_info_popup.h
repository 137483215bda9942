#pragma once
#include "engine/base/colour.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIItemCard;
struct BuffStoreProductData;
struct CharacterFeverData;
struct ItemDataBase;
struct MainQuestData;
struct MonsterBuffData;
struct SkillDataBase;
enum class EMONSTER_TRIBE_TYPE : int32_t;
enum class E_RESOURCE_TYPE : int32_t;

/// Tells what something is that the player touched: its picture, its name and a few words.
class UIInfoPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    void ShowPopup(const ItemDataBase* _itemData);
    void ShowPopup(const SkillDataBase* _skillData);
    void ShowPopup(const BuffStoreProductData* _buffStoreData, engine::Colour _color);
    void ShowPopup(const std::string& _name, const std::string& _explain, const std::string& _iconName, engine::Colour _color);
    void ShowPopup(const CharacterFeverData* _characterFeverData, engine::Colour _color);
    void ShowPopup(E_RESOURCE_TYPE e_RESOURCE_TYPE, const std::string& icon_name, const std::string& strName, const std::string& strExplain);
    void ShowPopup(const MonsterBuffData* monsterBuffData);
    void ShowPopup(EMONSTER_TRIBE_TYPE tribeType);
    /// What opens this is still locked: which quest, and how far the road must be walked.
    void ShowPopup(const MainQuestData* mainQuestData);

    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    void tell(const std::string& name, const std::string& explanation);
    void tell(const std::string& name, const std::string& explanation, const engine::Sprite* icon, engine::Colour behind);

    engine::Part<UIItemCard> m_itemCard;
    engine::Part<engine::Node> m_IconCard;
    engine::Part<engine::Image> m_IconBackImage, m_IconImage;
    engine::Part<engine::Text> m_nameText, m_descText;
    engine::Part<engine::Button> m_confirmButton, m_CloseButton;
};
