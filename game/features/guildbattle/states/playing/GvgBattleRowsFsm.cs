using Duzoru.Manager.GvgBattle;
using Duzoru.Net.Socket.GvgBattle.Response;
using Duzoru.View.Common;
using Duzoru.View.GvgBattle;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>A state in which both guilds stand in their rows: the player may change hers, and choose an art.</summary>
public abstract class GvgBattleRowsFsm : GvgBattleFsmBase
{
    const string confirmArtPopupName = "ConfirmArtPopup";

    public override void OnClickShowConfirmArt(int artMstId)
    {
        GvgSounds.Click();
        Controller.OnHidePopup("ArtListPopup",
            () => Controller.OnShowPopup(confirmArtPopupName, new GvgBattleConfirmArtPopupParam(artMstId), null));
    }

    public override void OnClickShowConfirmSequenceChangePopup(int userId, PopupView popupView)
    {
        Controller.OnShowPopup("ConfirmSequenceChangePopup", new ConfirmSequenceChangeData(userId, popupView), null);
        GvgSounds.Click();
    }

    /// <summary>Nobody moves until the server has told of the swap.</summary>
    public override void OnClickPartySequenceChange(int userId, PopupView popupView)
    {
        if (CanSend()) reflectorRoom.ChangePartySequence(userId);
        Controller.OnHidePopup(popupView, null);
        GvgSounds.Click();
    }

    public override void OnSequenceChangeAct(GvgBattleSequenceChangeRes res)
    {
        foreach (var swap in res.changePartyInfluence)
        {
            if (Members.FindByUserId(swap.actionUserId) is not { } actor || Members.FindByUserId(swap.receivedUserId) is not { } partner)
                continue;
            actor.ChangePartySequence(partner, swap.usedSp);
            Stage.OnPlayPositionChange(new() { changePartyInfluence = [swap] });
            if (actor.IsOwn() || partner.IsOwn()) OnOwnRowChanged();
        }
    }

    /// <summary>The player's cards have other skills in the other row.</summary>
    protected void OnOwnRowChanged()
    {
        Ui.SetSequenceMark(OwnMember.IsFront());
        GvgBattleFsmBaseExt.CentreCamera();
        this.FetchHand();
    }
}
