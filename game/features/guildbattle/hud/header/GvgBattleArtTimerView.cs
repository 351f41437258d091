/*
 * Shows which art a guild is preparing or running and the whole seconds left until it starts or
 * ends, looking the guild up again by its kept id at each refresh.
 */
using Duzoru.Model.GvgBattle;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The art that one guild prepares or runs. The enemy's hides its seconds.</summary>
public sealed class GvgBattleArtTimerView : Component
{
    [Authored] Text timerText = null!;
    [Authored] Node prepareBase = null!, actionBase = null!;
    [Authored] GvgBattleArtTimerMarqueeView marquee = null!;

    int guildDataId;

    public bool IsActive { get => Node.Active; set => Node.Active = value; }

    GvgBattleGuildModel? Guild => GvgBattleGuildModelRepository.Instance.FindByGuildDataId(guildDataId);

    public void ActiveTimer(int guildId)
    {
        guildDataId = guildId;
        ActiveTimer(hideTimer: Guild?.Side == GvgBattleGuildSide.Rhs);
    }

    public void ActiveTimer(bool hideTimer)
    {
        if (Guild is not { } guild) return;
        var isArtStart = guild.IsPlayArt();
        prepareBase.Active = !isArtStart;
        actionBase.Active = isArtStart;
        timerText.Node.Active = !hideTimer;
        // SetText starts the marquee over, so an unchanged name is left alone to let it run on.
        if (marquee.Text != guild.ArtName) marquee.SetText(guild.ArtName);
        var left = (isArtStart ? guild.ArtEndTime : guild.ArtStartTime) - GvgBattleNow.CurrentBattle.Time;
        // The cast drops the fraction: 4.9 seconds left reads 4, and a moment already past reads
        // 0.
        timerText.Content = $"{Math.Max((int)left.TotalSeconds, 0)}秒";
    }
}
