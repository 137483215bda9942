/*
 * Lets the player tick ratings and hands the ticked ones to a callback. Opening with an offer
 * clears the earlier ticks, each click flips one and redraws, and only the confirm button answers.
 * The offer and the ticks both hold one entry per rating button, with RT_NONE for what is not
 * offered or not ticked.
 */
#include "upgrades/magic_stones/ui_magic_stone_synthesize_popup.h"

#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "ui/widgets/control_look.h"

using namespace engine;
using enum ERATING_TYPE;

COMPONENT(UIMagicStoneSynthesizePopup);

void UIMagicStoneSynthesizePopup::parts(Binder& b) {
    b.each("InnerPanel/Ratings", ratingButtons_);
    b("InnerPanel/NoticeText", notice_);
}

void UIMagicStoneSynthesizePopup::Init() {
    auto on = [this](const char* path, auto action) { node().find(path)->get<Button>()->clicked.add(this, action); };
    for (size_t i = 0; i < ratingButtons_.size(); i++)
        ratingButtons_[i]->clicked.add(this, [this, i] { OnClickRatingButton(int(i)); });
    for (const char* path : {"InnerPanel/CloseButton", "InnerPanel/CancelButton"}) on(path, [this] { ClosePopup(); });
    on("InnerPanel/ConfirmButton", [this] {
        // Copied first, because closing releases the popup and with that clears OnSelectRate.
        const auto answer = OnSelectRate;
        ClosePopup();
        if (answer) answer(m_SelectedRatingTypes);
    });
}

void UIMagicStoneSynthesizePopup::ShowPopup(Ratings offered) {
    m_CanRatingTypes = std::move(offered);
    // Brings the offer to the number of buttons before the popup opens, since Setup indexes both
    // lists by button.
    m_CanRatingTypes.resize(ratingButtons_.size(), RT_NONE);
    m_SelectedRatingTypes.assign(m_CanRatingTypes.size(), RT_NONE);
    UIPopupBase::ShowPopup();
}

void UIMagicStoneSynthesizePopup::OnClickRatingButton(int i) {
    ERATING_TYPE& selected = m_SelectedRatingTypes.at(size_t(i));
    // For a rating that is not offered this swaps RT_NONE for RT_NONE, so it cannot be ticked.
    selected = selected == RT_NONE ? m_CanRatingTypes[size_t(i)] : RT_NONE;
    Setup();
}

void UIMagicStoneSynthesizePopup::Setup() {
    ERATING_TYPE highest = RT_NONE;
    for (size_t i = 0; i < ratingButtons_.size(); i++) {
        Button& button = *ratingButtons_[i];
        button.usable = m_CanRatingTypes[i] != RT_NONE;
        showState(button.node(), possibleIf(button.usable));
        button.node().find("Chosen")->show(m_SelectedRatingTypes[i] != RT_NONE);
        // The last ticked entry wins, which is the highest because entries stand in rating order.
        // Ticks on 1 and 3 put the name of rating 3 into the notice.
        if (m_SelectedRatingTypes[i] != RT_NONE) highest = m_SelectedRatingTypes[i];
    }
    notice_->setText(highest == RT_NONE ? ownText("자동 합성할 등급들을 선택해주세요")
                                        : ownText("{0}까지 모든 매직스톤을 합성합니다. 진행하시겠습니까 ?",
                                                  {DataManager::GetRatingTypeName(highest)}));
}
