using Duzoru.Model.GvgBattle;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The art that one guild prepares or runs. Of the enemy's she isn't told the seconds.</summary>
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
        (prepareBase.Active, actionBase.Active, timerText.Node.Active) = (!isArtStart, isArtStart, !hideTimer);
        if (marquee.Text != guild.ArtName) marquee.SetText(guild.ArtName);
        var left = (isArtStart ? guild.ArtEndTime : guild.ArtStartTime) - GvgBattleNow.CurrentBattle.Time;
        timerText.Content = $"{Math.Max((int)left.TotalSeconds, 0)}秒";
    }
}

/// <summary>An art's name comes in from the right, rests, and goes out to the left, again and again.</summary>
public sealed class GvgBattleArtTimerMarqueeView : Component
{
    // seconds for each unit of the way
    const float inWordDuration = 0.005f, outWordDuration = 0.02f;

    /// <summary>Its left edge hangs on the box's right one.</summary>
    [Authored] Text textArtName = null!;

    Sequence? sequence;

    public string Text => textArtName.Content;

    public void SetText(string text)
    {
        textArtName.Content = text;
        StartAnimation();
    }

    public void StartAnimation()
    {
        var (name, textWidth, boxWidth) = (textArtName.Node.Area!, textArtName.PreferredWidth, Node.Area!.Size.X);
        name.SizeDelta = name.SizeDelta with { X = textWidth };
        sequence?.Stop();
        sequence = new Sequence().On(this)
            .Append(Move(0, -boxWidth, inWordDuration)).Wait(3)
            .Append(Move(-boxWidth, -(boxWidth + textWidth), outWordDuration)).Wait(1)
            .Loop(Tween.Endless);

        Tween Move(float from, float to, float pace) =>
            Tween.Value(from, to, (from - to) * pace, x => name.AnchoredPosition = name.AnchoredPosition with { X = x }).Ease(Ease.Linear);
    }
}
