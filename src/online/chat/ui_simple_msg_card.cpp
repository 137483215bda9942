/*
 * Turns chat lines into coloured rich text and lays them out as cards. showLines picks the newest
 * lines and gives each a card, whose Setup builds the text through richText. The kind of line
 * decides its layout and whether sender and rank appear.
 */
#include "online/chat/ui_simple_msg_card.h"

#include "backend/records.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"
#include "online/ranking/ui_rank.h"
#include "ui/widgets/fill.h"

COMPONENT(UISimpleMsgCard);

namespace {

constexpr const char* nameColour = "FAF3CC";

const char* tierColour(int rank) {
    static constexpr const char* byDigits[] = {"FF2B50", "C8A5FF", "76D5FF", "5FF398"};
    // The number of digits picks the colour: rank 57 has two, so it takes index 1, "C8A5FF". The
    // range check keeps the index inside the four entries; 0 and 10000 both give white.
    return rank >= 1 && rank <= 9999 ? byDigits[std::to_string(rank).size() - 1] : "FFFFFF";
}

/// Other players' words begin no tag: a text with tags draws "<<>" as a plain "<".
std::string literally(const std::string& words) {
    std::string escaped;
    // A typed "<b>" becomes "<<>b>" and is read as the plain characters "<b>".
    for (char c : words) escaped += c == '<' ? "<<>" : std::string(1, c);
    return escaped;
}

std::string richText(const ChatEventData& line) {
    const ResourcesManager& colours = *game().ResourcesManager();
    // Escaped before they enter the formats below, so that only the formats' own tags take effect.
    const std::string name = literally(line.nickname), words = literally(line.msg);
    const std::string system = UtilsClass::GetHexCodeByColor(colours.System2Color);
    if (line.chatMessageType == EChatMessageType::eSystem_Local) return "<color=#" + system + ">" + words + "</color>";
    if (line.chatMessageType == EChatMessageType::eSystem_World)
        return ownText("<color=#{0}>[{1}]</color>님이 <color=#{2}>{3}</color>",
                       {UtilsClass::GetHexCodeByColor(colours.RiseColor), name, system, words});
    const int rank = wholeNumber(line.rank);
    return ownText("<color=#{0}>[{1}위]</color> <color=#{2}>{3}</color> : {4}",
                   {tierColour(rank), placeText(rank), nameColour, name, words});
}

}  // namespace

void UISimpleMsgCard::parts(engine::Binder& b) { b("", text_); }

void UISimpleMsgCard::Setup(const ChatEventData& line) {
    text_->setWidth(node().parent()->size().x);
    text_->setText(richText(line));
}

void showLines(engine::Node& list, std::span<const ChatEventData> lines, size_t most) {
    // last() needs a count no larger than the span, hence the minimum: 3 lines with a limit of 5
    // give 3.
    fill<UISimpleMsgCard>(list, lines.last(std::min(most, lines.size())),
                          [](UISimpleMsgCard& card, const ChatEventData& line) { card.Setup(line); });
}
