/*
 * Shows one battle of a day in the war record: its time, its result, the enemy guild and what it
 * brought. The cell that owns it prepares the time text and the result picture and calls Show only
 * for a battle that exists, so switching the node on is part of Show.
 */
using Duzoru.Net.Http.GvgBattleEvent;
using Duzoru.View.Common;
using Duzoru.View.Guild;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>Hidden until it is given a battle.</summary>
public sealed class GvgBattleEventWarRecordBattle : Component
{
    [Authored] Text resultTitleDateText = null!;
    [Authored] Text battleGuildButtonText = null!;
    [Authored] Text getPointValueText = null!;
    [Authored] Text joinNumValueText = null!;
    [Authored] Text getAleValueText = null!;
    [Authored] Image resultTitleImage = null!;
    [Authored] GuildTransitionButton guildTransitionButton = null!;

    /// <summary>
    /// The result picture may be null, when the battle's result is none that the cell knows.
    /// </summary>
    public void Show(GvgWarmootBattleHistory battle, string time, Sprite? result)
    {
        Node.Active = true;
        (resultTitleDateText.Content, resultTitleImage.Sprite) = (time, result);
        battleGuildButtonText.SetLine(battle.enemyGuildName ?? "");
        getPointValueText.Content = battle.winPoint.Grouped();
        joinNumValueText.Content = battle.guildUserJoinNum.Grouped();
        getAleValueText.Content = battle.point.Grouped();
        guildTransitionButton.SetGuildInfo(battle.enemyGuildDataId, SceneType.GuildTop);
    }
}
