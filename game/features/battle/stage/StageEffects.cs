using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>Puts copies of effects on a stage. They take themselves away when they have played.</summary>
public static class StageEffects
{
    /// <summary>Above every figure, whose orders follow their height on the stage.</summary>
    const int InFront = 2000;

    public static readonly Vector3 TurnedRound = new(0, 180, 0);

    /// <summary>As a child that goes wherever its parent goes.</summary>
    public static Node ShowOn(this Node template, Node parent)
    {
        var effect = template.Copy(parent);
        var layer = Layers.Index(BattleConfig.SkillEffectLayerName);
        effect.SetLayerBelow(layer);
        foreach (var renderer in effect.FindAllDown<Renderer>(inactiveToo: true))
        {
            renderer.SortingLayer = layer;
            renderer.Order += InFront;
        }
        return effect;
    }

    public static Node ShowAt(this Node template, Node parent, Vector3 worldPosition)
    {
        var effect = template.ShowOn(parent);
        effect.WorldPosition = worldPosition;
        return effect;
    }

    /// <summary>Keeps to the place of a bone without taking on its size, and plays to its end when the figure has gone.</summary>
    public static Node ShowFollowing(this Node template, Node parent, Node followed)
    {
        var effect = template.ShowOn(parent);
        effect.Add<FollowObjectPosition>().SetFollowObject(followed);
        return effect;
    }
}
