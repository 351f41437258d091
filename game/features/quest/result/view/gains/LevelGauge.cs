/*
 * Draws a level, its bar and the points that remain, by walking a LevelTable from a fixed start.
 * Begin sets table and start; each ShowGained walks again from there with the whole gain so far,
 * so steps may be skipped or repeated without changing the end.
 */
using Duzoru.Model.QuestOutBattle;
using Engine;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>A level, how far along it is, and what the next one takes.</summary>
public sealed class LevelGauge : Component
{
    public const string TopText = "-";

    /// <summary>
    /// Until Begin is called this empty table counts level 0 as the top.
    /// </summary>
    LevelTable table = new(0, static _ => 0);
    LevelPlace before, now;

    [Authored] Slider slider = null!;
    [Authored] Text levelText = null!;
    [Authored] Text remainText = null!;
    [Authored] Node levelMaxIcon = null!;

    public int Level => now.Level;
    public bool IsAtTop => table.IsTop(now);

    public void Begin(LevelTable table, LevelPlace before)
    {
        (this.table, this.before) = (table, before);
        ShowGained(0);
    }

    /// <param name="points">Since the beginning.</param>
    public void ShowGained(int points)
    {
        now = table.Walk(before, points);
        // Walk leaves no points at the top, so 1 of 1 is used to draw a full bar.
        var (value, needed) = IsAtTop ? (1, 1) : (now.Exp, table.Needs(now.Level));
        (slider.Max, slider.Value) = (needed, value);
        levelText.Content = $"{now.Level}";
        remainText.Content = IsAtTop ? TopText : (needed - value).Grouped();
        levelMaxIcon.Active = IsAtTop;
    }
}
