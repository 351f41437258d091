/*
 * Shows a festival's sheet, whose size is authored and not taken from the number of days. Fill
 * makes the stamps, writes header and footer, and starts SetSprites; pressing and shaking are left
 * to the base's OnShown.
 */
using System.Collections;
using System.Globalization;
using Duzoru.Config;
using Duzoru.Model.Common;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>The days of a festival, and what waits at their end.</summary>
public sealed class EventLoginBonusPopup : StampLoginBonusPopup
{
    [Authored] Text eventPopupFooterMessageText = null!;

    /// <summary>How many the sheet has room for.</summary>
    [Authored] int stampCount;

    /// <summary>A day in each frame.</summary>
    public IEnumerator SetSprites()
    {
        foreach (var day in Days)
        {
            // Day 1 is at index 0. A day beyond the sheet ends the loop, so days later in the list
            // stay unfilled as well.
            if (Stamps.ElementAtOrDefault(day.DayCount - 1) is not { } stamp)
            {
                Log.Warning("eventPopupFooterStampListの範囲を越えて参照しようとしています eventPopupFooterStampList.Length : "
                    + $"{Stamps.Count} bonusReward.DayCount : {day.DayCount}");
                yield break;
            }
            FillStamp(stamp, day, RewardNum);
            yield return null;
        }
    }

    protected override void Fill()
    {
        MakeStamps(stampCount);
        FillHeader();
        var start = Bonus.currentLoginBonusMst.StartTime;
        var end = Bonus.currentLoginBonusMst.EndTime;
        // Both ends count: from the 1st at 0:00 to the 10th at 23:59 is 9 whole days, and 1 more
        // gives 10.
        eventPopupFooterMessageText.Content = end.ToString("M月d日", CultureInfo.InvariantCulture)
            + $"までの期間中、\n合計{(end - start).Days + 1}日ログインで、{NameOf(LastDay?.Slot(0) ?? default)}をGETできるでござるよ！";
        Run(SetSprites());
    }

    static string NameOf(Reward reward) => reward switch
    {
        { IsCrystal: true } => $"クリスタル{reward.Count}{CrystalUnit}",
        { Type: ObjectType.Money } => $"{reward.Count}{Currency}",
        _ => IsItemOrCard(reward) ? reward.Name : "",
    };
}
