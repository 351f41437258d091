/*
 * Lists the leading players of both guilds for one category at a time. Show keeps the data, sets
 * up the tabs and calls Fill; a tab then goes through ChangeRankType, which stores the category in
 * rankType and calls Fill again. No request is made on a change, as the data for all four
 * categories is already in initData.
 */
using Duzoru.Data.GvgOutBattle;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgOutBattle;

/// <summary>"GvgResultDetailPopup": the best five of both guilds in four categories, and the player's own place.</summary>
public sealed class GvgOutBattleDetailPopupView : PopupView
{
    public enum RankType { Ale = 1, Recovery = 2, Support = 3, Combo = 4 }

    public sealed record InitialData(GvgMvpRankRecord gvgMvpRank, SelfRankRecord selfRank, string? selfRankUserName);

    public const int RankTotal = 5;

    InitialData initData = null!;
    RankType rankType = RankType.Ale;

    [Authored] TabStrip tabs = null!;
    [Authored] GvgOutBattleRankingGuildPointList[] rankingList = [];
    [Authored] GvgOutBattlePlayerRankParts myRankingParts = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // With data of another type the base Show is never reached.
        if (data is not InitialData given) return;
        initData = given;
        // Tabs count from 0 and RankType from 1, so the second tab, index 1, becomes 2, Recovery.
        tabs.Show(["エール", "回復", "応援", "コンボ"], (int)rankType - 1, index => ChangeRankType(index + 1));
        base.Show(container, data, action);
        Fill();
    }

    public void ChangeRankType(int type)
    {
        // Undefined types and the current one are ignored. Since rankType changes before
        // tabs.Select, a callback from Select with the same type would end here.
        if (!Enum.IsDefined((RankType)type) || (RankType)type == rankType) return;
        rankType = (RankType)type;
        tabs.Select(type - 1);
        Fill();
    }

    void Fill()
    {
        var (best, own) = (initData.gvgMvpRank, initData.selfRank);
        var (places, hers) = rankType switch
        {
            RankType.Ale => (best.guildPoint, own.guildPoint),
            RankType.Recovery => (best.hpRecover, own.hpRecover),
            RankType.Support => (best.buffTotal, own.buffTotal),
            _ => (best.comboCount, own.comboCount),
        };
        foreach (var (index, row) in rankingList.Take(RankTotal).Index())
        {
            // Matched by rank, not by position: if nobody has rank 3, the third row hides and the
            // fourth still shows rank 4.
            var place = places?.FirstOrDefault(one => one.rank == index + 1);
            row.Node.Active = place != null;
            if (place != null) row.Initialize(place);
        }
        myRankingParts.Initialize(UserModelRepository.Instance.GetOwn()?.Name, hers ?? new());
    }
}
