/*
 * An entry is filled in separate steps: Describe writes the texts, SetData stores the id, and the
 * other setters show whether the art is used or can be chosen. A click passes only the stored id
 * to the controller.
 */
using Duzoru.EventHandler.GvgBattle;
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

    /// <summary>
    /// Stays 0 until SetData is called; Describe doesn't set it, although it gets the whole art.
    /// </summary>
    int artMstId;

    public void Describe(GvgBattleUserArtModel art)
    {
        artButtonText.Content = art.name;
        descriptionText.Content = art.description;
    }

    public void SetData(int artMatId) => artMstId = artMatId;
    public void SetAvtiveStatusBadge(bool active) => artStatusBadge.Active = active;
    /// <summary>
    /// Changes the colour together with the clickable state, as InactiveButton does the other way.
    /// </summary>
    public void ActiveButton() => (Button.Interactable, artButtonText.Color) = (true, activeColor);

    public void InactiveButton()
    {
        Button.Interactable = false;
        artButtonText.Color = inactiveColor;
    }

    public override void Execute(IGvgBattleUiEventHandler controller) => controller.OnClickShowConfirmArt(artMstId);
}
