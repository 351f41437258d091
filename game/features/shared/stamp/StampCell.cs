using System.Globalization;
using Duzoru.Model.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Common;

/// <summary>A place on a stamp sheet: its number, what it gives, and the stamp once it's earned.</summary>
public class StampCell : Component
{
    public const string Sheet = "login/se_quest_common";
    protected const string NowTrigger = "NowTrigger", AlreadyTrigger = "AlreadyTrigger";
    protected const string SoundEvent = "OnStampSound", EndEvent = "StampEnd";

    const string StampCue = "se_quest_common_026";
    const float HurriedSpeed = 5;

    Action? pressed;
    bool isSilent;

    [Authored] protected RewardIcon icon = null!;
    [Authored] protected Text numberText = null!;
    [Authored(Optional = true)] string numberFormat = "D2";
    [Authored] protected Node stamp = null!;

    /// <summary>Lies over the reward of a stamped cell.</summary>
    [Authored] protected Node shade = null!;

    /// <summary>Marks the cell that is earned next.</summary>
    [Authored] Node nextMark = null!;

    [Authored, Asks("trigger NowTrigger", "event OnStampSound", "event StampEnd")] protected Animator animator = null!;

    public Animator Animator => animator;

    public void Show(int number, Reward reward, bool isStamped, bool isNext = false)
    {
        numberText.Content = number.ToString(numberFormat, CultureInfo.InvariantCulture);
        icon.Show(reward);
        stamp.Active = shade.Active = isStamped;
        nextMark.Active = isNext;
    }

    /// <summary>The stamp comes down.</summary>
    public void Press(Action? done)
    {
        pressed = done;
        animator.SetTrigger(NowTrigger);
    }

    /// <summary>For a player who doesn't want to wait. A stamp that hasn't begun to fall comes down without a sound.</summary>
    public void Hurry()
    {
        isSilent |= pressed == null;
        animator.Speed = HurriedSpeed;
    }

    public virtual void OnAnimationEvent(string eventName)
    {
        if (eventName == SoundEvent)
        {
            nextMark.Active = false;
            if (!isSilent && SoundManager.Instance is { } sounds && sounds.IsExist(Sheet, StampCue)) sounds.Play(Sheet, StampCue);
        }
        if (eventName != EndEvent || pressed is not { } done) return;
        pressed = null;
        done();
    }
}
