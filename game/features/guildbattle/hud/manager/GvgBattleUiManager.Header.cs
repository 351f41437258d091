/*
 * Drives the header: both guilds' points and combos, the gauge of their shares, the clock and the
 * arts' timers. UpdateHeader refreshes it from the current guild models, but leaves the points out
 * when a statue has fallen, so ShowPoints has to be called later to bring them up to date.
 * ShowPoints sends the numbers to the two guild parts and runs the gauge through ShowShare. Most
 * other methods hand their values on to the view concerned.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.GvgBattle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// Points, clock, combos and the arts' timers.
public sealed partial class GvgBattleUiManager
{
    [Authored] GvgBattleGuildPartsView ownGuildInfo = null!, enemyGuildInfo = null!;
    [Authored] GvgBattleGuildYaleBonusView ownGuildBonusParts = null!;
    [Authored] Image ownGaugeImage = null!, enemyGaugeImage = null!;

    /// <summary>Sparkles where the two shares meet, while a statue's points move.</summary>
    [Authored] Node gaugeEffectTransform = null!;

    [Authored] Text limitTime = null!, overPopuplimitTime = null!;
    [Authored] GvgBattleOverPopupHeaderTimerView overPopupHeaderTimerView = null!;
    [Authored] GvgBattleComboLimitMaterPartsView comboLimitMaterPartsView = null!;
    [Authored] GvgBattleComboRatePartsView comboRatePartsView = null!;

    /// <summary>
    /// The gauge's running move, held so that a newer share can stop it before both write the fill.
    /// </summary>
    Tween? shareTween;

    [Authored] public GvgBattleArtTimerView OwnArtTimer { get; private set; } = null!;
    [Authored] public GvgBattleArtTimerView EnemyArtTimer { get; private set; } = null!;

    public void SetGuildNames(string own, string enemy)
    {
        ownGuildInfo.SetGuildName(own);
        enemyGuildInfo.SetGuildName(enemy);
    }

    /// <param name="isKill">A statue has fallen, and its points stay as they are shown until they have been seen to fly.</param>
    public void UpdateHeader(bool isKill, bool isEnlarge)
    {
        var (own, enemy) = (OwnGuild, EnemyGuild);
        // The clock and group combos below are refreshed even while the points are held back.
        if (!isKill) ShowPoints(own.Point, enemy.Point, isEnlarge);
        UpdateLimitTimer();
        ShowGroupCombo(ownGuildInfo, own);
        ShowGroupCombo(enemyGuildInfo, enemy);
    }

    public void ShowPoints(int own, int enemy, bool isEnlarge)
    {
        SetHeaderYalePoint(SideType.Lhs, own, isEnlarge);
        SetHeaderYalePoint(SideType.Rhs, enemy, isEnlarge);
        // 300 against 100 gives 0.75. With no points on either side the division would be 0 / 0,
        // so the gauge is set to the middle; the cast keeps the division from being cut to a whole
        // number.
        var share = own == 0 && enemy == 0 ? 0.5f : own / ((float)own + enemy);
        shareTween?.Stop();
        gaugeEffectTransform.Active = isEnlarge;
        // Starting from the present fill lets a move that was interrupted go on from where it
        // stood.
        shareTween = Tween.Value(ownGaugeImage.FillAmount, share, isEnlarge ? 1 : 0.3f, ShowShare).On(this).Ease(Ease.OutCubic)
            .OnComplete(() => gaugeEffectTransform.Active = false);
    }

    /// <summary>
    /// A side other than these two gives null, and the call does nothing.
    /// </summary>
    public void SetHeaderYalePoint(SideType side, int point, bool isEnlarge) =>
        (side switch { SideType.Lhs => ownGuildInfo, SideType.Rhs => enemyGuildInfo, _ => null })?.SetYalePoint(point, isEnlarge);

    public void SetYaleBonusVisible(bool isVisible) => ownGuildBonusParts.SetVisible(isVisible);
    public void SetGuildYaleBonusValue(int value) => ownGuildBonusParts.SetBonusValue(value);

    /// <summary>Before the start it shows the battle's whole length.</summary>
    public void UpdateLimitTimer()
    {
        var battle = CurrentBattle;
        // TimeLimit is a moment, not a length: with a start at 12:00 and a limit at 12:15, it
        // shows 15:00 until the battle begins.
        var left = battle.TimeLimit - (battle.IsGvgStarted ? battle.Time : battle.StartTime);
        // Minutes and seconds are held at 0 separately, since both parts of a negative span can be
        // below zero; 5 seconds past the limit still reads 0:00.
        overPopuplimitTime.Content = limitTime.Content = $"{Math.Max(left.Minutes, 0)}:{Math.Max(left.Seconds, 0):00}";
    }

    public void SetTimerZero() => overPopuplimitTime.Content = limitTime.Content = "0:00";

    public void QuizTimerShow(float delay) => overPopupHeaderTimerView.Show(delay);
    public void QuizTimerHide() => overPopupHeaderTimerView.Hide();

    /// <param name="comboCount">-1 from a push that tells none.</param>
    public void SetCurrentComboCount(int comboCount, bool isImmediately)
    {
        if (comboCount != -1) ownGuildInfo.SetCurrentComboCount(comboCount, isImmediately);
    }

    public void UpdateOwnGuildComboCount() => ownGuildInfo.UpdateComboCount();
    public void SetEnemyGuildComboCount(int count, bool isImmediately) => enemyGuildInfo.SetCurrentComboCount(count, isImmediately);
    public void UpdateComboRate(int comboRate, bool isMax) => comboRatePartsView.UpdateComboRate(comboRate, isMax);

    public void UpdateComboLimitMater(DateTime time, DateTime resetTime) => comboLimitMaterPartsView.UpdateComboLimitMater(time, resetTime);
    public void StartComboLimitMater() => comboLimitMaterPartsView.StartComboLimitMater();
    public void StopComboLimitMater() => comboLimitMaterPartsView.StopComboLimitMater();
    public void ResetComboLimitMater() => comboLimitMaterPartsView.ResetComboLimitMater();

    /// <summary>Shows a guild's timer while it prepares or runs an art.</summary>
    public void UpdateArtTimer(GvgBattleGuildModel guild)
    {
        var timer = guild.Side == GvgBattleGuildSide.Lhs ? OwnArtTimer : EnemyArtTimer;
        timer.IsActive = guild.IsPrepareArt() || guild.IsPlayArt();
        if (timer.IsActive) timer.ActiveTimer(guild.GuildDataId);
    }

    /// <summary>
    /// Sets the effect from the guild's present state, so calling it again with no change does no
    /// harm.
    /// </summary>
    static void ShowGroupCombo(GvgBattleGuildPartsView parts, GvgBattleGuildModel guild)
    {
        if (guild.IsComboQira) parts.PlayQiraComboEffect();
        else parts.StopQiraComboEffect();
    }

    /// <summary>
    /// Called at each step of the tween. The fills add up to 1, and the sparkles sit on their
    /// border: a share of 0.75 on a gauge 400 wide puts them at X 300.
    /// </summary>
    void ShowShare(float own)
    {
        ownGaugeImage.FillAmount = own;
        enemyGaugeImage.FillAmount = 1 - own;
        gaugeEffectTransform.Area!.AnchoredPosition = new(ownGaugeImage.Node.Area!.Size.X * own, 0);
    }
}
