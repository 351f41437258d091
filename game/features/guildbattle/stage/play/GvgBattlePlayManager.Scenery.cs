using System.Collections;
using Duzoru.Data.GvgBattle;
using Duzoru.View.GvgBattle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// The arena with its statue, and the room that a besieged guild waits in.
public sealed partial class GvgBattlePlayManager
{
    const float backgroundChangeDelayTime = 0.2f, DoorTime = 1.3f;

    [Authored] Node backgroundBattle = null!, enemyStatueContainer = null!, statueTemplate = null!, gvgLoadingCoverSprite = null!;
    [Authored] GvgBattleBackgroundRevivalView gvgBattleBackgroundRevivalView = null!;
    [Authored] GvgBattleSiegeModeEffectContainerView siegeModeEffectContainerView = null!;

    GvgBattleSiegeEnemyManager? gvgSiegeEnemyManager;

    /// <summary>While it stands on the stage.</summary>
    public GvgBattleSiegeEnemyManager? Statue => gvgSiegeEnemyManager is { IsShown: true } ? gvgSiegeEnemyManager : null;

    GvgBattleBackgroundRevivalView Room => gvgBattleBackgroundRevivalView;

    public IEnumerator SetupBackgroundForStart(Action callback)
    {
        SetViewBackground(IsRoom(OwnGuild.SiegeMode) ? GvgBattleSiegeMode.Recovery : GvgBattleSiegeMode.Field);
        callback();
        yield break;
    }

    public IEnumerator BackgroundChange(float waitTime, GvgBattleSiegeMode mode, Action? callback)
    {
        yield return Wait.Seconds(waitTime);
        SetViewBackground(mode);
        callback?.Invoke();
    }

    public void SetViewBackground(GvgBattleSiegeMode type)
    {
        if (type is GvgBattleSiegeMode.Siege or GvgBattleSiegeMode.TransitionOffensive) return;
        backgroundBattle.Active = !IsRoom(type);
        Room.Activate(IsRoom(type));
        siegeModeEffectContainerView.Node.Active = false;
    }

    public void ChangeBackgroundSiege() => ChangeBackground(GvgBattleSiegeMode.Siege);
    public void ChangeBackgroundRecovery() => ChangeBackground(GvgBattleSiegeMode.Recovery);
    public void ChangeBackgroundField() => ChangeBackground(GvgBattleSiegeMode.Field);

    public void HideGvgLoadingCover() => gvgLoadingCoverSprite.Active = false;

    public void PrepareSiegeMode() => gvgSiegeEnemyManager ??= statueTemplate.Copy(enemyStatueContainer).Get<GvgBattleSiegeEnemyManager>();

    public void SetupSiegeMode()
    {
        SetViewBackground(GvgBattleSiegeMode.Field);
        gvgSiegeEnemyManager?.Active();
        EnemyViewChange(false);
        siegeModeEffectContainerView.Node.Active = true;
    }

    public void PlayStatueDestroyAnimation(bool isReverse) => gvgSiegeEnemyManager?.PlayStatueBrokenAnimation(isReverse);

    public void PrepareRecoveryMode() => Room.PrepareRecovery();
    public void UpdateRecoveryDoorStatus() => Room.LightLamps(Members.CountAliveFrontMemberByGuildDataId(OwnGuild.GuildDataId));
    public void RecoveryModeDoorReset() => Room.CloseDoor();
    public void RecoveryModeStatueBroken() => Room.RecoveryModeStatueBrokenSituation();

    public IEnumerator RecoveryDoorOpen(Action callback)
    {
        GvgSounds.Play(static sounds => sounds.SeRecoveryModeDoorOpen);
        Room.OpenDoor();
        yield return Wait.Seconds(DoorTime);
        callback();
    }

    public void RecoveryModeCharacterMotionPlay()
    {
        foreach (var member in Members.AliveFrontMemberByGuildDataId(OwnGuild.GuildDataId))
            FindCharacterActionViewByUserId(member.UserId)?.PlayFailMotion();
    }

    public void RecoveryModeCharacterMotionReset()
    {
        foreach (var figure in Side(isOurs: true)) figure.EndFailMotion();
    }

    public void ResetRecoveryModeSituation()
    {
        RecoveryModeCharacterMotionReset();
        RecoveryModeDoorReset();
        Room.RecoveryModeStartSituation();
    }

    void ChangeBackground(GvgBattleSiegeMode mode) =>
        Run(BackgroundChange(backgroundChangeDelayTime, mode, () => CheckDeadCondition(GvgBattleSiegeMode.Siege)));
}
