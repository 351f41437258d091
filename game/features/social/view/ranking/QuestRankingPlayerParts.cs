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
        LoadData();
        ChangeDisplay(isViewCard);
    }

    public void ChangeDisplay(bool isViewCard) => faces.Show(isBrief: isViewCard);

    public void LoadData()
    {
        var row = rankingData;
        var role = (JobConfig.JobRoleType)rankingData.currentJobRoleType;
        coach.Show(new(row.userId, row.name, row.level) { CardMstId = row.leaderCardMstId, Role = role }, row.rank);
        Pictures.RunWithScene(SetAvatar(row.favoriteQiraMemberMstId, row.currentCostumeMstId));
    }

    /// <summary>She is only built once her face of the row is turned up, so there is nothing to wait for.</summary>
    public IEnumerator SetAvatar(int qiraMemberMstId, int costumeMstId)
    {
        faces.SetAvatar(qiraMemberMstId, costumeMstId);
        yield break;
    }
}
