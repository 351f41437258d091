using Duzoru.Manager.GvgBattle;
using static Duzoru.Controller.GvgBattle.GvgBattleFsm.GvgBattleFsmBase;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

// How stage and HUD are arranged for a mode: by a drama behind its cover, or at once for who enters in the middle of it.
public static partial class GvgBattleFsmBaseExt
{
    /// <summary>Takes away whatever stands in the place of the cards, and the cards too.</summary>
    internal static void HideControls()
    {
        Ui.SetFieldModeAttackButtonActive(false);
        Ui.SetSupplyCardButtonActivate(false);
        Ui.SetRecoveryOwnButtonActive(false);
        Ui.SetSiegeModeUiActive(false);
        Ui.SetRecoveryModeUiActive(false);
        Ui.SetRecoveryMemberButtonActive(false);
    }

    internal static void ArrangeSiege()
    {
        Ui.PrepareSiegeMode();
        Stage.PrepareSiegeMode();
        GvgSounds.Play(static sounds => sounds.BgmSiege);
        Stage.ResetCharacterPosition();
        Stage.ChangeBackgroundSiege();
        CentreCamera();
        Stage.SetupSiegeMode();
    }

    internal static void ArrangeRecovery()
    {
        Ui.PrepareRecoveryMode();
        Stage.PrepareRecoveryMode();
        GvgSounds.Play(static sounds => sounds.BgmRecovery);
        Stage.SetCharacterPositionRecovery();
        Stage.ChangeBackgroundRecovery();
        CentreCamera();
        ShowBackRowBars(false);
        Ui.SetArtButtonActive(false);
        Ui.DisableSwipe();
        Ui.SetRecoveryModeUiActive(true);
    }

    internal static void ArrangeField()
    {
        Stage.ResetCharacterPosition();
        Stage.ChangeBackgroundField();
        HideControls();
    }

    internal static void ShowBackRowBars(bool isShown)
    {
        foreach (var member in Members.FindByGuildDataId(OwnGuild.GuildDataId).Where(static member => member.IsBack()))
            Ui.StatusPartsList.FindByUserId(member.UserId)?.Node.Active = isShown;
    }

    internal static void CentreCamera() => GvgBattleStageCameraManager.Instance!.MoveTo(GvgBattleStageCameraManager.DirectionType.Center);
}
