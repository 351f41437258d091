/*
 * Fills two lists with the rewards of one event and switches between them by tab. Show keeps the
 * data, and Initialize reads bands and rewards before it starts the coroutine that builds the
 * rows. The rank rows appear first and get their pictures later; the point rows are made after
 * that, when their pictures are there. The tabs can be used meanwhile, so nothing may rely on the
 * point list being filled.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.Config;
using Duzoru.EventHandler.Item;
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.Card;
using Duzoru.Model.Common;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Model.QuestOutBattle.QuestRankingMstModel;

namespace Duzoru.View.QuestMenu;

/// <summary>What an event gives: by rank in one tab, by points in the other.</summary>
public sealed partial class QuestEventRewardListPopup : PopupView, IReads<QuestEventRewardListPopupData>,
    IEventQuestRewardListEventHandler, IItemDetailPopupEventHandler
{
    const string RankFormat = "{0} 〜 {1}", PointTextFormat = TotalPointRewardCell.PointTextFormat;
    const int RankTab = 0, PointTab = 1;

    QuestEventRewardListPopupData initialData = null!;
    List<QuestRankingMstModel> bands = [];
    /// <summary>
    /// By band id. A band without rewards gives an empty sequence here, not an error.
    /// </summary>
    ILookup<int, QuestRankingRewardMstModel> rewards = null!;

    [Authored] Text totalPointText = null!;
    [Authored] Image medalTradeCardImage = null!;
    [Authored] RewardPopupTabParts tabs = null!;
    [Authored] ScrollView rankingRewardScroll = null!;
    [Authored] ScrollView totalPointRewardScroll = null!;
    [Authored] RankingRewordCell rankingRewardContent = null!;
    [Authored] TotalPointRewardCell totalPointRewardContent = null!;

    /// <summary>The step of points that its tab opens on.</summary>
    [Authored(Optional = true)] int nextGetRewardCellIndex;

    int EventId => initialData.GetQuestRankingEventMstId();
    int Points => initialData.GetQuestRankingEventSelfPoint();

    public static string GetPointString(int point) => PointTextFormat.Filled(point.Grouped());

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not QuestEventRewardListPopupData given) return;
        initialData = given;
        base.Show(container, data, action);
        Initialize();
    }

    public void OnClickTab(int tabIndex)
    {
        // Another index is ignored; going on with it would hide both lists.
        if (tabIndex is not (RankTab or PointTab)) return;
        tabs.Select(tabIndex);
        rankingRewardScroll.Node.Active = tabIndex == RankTab;
        totalPointRewardScroll.Node.Active = tabIndex == PointTab;
        // The tab may be opened before or after its rows are made, so the list is centred here and
        // again at the end of SetTotalPointRewardCell.
        if (tabIndex == PointTab) Run(CellScroll(nextGetRewardCellIndex));
    }

    public void OnOpenItemDetailPopup(int type, int id) => RewardDetailExtension.Show(new(type, id));

    void Initialize()
    {
        // Both collections must be set before SetRankingRewordCell runs, since it reads them from
        // its first step.
        bands = QuestRankingMstModelRepository.Instance.GetListByQuestEventMstId(EventId);
        rewards = QuestRankingRewardMstModelRepository.Instance.GetListByQuestEventMstId(EventId)
            .ToLookup(static reward => reward.QuestRankingMstId);
        SetTotalPointText();
        SetMedalTradeCardImage();
        OnClickTab(RankTab);
        Run(SetRankingRewordCell());
    }

    void SetTotalPointText() => totalPointText.Content = GetPointString(Points);

    void SetMedalTradeCardImage()
    {
        // Without a pick-up reward the image stays as it was authored.
        if (QuestRankingRewardMstModelRepository.Instance.GetPickUpRewardByQuestEventMstId(EventId) is not { } pickup) return;
        var favorite = UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;
        // For a Pickup the ObjectId is passed as a series id and the favourite member helps to
        // choose the card. For other types it is the reward's own card, which is null if the
        // reward isn't one.
        var card = pickup.ObjectType == (int)ObjectType.Pickup
            ? CardMstModelRepository.Instance.GetTargetOrRandomOnceMstBySeriesMstId(pickup.ObjectId, favorite)
            : new Reward(pickup.ObjectType, pickup.ObjectId).Card;
        if (card != null) Run(CardAssetLoader.Instance.LoadCardSSprite(card, medalTradeCardImage.Fit));
    }

    /// <summary>
    /// Rising order is needed for the rank titles, because a band stores its last rank and not its
    /// first.
    /// </summary>
    IEnumerable<QuestRankingMstModel> Bands(QuestRankingType type) =>
        bands.Where(band => band.Type == (int)type).OrderBy(static band => band.Value);

    /// <summary>A band begins where the one before it ended. The other tab is filled once this one has its pictures.</summary>
    IEnumerator SetRankingRewordCell()
    {
        List<(RankingRewordCell Cell, QuestRankingRewardMstModel[] Given)> rows = [];
        var first = 1;
        foreach (var band in Bands(QuestRankingType.Ranking))
        {
            // Bands with the values 1, 3 and 10 give "1", "2 〜 3" and "4 〜 10". A band of a single
            // rank is written as one number.
            var ranks = band.Value == first ? first.Grouped() : RankFormat.Filled(first.Grouped(), band.Value.Grouped());
            QuestRankingRewardMstModel[] given = [.. rewards[band.QuestRankingMstId].Where(reward => reward.Type == band.Type)];
            foreach (var reward in given) DivisionRewardMstId(reward.ObjectType, reward.ObjectId);
            var cell = rankingRewardContent.Node.Copy(rankingRewardScroll.Content).Get<RankingRewordCell>()!;
            // The row is added to the list afterwards, so Count is still this row's own index: 0
            // for the first band, which picks its crown.
            cell.SetData(ranks, given, rows.Count);
            rows.Add((cell, given));
            first = band.Value + 1;
        }
        // The pictures are handed over in the order of Given, the same array that the cells were
        // made from.
        yield return LoadMstAssetBundle(() => rows.ForEach(row => row.Cell.SetSprite(row.Given.Select(PictureOf))));
        // Waits for the rank pictures, so that a reward found in both lists is already loaded and
        // isn't noted again.
        yield return SetTotalPointRewardCell();
    }

    /// <summary>What is given once comes first, then what repeats.</summary>
    IEnumerator SetTotalPointRewardCell()
    {
        // Take(1) makes one row for each band, from its first reward. A band without rewards makes
        // no row.
        var steps = Bands(QuestRankingType.Point).Concat(Bands(QuestRankingType.PointLoop))
            .SelectMany(band => rewards[band.QuestRankingMstId].Take(1), static (band, reward) => (band, reward)).ToList();
        // Everything is noted before the load, which takes only what is waiting when it begins.
        foreach (var (_, reward) in steps) DivisionRewardMstId(reward.ObjectType, reward.ObjectId);
        yield return LoadMstAssetBundle(null);
        foreach (var (band, reward) in steps)
        {
            var cell = totalPointRewardContent.Node.Copy(totalPointRewardScroll.Content).Get<TotalPointRewardCell>()!;
            cell.SetData(band, reward, GetRewardName(reward.ObjectType, reward.ObjectId), Points);
            cell.SetSprite(PictureOf(reward));
        }
        yield return CellScroll(nextGetRewardCellIndex);
    }

    /// <summary>A frame later, when the list has been laid out.</summary>
    IEnumerator CellScroll(int index)
    {
        yield return null;
        SetCenterItem(index);
    }

    /// <summary>
    /// Puts the middle of a row in the middle of the window, as far as the ends of the list allow.
    /// The rows are taken to be equally high.
    /// </summary>
    void SetCenterItem(int index)
    {
        var list = totalPointRewardScroll;
        var (window, whole) = (list.Node.Area!.Size.Y, list.Content.Area!.Size.Y);
        // A list that fits has nothing to scroll, and the division below would be by zero or less.
        if (window >= whole) return;
        // For index 4 of 10 rows, a whole of 1000 and a window of 500, the middle is 450.
        var middle = (index + 0.5f) / list.Content.Children.Count * whole;
        // Position counts down from 1 at the first row, hence the 1 minus. A middle of 450 gives
        // (450 - 250) / 500 = 0.4 and so 0.6. Index 0 would give -0.4, which is clamped to 0 and
        // leaves the list at its start.
        list.Position = new(0, 1 - Math.Clamp((middle - window / 2) / (whole - window), 0, 1));
    }
}
