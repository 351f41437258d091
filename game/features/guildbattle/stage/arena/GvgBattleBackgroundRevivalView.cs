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
using Duzoru.Model.GvgBattle;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Duzoru.View.Battle;
using Duzoru.View.Character;
using Duzoru.View.Common;
using Duzoru.View.GvgBattle;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon;
using LumoCommon.Util;
using Zephan;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

/// <summary>
/// The dressing room of a besieged guild: a lamp over the door for each who stands again, and the statue on a small screen.
/// </summary>
public sealed class GvgBattleBackgroundRevivalView : Component
{
    const float SlideTime = 0.7f, Slide = 1.5f;

    [Authored] Node[] lamps = [];
    [Authored] Node doorLeft = null!, doorRight = null!, screenStatue = null!, gloom = null!;

    public void Activate(bool active) => Node.Active = active;

    public void PrepareRecovery()
    {
        CloseDoor();
        RecoveryModeStartSituation();
    }

    public void RecoveryModeStartSituation() => (screenStatue.Active, gloom.Active) = (true, false);
    public void RecoveryModeStatueBrokenSituation() => (screenStatue.Active, gloom.Active) = (false, true);

    public void LightLamps(int count)
    {
        for (var i = 0; i < lamps.Length; i++) lamps[i].Active = i < count;
    }

    public void OpenDoor()
    {
        LightLamps(lamps.Length);
        doorLeft.MoveTo(-Vector3.UnitX * Slide, SlideTime).Ease(Ease.InOutCubic);
        doorRight.MoveTo(Vector3.UnitX * Slide, SlideTime).Ease(Ease.InOutCubic);
    }

    public void CloseDoor()
    {
        LightLamps(0);
        doorLeft.Position = doorRight.Position = Vector3.Zero;
    }
}
