/*
 * Lights the tab whose myId equals the id given to UpdateButtonStatus. A click asks the popup
 * above to switch guilds, and the popup then updates its tabs with the new id.
 */
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>The tab of one guild in the arts' status.</summary>
public sealed class GvgBattleArtStatusButton : BaseButton<IGvgBattleUiEventHandler>
{
    [Authored(Optional = true)] int myId;
    [Authored] Node EnabledButtonImage = null!, DisabledButtonImage = null!;

    public void UpdateButtonStatus(int id)
    {
        EnabledButtonImage.Active = id == myId;
        DisabledButtonImage.Active = id != myId;
    }

    [Spare] public void IninializeButtonStatus() => UpdateButtonStatus(-1);

    public override void Execute(IGvgBattleUiEventHandler controller)
    {
        var popup = Node.FindUp<GvgBattleArtStatusPopupView>()!;
        // SwitchArmyWindow toggles, so a click on the tab already shown would bring up the other
        // guild.
        if (popup.CurrentArmyId == myId) return;
        popup.SwitchArmyWindow();
        GvgSounds.Click();
    }
}
