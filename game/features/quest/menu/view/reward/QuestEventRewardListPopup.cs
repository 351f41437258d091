using System.Numerics;
using Duzoru.AssetBundle.Card;
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Item;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

public sealed class QuestEventRewardListPopupData(int questRankingEventMstId, int questRankingEventSelfPoint, BaseController controller)
{
    public int GetQuestRankingEventMstId() => questRankingEventMstId;
    public int GetQuestRankingEventSelfPoint() => questRankingEventSelfPoint;
    public BaseController GetController() => controller;
}

/// <summary>What an event gives: by rank in one tab, by points in the other.</summary>
public sealed class QuestEventRewardListPopup : PopupView, IReads<QuestEventRewardListPopupData>, IEventQuestRewardListEventHandler,
    IItemDetailPopupEventHandler
{
    const string RankFormat = "{0} 〜 {1}";

    List<QuestRankingMstModel> bands = [];
    ILookup<int, QuestRankingRewardMstModel> rewards = null!;

    [Authored] Text totalPointText = null!;
    [Authored] Image medalTradeCardImage = null!;

    // by rank, then by points
    [Authored] RewardPopupTabParts tabs = null!;
    [Authored] ScrollView[] lists = [];

    [Authored] RankingRewordCell rankingRewardContent = null!;
    [Authored] TotalPointRewardCell totalPointRewardContent = null!;

    public static string GetPointString(int point) => TotalPointRewardCell.PointTextFormat.With(point.Grouped());
    public static string GetRewardName(int type, int id) => new Reward(type, id).Card?.Description ?? new Reward(type, id).Name;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not QuestEventRewardListPopupData given) return;
        var (id, points) = (given.GetQuestRankingEventMstId(), given.GetQuestRankingEventSelfPoint());
        bands = [.. QuestRankingMstModelRepository.Instance.GetListByQuestEventMstId(id).OrderBy(static band => (band.Type, band.Value))];
        rewards = QuestRankingRewardMstModelRepository.Instance.GetListByQuestEventMstId(id).ToLookup(static row => row.QuestRankingMstId);
        base.Show(container, data, action);
        SetTotalPointText(points);
        SetMedalTradeCardImage(id);
        SetRankingRewordCell();
        SetTotalPointRewardCell(points);
        OnClickTab(0);
    }

    public void OnClickTab(int tabIndex)
    {
        if (lists.ElementAtOrDefault(tabIndex) is not { } shown) return;
        tabs.Select(tabIndex);
        foreach (var list in lists) list.Node.Active = list == shown;
        shown.Position = Vector2.UnitY;
    }

    public void OnOpenItemDetailPopup(int type, int id) => RewardDetailExtension.Show(new(type, id));

    void SetTotalPointText(int points) => totalPointText.Content = GetPointString(points);

    void SetMedalTradeCardImage(int eventId)
    {
        if (QuestRankingRewardMstModelRepository.Instance.GetPickUpRewardByQuestEventMstId(eventId) is not { } pickup) return;
        var favorite = UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;
        var card = pickup.ObjectType == (int)ObjectType.Pickup
            ? CardMstModelRepository.Instance.GetTargetOrRandomOnceMstBySeriesMstId(pickup.ObjectId, favorite)
            : new Reward(pickup.ObjectType, pickup.ObjectId).Card;
        if (card != null) Run(CardAssetLoader.Instance.LoadCardSSprite(card, medalTradeCardImage.Fit));
    }

    /// <summary>A band begins where the one before it ended.</summary>
    void SetRankingRewordCell()
    {
        var first = 1;
        foreach (var (index, band) in bands.Where(static band => band.Type == (int)QuestRankingMstModel.QuestRankingType.Ranking).Index())
        {
            var ranks = band.Value == first ? first.Grouped() : RankFormat.With(first.Grouped(), band.Value.Grouped());
            rankingRewardContent.Node.Copy(lists[0].Content)
                .Get<RankingRewordCell>()!.SetData(ranks, rewards[band.QuestRankingMstId], index);
            first = band.Value + 1;
        }
    }

    void SetTotalPointRewardCell(int points)
    {
        foreach (var band in bands.Where(static band => (QuestRankingMstModel.QuestRankingType)band.Type
            is QuestRankingMstModel.QuestRankingType.Point or QuestRankingMstModel.QuestRankingType.PointLoop))
        {
            if (rewards[band.QuestRankingMstId].FirstOrDefault() is not { } reward) continue;
            var cell = totalPointRewardContent.Node.Copy(lists[1].Content).Get<TotalPointRewardCell>()!;
            cell.SetData(band, reward, GetRewardName(reward.ObjectType, reward.ObjectId), points);
        }
    }
}
