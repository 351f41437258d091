using System.Numerics;
using Duzoru.View.Tutorial;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle;

/// <summary>On the row of the hand: the guide's finger points at a song that heals, of which she speaks, or at the whole row.</summary>
public sealed class HandMarker : Component, ITutorialMarker
{
    public Vector3 GetTutorialMarkerPosition()
    {
        var healing = Node.FindAllDown<QuestBattleSkillCardButtonView>()
            .FirstOrDefault(static card => card.IsActivate() && card.Role == (int)RoleType.Recovery);
        var target = healing?.Node ?? Node;
        var rect = target.Area!.Rect;
        return target.ToWorld(new Vector3(rect.Center.X, rect.Top, 0));
    }
}
