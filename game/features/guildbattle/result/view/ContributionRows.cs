using System.Globalization;
using Duzoru.Data.GvgOutBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgOutBattle;

static class Contribution
{
    /// <summary>An empty name means that the guild has nobody at this place.</summary>
    public static void Show(Text nameText, Text valueText, string? name, int value)
    {
        if (!valueText.IsGiven(name != null && value >= 0)) return;
        nameText.SetLine(name);
        valueText.Content = name == "" ? "該当者なし" : value.Grouped();
    }

    /// <summary>A text whose value is missing stays as it was, and the log says which.</summary>
    public static bool IsGiven(this Text text, bool isGiven)
    {
        if (!isGiven) Log.Warning($"{text.Path}: 値が存在しない");
        return isGiven;
    }
}

/// <summary>A place in a category, with whoever holds it in either guild.</summary>
public sealed class GvgOutBattleRankingGuildPointList : Component
{
    [Authored] RankMark mark = null!;
    [Authored] Text myGuildTopRankNameText = null!, myGuildTopRankGuildPointText = null!;
    [Authored] Text enemyGuildTopRankNameText = null!, enemyGuildTopRankGuildPointText = null!;

    public void Initialize(GvgMvpRankDetail gvgMvpRankDetail)
    {
        mark.Show(gvgMvpRankDetail.rank);
        myGuildTopRankNameText.SetLine(gvgMvpRankDetail.nameA);
        enemyGuildTopRankNameText.SetLine(gvgMvpRankDetail.nameB);
        myGuildTopRankGuildPointText.Content = gvgMvpRankDetail.valueA.Grouped();
        enemyGuildTopRankGuildPointText.Content = gvgMvpRankDetail.valueB.Grouped();
    }
}

/// <summary>The player's own place in a category.</summary>
public sealed class GvgOutBattlePlayerRankParts : Component
{
    [Authored] RankMark mark = null!;
    [Authored] Text myGuildTopRankNameText = null!, myGuildTopRankGuildPointText = null!;

    public void Initialize(string? userName, SelfRankDetail selfRankDetail)
    {
        mark.Show(selfRankDetail.rank);
        Contribution.Show(myGuildTopRankNameText, myGuildTopRankGuildPointText, userName, selfRankDetail.point);
    }
}

/// <summary>A place as a plain line, without a badge.</summary>
public sealed class GvgOutBattleContributionPartsView : Component
{
    [Authored] Text rankValueText = null!;
    [Authored] Text myGuildNameText = null!, myGuildObtainValueText = null!, enemyGuildNameText = null!, enemyGuildObtainValueText = null!;

    public void Init(GvgMvpRankDetail detail)
    {
        if (rankValueText.IsGiven(detail.rank > 0)) rankValueText.Content = $"{detail.rank}";
        Contribution.Show(myGuildNameText, myGuildObtainValueText, detail.nameA, detail.valueA);
        Contribution.Show(enemyGuildNameText, enemyGuildObtainValueText, detail.nameB, detail.valueB);
    }

    /// <param name="rank">From 0.</param>
    public void EmptyInit(int rank) => Init(new() { rank = rank + 1, nameA = "", nameB = "" });
}

/// <summary>A line of a battle's log, with its full date.</summary>
public sealed class BattleLogPartsView : Component
{
    [Authored] Text guildMemberNameValueText = null!, battleActionTimeValueText = null!, battleActionDetailValueText = null!;

    public void Init(GvgBattleHistoryRecord gvgBattleHistory)
    {
        var (name, words) = (gvgBattleHistory.userName, gvgBattleHistory.readableText);
        if (guildMemberNameValueText.IsGiven(name != null)) guildMemberNameValueText.SetLine(name);
        if (battleActionDetailValueText.IsGiven(words != null)) battleActionDetailValueText.Content = words.Literal();
        battleActionTimeValueText.Content = gvgBattleHistory.actTime.ToString(CultureInfo.InstalledUICulture.DateTimeFormat);
    }
}
