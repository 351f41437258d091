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
    [Authored] Node maxIcon = null!, particle = null!, lvUpAnimator = null!, lvUpAnimatorParent = null!;

    /// <summary>The card's own level is louder than a skill's: it turns yellow, and has its own sound.</summary>
    [Authored(Optional = true)] bool isCardLevel;

    Mark from, to;
    int maxLevel, shownLevel;
    Tween? tween;
    Node? effect;

    public bool IsFilling => tween is { Ended: false };

    static ICommonSeConfig Sounds => DefaultContainer.Resolve<ICommonSeConfig>();

    /// <summary>Stands at <paramref name="before"/> until it is started.</summary>
    public void Prepare(Mark before, Mark after, int highestLevel)
    {
        // the highest level is reported as full, but there is no way to go in it
        (from, to, maxLevel) = (before, after.Level >= highestLevel ? after with { Percent = 0 } : after, highestLevel);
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
            ended();
        });
    }

    public void Skip()
    {
        if (IsFilling) tween!.Finish();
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
        effect?.Destroy();
        effect = lvUpAnimator.Copy(lvUpAnimatorParent);
    }
}
