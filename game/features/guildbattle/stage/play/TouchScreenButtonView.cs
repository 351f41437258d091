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

/// <summary>A swipe across the stage pulls the next stop of the camera into view.</summary>
public sealed class TouchScreenButtonView : Component, IReleaseHandler, IPressHandler
{
    const float SwipeDistance = 70;

    float screenDragStartX;

    public void OnPointerDown(Pointer pointer) => screenDragStartX = pointer.On(Node).X;

    public void OnPointerUp(Pointer pointer)
    {
        var distance = pointer.On(Node).X - screenDragStartX;
        if (Math.Abs(distance) <= SwipeDistance) return;
        GvgBattleStageCameraManager.Instance?.MoveRelative((GvgBattleStageCameraManager.DirectionType)(-Math.Sign(distance)));
        GvgSounds.Play(static sounds => sounds.SeSwipe);
    }
}
