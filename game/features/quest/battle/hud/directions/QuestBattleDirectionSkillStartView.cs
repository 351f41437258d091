/*
 * Shows a played card in one of two ways: the first flies by SkillFlight's movement, at time scale
 * 1.5 under speed-up and 1 otherwise, and the second stays in place until its "AnimationEnd" event
 * hides it.
 */
using System.Numerics;
using Duzoru.View.Battle;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

public sealed class QuestBattleDirectionSkillStartView : SkillFlight
{
    const float speedUpTimeScale = 1.5f, defaultTimeScale = 1;

    public void MoveStartToCenter(bool isSpeedUp) => Fly(isSpeedUp ? speedUpTimeScale : defaultTimeScale);
}

/// <summary>A card that flares up where it is.</summary>
public sealed class QuestBattleDirectionSkillStartSpecialView : Component, IAnimationEventReceiver
{
    [Authored] Image cardImage = null!;

    public void Init(Sprite? sprite, Vector3 position)
    {
        // Place and picture are set before activation, so the show starts with both ready.
        Node.WorldPosition = position;
        cardImage.Sprite = sprite;
        Node.Active = true;
    }

    public void OnAnimationEvent(string eventName)
    {
        if (eventName == "AnimationEnd") Node.Active = false;
    }
}
