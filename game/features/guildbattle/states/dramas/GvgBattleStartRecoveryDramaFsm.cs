using System.Collections;
using Duzoru.Config.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>The screen turns white, and the player's guild is in its dressing room.</summary>
public sealed class GvgBattleStartRecoveryDramaFsm : GvgBattleModeDramaFsm
{
    protected override bool IsInRecoveryRoom => true;

    protected override IEnumerator Play()
    {
        Controller.CloseSkillDetailPopup();
        SetupButtons();
        Ui.DisableSwipe();
        HideOwnGuildBackMemberStatusParts();
        HideArtPopupIfExist();
        yield return Await(Ui.TransitionToRevival);
        GvgBattleFsmBaseExt.ArrangeRecovery();
        // the recovery has begun by the time the room is seen
        Ui.TransitionEnd(() =>
        {
            this.OnPlayQiraMemberVoice(VoiceComment.EnterRecovery, GvgBattleNow.OwnGuild.FavoriteQiraMember);
            Ui.PlayStartRecoveryDrama();
            After(0.5f, static () => GvgSounds.Play(static sounds => sounds.SeBattleRecoveryModeCutin));
        });
    }

    static void SetupButtons()
    {
        GvgBattleFsmBaseExt.HideControls();
        Ui.SetArtButtonActive(false);
    }

    static void HideOwnGuildBackMemberStatusParts() => GvgBattleFsmBaseExt.ShowBackRowBars(false);
}
