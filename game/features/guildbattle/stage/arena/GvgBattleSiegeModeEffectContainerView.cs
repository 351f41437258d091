using System.Collections;
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.Config.GvgBattle;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.Data.GvgBattle;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.Battle;
using Duzoru.Manager.Common;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Duzoru.View.Battle;
using Duzoru.View.Character;
using Duzoru.View.Common;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon;
using LumoCommon.Util;
using Zephan;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>While this is shown, the other guild's fans have changed their penlights to the attackers' colour.</summary>
public sealed class GvgBattleSiegeModeEffectContainerView : Component
{
    [Authored] Node enemyPenlights = null!;
    [Authored] Color attackers, defenders;

    protected override void OnEnabled() => Tint(attackers);
    protected override void OnDisabled() => Tint(defenders);

    void Tint(Color color)
    {
        if (enemyPenlights.IsAlive()) enemyPenlights.FindAllDown<SpriteRenderer>(inactiveToo: true).ForEach(lights => lights.Color = color);
    }
}
