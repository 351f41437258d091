/*
 * Turns clicks in the art popups into calls on the event handlers: calling an art, going back from
 * the confirmation, and opening the status popup with the ids of both guilds.
 */
using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

public sealed class GvgBattlePrepareArtButton : BaseButton<IGvgBattleUiEventHandler>
{
    /// <summary>
    /// To be set before the button can be clicked, as Execute passes on whatever it holds, 0 if
    /// nothing was set.
    /// </summary>
    public int artMstId { get; set; }

    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickPrepareArt(artMstId);
}

/// <summary>Back to the list.</summary>
public sealed class GvgBattleHideArtConfirmPopupButton : BaseButton<IGvgBattleUiEventHandler>
{
    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickHideConfirmArt(Node.FindUp<PopupView>()!);
}

public sealed class GvgBattleArtStatusPopupButton : BaseButton<IPopupShowEventHandler>
{
    [Authored(Optional = true)] int armyId;

    public override void Execute(IPopupShowEventHandler controller)
    {
        // Throws when there is no battle, so this button belongs only where one is running.
        var battle = GvgBattleNow.CurrentBattle;
        controller.OnShowPopup("ArtStatusPopup",
            new GvgBattleArtStatusPopupParam(armyId, battle.OwnGuildDataId, battle.EnemyGuildDataId), null);
        GvgSounds.Click();
    }
}
