/*
 * Chooses what stands behind the fighters: the arena or the waiting room, together with the
 * siege's statue and the recovery door. SetupBackground loads both backgrounds,
 * SetupBackgroundForStart settles the first view, and later changes go by siege mode through
 * SetViewBackground; the swap itself is done in ShowRoom. A siege needs PrepareSiegeMode to make
 * the statue before SetupSiegeMode can show it. A recovery drives the door's animator with the
 * number of living front members, then opens it, and resets it for the next time.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.Data.GvgBattle;
using Duzoru.Util;
using Duzoru.View.GvgBattle;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.Manager.GvgBattle;

// The arena with its statue, and the room that a besieged guild waits in.
public sealed partial class GvgBattlePlayManager
{
    const float backgroundChangeDelayTime = 0.2f, DoorTime = 1.3f;
    const int DoorLamps = 5;

    [Authored] Node enemyStatueContainer = null!, statueTemplate = null!, gvgLoadingCoverSprite = null!;
    /// <summary>
    /// The parameter names come again as strings wherever the door is driven, so a renamed one has
    /// to change in all those places.
    /// </summary>
    [Authored, Asks("int RevivalCount", "bool ModeEnd", "trigger Reset")] Animator backgroundRevivalDoor = null!;
    [Authored] GvgBattleSiegeModeEffectContainerView siegeModeEffectContainerView = null!;

    GvgBattleSiegeEnemyManager? gvgSiegeEnemyManager;

    [Authored] public Node BackgroundBattle { get; private set; } = null!;
    [Authored] public Node BackgroundRevival { get; private set; } = null!;

    /// <summary>While it stands on the stage.</summary>
    public GvgBattleSiegeEnemyManager? Statue => gvgSiegeEnemyManager is { IsShown: true } ? gvgSiegeEnemyManager : null;

    GvgBattleBackgroundRevivalView Room => BackgroundRevival.Get<GvgBattleBackgroundRevivalView>()!;

    public IGvgBattleBackgroundView? FindGvgBackgroundView() => World.Find<IGvgBattleBackgroundView>();

    public IEnumerator SetupBackground(Action? callback)
    {
        // Without a background view in the world the first entry is null; OfType drops it, and
        // only the room is loaded.
        IEnumerator?[] loads = [FindGvgBackgroundView()?.InitBackground(null), Room.InitBackground(null)];
        yield return this.Await(this.RunAll(loads.OfType<IEnumerator>()));
        World.ExpectPictures(BackgroundBattle, statueTemplate);
        callback?.Invoke();
    }

    public IEnumerator SetupBackgroundForStart(Action? callback)
    {
        var guild = OwnGuild;
        Room.Activate(false);
        if (guild.IsBesieging || guild.IsBesieged) yield return BackgroundChange(backgroundChangeDelayTime, guild.SiegeMode, null);
        else SetViewBackground(guild.SiegeMode);
        // This has the last word over the mode: SetViewBackground leaves the view alone for a mode
        // such as Siege, and the arena must then still be switched on or off.
        ShowRoom(guild.IsBesieged);
        callback?.Invoke();
    }

    public IEnumerator BackgroundChange(float waitTime, GvgBattleSiegeMode mode, Action? callback)
    {
        yield return Wait.Seconds(waitTime);
        SetViewBackground(mode);
        callback?.Invoke();
    }

    public void SetViewBackground(GvgBattleSiegeMode type)
    {
        // Siege fits neither case, so the view stays as it was, and SetupSiegeMode is what brings
        // the arena and the effects. Going back to the field also puts the effects out; the
        // recovery modes don't touch them.
        switch (type)
        {
            case GvgBattleSiegeMode.Field or GvgBattleSiegeMode.TransitionNormal:
                ShowRoom(false);
                siegeModeEffectContainerView.Node.Active = false;
                break;
            case GvgBattleSiegeMode.Recovery or GvgBattleSiegeMode.TransitionDefensive:
                ShowRoom(true);
                break;
        }
    }

    public void ChangeBackgroundSiege() => ChangeBackground(GvgBattleSiegeMode.Siege);
    public void ChangeBackgroundRecovery() => ChangeBackground(GvgBattleSiegeMode.Recovery);
    public void ChangeBackgroundField() => ChangeBackground(GvgBattleSiegeMode.Field);

    public void HideGvgLoadingCover() => gvgLoadingCoverSprite.Destroy();

    /// <summary>
    /// The template is copied only while there is no statue, so a second call keeps the one that
    /// stands.
    /// </summary>
    public void PrepareSiegeMode() => gvgSiegeEnemyManager ??= statueTemplate.Copy(enemyStatueContainer).Get<GvgBattleSiegeEnemyManager>();

    public void SetupSiegeMode()
    {
        ShowRoom(false);
        // If PrepareSiegeMode hasn't run, this is passed over in silence and the rest of the
        // siege's view still appears.
        gvgSiegeEnemyManager?.Active();
        EnemyViewChange(false);
        siegeModeEffectContainerView.Node.Active = true;
    }

    public void PlayStatueDestroyAnimation(bool isReverse) => gvgSiegeEnemyManager?.PlayStatueBrokenAnimation(isReverse);

    public void PrepareRecoveryMode() => Room.PrepareRecovery();
    public void RecoveryModeStatueBroken() => Room.RecoveryModeStatueBrokenSituation();

    public void UpdateRecoveryDoorStatus() =>
        backgroundRevivalDoor.SetInt("RevivalCount", Members.CountAliveFrontMemberByGuildDataId(OwnGuild.GuildDataId));

    public void RecoveryModeDoorReset()
    {
        // RecoveryDoorOpen leaves 5 and true behind. Both are cleared here, or the next recovery
        // would start with them.
        backgroundRevivalDoor.SetInt("RevivalCount", 0);
        backgroundRevivalDoor.SetBool("ModeEnd", false);
        backgroundRevivalDoor.SetTrigger("Reset");
    }

    public IEnumerator RecoveryDoorOpen(Action callback)
    {
        GvgSounds.Play(static sounds => sounds.SeRecoveryModeDoorOpen);
        // The full five, whatever UpdateRecoveryDoorStatus counted last: with three alive the door
        // goes from 3 to 5.
        backgroundRevivalDoor.SetInt("RevivalCount", DoorLamps);
        backgroundRevivalDoor.SetBool("ModeEnd", true);
        // A fixed 1.3 seconds; the animator isn't asked whether the door has really opened.
        yield return Wait.Seconds(DoorTime);
        callback();
    }

    /// <summary>Whoever stands grieves. The fallen have been raised by now, but are seen to get up only in the field.</summary>
    public void RecoveryModeCharacterMotionPlay()
    {
        foreach (var member in Members.AliveFrontMemberByGuildDataId(OwnGuild.GuildDataId))
            if (FindCharacterActionViewByUserId(member.UserId) is { } figure && !figure.IsDeadStatus()) figure.PlayFailMotion();
    }

    public void RecoveryModeCharacterMotionReset()
    {
        // Goes to our whole side, including figures that were passed over when the motion was
        // played.
        foreach (var figure in Side(isOurs: true)) figure.EndFailMotion();
    }

    public void ResetRecoveryModeSituation()
    {
        RecoveryModeCharacterMotionReset();
        RecoveryModeDoorReset();
        Room.RecoveryModeStartSituation();
    }

    void ShowRoom(bool isShown)
    {
        BackgroundBattle.Active = !isShown;
        Room.Activate(isShown);
    }

    /// <summary>
    /// Returns at once. The view changes 0.2 seconds later, and the dead are checked only after
    /// that.
    /// </summary>
    void ChangeBackground(GvgBattleSiegeMode mode) =>
        Run(BackgroundChange(backgroundChangeDelayTime, mode, () => CheckDeadCondition(GvgBattleSiegeMode.Siege)));
}
