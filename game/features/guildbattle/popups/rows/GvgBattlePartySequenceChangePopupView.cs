/*
 * Asks the server for the members the player may change places with and lists them, with an arrow
 * for the direction of the move. A failed request closes the popup and shows the errors instead.
 */
using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Net.Http.GvgBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.GvgBattle;

/// <summary>"PartySequenceChangePopup": those of the other row, with whom the player may change places.</summary>
public sealed class GvgBattlePartySequenceChangePopupView : PopupView
{
    [Authored] RowList memberInfoContent = null!;

    // where the player would go
    [Authored] Node ForwardSequenceImage = null!, BackwardSequenceImage = null!;

    public void ShowAttentionMessage(string text) => memberInfoContent.EmptyText = text;

    public override void PopupAnimation(Action? action, bool show)
    {
        // Only on hiding, and before the base animation starts, so the avatars are gone while it
        // runs.
        if (!show) Node.FindAllDown<GvgBattleMemberInfoWindowView>().ForEach(static row => row.DisableAvatar());
        base.PopupAnimation(action, show);
    }

    protected override void OnStarted() => Run(GetChangeableMemberList());

    IEnumerator GetChangeableMemberList()
    {
        // Null means that the request failed; an answer without members becomes an empty array and
        // still reaches the list.
        GvgBattleChangeMemberData[]? partners = null;
        yield return GvgBattleApi.GetPartySequenceChangeMemberList(answer => partners = answer.changeMember ?? [], errors =>
        {
            // an empty list would only hide the reason, which the battle tells behind it
            if (this.IsAlive()) Close();
            BaseController.Instance?.OnShowErrorPopup(errors);
        });
        if (partners == null) yield break;
        // Read after the answer has come, so it is the row where the player stands by then.
        var isFront = GvgBattleNow.OwnMember.IsFront();
        // From the front the way leads back, from the rear forward; without partners neither
        // picture is shown.
        BackwardSequenceImage.Active = partners.Length > 0 && isFront;
        ForwardSequenceImage.Active = partners.Length > 0 && !isFront;
        // Set before Show, which may get an empty array.
        ShowAttentionMessage("対象のコーチがいません");
        memberInfoContent.Show(partners,
            (GvgBattleMemberInfoWindowView row, GvgBattleChangeMemberData partner) => row.Init(partner, isFront));
    }
}
