using Duzoru.Config;
using Duzoru.Controller.Common;
using Engine;
using LumoCommon.Config;
using LumoCommon.Manager.Sound;
using Zephan;

namespace Duzoru.View.Card;

/// <summary>Fills once for each level that a card or a skill has gained, and counts the levels.</summary>
public sealed class RunningGauge : Component
{
    /// <summary>A level, and the way to the next from 0 to 100.</summary>
    public readonly record struct Mark(int Level, float Percent)
    {
        public float Total => Level * 100 + Percent;
    }

    [Authored] Slider slider = null!;
    [Authored] Text levelText = null!;
    [Authored] Node maxIcon = null!, particle = null!, lvUpAnimatorParent = null!;

    /// <summary>The card's own level is louder than a skill's: it turns yellow, and has its own sound.</summary>
    [Authored(Optional = true)] bool isCardLevel;

    Mark from, to;
    int maxLevel, shownLevel;
    Tween? tween;
    bool isSkipped;

    /// <summary>A new level is there to be cheered.</summary>
    public event Action? Rose;

    public bool IsFilling => tween is { Ended: false };

    static ICommonSeConfig Sounds => DefaultContainer.Resolve<ICommonSeConfig>();

    /// <summary>Stands at <paramref name="before"/> until it is started.</summary>
    public void Prepare(Mark before, Mark after, int highestLevel)
    {
        // the highest level is reported as full, but there is no way to go in it
        from = before;
        to = after.Level >= highestLevel ? after with { Percent = 0 } : after;
        maxLevel = highestLevel;
        shownLevel = before.Level;
        Show(before);
    }

    /// <param name="ended">Is not called when there is nothing to gain.</param>
    public void Fill(float seconds, Action ended)
    {
        if (from.Level >= maxLevel || from == to) return;
        particle.Active = true;
        SoundManager.Instance?.Play(Sounds.SeLevelGuageUp);
        tween = Tween.Value(from.Total, to.Total, seconds, total => Reach(new((int)(total / 100), total % 100))).On(this).OnComplete(() =>
        {
            Reach(to);
            particle.Active = false;
            ClearEffects();
            if (to.Level >= maxLevel) Rose?.Invoke();
            ended();
        });
    }

    /// <summary>Does nothing before it has begun.</summary>
    public void Skip()
    {
        if (!IsFilling) return;
        isSkipped = true;
        tween!.Finish();
    }

    /// <summary>It takes the place of the last one: levels come faster than their words fade.</summary>
    public Node AddEffect(Node template)
    {
        ClearEffects();
        return template.Copy(lvUpAnimatorParent);
    }

    void ClearEffects()
    {
        foreach (var effect in lvUpAnimatorParent.Children.ToArray()) effect.Destroy();
    }

    void Reach(Mark mark)
    {
        if (mark.Level > shownLevel) Celebrate();
        shownLevel = mark.Level;
        Show(mark);
    }

    void Show(Mark mark)
    {
        levelText.Content = $"{mark.Level}";
        maxIcon.Active = mark.Level >= maxLevel;
        slider.Value = maxIcon.Active ? 1 : mark.Percent / 100;
    }

    void Celebrate()
    {
        if (isCardLevel) Labels.Paint(levelText, TextColorConfig.TextColor.Yellow);
        SoundManager.Instance?.Play(isCardLevel ? Sounds.SeCardLevelUp : Sounds.SeSkillLevelUp);
        CardSounds.StopGauge();
        SoundManager.Instance?.Play(Sounds.SeLevelGuageUp);
        if (!isSkipped) Rose?.Invoke();
    }
}
