#pragma once
#include "core/resources_manager.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIItemCard;
struct BuffStoreProductData;
struct FeverDataBase;
struct ItemDataBase;
struct MainQuestData;
struct MonsterBuffData;
struct SkillDataBase;

/// A tooltip popup: icon, name and description of what the player touched.
class UIInfoPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    void ShowPopup(const ItemDataBase* _itemData);
    void ShowPopup(const SkillDataBase* _skillData);
    void ShowPopup(const BuffStoreProductData* _buffStoreData, engine::Colour _color);
    void ShowPopup(const FeverDataBase* _characterFeverData, engine::Colour _color);
    void ShowPopup(const std::string& _name, const std::string& _explain, const std::string& _iconName,
                   engine::Colour _color);
    void ShowPopup(E_RESOURCE_TYPE e_RESOURCE_TYPE, const std::string& icon_name, const std::string& strName,
                   const std::string& strExplain);
    void ShowPopup(const MonsterBuffData* monsterBuffData);
    void ShowPopup(EMONSTER_TRIBE_TYPE tribeType);
    /// Explains a lock: the quest that opens it, and the stage at which that quest comes.
    void ShowPopup(const MainQuestData* mainQuestData);

    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    /// Without an icon, an item card is shown beside the text.
    void tell(const std::string& name, const std::string& explanation, const engine::Sprite* icon,
              engine::Colour behind = quiet);
    static const engine::Colour quiet;

    engine::Part<UIItemCard> m_itemCard;
    engine::Part<engine::Image> m_BackImage, m_IconImage;
    engine::Part<engine::Text> m_nameText, m_descText, questCaption_;
    engine::Part<engine::Button> m_confirmButton, m_CloseButton;
};
