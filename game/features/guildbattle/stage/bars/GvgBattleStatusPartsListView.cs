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

public sealed class GvgBattleStatusPartsListView : Component
{
    readonly Dictionary<int, GvgBattleCharacterStatusPartsView> statusPartsList = [];

    [Authored] Node gvgBattleCharacterStatusPartsPrefab = null!;

    public GvgBattleCharacterStatusPartsView CreateStatusParts(Node character, int userId)
    {
        var bar = gvgBattleCharacterStatusPartsPrefab.Copy(Node).Get<GvgBattleCharacterStatusPartsView>()!;
        bar.Init(userId);
        bar.UpdatePosition(character.WorldPosition);
        return statusPartsList[userId] = bar;
    }

    public GvgBattleCharacterStatusPartsView? FindByUserId(int userId) => statusPartsList.GetValueOrDefault(userId);
    public IEnumerable<GvgBattleCharacterStatusPartsView> GetAll() => statusPartsList.Values;
}

/// <summary>A row of stars for the event cards in a member's deck.</summary>
public sealed class GvgBattleMemberCardBonusView : Component
{
    [Authored] Node[] cells = [];
    [Authored] Node glitter = null!;

    public void SetLevel(int level)
    {
        Node.Active = level > 0;
        for (var i = 0; i < cells.Length; i++) cells[i].Active = i < level;
    }

    public void SetEnableEffect(bool isEnable) => glitter.Active = isEnable;
}
