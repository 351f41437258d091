/*
 * Fills the popup with the player's ring and her four places within the guild. The controller
 * hands everything over in one InitialData; Show writes the texts from it and calls the base class
 * last, so the popup appears with its content in place.
 */
using Duzoru.Config;
using Duzoru.Data.GvgOutBattle;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.TextColorConfig;

namespace Duzoru.View.GvgOutBattle;

/// <summary>"GvgResultRankPopup": once after each battle that the player entered, her ring and her places within the guild.</summary>
public sealed class GvgOutBattleRankPopupView : PopupView
{
    public sealed record InitialData(string gvgTitle, int battleNum, JobModel jobModel, int jobExp, SelfRankRecord selfRank);

    /// <summary>
    /// Takes colour, place and total in this order: place 3 of 25 reads "3 /25位", with the 3 large
    /// and coloured.
    /// </summary>
    const string RankValueTextFormat = "<size=30><color={0}>{1}</color></size> /{2}位";

    [Authored] Text rankingResultText = null!;
    [Authored] RewardIcon ringIcon = null!;
    [Authored] Text ringExpValueText = null!, ringNameValueText = null!, ringLevelValueText = null!;
    [Authored] Text guildPointValueText = null!, hpRecoverValueText = null!, buffTotalValueText = null!, comboCountValueText = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends the method before base.Show is reached. The names are bound by
        // position, so they have to follow the parameter order of InitialData.
        if (data is not InitialData(var title, var number, var ring, var exp, var places)) return;
        rankingResultText.Content = $"<color={GetHtmlColor(TextColor.Yellow)}>{title}第{number}試合</color>の集計が完了しました";
        ringIcon.Show(new(ObjectType.Job, ring.JobMstId));
        ringExpValueText.Content = exp.Grouped();
        ringNameValueText.Content = ring.JobName ?? "";
        // A ring at its top level shows MAX in place of numbers; level 4 of 10 shows "4 / 10".
        ringLevelValueText.Content = ring.JobLevel == ring.JobMaxLevel
            ? "<size=30><color=red>MAX</color></size>"
            : $"<size=30>{ring.JobLevel}</size> / {ring.JobMaxLevel}";
        ShowPlace(guildPointValueText, places.guildPoint);
        ShowPlace(hpRecoverValueText, places.hpRecover);
        ShowPlace(buffTotalValueText, places.buffTotal);
        ShowPlace(comboCountValueText, places.comboCount);
        base.Show(container, data, action);
    }

    static void ShowPlace(Text text, SelfRankDetail? place)
    {
        // A place counts only if both rank and total are above 0. The pattern also fails on null,
        // which the place! below relies on.
        if (!text.IsGiven(place is { rank: > 0, total: > 0 })) return;
        var orange = GetHtmlColor(TextColor.Orange);
        text.Content = RankValueTextFormat.Filled(orange, place!.rank, place.total);
    }
}
