/*
 * Shows a page of the event ranking as a scrolling list, or a modal that says why there is none.
 * Each SetList clears the old rows, adds new ones from the guild or the member template and ends
 * in Present, which takes the modal away and sets up the paging. The rows are kept in display
 * order in gvgBattleEventRankingPartsList, whose indexes and count also serve to scroll to the own
 * row.
 */
using System.Collections;
using Duzoru.Model.Guild;
using Duzoru.Model.GvgBattleEvent;
using Duzoru.Model.QiraMember;
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.Util.Extensions;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A page of a ranking, or the reason why there is none.</summary>
public sealed class GvgBattleEventRankingParts : Component
{
    public enum ModalType { None = 0, Calc = 1, NoGuild = 2, HideRanking = 3, UnderRank40 = 4 }

    public const string RankingUpdatedDailyFormatText = "※ランキングは1日毎に更新されます(最終更新日時 M/d H:mm)";
    const string WaitRankingTallyFormatText = "ランキング集計まで今しばらくお待ちください。\n集計は{0}時のギルドバトル終了後に行われます";
    const string HideRankingViewText = "現在非表示期間中です", UnderRank40Text = "メンバー順位40位以内のみ表示されます";

    readonly List<GvgBattleEventRankingItemParts> gvgBattleEventRankingPartsList = [];
    /// <summary>
    /// What ElementsConceal returned for the last page, given back to it for the next one.
    /// </summary>
    UIScrollRectExtParam? entrance;

    [Authored] ViewChanger allRankingButtonViewChanger = null!;
    [Authored] ViewChanger selfRankingButtonViewChanger = null!;
    [Authored] Text typeValueText = null!;
    [Authored] Text cautionLastUpdateTimeText = null!;
    [Authored] Text waitRankingTallyText = null!;
    [Authored] Node modalCalcParts = null!;
    [Authored] Node modalNoGuildParts = null!;
    [Authored] ScrollView scrollView = null!;
    [Authored] GvgBattleEventRankingItemParts rankingItemPartsPrefab = null!;
    [Authored] GvgBattleEventRankingItemParts memberRankingItemPartsPrefab = null!;
    [Authored] PagingPartsView pagingParts = null!;

    /// <summary>
    /// Keeps only what stands before the first colon, so "21:30" puts 21 into the text. Split
    /// returns at least one part, so index 0 exists even when there is no colon.
    /// </summary>
    public static string GetWaitRankingText(string waitTime) => WaitRankingTallyFormatText.Filled(waitTime.Split(':')[0]);

    /// <summary>
    /// Tells whether a row is one's own and should be scrolled to. It is false in the mode All;
    /// otherwise a Member ranking compares the favourite member and the other types compare the
    /// guild. Without own guild data the comparison is with null and gives false.
    /// </summary>
    public static bool IsMoveToScroll(GuildBattleEventRankingType rankingType, GuildBattleEventRankingMode mode,
        GuildDataModel? selfGuildDataModel, int gvgBattleModelGuildDataId, int qiraMemberMstModelQiraMemberMstId) =>
        mode != GuildBattleEventRankingMode.All && (rankingType == GuildBattleEventRankingType.Member
            ? selfGuildDataModel?.FavoriteQiraMember == qiraMemberMstModelQiraMemberMstId
            : selfGuildDataModel?.GuildDataId == gvgBattleModelGuildDataId);

    public void SetModal(ModalType type, string waitTimeStr)
    {
        // The two nodes are never on together: NoGuild has its own, None turns both off, and the
        // remaining types share modalCalcParts and differ only in its text.
        modalNoGuildParts.Active = type == ModalType.NoGuild;
        modalCalcParts.Active = type is not (ModalType.None or ModalType.NoGuild);
        waitRankingTallyText.Content = type switch
        {
            ModalType.HideRanking => HideRankingViewText,
            ModalType.UnderRank40 => UnderRank40Text,
            _ => GetWaitRankingText(waitTimeStr),
        };
    }

    public void SetHeader(bool isVisible, string rankTypeString)
    {
        if (isVisible) typeValueText.Content = rankTypeString;
    }

    /// <summary>
    /// The two changers get opposite states: All gives 1 and 0, any other mode 0 and 1.
    /// </summary>
    public void ActivateRankingModeTab(GuildBattleEventRankingMode mode) =>
        (allRankingButtonViewChanger.Current, selfRankingButtonViewChanger.Current) =
            mode == GuildBattleEventRankingMode.All ? (1, 0) : (0, 1);

    public void SetLastUpdateTimeText(DateTime updatedTime) =>
        cautionLastUpdateTimeText.Content = updatedTime.Written(RankingUpdatedDailyFormatText);

    public void HideLastUpdateTimeText() => cautionLastUpdateTimeText.Content = "";

    /// <summary>Guilds. The four lists run side by side.</summary>
    public void SetList(GuildBattleEventRankingType rankingType, GuildBattleEventRankingMode mode,
        List<GvgBattleEventRankingModel> gvgBattleEventRankingModelList, List<QiraMemberMstModel?> qiraMemberMstModelList,
        List<int> guildRankList, List<string> guildBattleTimeStringList, GuildDataModel? selfGuildData,
        int currentPageNum, int maxPageCount)
    {
        Clear();
        foreach (var (i, guild) in gvgBattleEventRankingModelList.Index())
        {
            // The other lists are read by the index of the model list, so each must be at least as
            // long or this throws.
            Add(rankingItemPartsPrefab).SetView(rankingType, guildRankList[i], guild, qiraMemberMstModelList[i],
                guildBattleTimeStringList[i], selfGuildData);
            // Only starts the scroll; the rows that follow this one are still to be added.
            if (IsMoveToScroll(rankingType, mode, selfGuildData, guild.GuildDataId, guild.QiraMemberMstId)) Run(CellScroll(i));
        }
        Present(mode, currentPageNum, maxPageCount);
    }

    /// <summary>Members.</summary>
    public void SetList(GvgBattleEventApi.GetRankingRes res, GuildBattleEventRankingType rankingType, GuildBattleEventRankingMode mode,
        List<QiraMemberMstModel> qiraMemberMstModelList, GuildDataModel? selfGuildData, int currentPageNum, int maxPageCount)
    {
        Clear();
        // A missing list counts as empty. Find gives null for a member who is not in the models,
        // which SetView allows.
        foreach (var standing in res.gvgWarmootMemberRankingList ?? [])
            Add(memberRankingItemPartsPrefab).SetView(res, standing,
                qiraMemberMstModelList.Find(member => member.QiraMemberMstId == standing.qiraMemberMstId), selfGuildData);
        Present(mode, currentPageNum, maxPageCount);
    }

    public void Clear()
    {
        // The nodes go first, because the list is what leads to them.
        gvgBattleEventRankingPartsList.ForEach(static row => row.Node.Destroy());
        gvgBattleEventRankingPartsList.Clear();
        // A vertical position of 1 is the top of the list and 0 its end.
        scrollView.Position = new(0, 1);
        pagingParts.Node.Active = false;
    }

    public IEnumerator CellScroll(int index)
    {
        // Gives way once before scrolling, since it is started inside the loop that adds the rows:
        // SetCenterItem divides by their count, which is complete only after that loop.
        yield return null;
        SetCenterItem(index);
    }

    /// <summary>
    /// Scrolls so that the row's middle lies in the middle of the view, taking all rows as equally
    /// high. With 10 rows, index 5 and 0.4 of the content in view, middle is 0.55, (0.55 - 0.2) /
    /// 0.6 is about 0.58, and the position becomes about 0.42. Index 0 would give 1.25 and is
    /// clamped to 1, the top.
    /// </summary>
    public void SetCenterItem(int index)
    {
        var middle = (index + 0.5f) / gvgBattleEventRankingPartsList.Count;
        var seen = scrollView.Seen(1);
        // When everything is in view there is nothing to scroll, and 1 - seen would be no valid
        // divisor.
        if (seen < 1) scrollView.Position = new(0, Math.Clamp(1 - (middle - seen / 2) / (1 - seen), 0, 1));
    }

    /// <summary>
    /// Gives null for an index outside the rows, a negative one too.
    /// </summary>
    public GvgBattleEventRankingItemParts? GetGuildRankingGuildParts(int index) => gvgBattleEventRankingPartsList.ElementAtOrDefault(index);

    GvgBattleEventRankingItemParts Add(GvgBattleEventRankingItemParts template)
    {
        gvgBattleEventRankingPartsList.Add(template.Make(scrollView.Content));
        return gvgBattleEventRankingPartsList[^1];
    }

    void Present(GuildBattleEventRankingMode mode, int page, int pages)
    {
        // With no rows, the modal stays as the caller set it and the paging stays off as Clear
        // left it.
        if (gvgBattleEventRankingPartsList.Count == 0) return;
        SetModal(ModalType.None, "");
        scrollView.ElementsEnter(entrance = scrollView.ElementsConceal(entrance));
        // Only the whole ranking is paged; the other mode shows its rows without the control.
        pagingParts.Node.Active = mode == GuildBattleEventRankingMode.All;
        pagingParts.SetData(pages, isSkipButton: false, page, isInputText: true);
    }
}
