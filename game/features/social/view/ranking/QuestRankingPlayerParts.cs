using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Config.Job;
using Duzoru.Model.QiraMember;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.Friend;
using Engine;

namespace Duzoru.View.Ranking;

/// <summary>A coach's row in an event's ranking: her card and points, or her favourite and her deck's figures.</summary>
public sealed class QuestRankingPlayerParts : Component
{
    public const string LevelTextFormat = CoachRowView.LevelFormat;

    QuestOutBattleApi.RankingDataRecord rankingData = null!;
    bool isViewCard, hasPictures;

    [Authored] CoachRowView coach = null!;
    [Authored] CoachFaces faces = null!;
    [Authored] FriendFollowViewForView statusDetailParts = null!;
    [Authored] Text eventPointValueText = null!, totalPowerValueText = null!;
    [Authored] QuestRankingEventCardButton questRankingEventCardButton = null!;

    public void SetData(QuestOutBattleApi.RankingDataRecord rankingData, bool isViewCard)
    {
        this.rankingData = rankingData;
        eventPointValueText.Content = rankingData.point.Grouped();
        totalPowerValueText.Content = rankingData.power.Grouped();
        statusDetailParts.Show(rankingData.attack, rankingData.defence,
            QiraMemberMstModelRepository.Instance.GetByQiraMemberId(rankingData.favoriteQiraMemberMstId)?.Name);
        questRankingEventCardButton.SetValue(rankingData.userId);
        hasPictures = false;
        Introduce(card: 0);
        ChangeDisplay(isViewCard);
    }

    public void ChangeDisplay(bool isViewCard)
    {
        this.isViewCard = isViewCard;
        faces.Show(isBrief: isViewCard);
        // the row may still hold the avatar of another coach
        if (!hasPictures) faces.AvatarSetActive(false);
    }

    /// <summary>The pictures come last: a list that loads them while it slides in would stutter.</summary>
    public void LoadData()
    {
        hasPictures = true;
        Introduce(rankingData.leaderCardMstId);
        Pictures.RunWithScene(SetAvatar(rankingData.favoriteQiraMemberMstId, rankingData.currentCostumeMstId));
        ChangeDisplay(isViewCard);
    }

    /// <summary>The favourite is only built once her face of the row is turned up, so there is nothing to wait for.</summary>
    public IEnumerator SetAvatar(int qiraMemberMstId, int costumeMstId)
    {
        faces.SetAvatar(qiraMemberMstId, costumeMstId);
        yield break;
    }

    void Introduce(int card)
    {
        var role = (JobConfig.JobRoleType)rankingData.currentJobRoleType;
        coach.Show(new(rankingData.userId, rankingData.name, rankingData.level) { CardMstId = card, Role = role }, rankingData.rank);
    }
}
