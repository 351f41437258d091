using Duzoru.EventHandler.Common;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>An art in the list.</summary>
public sealed class GvgBattleShowConfirmArtButton : BaseButton<IGvgBattleUiEventHandler>
{
    static readonly Color inactiveColor = new(187 / 255f, 187 / 255f, 187 / 255f), activeColor = new(0, 34 / 255f, 105 / 255f);

    /// <summary>Says that the guild has used it.</summary>
    [Authored] Node artStatusBadge = null!;

    [Authored] Text artButtonText = null!, descriptionText = null!;

    int artMstId;

    public void Describe(GvgBattleUserArtModel art) => (artButtonText.Content, descriptionText.Content) = (art.name, art.description);
    public void SetData(int artMatId) => artMstId = artMatId;
    public void SetAvtiveStatusBadge(bool active) => artStatusBadge.Active = active;
    public void ActiveButton() => (Button.Interactable, artButtonText.Color) = (true, activeColor);
    public void InactiveButton() => (Button.Interactable, artButtonText.Color) = (false, inactiveColor);

    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickShowConfirmArt(artMstId);
}

public sealed class GvgBattlePrepareArtButton : BaseButton<IGvgBattleUiEventHandler>
{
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
        var battle = GvgBattleNow.CurrentBattle;
        controller.OnShowPopup("ArtStatusPopup",
            new GvgBattleArtStatusPopupParam(armyId, battle.OwnGuildDataId, battle.EnemyGuildDataId), null);
        GvgSounds.Click();
    }
}

/// <summary>The tab of one guild in the arts' status.</summary>
public sealed class GvgBattleArtStatusButton : BaseButton<IGvgBattleUiEventHandler>
{
    [Authored(Optional = true)] int myId;
    [Authored] Node EnabledButtonImage = null!, DisabledButtonImage = null!;

    public void UpdateButtonStatus(int id) => (EnabledButtonImage.Active, DisabledButtonImage.Active) = (id == myId, id != myId);
    public void IninializeButtonStatus() => UpdateButtonStatus(-1);

    public override void Execute(IGvgBattleUiEventHandler controller)
    {
        var popup = Node.FindUp<GvgBattleArtStatusPopupView>()!;
        if (popup.CurrentArmyId == myId) return;
        popup.SwitchArmyWindow();
        GvgSounds.Click();
    }
}
