/*
 * Shows one day of the war record with its date, rank, points and battles. SetData fills
 * everything but the arrow, which the popup sets through SetRatio because it depends on the rank
 * of another day.
 */
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>A day of the war record, with its two battles.</summary>
public sealed class GvgBattleEventWarRecordCell : Component
{
    /// <summary>
    /// The numbers are those that history.result is cast from, so they must not be changed on their
    /// own.
    /// </summary>
    public enum Result { Win = 1, Lose = 2, Draw = 3 }

    [Authored] Text titleDateText = null!;
    [Authored] Text eventRankValueText = null!;
    [Authored] Text pointsValueText = null!;
    [Authored] Text aleValueText = null!;
    [Authored] GvgBattleEventWarRecordBattle[] battles = [];
    [Authored] Image arrowIconImage = null!;
    [Authored] Sprite winSprite = null!;
    [Authored] Sprite loseSprite = null!;
    [Authored] Sprite drawSprite = null!;
    [Authored] Node rankParts = null!;
    [Authored] Node eventRankNonHoldingText = null!;

    /// <summary>Up, flat and down.</summary>
    [Authored] Sprite[] arrows = [];

    public void SetData(GvgWarmootDailyBattleHistory data)
    {
        SetEventRnakView(data);
        titleDateText.Content = data.GetDateString();
        pointsValueText.Content = data.winPoint.Grouped();
        aleValueText.Content = data.point.Grouped();
        // A flat list of start and end times: slot 0 takes entries 0 and 1, slot 1 takes 2 and 3.
        // A slot without a battle is not touched.
        var times = EventViewing.Times(data.gvgTimeType);
        foreach (var (slot, view) in battles.Index())
            if (data.gvgWarmootBattleHistory?.ElementAtOrDefault(slot) is { } battle)
                view.Show(battle, $"{times[2 * slot]}〜{times[2 * slot + 1]}", GetResultSprite(battle));
    }

    public void SetEventRnakView(GvgWarmootDailyBattleHistory data)
    {
        // A ranking of 0 stands for no rank, and the note is shown in place of the number.
        rankParts.Active = data.ranking != 0;
        eventRankNonHoldingText.Active = data.ranking == 0;
        eventRankValueText.Content = data.ranking.Grouped();
    }

    public void SetRatio(DayBeforeRatio ratio)
    {
        arrowIconImage.Node.Active = ratio != DayBeforeRatio.None;
        // The arrows have to follow the order of the enum from Up on, as the difference is their
        // index. Outside the array the sprite is null.
        arrowIconImage.Sprite = arrows.ElementAtOrDefault(ratio - DayBeforeRatio.Up);
    }

    public Sprite? GetResultSprite(GvgWarmootBattleHistory history) =>
        (Result)history.result switch { Result.Win => winSprite, Result.Lose => loseSprite, Result.Draw => drawSprite, _ => null };
}
