#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
class UserInfoData;
struct BackEndRankDetailData;

/// One row of a ranking board.
class UIRankBarCard : public engine::Component {
  public:
    /// Without the account's record the row has no adventurer rating.
    void Setup(const BackEndRankDetailData& rankingData, const UserInfoData* userInfo);
    void SetupMyRank(const BackEndRankDetailData& rankingData);

    void parts(engine::Binder& b) override;

  private:
    void show(const BackEndRankDetailData& row, const UserInfoData* account, bool isMine);

    engine::Part<engine::Image> m_BarImage;
    engine::Part<engine::Node> m_CrownImage, m_MyImage, m_RatingIconImage;
    engine::Part<engine::Text> m_RankText, m_NickNameText, m_ScoreText;
};

/// An adventurer rating on an image with a child "Text"; hidden without an account.
void showRating(engine::Node& badge, const UserInfoData* account);
/// The name to show; a player who has not entered one in the prologue yet has none.
std::string rankerName(const BackEndRankDetailData& row);
