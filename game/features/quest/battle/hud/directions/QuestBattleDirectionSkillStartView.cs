using System.Numerics;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>The card that was played flies from its place in the row to the middle of the stage.</summary>
public sealed class QuestBattleDirectionSkillStartView : Component, IAnimationEventReceiver
{
    const float moveToCenterDuration = 0.4f, speedUpTimeScale = 1.5f, defaultTimeScale = 1;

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

    public void MoveStartToCenter(bool isSpeedUp)
    {
        animation.Speed = isSpeedUp ? speedUpTimeScale : defaultTimeScale;
        Node.Area!.SlideTo(moveToCenterPosition, moveToCenterDuration * animation.Speed);
    }

    public void OnAnimationEvent(string eventName)
    {
        if (eventName == "AnimationEnd") Node.Active = false;
    }
}

/// <summary>A card that flares up where it is.</summary>
public sealed class QuestBattleDirectionSkillStartSpecialView : Component, IAnimationEventReceiver
{
    [Authored] Image cardImage = null!;

    public void Init(Sprite? sprite, Vector3 position) => (Node.WorldPosition, cardImage.Sprite, Node.Active) = (position, sprite, true);

    public void OnAnimationEvent(string eventName)
    {
        if (eventName == "AnimationEnd") Node.Active = false;
    }
}
