/*
 * Shows the siege and the recovery room by handing each call on to the view or button concerned.
 * HP, timers and damage go to the views, while prices and whether a press is answered go to the
 * buttons. A mode is made ready by its Prepare method, which sets a price, then switched on, then
 * fed with HP and time. The transitions only play a cover and pass on the callback; switching the
 * views beneath it is left to the caller.
 */
using System.Numerics;
using Duzoru.Config;
using Duzoru.Model.GvgBattle;
using Duzoru.View.GvgBattle;
using Engine;

namespace Duzoru.Manager.GvgBattle;

// What takes the cards' place in a siege and in the recovery room, and the covers between the modes.
public sealed partial class GvgBattleUiManager
{
    /// <summary>By the rank of who is raised.</summary>
    static readonly float[] recoveryCutinPositionYList = [150, -125, -125, 425, 425];

    [Authored] GvgBattleSiegeModeButton siegeModeButton = null!;
    [Authored] GvgBattleRecoveryModeUiView gvgRecoveryModeUiView = null!;
    [Authored] GvgBattleRecoveryOwnButton recoveryOwnButton = null!;
    [Authored] GvgBattleRecoveryMemberButton recoveryMemberButton = null!;
    [Authored] GvgBattleHeaderStatueBrokenCommentPartsView headerStatueBrokenCommentParts = null!;
    [Authored] GvgBattleTransitionView gvgBattleTransitionView = null!;

    [Authored] public GvgBattleSiegeModeUiView SiegeModeUiView { get; private set; } = null!;

    /// <summary>
    /// The price is the same constant that CanAttackSiege asks for, so the cost shown and the rule
    /// agree. Until a price is set the button counts with 0.
    /// </summary>
    public void PrepareSiegeMode() => siegeModeButton.SetupSp(GvgBattleGuildMemberModel.SiegeAttackSp);

    /// <summary>
    /// Switching on refills both gauges and empties their texts, so HP and timer have to be set
    /// after this call. It also makes the attack button willing to answer again.
    /// </summary>
    public void SetSiegeModeUiActive(bool isVisible)
    {
        SiegeModeUiView.SetActive(isVisible);
        siegeModeButton.SetActive(isVisible);
    }

    /// <summary>
    /// Touches only the node, so the button keeps the last interactive wish, unlike
    /// SetSiegeModeUiActive, which resets it to true.
    /// </summary>
    public void SetSiegeAttackButtonActive(bool isVisibility) => siegeModeButton.Node.Active = isVisibility;
    /// <summary>
    /// A wish, not the last word: during the siege the button also needs a living player with at
    /// least 10 SP.
    /// </summary>
    public void SetSiegeAttackButtonInteractable(bool isInteractive) => siegeModeButton.SetInteractive(isInteractive);
    /// <summary>
    /// Only the look of a press: the button shrinks to 0.9 and grows back, 0.1 seconds each way. No
    /// attack is sent from here.
    /// </summary>
    public void AutoClickAttackButton() => siegeModeButton.AutoClickAttackButton();
    public void SetSiegeHp(int hp, int maxHp) => SiegeModeUiView.SetupHp(hp, maxHp);
    public void SetSiegeTimer(int left, int max) => SiegeModeUiView.SetupTimer(left, max);
    public void SetSiegeDamage(int damage, float scale) => SiegeModeUiView.ShowDamage(damage, scale);

    public void PrepareRecoveryMode() => recoveryMemberButton.SetupSp(LoadedConfig.GvgRecoveryUserSp);
    /// <summary>
    /// Switching off fades for half a second before the node goes inactive. Switching on within
    /// that time stops the fade and leaves the gauges as they stand.
    /// </summary>
    public void SetRecoveryModeUiActive(bool isVisible) => gvgRecoveryModeUiView.SetActive(isVisible);
    public void SetRecoveryHp(int hp, int maxHp) => gvgRecoveryModeUiView.SetupHp(hp, maxHp);
    public void SetRecoveryTimer(int left, int max) => gvgRecoveryModeUiView.SetupTimer(left, max);
    public void SetRecoveryMemberButtonActive(bool isVisible) => recoveryMemberButton.SetActive(isVisible);
    public void SetRecoveryMemberButtonInteractable(bool isInteractive) => recoveryMemberButton.SetInteractive(isInteractive);

    public void SetRecoveryOwnButtonActive(bool isVisible) => recoveryOwnButton.SetActive(isVisible);
    [Spare] public void SetRecoverOwnButtonActive(bool isVisible) => SetRecoveryOwnButtonActive(isVisible);
    public void SetRecoveryOwnButtonInteractable(bool isInteractive) => recoveryOwnButton.SetInteractive(isInteractive);
    public void SetRecoveryPlayerSp(int sp) => recoveryOwnButton.SetupSp(sp);
    /// <summary>
    /// Replaces the price from PrepareRecoveryMode. The colour of the cost follows with the next
    /// SetRecoveryMemberButtonInteractable.
    /// </summary>
    public void SetupRecoverySp(int useSp) => recoveryMemberButton.SetupSp(useSp);

    public void PlayRecoveryCutin(GvgBattleGuildMemberModel receiverUser, GvgBattleGuildMemberModel actionUser)
    {
        // The list has five places, so ranks from the back row take the last one: rank 7 becomes
        // 5, which gives the left side and 425. Rank 2 gives the right side and -125.
        var rank = Math.Clamp(receiverUser.MemberRank, 1, recoveryCutinPositionYList.Length);
        cutinRoot.PlayRecoveryCutin(
            isLeft: rank % 2 == 1, recoveryCutinPositionYList[rank - 1], actionUser.FavoriteQiraMember, actionUser.Name, Vector2.Zero);
    }

    public void InitHeaderStatueBrokenCommentPartsView() => headerStatueBrokenCommentParts.Init(GvgBattleNow.OwnGuild.FavoriteQiraMember);
    public void ShowStatueBrokenComment(bool isSeiegeWin) => headerStatueBrokenCommentParts.ShowStatueBrokenComment(isSeiegeWin);

    /// <summary>
    /// Both ways between field and siege use the black cover, both ways between field and revival
    /// the white one. TransitionEnd serves either.
    /// </summary>
    public void TransitionToSiege(Action? callback) => gvgBattleTransitionView.PlayBlackOut(callback);
    public void TransitionToFieldFromSiege(Action? callback) => gvgBattleTransitionView.PlayBlackOut(callback);
    public void TransitionToRevival(Action? callback) => gvgBattleTransitionView.PlayWhiteOut(callback);
    public void TransitionToFieldFromRevival(Action? callback) => gvgBattleTransitionView.PlayWhiteOut(callback);
    public void TransitionEnd(Action? callback) => gvgBattleTransitionView.PlayEndTransition(callback);
}
