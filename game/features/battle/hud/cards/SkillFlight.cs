using System.Numerics;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.Battle;

/// <summary>The card that was played flies from its place in the row to the middle of the stage.</summary>
public abstract class SkillFlight : Component, IAnimationEventReceiver
{
    const float moveToCenterDuration = 0.4f;

    /// <summary>All of them show the card.</summary>
    [Authored] Image[] cardRoot = [];

    [Authored] Vector2 moveToCenterPosition;

    /// <summary>Its one state is "SkillStart" or "SkillStartRare".</summary>
    [Authored, Asks("event AnimationEnd")] Animator animation = null!;

    public void Init(Sprite? sprite, Vector3 cardPosition)
    {
        Tween.Stop(Node);
        Node.WorldPosition = cardPosition;
        foreach (var image in cardRoot) image.Sprite = sprite;
        animation.Rebind();
    }

    public void OnAnimationEvent(string eventName)
    {
        if (eventName == "AnimationEnd") Node.Active = false;
    }

    protected void Fly(float timeScale)
    {
        animation.Speed = timeScale;
        Node.Area!.SlideTo(moveToCenterPosition, moveToCenterDuration * timeScale);
    }
}
